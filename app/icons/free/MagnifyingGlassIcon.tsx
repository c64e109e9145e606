/*
 * Draws a circle with a handle running to the lower right.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const MagnifyingGlassIcon = (icon: IconProps) => (
  <LineIcon {...icon} d="M21 21l-4.34-4.34M3 11a8 8 0 1 0 16 0a8 8 0 1 0 -16 0" />
);
