import { call, put, takeLatest } from 'typed-redux-saga';
import { ask } from '../../../base/workflows/ask';
import { guarded } from '../../../base/workflows/guarded';
import { untilSignOut } from '../../../base/workflows/untilSignOut';
import { fetchConsumer } from '../../../profile/store/consumerActions';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { currentApplePayContext } from '../../currentApplePayContext';
import { ApplePayNative } from '../ApplePayNative';
import * as applePay from '../store/actions';

function* doOpenAppleWallet() {
  // First: once the wallet is in front, the privacy cover is the current route.
  const context = currentApplePayContext();
  yield* call(ApplePayNative.openAppleWallet);
  ProductAnalytics.logEventWithProps('Pressed Setup Apple Pay', { context });
}

function* doOpenAppleWalletSetPreferred() {
  yield* doOpenAppleWallet();
  const { type } = yield* ask(applePay.changePreferredPaymentMethodAsApplePay(), [
    applePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS,
    applePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_FAILURE,
  ]);
  if (type === applePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS)
    yield* put(fetchConsumer());
}

export const watchOpenAppleWallet = guarded(
  takeLatest,
  applePay.OPEN_APPLE_PAY_WALLET,
  untilSignOut(doOpenAppleWallet),
);

export const watchOpenAppleWalletSetPreferred = guarded(
  takeLatest,
  applePay.OPEN_APPLE_PAY_WALLET_SET_PREFERRED,
  untilSignOut(doOpenAppleWalletSetPreferred),
);
