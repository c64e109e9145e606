import { all, call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { CHECK_ACTIVE_PROMOTIONS } from '../../../instore/store/promoEventsActions';
import {
  GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST,
  UPDATE_APPLE_PAY_AVAILABILITY,
} from '../../../payment-methods/apple-pay/store/actions';
import { getMerchantIdentifier } from '../../../payment-methods/apple-pay/store/selectors';
import { getConsumerId, getEmail } from '../../../profile/store/consumerSelectors';
import { getGiftCards, getLoyaltyStatus } from '../../../rewards/store/actions';
import {
  getLoyaltyProgramV2Enabled,
  getLoyaltyV2GiftsCardsEnabled,
} from '../../../rewards/store/selectors';
import * as events from '../../../services/analytics/events';
import { identifyDeviceForErrors, identifyUserForErrors } from '../../../services/reporting/errors';

/** What nobody waits for: the consumer is on the way to the tabs already. */
export function* preloadRest(onRegister?: boolean): SagaGenerator<void> {
  yield* tellAnalytics(onRegister);
  yield* askForPaymentsAndRewards(onRegister);
  yield* nameConsumerInReports();
}

function* tellAnalytics(onRegister?: boolean) {
  if (onRegister) {
    yield* put({ type: events.PRELOAD_USER_REGISTRATION_ANALYTICS });
    yield* put({ type: events.TEALIUM_COMPLETE_REGISTRATION });
  } else {
    yield* put({ type: events.POST_AUTH_USER_LOGIN_ANALYTICS });
  }
}

function* askForPaymentsAndRewards(onRegister?: boolean) {
  const merchantIdentifier = yield* select(getMerchantIdentifier);
  yield* all([
    put({ type: UPDATE_APPLE_PAY_AVAILABILITY }),
    put({ type: events.PRELOAD_PROFILE_ANALYTICS, onRegister }),
    put({ type: GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST, merchantIdentifier }),
    put({ type: CHECK_ACTIVE_PROMOTIONS }),
  ]);
  if (yield* select(getLoyaltyProgramV2Enabled)) {
    yield* put(getLoyaltyStatus());
  }
  if (yield* select(getLoyaltyV2GiftsCardsEnabled)) {
    yield* put(getGiftCards(true));
  }
}

function* nameConsumerInReports() {
  const email = yield* select(getEmail);
  const id = yield* select(getConsumerId);
  yield* call(identifyUserForErrors, email ?? undefined, id ?? undefined);
  yield* call(identifyDeviceForErrors);
}
