import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';

export const BankIcon = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={24}
    height={23}
    style={style}
    testID={testID}
    d="m12.47 1.12 9.5 5A1 1 0 0 1 21.5 8h-19a1 1 0 0 1-.47-1.88l9.5-5a1 1 0 0 1 .94 0m-1.72 4.13A1.25 1.25 0 1 0 12 4a1.25 1.25 0 0 0-1.25 1.25M6 10H3.5v7.5H6zm2.25 0h2.5v7.5h-2.5zm7.5 0h-2.5v7.5h2.5zM18 10h2.5v7.5H18zM1.87 19.87a1.25 1.25 0 0 1 .88-.37h18.5a1.25 1.25 0 0 1 0 2.5H2.75a1.25 1.25 0 0 1-.88-2.13"
  />
);
