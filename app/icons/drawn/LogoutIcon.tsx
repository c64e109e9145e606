import { GreyIcon } from './GreyIcon';

export const LogoutIcon = () => (
  <GreyIcon
    width={20}
    height={18}
    d="M13 5V3a2 2 0 0 0-2-2H3a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h8a2 2 0 0 0 2-2v-2M7 9h12M16 6l3 3-3 3"
  />
);
