import { WEB_SITE } from '../../services/links/serviceSites';

// The portal leads there, and the app's web view stops it on the way.
export const REDIRECT_CONFIRM_URL = `${WEB_SITE}/confirmCheckout`;
export const REDIRECT_CANCEL_URL = `${WEB_SITE}/cancelCheckout`;

export const NAME_ON_VIRTUAL_CARD = 'Tolvenar Single Use';

// In dollars or pounds, until the merchant's own limits are known.
export const MIN_PURCHASE_AMOUNT = 15;
export const MAX_PURCHASE_AMOUNT = 2000;

type ByErrorCode = Readonly<Partial<Record<string, string>>>;

/** Refusals whose `message` is fit for the consumer. */
export const MESSAGE_CODES: ByErrorCode = {
  checkout_amount_too_low: 'checkout_amount_too_low',
  checkout_amount_too_high: 'checkout_amount_too_high',
  too_many_requests: 'too_many_requests',
  empty_cart_contents: 'empty_cart_contents',
  unsupported_payment_type: 'unsupported_payment_type',
  unsupported_currency: 'unsupported_currency',
};

export const CREATE_CARD_ERROR_ANALYTICS_EVENTS: ByErrorCode = {
  checkout_amount_too_high: 'Single Use Card - Balance Exceeded Error',
  checkout_amount_too_low: 'Single Use Card - Min Purchase Amount Error',
  too_many_requests: 'Single Use Card - Too many cards generated error',
  empty_cart_contents: 'Single Use Card - No Cart Error',
};

export const CREATE_CARD_ERROR_TRANSLATION_MAP: ByErrorCode = {
  unsupported_payment_type: 'ghostCard.createCard.errors.unsupportedPaymentType',
  unsupported_currency: 'ghostCard.createCard.errors.unsupportedCurrency',
  empty_cart_contents: 'ghostCard.createCard.errors.emptyCartContents',
  too_many_requests: 'ghostCard.createCard.errors.tooManyRequests',
};
