import type { Action } from 'redux';
import type { Task } from 'redux-saga';
import { call, cancel, fork, put, select, take } from 'typed-redux-saga';
import { isDev } from '../../base/buildSwitches';
import { fromHere } from '../../base/navigation/fromHere';
import { frontTab } from '../../base/navigation/frontTab';
import { SWITCH_TAB } from '../../base/navigation/navigationActions';
import { isNavigation } from '../../base/navigation/records';
import { isIOS, isIpad } from '../../base/platformHelpers';
import { ask } from '../../base/workflows/ask';
import { guard } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { endsUnseen } from '../../id-check/endsUnseen';
import { getShouldShowIdCheck } from '../../id-check/store/selectors';
import { getIsDeviceContactlessCompatible } from '../../services/device/store/selectors';
import {
  getIDVFlowV2InStoreEnabled,
  getIsTolvenarCardUpgradeEnabled,
} from '../../services/flags/store/selectors';
import {
  initialUserLocationFlow,
  USER_LOCATION_FLOW_COMPLETED,
} from '../../shop/store/locationsActions';
import { getNextSetupStep } from '../getNextSetupStep';
import {
  ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS,
  GET_TOLVENAR_CARD_FAILURE,
  GET_TOLVENAR_CARD_SUCCESS,
  getTolvenarCard,
  LOAD_TOLVENAR_CARD_TAB,
  setSkipTutorial,
  UPDATE_TOLVENAR_CARD_ADDED_TO_WALLET,
} from '../store/actions';
import type { TolvenarCardDetails } from '../store/records';
import { getIsTolvenarCardAdded, getSkipTutorial } from '../store/selectors';
import {
  HasDeactivatedTolvenarCard,
  IsCardAddedToWallet,
  IsCardAddedToWatch,
} from '../wallet/walletBridge';
import { showTryAgainError } from './showTryAgainError';
import { statusOf } from './statusOf';

/** Leads from the card tab's spinner, which asks again when it comes back in front, to what fits phone, consumer and card. */
function* doLoadTolvenarCardTab(): Generator {
  const here = fromHere();
  const canPay = (yield* select(getIsDeviceContactlessCompatible)) && !isIpad;
  if (!isDev && !canPay) return here.leadOn('tolvenarCardIncompatible');

  const outcome = yield* ask(getTolvenarCard(false), [
    GET_TOLVENAR_CARD_SUCCESS,
    GET_TOLVENAR_CARD_FAILURE,
  ]);
  yield* take(UPDATE_TOLVENAR_CARD_ADDED_TO_WALLET);
  const hasFailed = outcome.type === GET_TOLVENAR_CARD_FAILURE && statusOf(outcome) !== 404;
  if (!isDev && hasFailed) return showTryAgainError(here);

  if ((yield* select(getShouldShowIdCheck)) && (yield* select(getIDVFlowV2InStoreEnabled))) {
    // The check's screens lead on by themselves. A check that showed none has left the spinner standing.
    if (!(yield* endsUnseen('PRE_ADD_CARD_TO_WALLET'))) return;
    if (yield* select(getShouldShowIdCheck)) return showTryAgainError(here);
  }

  if (isIOS && (yield* isUpgradeDue(outcome.data as TolvenarCardDetails | undefined))) {
    return here.leadOn('tolvenarCardUpgradeModal');
  }

  if (yield* select(getIsTolvenarCardAdded)) {
    yield* ask(initialUserLocationFlow(false, false), [USER_LOCATION_FLOW_COMPLETED]);
    return here.leadOn('tolvenarCardAvailableStack');
  }

  if (yield* select(getSkipTutorial)) return here.leadOn(yield* select(getNextSetupStep));
  yield* put(setSkipTutorial(true));
  return here.leadOn('tolvenarCardUnavailableStack');
}

/** Asking the wallet also gives the news about the watch time to reach the store, which is read next. */
function* isUpgradeDue(card?: TolvenarCardDetails) {
  const hasOldCard = yield* call(HasDeactivatedTolvenarCard);
  const isOffered = yield* select(getIsTolvenarCardUpgradeEnabled);
  const isInWallet = yield* call(IsCardAddedToWallet, card);
  const isOnWatch = yield* call(IsCardAddedToWatch, card);
  return isOffered && hasOldCard && !isInWallet && !isOnWatch;
}

/** A load that ends late must neither pull back who has changed tabs, if only by a link, nor close the news that the card was added. */
const endsLoad = (action: Action<string>) =>
  [SWITCH_TAB, ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS].includes(action.type) ||
  (isNavigation(action) && frontTab() !== 'walletTab');

export function* watchLoadTolvenarCardTab(): Generator {
  let loader: Task | undefined;
  for (;;) {
    const action = yield* take(
      (action: Action<string>) => action.type === LOAD_TOLVENAR_CARD_TAB || endsLoad(action),
    );
    // Of two loads the second would walk past the tutorial that the first has just opened.
    if (loader) yield* cancel(loader);
    if (action.type === LOAD_TOLVENAR_CARD_TAB) {
      loader = yield* fork(guard(untilSignOut(doLoadTolvenarCardTab)), action);
    }
  }
}
