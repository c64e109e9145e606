/*
 * Draws a shopping bag with a handle. The ratio is 27 to 26, so a style height of 52 gives a width
 * of 54.
 */
import type { IconProps } from '../IconProps';
import { BlackIcon } from './BlackIcon';

export const ShopIconBlack = ({ style, testID }: IconProps) => (
  <BlackIcon
    width={27}
    height={26}
    ratio={27 / 26}
    viewBox="0 0 24 25"
    style={style}
    testID={testID}
    d="M7 8h2v4a1 1 0 0 1-2 0zm10 0V7a5 5 0 0 0-8.54-3.54A4.95 4.95 0 0 0 7 7v1H4.2a1 1 0 0 0-1 .9L2 21.2a2.87 2.87 0 0 0 2.9 3.2h14.2a2.87 2.87 0 0 0 2.9-3.2L20.8 8.9a1 1 0 0 0-1-.9zm-2 0H9V7a3 3 0 1 1 6 0zm0 0v4a1 1 0 0 0 2 0V8z"
  />
);
