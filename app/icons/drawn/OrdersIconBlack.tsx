/*
 * Draws a receipt with a jagged foot and three bars of text. The ratio repeats width over height,
 * so 25, 28 and the ratio must change together.
 */
import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';

export const OrdersIconBlack = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={25}
    height={28}
    ratio={25 / 28}
    viewBox="0 0 24 24"
    style={style}
    testID={testID}
    d="M3 4v18a1 1 0 0 0 1.6.8l2.07-1.55 2.06 1.55a1 1 0 0 0 1.2 0L12 21.25l2.07 1.55a1 1 0 0 0 1.2 0l2.06-1.55 2.07 1.55A1 1 0 0 0 21 22V4a3 3 0 0 0-3-3H6a3 3 0 0 0-3 3m13 1.5H8a1 1 0 0 0 0 2h8a1 1 0 0 0 0-2m-8 4h8a1 1 0 0 1 0 2H8a1 1 0 0 1 0-2m4 4H8a1 1 0 0 0 0 2h4a1 1 0 0 0 0-2"
  />
);
