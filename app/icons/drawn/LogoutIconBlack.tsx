import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';

export const LogoutIconBlack = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={24}
    height={24}
    style={style}
    testID={testID}
    d="m10.78 1.62-8 1.8A1 1 0 0 0 2 4.4v15.2a1 1 0 0 0 .78.98l8 1.8A1 1 0 0 0 12 21.4V21h4a2 2 0 0 0 2-2v-2.5a1 1 0 0 0-2 0V19h-4V5h4v2.5a1 1 0 0 0 2 0V5a2 2 0 0 0-2-2h-4v-.4a1 1 0 0 0-1.22-.98m9.43 6.67 3 3a1 1 0 0 1 0 1.42l-3 3a1 1 0 0 1-1.42-1.42L20.1 13H15.5a1 1 0 0 1 0-2h4.59l-1.3-1.3a1 1 0 0 1 1.42-1.4M7.75 12a1.25 1.25 0 1 0 .37-.88 1.25 1.25 0 0 0-.37.88"
  />
);
