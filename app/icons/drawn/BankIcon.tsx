import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';

export const BankIcon = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={24}
    height={23}
    style={style}
    testID={testID}
    d="m12.47 1.12 9.5 5A1 1 0 0 1 21.5 8h-19a1 1 0 0 1-.47-1.88l9.5-5a1 1 0 0 1 .94 0m-1.72 4.13A1.25 1.25 0 1 0 12 4a1.25 1.25 0 0 0-1.25 1.25M6 10H3v8h3zm2 0h3v8H8zm8 0h-3v8h3zm2 0h3v8h-3zm5 11a1 1 0 0 0-1-1H2a1 1 0 0 0 0 2h20a1 1 0 0 0 1-1"
  />
);
