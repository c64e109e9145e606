/*
 * Draws a thin chevron that points right unless the direction is exactly 'left'.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const ChevronIconThin = ({ direction, ...icon }: IconProps) => (
  <LineIcon
    {...icon}
    weight={1.5}
    d={direction === 'left' ? 'M15.5 5l-7 7 7 7' : 'M8.5 5l7 7-7 7'}
  />
);
