/*
 * Draws a head above an arc of shoulders, dark grey by default instead of LineIcon's black.
 */
import { palette } from '../../ui/theme/theme';
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const ProfileTabIcon = ({ color = palette.darkGray, ...icon }: IconProps) => (
  <LineIcon {...icon} color={color} d="M7 8a5 5 0 1 0 10 0a5 5 0 1 0 -10 0M20 21a8 8 0 0 0-16 0" />
);
