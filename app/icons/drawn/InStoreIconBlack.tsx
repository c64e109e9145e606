import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';

export const InStoreIconBlack = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={28}
    height={28}
    viewBox="0 0 24 24"
    style={style}
    testID={testID}
    d="M2 3h3v18H2zM7 3h1.5v18H7zM10.5 3h3v18h-3zM15.5 3H17v18h-1.5zM19 3h3v18h-3z"
  />
);
