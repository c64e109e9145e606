import { GreyIcon } from './GreyIcon';

export const HelpCenterIcon = () => (
  <GreyIcon
    width={20}
    height={20}
    d="M1 10a9 9 0 1 0 18 0a9 9 0 1 0-18 0M7.3 7.8a2.7 2.4 0 0 1 5.4 0c0 1.9-1.9 2-2.7 3.4M10 14.5h.01"
  />
);
