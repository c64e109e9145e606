/*
 * Carries one payment from the request for a token to a payment source. It asks for the sheet's
 * token, checks that it is JSON, finds the routing, and exchanges the two at the service; each
 * step waits for the actions that answer it. A step that fails puts the token failure action and
 * ends the flow. A trace runs for the whole time and counts the failures.
 */
import type { Action } from 'redux';
import { put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { ask } from '../../../base/workflows/ask';
import { guarded } from '../../../base/workflows/guarded';
import { untilSignOut } from '../../../base/workflows/untilSignOut';
import type { ApplePayPayment } from '../../../platform/applePayHelper';
import { getConsumerId } from '../../../profile/store/consumerSelectors';
import { EventTracker } from '../../../services/analytics/EventTracker';
import { startTrace, type TraceHandle } from '../../../services/reporting/traces';
import { FORCE_LOCAL } from '../../../services/request/addresses';
import * as applePay from '../store/actions';
import type { ApplePayPurpose } from '../store/records';
import { getApplePayPaymentRoutingConfig, getMerchantIdentifier } from '../store/selectors';

type TokenRequest = Action<string> & ApplePayPurpose & { paymentId: string };

/** Turns one approval on the phone's sheet into a payment source of the service. */
function* doGetApplePayToken(request: TokenRequest) {
  const trace = startTrace({ name: 'metric_get_apple_pay_token' });
  try {
    yield* getPaymentSource(request, trace);
  } finally {
    // In a finally block, so the trace also stops when the flow is cancelled by a sign-out or a
    // newer request.
    trace.stop();
  }
}

function* getPaymentSource(
  { paymentType, paymentSchedules, paymentId }: TokenRequest,
  trace: TraceHandle,
): SagaGenerator<void> {
  const fail = (metric: string, error?: unknown, userCancelled?: boolean) =>
    reportApplePayTokenFailure(trace, metric, error, userCancelled);

  const sheet = yield* ask(
    { type: applePay.GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST, paymentType, paymentSchedules },
    [applePay.GET_APPLE_PAY_PAYMENT_TOKEN_SUCCESS, applePay.GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE],
  );
  if (sheet.type === applePay.GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE) {
    // Closing the sheet ends the flow like a failure, but the flag keeps it out of the counts.
    const wasClosed = sheet.failureMode === 'userCancelled';
    return yield* fail('apple_pay_payment_sheet_failure', sheet, wasClosed);
  }

  const payment = sheet.payment as ApplePayPayment;
  let token: string | undefined;
  try {
    // Parsing and writing again proves that the token is JSON and drops its spacing. A local run
    // uses a fixed text, as there is no real token to parse.
    token = FORCE_LOCAL ? 'local-token' : JSON.stringify(JSON.parse(payment.apple_pay_token));
  } catch (error) {
    // Does not return: the token stays undefined, so the next check reports its own failure and
    // ends the flow. A token of '{' therefore gives two failures.
    yield* fail('apple_pay_token_json_parse_error', error);
  }
  if (!token) return yield* fail('apple_pay_token_json_null');

  const routing = yield* getRouting();
  if (!routing) return yield* fail('apple_pay_payment_routing_failure');

  const exchange = yield* ask(
    {
      type: applePay.EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_REQUEST,
      consumerId: yield* select(getConsumerId),
      transactionReference: { id: paymentId },
      source: sourceOf(token, payment),
      ...routing,
    },
    [
      applePay.EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_SUCCESS,
      applePay.EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE,
    ],
  );
  const reply = exchange.data as { data?: { source_id?: string } } | undefined;
  // The type of the answer is not looked at. Whatever arrives without a source_id, a success with
  // an empty body included, counts as a failed exchange.
  const paymentSourceId = reply?.data?.source_id;
  if (!paymentSourceId) return yield* fail('apple_pay_exchange_token_failure', exchange);
  yield* put({ type: applePay.GET_APPLE_PAY_TOKEN_SUCCESS, paymentSourceId });
}

const sourceOf = (token: string, payment: ApplePayPayment) => ({
  token,
  billing_address: payment.billing_address ?? undefined,
  payment_network: payment.payment_network,
  payment_method_type: payment.payment_method_type,
  payment_method_display_name: payment.payment_method_display_name,
  transaction_identifier: payment.transaction_identifier,
});

/**
 * Uses the stored routing if there is one and asks the service otherwise.
 */
function* getRouting() {
  const known = yield* select(getApplePayPaymentRoutingConfig);
  if (known) return known;
  const merchantIdentifier = yield* select(getMerchantIdentifier);
  yield* ask({ type: applePay.GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST, merchantIdentifier }, [
    applePay.GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS,
    applePay.GET_APPLE_PAY_PAYMENT_ROUTING_FAILURE,
  ]);
  // Reads the store again instead of the answer, because the reducer decides whether a reply is
  // complete. After a failed lookup this is still null.
  return yield* select(getApplePayPaymentRoutingConfig);
}

function* reportApplePayTokenFailure(
  trace: TraceHandle,
  metric: string,
  error?: unknown,
  userCancelled = false,
): SagaGenerator<void> {
  // The action goes out even when the user closed the sheet, since whoever waits for the token
  // must learn that none will come.
  yield* put({ type: applePay.GET_APPLE_PAY_TOKEN_FAILURE, metric, error, userCancelled });
  if (userCancelled) return;
  trace.incrementMetric('apple_pay_token_failure', 1);
  EventTracker.trackEvent(metric, { metric: String(error ?? '') });
}

export const watchGetApplePayToken = guarded(
  takeLatest,
  applePay.GET_APPLE_PAY_TOKEN_REQUEST,
  untilSignOut(doGetApplePayToken),
);
