export const MAX_CVV_LENGTH = 3;
export const MAX_CVV_AMEX_LENGTH = 4;
/** Longest card number. */
export const MAX_NUMBER_LENGTH = 19;
/** Digits of the month and of the year on a card. */
export const MAX_EXPIRY_LENGTH = 2;
export const MAX_FIRST_SIX_LENGTH = 6;
export const MINIMUM_PHONE_NUMBER_LENGTH = 8;
export const VERIFICATION_CODE_LENGTH = 6;

/** Instalments of one purchase. */
export const NUM_OF_PAYMENTS = 4;

/** Layout units beyond which a horizontal drag is a swipe. */
export const DRAG_THRESHOLD = 30;
/** In milliseconds. */
export const STANDARD_ANIMATION_DURATION = 300;
export const SHOW_BUDGETING_TOOLTIP_TIMES = 3;

/** Stands among the shop's categories, whose ids are texts. */
export const RECOMMENDED_CATEGORY_ID = '-1';
