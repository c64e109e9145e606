/*
 * Starts the Apple Pay watchers side by side.
 */
import { all, fork } from 'typed-redux-saga';
import { watchGetApplePayToken } from './doGetApplePayToken';
import { watchOpenAppleWallet, watchOpenAppleWalletSetPreferred } from './doOpenAppleWallet';
import { watchShowApplePayPaymentSheet } from './doShowApplePayPaymentSheet';
import { watchShowAppleToolTip } from './doShowAppleToolTip';
import { watchUpdateApplePayAvailability } from './doUpdateApplePayAvailability';
import {
  watchChangePreferredPaymentMethodAsApplePay,
  watchExchangeApplePayToken,
  watchGetApplePayPaymentRouting,
} from './requests';

/**
 * Forking returns at once, so no watcher holds up the next. The forks stay attached: this saga
 * lasts as long as they do, and cancelling it cancels them. A new watcher has to be added to the
 * list, or its action goes unanswered.
 */
export function* applePayRootSaga(): Generator {
  yield* all(
    [
      watchGetApplePayToken,
      watchShowApplePayPaymentSheet,
      watchExchangeApplePayToken,
      watchUpdateApplePayAvailability,
      watchGetApplePayPaymentRouting,
      watchOpenAppleWallet,
      watchOpenAppleWalletSetPreferred,
      watchChangePreferredPaymentMethodAsApplePay,
      watchShowAppleToolTip,
    ].map((watch) => fork(watch)),
  );
}
