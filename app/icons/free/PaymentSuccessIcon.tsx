/*
 * Draws a bank card whose lower right corner gives way to a tick.
 */
import type { IconProps } from '../IconProps';
import { LineIcon } from './LineIcon';

export const PaymentSuccessIcon = (icon: IconProps) => (
  <LineIcon
    {...icon}
    d="M12.5 19H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v4M2 10h20M6 14h2M16 17l2 2 4-4"
  />
);
