/*
 * Draws two arrows pointing to the upper right and lower left corners.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const ExpandIcon = (icon: IconProps) => (
  <LineIcon {...icon} d="M15 3h6v6M21 3l-7 7M3 21l7-7M9 21H3v-6" />
);
