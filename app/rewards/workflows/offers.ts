import { call, put, select, takeEvery, takeLeading } from 'typed-redux-saga';
import { getState } from '../../base/workflows/dispatch';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import {
  doActivateLoyaltyOffersRequest,
  doGetLoyaltyOffersRequest,
} from '../../services/api/rewards';
import { recall, remember } from '../../services/deviceMemory';
import { mobileApiProxyRequest } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { errand } from '../../services/workflows/errand';
import { queueSnackBar } from '../../ui/snackBar/store/actions';
import * as loyalty from '../store/actions';
import {
  getIsEnrolled,
  getLoyaltyOffersLimitFlag,
  getOfferById,
  getOffers,
} from '../store/selectors';
import {
  HAS_SHOWN_LOYALTY_HUB_TUTORIAL,
  LAST_NUMBER_OFFERS_TO_ACTIVATE,
} from '../store/storageKeys';
import { changing, upToDate } from './overlaps';

function getLimitQuery(state: StoreState) {
  const flag = getLoyaltyOffersLimitFlag(state);
  return flag?.enabled ? `?limit=${Number(flag.limit) || 0}` : '';
}

function* loadOffers({ screenContext }: ReturnType<typeof loyalty.getOffers>) {
  const { isSuccess } = yield* answerTo(
    mobileApiProxyRequest(
      upToDate(doGetLoyaltyOffersRequest),
      [loyalty.GET_OFFERS_SUCCESS, loyalty.GET_OFFERS_FAILURE],
      yield* select(getLimitQuery),
    ),
  );
  if (!isSuccess || screenContext !== 'hub') return;
  const known = yield* call(recall, LAST_NUMBER_OFFERS_TO_ACTIVATE);
  yield* announceClaimsAbove(Number.parseInt(known || '0', 10));
  yield* rememberClaims();
}

function* claimOffers({ offerIds }: ReturnType<typeof loyalty.activateOffers>) {
  const areAll = (status: string) => (state: StoreState) =>
    offerIds.every((id) => getOfferById(id)(state)?.status === status);
  const isBusy = (state: StoreState) => getOffers(state).isFetching;
  const { outcome } = yield* errand(
    mobileApiProxyRequest(
      changing(doActivateLoyaltyOffersRequest),
      [loyalty.ACTIVATE_OFFERS_SUCCESS, loyalty.ACTIVATE_OFFERS_FAILURE],
      offerIds,
      yield* select(getLimitQuery),
    ),
    {
      // The answer itself brings the news. Offers that are still busy have had none, whatever else was read.
      readAnew: () =>
        isBusy(getState()) || areAll('AVAILABLE')(getState())
          ? loyalty.getOffers(true, 'claim')
          : [],
      failure: () => t('errors.default'),
      isMade: areAll('ACTIVATED'),
    },
  );
  if (outcome === 'done') yield* rememberClaims();
}

function* closeTutorial({ show }: ReturnType<typeof loyalty.updateShowHubTutorial>) {
  if (show) return;
  remember(HAS_SHOWN_LOYALTY_HUB_TUTORIAL, 'true');
  yield* announceClaimsAbove(0);
}

function* announceClaimsAbove(known: number) {
  const { availableOffersCount: quantity } = yield* select(getOffers);
  const isNews = quantity > known && (yield* select(getIsEnrolled));
  if (!isNews) return;
  yield* put(
    queueSnackBar({
      message: t('loyaltyV2.offers.numberOffersToActivateSnackBar.message', { quantity }),
      ctaText: t('loyaltyV2.offers.numberOffersToActivateSnackBar.ctaText'),
      navigationAction: { routeName: 'loyaltyAvailableOffers' },
      duration: 5000,
      channel: 'loyalty-offers',
    }),
  );
}

function* rememberClaims() {
  const { availableOffersCount } = yield* select(getOffers);
  remember(LAST_NUMBER_OFFERS_TO_ACTIVATE, String(availableOffersCount));
}

export const watchGetOffers = guarded(
  takeEvery,
  loyalty.GET_OFFERS_REQUEST,
  untilSignOut(loadOffers),
);
// Presses may arrive together, before the button shows that it is busy.
export const watchActivateOffers = guarded(
  takeLeading,
  loyalty.ACTIVATE_OFFERS_REQUEST,
  untilSignOut(claimOffers),
);
export const watchHubTutorial = guarded(takeEvery, loyalty.UPDATE_HUB_TUTORIAL, closeTutorial);
