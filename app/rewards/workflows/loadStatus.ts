import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { ORDER_PAYMENT_FLOW_SUCCESS } from '../../orders/store/actions';
import { doLoyaltyStatusRequest } from '../../services/api/rewards';
import { recall, remember } from '../../services/deviceMemory';
import { mobileApiProxyRequest } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { readAnew } from '../../services/workflows/readAnew';
import * as loyalty from '../store/actions';
import {
  getLoyaltyProgramV2Enabled,
  getLoyaltyStatus,
  getLoyaltyV2FeaturedOffersEnabled,
} from '../store/selectors';
import { HAS_SHOWN_LOYALTY_HUB_TUTORIAL, IS_A_NON_HELD_OUT_USER } from '../store/storageKeys';
import { upToDate } from './overlaps';

function* loadStatus() {
  const { isSuccess } = yield* answerTo({
    ...mobileApiProxyRequest(upToDate(doLoyaltyStatusRequest), [
      loyalty.GET_LOYALTY_STATUS_SUCCESS,
      loyalty.GET_LOYALTY_STATUS_FAILURE,
    ]),
    givesWay: true,
  });
  if (isSuccess) {
    const hasShownTutorial = yield* call(recall, HAS_SHOWN_LOYALTY_HUB_TUTORIAL);
    remember(IS_A_NON_HELD_OUT_USER, 'true');
    if (!hasShownTutorial) yield* put(loyalty.updateShowHubTutorial(true));
  } else {
    const isUnknown = (yield* select(getLoyaltyStatus)).errorKey === 'NOT_FOUND';
    // Where a status has arrived before, the programme stays in sight while the service is down.
    const hadStatus = yield* call(recall, IS_A_NON_HELD_OUT_USER);
    yield* put(loyalty.setLoyaltyUserAsHeldOut(isUnknown || !hadStatus));
  }
}

export const watchGetLoyaltyStatus = guarded(
  takeLatest,
  loyalty.GET_LOYALTY_STATUS_REQUEST,
  untilSignOut(loadStatus),
);

/** One that is on time earns points, and with them offers. */
export const watchPayments = guarded(
  takeEvery,
  ORDER_PAYMENT_FLOW_SUCCESS,
  function* readRewardsAnew() {
    if (!(yield* select(getLoyaltyProgramV2Enabled))) return;
    const hasOffers = yield* select(getLoyaltyV2FeaturedOffersEnabled);
    yield* readAnew([
      loyalty.getLoyaltyStatus(),
      ...(hasOffers ? [loyalty.getOffers(true, 'payment')] : []),
    ]);
  },
);
