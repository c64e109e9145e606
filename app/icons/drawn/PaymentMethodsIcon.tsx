/*
 * Draws a bank card with a stripe, taking no props at all.
 */
import { GreyIcon } from './GreyIcon';

export const PaymentMethodsIcon = () => (
  <GreyIcon
    width={20}
    height={16}
    d="M3 1h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2V3a2 2 0 0 1 2-2zM1 6h18M5 11h.5M9 11h2"
  />
);
