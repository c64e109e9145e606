/*
 * Draws a small cross, from 7 to 17, in LineIcon's default weight.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const CloseIconAlternate = (icon: IconProps) => (
  <LineIcon {...icon} d="M7 7l10 10M17 7L7 17" />
);
