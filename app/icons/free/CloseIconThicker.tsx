/*
 * Draws a heavy cross, from 6 to 18, at weight 3.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const CloseIconThicker = (icon: IconProps) => (
  <LineIcon {...icon} weight={3} d="M6 6l12 12M18 6L6 18" />
);
