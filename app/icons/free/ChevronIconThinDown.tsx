/*
 * Draws a chevron pointing down, with a line of 1.5 units.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const ChevronIconThinDown = (icon: IconProps) => (
  <LineIcon {...icon} weight={1.5} d="M5 8.5l7 7 7-7" />
);
