import type { Action } from 'redux';
import { put, type SagaGenerator, select } from 'typed-redux-saga';
import type { Here } from '../../base/navigation/fromHere';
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
import { watchCheckEnd } from '../../payment-methods/watchCheckEnd';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { startTrace, stopTrace } from '../../services/reporting/traces';
import type { ApiError } from '../../services/request/ApiError';
import { completeOrderPaymentFlow, PAYMENT_TRACE } from './completeOrderPaymentFlow';
import { inTurn } from './inTurn';
import { isCheckGivenUp } from './isCheckGivenUp';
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
import { type Paid, resumePayment, takePayment } from './takePayment';
import { endSilently, tellFailure } from './tellFailure';
import { validateOrderPaymentCard } from './validateOrderPaymentCard';

const bankPassed = orders.ORDER_PAY_NOW_USER_COMPLETE_3DS;
const givenUp = { type: orders.ORDER_PAY_NOW_USER_CANCEL_3DS };

function* runOrderPaymentFlow(request: PaymentRequest, here: Here) {
  startTrace({ name: PAYMENT_TRACE });
  const payment = paymentOf(request);
  let paid: Paid | undefined;
  try {
    paid = (yield* resumePayment(payment)) ?? (yield* payAfresh(payment, request.cardParams, here));
  } catch (error) {
    yield* failOrderPaymentFlow(error, payment);
    stopTrace(PAYMENT_TRACE);
  }
  // Outside the `try`: once the money is taken, nothing may be reported as a failure.
  if (paid) yield* completeOrderPaymentFlow(payment, paid);
}

/** Gives nothing when the bank's check has taken over, or could not begin. */
function* payAfresh(
  payment: Payment,
  card: CardParams,
  here: Here,
): SagaGenerator<Paid | undefined> {
  const { isNewCard, isPayingWithApplePay, backRoute } = payment;
  if (isNewCard && !(yield* validateOrderPaymentCard(card))) {
    yield* put({ type: orders.ORDER_CARD_VALIDATION_FAILURE });
    // Its form says what is wrong.
    throw new OrderFailPaymentFlowError('The card is not valid.', here.isInFront());
  }

  const initResult = yield* initOrderPayment(payment);
  const { url, traceId } = initResult;
  const source = isPayingWithApplePay ? yield* getApplePayPaymentSourceForOrder(payment) : card;
  const tokenised = yield* askToTokenise(source, false, url, traceId);
  if (tokenised.type === TOKENIZE_CARD_FAILURE) throw new OrderFailPaymentFlowError(tokenised);

  const opened = { ...payment, initResult };
  if (isNewCard && (yield* select(needsThreeDSCheck))) {
    const continuation = {
      traceId: (tokenised.tokeniseCardResult as { traceId: string }).traceId,
      originalAction: opened,
      backRoute,
      workflow: 'PAYNOW',
    } as const;
    const { outcome, failure } = yield* startThreeDSCheck('ORDER_PAY_NOW', continuation, here);
    if (failure) yield* tellPaymentFailure(payment, failure);
    if (outcome === 'challenged' && (yield* isCheckGivenUp(bankPassed, givenUp.type))) {
      yield* tellPaymentFailure(payment, givenUp);
    }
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
  const { traceId, originalAction: payment, backRoute } = completion;
  const { outcome, failure } = yield* finishThreeDSCheck(completion);
  if (!payment) {
    if (outcome === 'passed') ProductAnalytics.logEvent('Viewed 3DS verification Failed');
    closeChallenge(traceId);
    return;
  }
  if (failure) {
    yield* tellPaymentFailure(payment, failure);
    return;
  }

  let paid: Paid;
  try {
    paid = yield* takePayment(payment);
  } catch (error) {
    closeChallenge(traceId);
    yield* failOrderPaymentFlow(error, payment);
    return;
  }
  closeChallenge(traceId);
  yield* completeOrderPaymentFlow({ ...payment, backRoute }, paid);
}

/** The instalment is paid already, or the order owes less than the amount. */
const paidElsewhere = ['no_outstanding_payments', 'precondition_failed'];

function* failOrderPaymentFlow(error: unknown, payment: Payment) {
  const { errorCode = '' } = (error as Partial<ApiError>).json ?? {};
  if (paidElsewhere.includes(errorCode)) yield* reloadOrders(orderIdOf(payment));
  const failure = error instanceof OrderFailPaymentFlowError ? error.payload : error;
  if (error instanceof OrderFailPaymentFlowError && error.hideError) {
    yield* endSilently(payment.order, failure);
  } else {
    yield* tellPaymentFailure(payment, failure);
  }
  ProductAnalytics.logEventWithProps('Order Pay Instalment', {
    paymentMethod: payment.isPayingWithApplePay ? 'APPLE_PAY' : 'CREDIT_CARD',
    status: 'Failure',
  });
}

const tellPaymentFailure = (payment: Payment, failure: unknown) =>
  tellFailure(payment.order, failure, ['orderPaymentMain', 'orderPayment']);

export const watchCreateFlow = inTurn(
  orders.ORDER_PAYMENT_FLOW_REQUESTED,
  ({ order }: PaymentRequest) => order,
  runOrderPaymentFlow,
);

export const watchOrderPayNowUserComplete3DS = watchCheckEnd(
  bankPassed,
  doOrderPayNowUserComplete3DS,
);
