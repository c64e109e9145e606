/*
 * Draws a heart beside two short lines, with a long line below.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const FavoritesMenuIcon = (icon: IconProps) => (
  <LineIcon
    {...icon}
    d="M7.5 12.5l-4-3.9a2.6 2.6 0 0 1 4-3.3 2.6 2.6 0 0 1 4 3.3zM16 6h5M16 12h5M3 18h18"
  />
);
