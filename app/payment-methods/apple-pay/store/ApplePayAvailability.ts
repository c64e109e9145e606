export const APPLE_PAY_NOT_AVAILABLE = 'notAvailable';
/** The phone can pay, and holds a card of a network that we take. */
export const APPLE_PAY_AVAILABLE = 'available';
/** The phone could pay, once a card is set up. */
export const APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD = 'availableNoUsablePaymentMethod';

export type ApplePayAvailability =
  | typeof APPLE_PAY_NOT_AVAILABLE
  | typeof APPLE_PAY_AVAILABLE
  | typeof APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD;
