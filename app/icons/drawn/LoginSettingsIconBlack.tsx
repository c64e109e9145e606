import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';

export const LoginSettingsIconBlack = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={24}
    height={24}
    style={style}
    testID={testID}
    d="M9 2.9a3.31 3.31 0 0 0-.32 1.07v.08a1.32 1.32 0 0 1-1.92 1.09 3.31 3.31 0 0 0-3.31 5.76 1.32 1.32 0 0 1-.01 2.2 3.31 3.31 0 0 0 3.33 5.75 1.32 1.32 0 0 1 1.9 1.1 3.31 3.31 0 0 0 6.66 0 1.32 1.32 0 0 1 1.9-1.1 3.31 3.31 0 0 0 3.32-5.75 1.32 1.32 0 0 1 .01-2.2 3.31 3.31 0 0 0-3.33-5.76 1.32 1.32 0 0 1-1.9-1.1A3.31 3.31 0 0 0 8.99 2.9M8.5 12A3.5 3.5 0 1 0 12 8.5 3.5 3.5 0 0 0 8.5 12"
  />
);
