// How a purchase in a shop can end, for the panel's section "Shop".

export const tillRefusals = {
  approved: 'approves',
  CARD_NOT_ENABLED: 'takes no American Express',
  INSUFFICIENT_FUNDS: 'refuses: no funds',
  OTHER: 'refuses for another reason',
};

/**
 * The keys are the values to choose, the texts what the panel can show for them. Approved comes
 * first here as in the other lists.
 */
export const qrRefusals = {
  approved: 'is good',
  expired: 'has expired',
  declined: 'will be declined',
};

/**
 * The texts are short forms for reading; the code that receives the choice sees the key, such as
 * AMOUNT_GT_OTB.
 */
export const cardRefusals = {
  approved: 'approves',
  INCORRECT_PIN_ENTERED: 'wrong PIN',
  MERCHANT_NOT_SUPPORTED: 'shop takes no part',
  INSUFFICIENT_FUNDS: 'no funds',
  CARD_NOT_ENABLED: 'payment method not taken',
  AMOUNT_GT_OTB: 'above what was approved',
  AMOUNT_GT_MERCHANT_MAX: 'above the shop’s maximum',
  AMOUNT_LT_MINIMUM: 'below the shop’s minimum',
  OPEN_TO_BUY_NOT_FOUND: 'no pre-approval',
  OPEN_TO_BUY_EXPIRED: 'pre-approval expired',
  FRAUD_CHECKER_DECLINE: 'suspected fraud',
  TIMEOUT: 'timed out',
  OTHER: 'another reason',
};

/**
 * Shared by the summary and the pre-approval itself, so a key added here can be provoked in both.
 * The last entry is no error key but the case in which the reply is held back.
 */
const preApprovalKeys = [
  'overdue_payments',
  'account_frozen',
  'card_expiry',
  'card_not_enabled',
  'chargeback_pending',
  'id_check_required',
  'identity_not_verifed',
  'invalid_amount',
  'max_active_orders_reached',
  'profile_not_confirmed',
  'rejected_by_fraud',
  'timeout_error',
  'unsupported_card_issuer',
  'unsupported_card_type',
  'no answer',
];
/**
 * What scan and approval have in common. Each call puts its own keys before these, and "no answer"
 * is offered only for the approval.
 */
const qrKeys = [
  'not_found',
  'qrcode_expired',
  'unable_to_process_order',
  'unable_to_process_order_temporarily',
];

/** With "no answer" the service does what was asked, and keeps its reply. */
export const refusalsToProvoke = [
  { label: 'Next amount', call: 'POST consumers/pre-approval-summary', keys: preApprovalKeys },
  { label: 'Next pre-approval', call: 'POST consumers/pre-approvals/*', keys: preApprovalKeys },
  {
    label: 'Next QR scan',
    call: 'POST consumers/qr/acquire',
    keys: ['already_scanned', 'exceed_preapproval', 'conflict', 'account_frozen', ...qrKeys],
  },
  {
    label: 'Next QR approval',
    call: 'POST consumers/qr/authorise/*',
    keys: ['no answer', 'invalid_code', 'declined', ...qrKeys],
  },
] as const;

/**
 * Turns such a list into options in the order in which it is written: qrRefusals begins with value
 * "approved" and text "is good". The cast is needed because Object.keys gives plain strings.
 */
export const optionsOf = <Value extends string>(texts: Record<Value, string>) =>
  (Object.keys(texts) as Value[]).map((value) => ({ value, text: texts[value] }));
