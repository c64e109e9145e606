import type { doOrderPaymentFlow } from '../../orders/store/actions';
import type { Money } from '../../orders/store/records';

export type PaymentRequest = ReturnType<typeof doOrderPaymentFlow>;

/** A request without its card: this may lie in the parameters of the bank's challenge. */
export interface Payment extends Omit<PaymentRequest, 'cardParams'> {
  /** Tells one means of payment from another, and holds no secret. */
  method: string;
}

export interface InitResult {
  url: string;
  traceId: string;
}

/** One that the service has opened. */
export interface OpenPayment extends Payment {
  initResult: InitResult;
}

export function paymentOf({ cardParams, ...request }: PaymentRequest): Payment {
  // Without saved cards the older chooser calls Apple Pay a new card, too.
  if (request.isPayingWithApplePay) return { ...request, isNewCard: false, method: 'APPLE_PAY' };
  const card = cardParams as Record<string, string | undefined>;
  const method = request.isNewCard
    ? `${card.cardNumber?.slice(-4)} ${card.cardExpiryMonth}/${card.cardExpiryYear}`
    : String(card.token);
  return { ...request, method };
}

/** None for an amount of the consumer's own. */
export function instalmentIdsOf({ paymentSchedule: paid }: Payment): readonly string[] {
  if ('paymentScheduleIds' in paid) return paid.paymentScheduleIds;
  return 'id' in paid ? [paid.id] : [];
}

export const moneyOf = ({ paymentSchedule: paid }: Payment): Money =>
  'summary' in paid ? paid.summary.owed : paid;

/** As what is paid names it; an amount of the consumer's own names none. */
export const scheduledOrderOf = ({ paymentSchedule: paid, order }: Payment) =>
  'orderId' in paid ? paid.orderId : order;

export const orderIdOf = (payment: Payment) =>
  payment.paymentType ? payment.order : scheduledOrderOf(payment);
