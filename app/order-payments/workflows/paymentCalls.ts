/*
 * Talks to the order service for one payment: starts it, confirms it, and reads what the order
 * still owes. Each exported saga first gets a token and region from the same helper, then returns
 * its answer straight to its caller instead of putting it in the store. Starting yields a URL and
 * a trace id, and confirming takes a trace id.
 */
import { call, type SagaGenerator, select } from 'typed-redux-saga';
import { toCents } from '../../base/cents';
import { getRegion } from '../../profile/store/consumerSelectors';
import * as api from '../../services/api/orders';
import { getSeonDeviceInfoIf } from '../../services/device/store/selectors';
import { getSeonManagementPaymentSchedulesCardConfirmEnabled } from '../../services/flags/store/selectors';
import { checkAccessToken } from '../../services/workflows/checkAccessToken';
import { OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';
import { type InitResult, instalmentIdsOf, type Payment } from './Payment';
import type { Doubt, Owed } from './paymentsInDoubt';

// These calls go out without a request action: each answer must reach the payment that asked, and no other.

function* getSender() {
  const token = yield* checkAccessToken();
  if (!token) throw new OrderFailPaymentFlowError('The access token could not be renewed.');
  // The order matters: callers spread this tuple as the leading arguments of the API functions.
  return [token.accessToken, yield* select(getRegion)] as const;
}

export function* initOrderPayment(payment: Payment): SagaGenerator<InitResult> {
  const sender = yield* getSender();
  const { paymentType, paymentSchedule, order } = payment;
  const ids = instalmentIdsOf(payment);
  const reply = yield* call(() => {
    if (paymentType === 'INSTALLMENT') return api.doInitInstallmentPaymentRequest(...sender)(ids);
    // Only the first id is sent here; the instalment branch above sends the whole list.
    if (paymentType !== 'PARTIAL') return api.doInitOrderPaymentRequest(...sender)(ids[0] ?? '');
    const money = paymentSchedule as { amount: number; currency: string };
    return api.doInitPartialPaymentRequest(...sender)(money, order);
  });
  const { url, traceId } = (reply ?? {}) as Partial<InitResult>;
  // A reply lacking either value counts as a failure, and the error carries the raw reply.
  if (!url || !traceId) throw new OrderFailPaymentFlowError(reply);
  return { url, traceId };
}

const getDeviceInfo = getSeonDeviceInfoIf(getSeonManagementPaymentSchedulesCardConfirmEnabled);

export function* confirmOrderPayment({
  traceId,
  orderId,
  instalmentIds,
}: Pick<Doubt, 'traceId' | 'orderId' | 'instalmentIds'>): SagaGenerator<unknown> {
  const sender = yield* getSender();
  // Missing ids select the partial confirmation; an empty array is truthy and goes on to finalize.
  if (!instalmentIds) {
    return yield* call(api.doConfirmPartialPayment(...sender), traceId, orderId);
  }
  const deviceInfo = (yield* select(getDeviceInfo)) ?? '';
  return yield* call(api.doFinalizeOrderPaymentRequest(...sender, deviceInfo), traceId);
}

/** What the order owes at the service; nothing when it has no sum. Throws when it can't be read. */
export function* readOwed(orderId: string): SagaGenerator<Owed | undefined> {
  const reply = yield* call(api.doFetchOrderPaymentSchedules(...(yield* getSender())), orderId);
  const { orders, paymentSchedules } = (reply ?? {}) as SentSchedules;
  // Wrapping and flattening accepts a single order, a list or nothing; only the first order
  // counts.
  const owed = owedIn([orders].flat()[0]?.orderSummary);
  if (Number.isNaN(owed)) return undefined;
  // A schedule without a readable amount gives NaN, which fails this comparison, so it is left
  // out.
  const unpaid = (paymentSchedules ?? []).filter(({ summary }) => owedIn(summary) > 0);
  return { cents: toCents(owed), unpaidIds: unpaid.map(({ id }) => id) };
}

interface SentSummary {
  owed?: { amount?: string | number };
}
interface SentSchedules {
  orders?: SentOrder | SentOrder[];
  paymentSchedules?: { id: string; summary?: SentSummary }[];
}
interface SentOrder {
  orderSummary?: SentSummary;
}

/**
 * "12.50" gives 12.5 and 0 stays 0, while a missing amount becomes the text "undefined" and parses
 * to NaN.
 */
const owedIn = (summary?: SentSummary) => Number.parseFloat(String(summary?.owed?.amount));
