/*
 * Draws a calendar page with a dollar sign on it, all in one path and weight.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const PaymentDateIcon = (icon: IconProps) => (
  <LineIcon
    {...icon}
    d="M8 2v3M16 2v3M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1 -2 2h-14a2 2 0 0 1 -2 -2v-14a2 2 0 0 1 2 -2zM14.5 10.5h-3.5a1.75 1.75 0 0 0 0 3.5h2a1.75 1.75 0 0 1 0 3.5h-3.5M12 9v10"
  />
);
