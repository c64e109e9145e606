/*
 * Connects three Apple Pay actions to the service: fetching the payment routing, exchanging the
 * phone's token for a payment token, and making Apple Pay the preferred method. The first two are
 * plain requests that end in a success or a failure action. The third runs as an errand, which
 * also gets a way to read the consumer again and a test of whether the change took hold.
 */
import type { Action } from 'redux';
import { takeEvery } from 'typed-redux-saga';
import { guarded } from '../../../base/workflows/guarded';
import { on } from '../../../base/workflows/on';
import { untilSignOut } from '../../../base/workflows/untilSignOut';
import { t } from '../../../i18n/translator';
import { fetchConsumer } from '../../../profile/store/consumerActions';
import * as api from '../../../services/api/paymentMethods';
import { request } from '../../../services/requestActions';
import { errand } from '../../../services/workflows/errand';
import * as applePay from '../store/actions';
import type { PaymentRoutingConfig } from '../store/reducer';

const doGetApplePayPaymentRouting = ({
  merchantIdentifier,
}: Action<string> & { merchantIdentifier: string }) =>
  request(
    api.doFetchApplePayPaymentRouting,
    [
      applePay.GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS,
      applePay.GET_APPLE_PAY_PAYMENT_ROUTING_FAILURE,
    ],
    merchantIdentifier,
  );

export const watchGetApplePayPaymentRouting = on(
  applePay.GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST,
  doGetApplePayPaymentRouting,
);

/**
 * PaymentRoutingConfig brings in paymentRoutingKey and paymentUrl, so the routing must be known
 * before an exchange is dispatched.
 */
interface Exchange extends Action<string>, PaymentRoutingConfig {
  consumerId: string;
  transactionReference: { id: string };
  source: object;
}

/**
 * The values after the action pair are passed by position, so their order has to match the
 * parameters of the api function.
 */
const doExchangeApplePayToken = (exchange: Exchange) =>
  request(
    api.doExchangeAppleTokenForPaymentToken,
    [
      applePay.EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_SUCCESS,
      applePay.EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE,
    ],
    exchange.consumerId,
    exchange.transactionReference,
    exchange.source,
    exchange.paymentRoutingKey,
    exchange.paymentUrl,
  );

export const watchExchangeApplePayToken = on(
  applePay.EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_REQUEST,
  doExchangeApplePayToken,
);

function* doChangePreferredPaymentMethodAsApplePay({
  shouldGoBack,
}: ReturnType<typeof applePay.changePreferredPaymentMethodAsApplePay>) {
  // The request is handed to errand without being yielded here, so errand decides when it runs.
  yield* errand(
    request(api.doChangePreferredPaymentMethodAsApplePay, [
      applePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS,
      applePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_FAILURE,
    ]),
    {
      readAnew: fetchConsumer,
      // A function, so the text is translated when it is needed and not when the saga starts.
      failure: () => t('errors.default'),
      // Judged by the consumer's own cards, so the test can be repeated on each fresh reading
      // without side effects.
      isMade: ({ cards }) => cards.preferredPaymentMethod === 'APPLE_PAY',
      // A card may be typed above the list by now.
      onceMade: (here) => shouldGoBack && here.isInFront() && here.goBack(),
    },
  );
}

/**
 * takeEvery, unlike takeLatest, doesn't cancel a change already under way when another is
 * requested.
 */
export const watchChangePreferredPaymentMethodAsApplePay = guarded(
  takeEvery,
  applePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST,
  untilSignOut(doChangePreferredPaymentMethodAsApplePay),
);
