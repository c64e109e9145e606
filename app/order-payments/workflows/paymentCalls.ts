import { call, type SagaGenerator, select } from 'typed-redux-saga';
import { toCents } from '../../base/cents';
import { getRegion } from '../../profile/store/consumerSelectors';
import * as api from '../../services/api/orders';
import { getSeonDeviceInfoIf } from '../../services/device/store/selectors';
import { getSeonManagementPaymentSchedulesCardConfirmEnabled } from '../../services/flags/store/selectors';
import { checkAccessToken } from '../../services/workflows/checkAccessToken';
import { OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';
import { type InitResult, instalmentIdsOf, type Payment } from './Payment';
import type { Doubt } from './paymentsInDoubt';

// These calls go out without a request action: each answer must reach the payment that asked, and no other.

function* getSender() {
  const token = yield* checkAccessToken();
  if (!token) throw new OrderFailPaymentFlowError('The access token could not be renewed.');
  return [token.accessToken, yield* select(getRegion)] as const;
}

export function* initOrderPayment(payment: Payment): SagaGenerator<InitResult> {
  const sender = yield* getSender();
  const { paymentType, paymentSchedule, order } = payment;
  const ids = instalmentIdsOf(payment);
  const reply = yield* call(() => {
    if (paymentType === 'INSTALLMENT') return api.doInitInstallmentPaymentRequest(...sender)(ids);
    if (paymentType !== 'PARTIAL') return api.doInitOrderPaymentRequest(...sender)(ids[0] ?? '');
    const money = paymentSchedule as { amount: number; currency: string };
    return api.doInitPartialPaymentRequest(...sender)(money, order);
  });
  const { url, traceId } = (reply ?? {}) as Partial<InitResult>;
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
  if (!instalmentIds) {
    return yield* call(api.doConfirmPartialPayment(...sender), traceId, orderId);
  }
  const deviceInfo = (yield* select(getDeviceInfo)) ?? '';
  return yield* call(api.doFinalizeOrderPaymentRequest(...sender, deviceInfo), traceId);
}

/** What the order owes at the service, in cents. Throws when that can't be read. */
export function* readOwedCents(orderId: string): SagaGenerator<number> {
  const reply = yield* call(api.doFetchOrderPaymentSchedules(...(yield* getSender())), orderId);
  const { orders } = (reply ?? {}) as { orders?: SentOrder | SentOrder[] };
  const owed = Number.parseFloat(String([orders].flat()[0]?.orderSummary?.owed?.amount));
  if (Number.isNaN(owed)) throw new OrderFailPaymentFlowError('The order has no summary.');
  return toCents(owed);
}

interface SentOrder {
  orderSummary?: { owed?: { amount?: string | number } };
}
