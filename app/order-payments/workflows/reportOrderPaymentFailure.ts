import { put, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import {
  CLOSE_ORDER_ERROR_MODAL,
  getOrderPaymentSchedules,
  ORDER_PAYMENT_FLOW_FAILURE,
  orderPaymentFlowFailure,
} from '../../orders/store/actions';
import { getCurrentOrderId, getOrdersErrorKey } from '../../orders/store/selectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';

/** Ends a payment that failed. `failure` is whatever made it fail; with `hideError` the consumer sees no text. */
export function* reportOrderPaymentFailure(
  failure: unknown,
  isPayingWithApplePay: boolean,
  hideError = false,
): SagaGenerator<void> {
  yield* put(orderPaymentFlowFailure(failure, hideError));
  ProductAnalytics.logEventWithProps('Order Pay Instalment', {
    paymentMethod: isPayingWithApplePay ? 'APPLE_PAY' : 'CREDIT_CARD',
    status: 'Failure',
  });
}

/** The order owes less than its screen says: it was paid or refunded elsewhere. */
const overtaken: unknown[] = ['no_outstanding_payments', 'precondition_failed'];

/** Once the consumer has read why, as a request clears the text. */
function* loadOrderAnew() {
  if (!overtaken.includes(yield* select(getOrdersErrorKey))) return;
  yield* take(CLOSE_ORDER_ERROR_MODAL);
  const orderId = yield* select(getCurrentOrderId);
  if (orderId) yield* put(getOrderPaymentSchedules(orderId));
}

export const watchPaymentFailure = guarded(
  takeLatest,
  ORDER_PAYMENT_FLOW_FAILURE,
  untilSignOut(loadOrderAnew),
);
