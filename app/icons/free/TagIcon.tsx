/*
 * Draws a price tag. Its hole has a radius of 0.5, so the 2-unit line closes it to a dot.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const TagIcon = (icon: IconProps) => (
  <LineIcon
    {...icon}
    d="M12.586 2.586A2 2 0 0 0 11.172 2H4a2 2 0 0 0-2 2v7.172a2 2 0 0 0 .586 1.414l8.704 8.704a2.426 2.426 0 0 0 3.42 0l6.58-6.58a2.426 2.426 0 0 0 0-3.42zM7 7.5a0.5 0.5 0 1 0 1 0a0.5 0.5 0 1 0 -1 0"
  />
);
