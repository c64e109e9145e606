import { all, call, fork, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { SET_APPLE_PAY_AVAILABILITY } from '../../payment-methods/apple-pay/store/actions';
import { ProductAnalytics } from '../analytics/ProductAnalytics';
import { SET_FLAGS, type setFlags } from './store/actions';

/** What the flag service sent, without the values of the app and of this phone. */
const watchFlags = guarded(
  takeEvery,
  SET_FLAGS,
  function* tellAnalytics({ data }: ReturnType<typeof setFlags>) {
    yield* call(ProductAnalytics.setUserProperties, data);
  },
);

interface ApplePayAvailability {
  type: typeof SET_APPLE_PAY_AVAILABILITY;
  applePayAvailability: string;
}

const watchApplePay = guarded(
  takeEvery,
  SET_APPLE_PAY_AVAILABILITY,
  function* tellAnalytics({ applePayAvailability }: ApplePayAvailability) {
    yield* call(ProductAnalytics.setUserProperties, {
      'apple-pay-available-but-no-usable-payment-method':
        applePayAvailability === 'availableNoUsablePaymentMethod',
    });
  },
);

/** Which flags a consumer has, and whether Apple Pay lacks a card, stand beside their events. */
export function* flagAnalyticsRootSaga(): Generator {
  yield* all([fork(watchFlags), fork(watchApplePay)]);
}
