/** Which instalment of a purchase. Gives names for numbers too, as the other numbered lists here do. */
export enum PAYMENT_TYPE {
  FIRST = 1,
  SECOND = 2,
  THIRD = 3,
  FINAL = 4,
}

export enum PAYMENT_SCHEDULE_HISTORY_EVENT_TYPE {
  CARD_INSTALMENT_PAYMENT = 0,
  CARD_LATE_FEE_PAYMENT = 1,
  COLLECTION_INSTALMENT_PAYMENT = 2,
  COLLECTION_LATE_FEE_PAYMENT = 3,
  LATE_FEE_CHARGED = 4,
  MERCHANT_REFUND = 5,
  TOLVENAR_INSTALMENT_REFUND = 6,
}

export enum PAYMENT_CARD_TYPE {
  CREDIT = 0,
  DEBIT = 1,
  PREPAID = 2,
}

export const LOGIN_METHODS = {
  email: 'EMAIL',
  touch: 'TOUCH',
  pin: 'PIN',
} as const;

export const CONSUMER_ACCOUNT_STATUS = {
  hardship: 'HARDSHIP',
  writtenOff: 'WRITTEN_OFF',
  paymentArrangement: 'PAYMENT_ARRANGEMENT',
} as const;

/** Reasons of a declined in-store order that the app answers in a way of their own. */
export const ORDER_DECLINED_ACTIONS = {
  MERCHANT_NOT_SUPPORTED: 'MERCHANT_NOT_SUPPORTED',
  INCORRECT_PIN_ENTERED: 'INCORRECT_PIN_ENTERED',
  CARD_NOT_ENABLED: 'CARD_NOT_ENABLED',
  INSUFFICIENT_FUNDS: 'INSUFFICIENT_FUNDS',
  FRAUD_CHECKER_DECLINE: 'FRAUD_CHECKER_DECLINE',
} as const;

/** Error keys of a failed pre-approval that the app answers in a way of their own. */
export const PRE_APPROVAL_ERROR_ACTIONS = {
  CARD_NOT_ENABLED: 'card_not_enabled',
  UNSUPPORTED_CARD_ISSUER: 'unsupported_card_issuer',
  UNSUPPORTED_CARD_TYPE: 'unsupported_card_type',
  CHARGEBACK_PENDING: 'chargeback_pending',
  ACCOUNT_FROZEN: 'account_frozen',
  MAX_ACTIVE_ORDERS_REACHED: 'max_active_orders_reached',
  OVERDUE_PAYMENTS: 'overdue_payments',
  INVALID_AMOUNT: 'invalid_amount',
  CARD_EXPIRY: 'card_expiry',
  TIMEOUT_ERROR: 'timeout_error',
  REJECTED_BY_FRAUD: 'rejected_by_fraud',
} as const;

export const PRE_APPROVAL_REDEMPTION_STATUS_MAP = {
  SUCCESSFUL: 'SUCCESSFUL',
  FAILED: 'FAILED',
  DECLINED: 'DECLINED',
  INSUFFICIENT_FUNDS: 'INSUFFICIENT_FUNDS',
} as const;

export const CARD_BRAND_NAMES: Readonly<Record<string, string>> = {
  AMEX: 'American Express',
  CIRRUS: 'Cirrus',
  DINERS_CLUB: 'Diners Club',
  DISCOVER: 'Discover',
  JCB: 'JCB',
  MAESTRO: 'Maestro',
  MASTERCARD: 'Mastercard',
  UNION_PAY: 'UnionPay',
  VISA: 'Visa',
};

export const APPLE_UNLOCKING_TECH = {
  FACE_ID: 'Face ID',
  TOUCH_ID: 'Touch ID',
} as const;
