/*
 * Draws a receipt with a zigzag foot and two lines of text, dark grey unless a colour is given.
 */
import { palette } from '../../ui/theme/theme';
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const OrdersTabIcon = ({ color = palette.darkGray, ...icon }: IconProps) => (
  <LineIcon
    {...icon}
    color={color}
    d="M5 21V4a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v17l-2.33-2-2.34 2L12 19l-2.33 2-2.34-2zM9 8h6M9 13h6"
  />
);
