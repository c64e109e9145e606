/*
 * Draws a chevron pointing right, with its weight fixed at 2.5.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const ChevronIcon = (icon: IconProps) => (
  <LineIcon {...icon} weight={2.5} d="M9 5.5l6.5 6.5L9 18.5" />
);
