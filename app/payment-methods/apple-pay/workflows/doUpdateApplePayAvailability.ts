/*
 * Works out how far the consumer can use Apple Pay on this phone and stores the answer as one of
 * three availability values. The worker runs on an explicit update action and whenever the app
 * comes back to the foreground, as cards may have been added in the meantime. Under takeLatest a
 * new trigger cancels a run still waiting for the native module.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { isIOS } from '../../../base/platformHelpers';
import { guarded } from '../../../base/workflows/guarded';
import { untilSignOut } from '../../../base/workflows/untilSignOut';
import { APP_DID_ENTER_FOREGROUND } from '../../../services/device/store/actions';
import { ApplePayNative } from '../ApplePayNative';
import {
  APPLE_PAY_AVAILABLE,
  APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD,
  APPLE_PAY_NOT_AVAILABLE,
} from '../store/ApplePayAvailability';
import { SET_APPLE_PAY_AVAILABILITY, UPDATE_APPLE_PAY_AVAILABILITY } from '../store/actions';
import { isApplePayFeaturedEnabled } from '../store/selectors';

function* doUpdateApplePayAvailability() {
  // Off iOS the && gives false before the native module is touched, here and on the next line.
  const canPay = isIOS && (yield* call(ApplePayNative.canDeviceMakeApplePayPayments));
  const hasCard = isIOS && (yield* call(ApplePayNative.canDeviceMakeApplePayPaymentsUsingNetworks));
  const isPossible = canPay && (yield* select(isApplePayFeaturedEnabled));
  // With a capable phone, the feature on and no card, the result is
  // APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD; hasCard counts for nothing once isPossible is false.
  const whenPossible = hasCard ? APPLE_PAY_AVAILABLE : APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD;
  yield* put({
    type: SET_APPLE_PAY_AVAILABILITY,
    applePayAvailability: isPossible ? whenPossible : APPLE_PAY_NOT_AVAILABLE,
  });
}

export const watchUpdateApplePayAvailability = guarded(
  takeLatest,
  [UPDATE_APPLE_PAY_AVAILABILITY, APP_DID_ENTER_FOREGROUND],
  untilSignOut(doUpdateApplePayAvailability),
);
