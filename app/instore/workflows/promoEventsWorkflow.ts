import { all, fork, put, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { errorText } from '../../platform/errorText';
import { doCheckActivePromotions } from '../../services/api/inStore';
import { doListActivePromoEvents } from '../../services/api/stores';
import { recordError } from '../../services/reporting/errors';
import { request, shopDirectoryRequest } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import * as promoEvents from '../store/promoEventsActions';

export function validateAssignedPromotion(promotion: unknown) {
  const values = Object.values(promotion ?? {});
  return values.length > 0 && values.every((value) => typeof value === 'string');
}

function* listPromoEvents() {
  yield* put(
    shopDirectoryRequest(doListActivePromoEvents, [
      promoEvents.LIST_PROMO_EVENTS_SUCCESS,
      promoEvents.LIST_PROMO_EVENTS_FAILURE,
    ]),
  );
}

function* checkActivePromotions() {
  const { data, error } = yield* answerTo(
    request(doCheckActivePromotions, [
      promoEvents.CHECK_ACTIVE_PROMOTIONS_SUCCESS,
      promoEvents.CHECK_ACTIVE_PROMOTIONS_FAILURE,
    ]),
  );
  if (error) {
    recordError(new Error(`${promoEvents.CHECK_ACTIVE_PROMOTIONS_FAILURE}: ${errorText(error)}`));
  } else if (validateAssignedPromotion(data?.latestAssignedPromotion)) {
    yield* put({ type: promoEvents.SHOW_PROMO_TOOLTIP });
  }
}

const watchListPromoEvents = guarded(
  takeLatest,
  promoEvents.LIST_PROMO_EVENTS_REQUEST,
  listPromoEvents,
);
const watchCheckActivePromotions = guarded(
  takeLatest,
  promoEvents.CHECK_ACTIVE_PROMOTIONS,
  checkActivePromotions,
);

export function* promoEventsWorkflow(): Generator {
  yield* all([fork(watchListPromoEvents), fork(watchCheckActivePromotions)]);
}
