/*
 * Draws a slanted i in a circle, its dot a tiny line with round ends.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const InfoIconItalic = (icon: IconProps) => (
  <LineIcon
    {...icon}
    d="M2 12a10 10 0 1 0 20 0a10 10 0 1 0 -20 0M10.5 11h2.2l-1.4 6h2.2M13.3 7.5h.01"
  />
);
