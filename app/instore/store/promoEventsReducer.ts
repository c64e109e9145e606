import { fetchedIdsFromResponse, stateFromResponse } from '../../base/responseNormalizers';
import { t } from '../../i18n/translator';
import { type FailureAction, getErrorCodeFromAction } from '../../services/errorHelpers';
import * as promoEvents from './promoEventsActions';
import type { AssignedPromotion, PromoEvent } from './records';

interface PromoEventsState {
  items: Readonly<Record<string, PromoEvent>>;
  fetchedIds: readonly string[];
  hasDoneFirstFetch: boolean;
  isFetching: boolean;
  errorKey?: string;
  errorMessage?: string;
  latestAssignedPromotion: AssignedPromotion | null;
  showPromoTooltip: boolean;
}

declare global {
  interface StoreState {
    promoEvents: PromoEventsState;
  }
}

interface PromoEventsAction extends FailureAction {
  data?: { data?: unknown; latestAssignedPromotion?: AssignedPromotion | null };
}

const initialState: PromoEventsState = {
  items: {},
  fetchedIds: [],
  hasDoneFirstFetch: false,
  isFetching: true,
  latestAssignedPromotion: null,
  showPromoTooltip: false,
};

const fetched = { isFetching: false, hasDoneFirstFetch: true };

export function promoEventsReducer(
  state = initialState,
  action: PromoEventsAction,
): PromoEventsState {
  switch (action.type) {
    case promoEvents.LIST_PROMO_EVENTS_REQUEST:
      return { ...state, isFetching: true };
    case promoEvents.LIST_PROMO_EVENTS_SUCCESS:
      return {
        ...state,
        ...fetched,
        ...fetchedIdsFromResponse<string>(action.data?.data),
        ...stateFromResponse<PromoEvent>(action.data?.data, state.items),
      };
    case promoEvents.LIST_PROMO_EVENTS_FAILURE:
      return {
        ...state,
        ...fetched,
        errorKey: getErrorCodeFromAction(action),
        errorMessage: t('errors.default2'),
      };
    case promoEvents.CHECK_ACTIVE_PROMOTIONS_SUCCESS: {
      const promotion = action.data?.latestAssignedPromotion ?? {};
      return {
        ...state,
        latestAssignedPromotion: Object.keys(promotion).length > 0 ? promotion : null,
      };
    }
    case promoEvents.SHOW_PROMO_TOOLTIP:
      return { ...state, showPromoTooltip: true };
    case promoEvents.HIDE_PROMO_TOOLTIP:
      return { ...state, showPromoTooltip: false };
    default:
      return state;
  }
}
