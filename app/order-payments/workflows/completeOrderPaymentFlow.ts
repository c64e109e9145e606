import {
  all,
  call,
  delay,
  put,
  race,
  type SagaGenerator,
  take,
  takeLatest,
} from 'typed-redux-saga';
import { screenInFront } from '../../base/navigation/screenInFront';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { openOrder } from '../../orders/openOrder';
import * as orders from '../../orders/store/actions';
import { resetNewCard } from '../../payment-methods/store/actions';
import { getCreditLimit } from '../../profile/store/creditLimitActions';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { stopTrace } from '../../services/reporting/traces';
import { showToast } from '../../ui/toast/store/actions';
import { isInFrontFor, leaveFor } from './leaveFor';
import { orderIdOf, type Payment } from './Payment';
import { endDoubtsOf, keepAsTaken } from './paymentsInDoubt';
import { reloadOrders } from './reloadOrders';
import type { Paid } from './takePayment';

export const PAYMENT_TRACE = 'order_payment';

/** The service needs half a minute until the limit follows a payment. */
const LIMIT_DELAY = 31_000;

/** The lowest first: those above it close along. */
const paymentRoutes = ['orderInstallmentPayment', 'orderPaymentMain', 'orderPayment'] as const;

export function* completeOrderPaymentFlow(payment: Payment, { data }: Paid): SagaGenerator<void> {
  const { paymentSchedule, isPayingWithApplePay, backRoute } = payment;
  const orderId = orderIdOf(payment);
  if (yield* refreshOrdersPostPayment(orderId)) endDoubtsOf(orderId);
  else keepAsTaken(payment);

  yield* put({
    type: orders.ORDER_PAYMENT_FLOW_SUCCESS,
    orderId: payment.order,
    data,
    paymentSchedule,
  });
  yield* put(showToast(t('orders.toast.paymentSuccess')));
  ProductAnalytics.logEventWithProps('Order Pay Instalment', {
    paymentMethod: isPayingWithApplePay ? 'APPLE_PAY' : 'CREDIT_CARD',
    status: 'Success',
  });

  // Back must never lead to what was just paid.
  const isPaying = paymentRoutes.some((route) => route === screenInFront());
  const closed = paymentRoutes.filter((route) => leaveFor(orderId, route));
  if (!backRoute && isPaying && closed.length) openOrder(orderId);
}

/** Until all four have come, or one has failed: the payment stands either way. */
function* refreshOrdersPostPayment(orderId: string) {
  const answers = race({
    loaded: all([
      take(orders.LIST_ORDERS_SUCCESS),
      take(orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS),
      take(orders.AMOUNT_DUE_SUMMARY_SUCCESS),
      take(orders.ORDER_PAYMENT_SCHEDULES_SUCCESS),
    ]),
    failed: take([
      orders.LIST_ORDERS_FAILURE,
      orders.LIST_OWING_PAYMENT_SCHEDULES_FAILURE,
      orders.AMOUNT_DUE_SUMMARY_FAILURE,
      orders.ORDER_PAYMENT_SCHEDULES_FAILURE,
    ]),
  });
  const { outcome } = yield* all({ outcome: answers, asked: call(askForOrders, orderId) });
  return outcome.loaded !== undefined;
}

function* askForOrders(orderId: string) {
  // Elsewhere another card may be being typed.
  if (isInFrontFor(orderId, paymentRoutes)) yield* put(resetNewCard());
  yield* reloadOrders(orderId);
}

function* readLimitAgain() {
  const { waited } = yield* race({
    waited: delay(LIMIT_DELAY),
    paysAgain: take(orders.ORDER_PAYMENT_FLOW_REQUESTED),
  });
  if (!waited) return;
  yield* put(getCreditLimit());
  stopTrace(PAYMENT_TRACE);
}

export const watchLimitAfterPayment = guarded(
  takeLatest,
  orders.ORDER_PAYMENT_FLOW_SUCCESS,
  untilSignOut(readLimitAgain),
);
