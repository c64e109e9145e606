export const NAVIGATE_TO_PAYMENT_METHOD = 'NAVIGATE_TO_PAYMENT_METHOD';
export const NAVIGATE_TO_BANK_ACCOUNT = 'NAVIGATE_TO_BANK_ACCOUNT';

/** To the card form, or first to the choice between a card and a checking account. */
export const navigateToPaymentMethod = () => ({ type: NAVIGATE_TO_PAYMENT_METHOD }) as const;
/** To linking a checking account, or to why that can't be done. */
export const navigateToBankAccount = () => ({ type: NAVIGATE_TO_BANK_ACCOUNT }) as const;
