/*
 * Draws a thin cross reaching from 5 to 19 each way.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const CloseIcon = (icon: IconProps) => (
  <LineIcon {...icon} weight={1.5} d="M5 5l14 14M19 5L5 19" />
);
