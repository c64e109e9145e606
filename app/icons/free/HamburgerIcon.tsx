/*
 * Draws three level lines, seven units apart.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const HamburgerIcon = (icon: IconProps) => (
  <LineIcon {...icon} d="M4 5h16M4 12h16M4 19h16" />
);
