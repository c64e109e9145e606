/*
 * Draws a chevron pointing up, with a line of 1.5 units.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const ChevronIconUp = (icon: IconProps) => (
  <LineIcon {...icon} weight={1.5} d="M5 15.5l7-7 7 7" />
);
