/*
 * Draws a bank front with a chain link at the lower right, in one path.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const LinkedBankIcon = (icon: IconProps) => (
  <LineIcon
    {...icon}
    d="M12 2.5L21 7H3zM6 11v6.5M11 11v6.5M3 21.5h8M17.6 15.4l.7-.7a2.4 2.4 0 0 1 3.4 3.4l-.7.7M18.4 20.6l-.7.7a2.4 2.4 0 0 1-3.4-3.4l.7-.7M17 19l2-2"
  />
);
