/*
 * Opens the phone's wallet so that a card can be set up, and logs that it was pressed. A second
 * action does the same and then asks to make Apple Pay the preferred method.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../../base/workflows/guarded';
import { untilSignOut } from '../../../base/workflows/untilSignOut';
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
  // Comes after the wallet call has resolved; if that call throws, the preference is not changed.
  yield* put(applePay.changePreferredPaymentMethodAsApplePay());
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
