import type { Send } from '../controlClient';

export const refusalsAtInit = [
  'not_found',
  'no_outstanding_payments',
  'chargeback_pending',
  'too_many_requests',
  'precondition_failed',
] as const;
export const refusalsAtConfirm = [
  'card_expiry',
  'card_not_enabled',
  'unsupported_card_type',
  'unsupported_card_issuer',
] as const;
/** "unanswered" is made all the same; "lost" and "server_error" are not. */
const paymentFaults = ['no_address', 'server_error', 'unanswered', 'lost'] as const;
export const refusalsOfChange = [
  'card_expiry',
  'previous_order_required',
  'no_outstanding_payments',
  'too_many_requests',
] as const;

export const paymentMishaps = [...refusalsAtInit, ...refusalsAtConfirm, ...paymentFaults] as const;
export type PaymentMishap = (typeof paymentMishaps)[number];
export type ChangeRefusal = (typeof refusalsOfChange)[number];

export interface TakenPayment {
  traceId: string;
  at: string;
  orderId: string;
  cents: number;
  currency: string;
  /** Brand and masked number. */
  source: string;
}

interface OpenOrder {
  id: string;
  owedCents: number;
}

export const paymentsControl = (send: Send) => ({
  /** What the app's payments have taken, the oldest first. */
  takenPayments: () => send<TakenPayment[]>('order-payments'),
  /** Those on which whoever called last still owes. */
  openOrders: () => send<OpenOrder[]>('order-payments/open-orders'),
  upsetNextPayment: (mishap: PaymentMishap) => send('order-payments/next', { mishap }),
  refuseNextMethodChange: (refusal: ChangeRefusal) =>
    send('order-payments/next-change', { refusal }),
});
