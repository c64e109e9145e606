import type { Action } from 'redux';
import { put, type SagaGenerator, select, takeLeading } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import * as orders from '../../orders/store/actions';
import { askApplePay } from '../../payment-methods/askApplePay';
import { askToTokenise } from '../../payment-methods/askToTokenise';
import { TOKENIZE_CARD_FAILURE } from '../../payment-methods/store/actions';
import type { CardParams, ThreeDSContinuation } from '../../payment-methods/store/records';
import {
  closeChallenge,
  finishThreeDSCheck,
  needsThreeDSCheck,
  startThreeDSCheck,
} from '../../payment-methods/threeDSCheck';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { startTrace, stopTrace } from '../../services/reporting/traces';
import type { ApiError } from '../../services/request/ApiError';
import { completeOrderPaymentFlow, PAYMENT_TRACE } from './completeOrderPaymentFlow';
import { OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';
import {
  type OpenPayment,
  orderIdOf,
  type Payment,
  type PaymentRequest,
  paymentOf,
  scheduledOrderOf,
} from './Payment';
import { initOrderPayment } from './paymentCalls';
import { reloadOrders } from './reloadOrders';
import { reportOrderPaymentFailure } from './reportOrderPaymentFailure';
import { type Paid, resumePayment, takePayment } from './takePayment';
import { validateOrderPaymentCard } from './validateOrderPaymentCard';

function* runOrderPaymentFlow(request: PaymentRequest) {
  startTrace({ name: PAYMENT_TRACE });
  const payment = paymentOf(request);
  let paid: Paid | undefined;
  try {
    paid = (yield* resumePayment(payment)) ?? (yield* payAfresh(payment, request.cardParams));
  } catch (error) {
    yield* failOrderPaymentFlow(error, payment);
    stopTrace(PAYMENT_TRACE);
  }
  // Outside the `try`: once the money is taken, nothing may be reported as a failure.
  if (paid) yield* completeOrderPaymentFlow(payment, paid);
}

/** Gives nothing when the bank's check has taken over, or has put up its own failure. */
function* payAfresh(payment: Payment, card: CardParams): SagaGenerator<Paid | undefined> {
  const { isNewCard, isPayingWithApplePay, backRoute } = payment;
  if (isNewCard && !(yield* validateOrderPaymentCard(card))) {
    yield* put({ type: orders.ORDER_CARD_VALIDATION_FAILURE });
    throw new OrderFailPaymentFlowError('The card is not valid.');
  }

  const initResult = yield* initOrderPayment(payment);
  const { url, traceId } = initResult;
  const source = isPayingWithApplePay ? yield* getApplePayPaymentSourceForOrder(payment) : card;
  const tokenised = yield* askToTokenise(source, false, url, traceId);
  if (tokenised.type === TOKENIZE_CARD_FAILURE) throw new OrderFailPaymentFlowError(tokenised);

  const opened = { ...payment, initResult };
  if (isNewCard && (yield* select(needsThreeDSCheck))) {
    const { outcome } = yield* startThreeDSCheck('ORDER_PAY_NOW', {
      traceId: (tokenised.tokeniseCardResult as { traceId: string }).traceId,
      originalAction: opened,
      backRoute,
      workflow: 'PAYNOW',
    });
    if (outcome !== 'passed') return undefined;
  }
  return yield* takePayment(opened);
}

function* getApplePayPaymentSourceForOrder(payment: Payment): SagaGenerator<CardParams> {
  const { paymentSourceId, error, userCancelled } = yield* askApplePay(scheduledOrderOf(payment), {
    paymentType: 'ORDER',
    paymentSchedules: payment.paymentSchedule,
  });
  if (!paymentSourceId) throw new OrderFailPaymentFlowError(error, userCancelled);
  return { paymentSourceId };
}

type Completion = Action<string> & ThreeDSContinuation<OpenPayment | undefined>;

function* doOrderPayNowUserComplete3DS(completion: Completion) {
  const { originalAction: payment, backRoute } = completion;
  const { outcome } = yield* finishThreeDSCheck(completion);
  if (outcome === 'failed') return;
  if (!payment) {
    ProductAnalytics.logEvent('Viewed 3DS verification Failed');
    closeChallenge();
    yield* put(orders.orderPaymentFlowFailure(undefined, false));
    return;
  }

  let paid: Paid;
  try {
    paid = yield* takePayment(payment);
  } catch (error) {
    closeChallenge();
    yield* failOrderPaymentFlow(error, payment);
    return;
  }
  closeChallenge();
  yield* completeOrderPaymentFlow({ ...payment, backRoute }, paid);
}

/** The instalment is paid already, or the order owes less than the amount. */
const paidElsewhere = ['no_outstanding_payments', 'precondition_failed'];

function* failOrderPaymentFlow(error: unknown, payment: Payment) {
  const { errorCode = '' } = (error as Partial<ApiError>).json ?? {};
  // Before the failure, which a request would clear.
  if (paidElsewhere.includes(errorCode)) yield* reloadOrders(orderIdOf(payment));
  const { isPayingWithApplePay } = payment;
  if (error instanceof OrderFailPaymentFlowError) {
    yield* reportOrderPaymentFailure(error.payload, isPayingWithApplePay, error.hideError);
  } else {
    yield* reportOrderPaymentFailure(error, isPayingWithApplePay);
  }
}

// A second action is dropped: a run that was cancelled for it could still have paid.

export const watchCreateFlow = guarded(
  takeLeading,
  orders.ORDER_PAYMENT_FLOW_REQUESTED,
  untilSignOut(runOrderPaymentFlow),
);

export const watchOrderPayNowUserComplete3DS = guarded(
  takeLeading,
  orders.ORDER_PAY_NOW_USER_COMPLETE_3DS,
  untilSignOut(doOrderPayNowUserComplete3DS),
);
