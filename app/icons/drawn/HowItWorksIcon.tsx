import { GreyIcon } from './GreyIcon';

export const HowItWorksIcon = () => (
  <GreyIcon
    width={20}
    height={20}
    d="M7.6 12.8a4.2 4.2 0 1 1 4.8 0M8 16h4M9.5 19h1M10 1v.3M1 9.3h.8M18.2 9.3h.8M3.5 2.8l.6.6M16.5 2.8l-.6.6"
  />
);
