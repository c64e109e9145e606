import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';

export const FavsIcon = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={24}
    height={24}
    style={style}
    testID={testID}
    d="M1 9.5a6.5 6.5 0 0 1 11-4.7 6.45 6.45 0 0 1 11 4.7q0 1.83-1.09 3.58a11.44 11.44 0 0 1-1.05 1.4 23.5 23.5 0 0 1-1.15 1.23L14.23 21a3 3 0 0 1-4.44.02L4.3 15.72a24.06 24.06 0 0 1-1.16-1.23 11.4 11.4 0 0 1-1.05-1.41Q1 11.34 1 9.5"
  />
);
