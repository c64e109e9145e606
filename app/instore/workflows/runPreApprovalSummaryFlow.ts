import { call, put, select, take, takeEvery } from 'typed-redux-saga';
import { HAS_SHOWN_HIW } from '../../base/constants/storageKeys';
import { fromHere, type Here } from '../../base/navigation/fromHere';
import { guard, guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { getIsIdVerified } from '../../id-check/store/selectors';
import { getIsAuthenticated } from '../../login/store/selectors';
import { preloadOrders } from '../../orders/store/actions';
import { getPreferredCard, listCards } from '../../payment-methods/store/actions';
import { getItem, setItem } from '../../platform/storage';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { doGetCurrentPreApprovalRequest } from '../../services/api/inStore';
import {
  APP_DID_ENTER_FOREGROUND,
  CONNECTION_STATUS_CHANGE,
} from '../../services/device/store/actions';
import { getDeviceConnection, getIsOffline } from '../../services/device/store/selectors';
import { untilConnected } from '../../services/device/workflows/untilConnected';
import {
  getTolvenarCardAuEnabled,
  getTolvenarCardEnabled,
} from '../../services/flags/store/selectors';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { readAnew } from '../../services/workflows/readAnew';
import { isInShopTab } from '../isInShopTab';
import * as preApprovals from '../store/actions';
import type { PreApprovalChannelType } from '../store/records';
import {
  getChannelType,
  getCurrentPreApproval,
  getStanding,
  getUncancelledId,
  isPreApprovalActive,
} from '../store/selectors';
import { cancelOnChannelChange, endForGood } from './cancelPreApproval';
import { checkIdentity } from './checkIdentity';
import { closeCode } from './closeCode';
import { ensurePreApprovalSummary } from './requestPreApprovalSummary';

type SummaryRequest = ReturnType<typeof preApprovals.initiateGetPreApprovalSummaryFlow>;

/** One flow at a time: what asks for another meanwhile is served by the one that runs. */
export function* watchPreApprovalSummaryTriggers(): Generator {
  const run = untilSignOut(runPreApprovalSummaryFlow);
  while (true) {
    const trigger = yield* take([
      preApprovals.INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW,
      APP_DID_ENTER_FOREGROUND,
    ]);
    if (trigger.type !== APP_DID_ENTER_FOREGROUND) {
      yield* run(trigger as SummaryRequest);
    } else if (yield* select(getCurrentPreApproval)) {
      // It may have been used meanwhile. The flow would cancel a live one of the other channel.
      yield* readAnew([preApprovals.getCurrentPreApproval()]);
    } else if (yield* select(isRefreshDue)) {
      yield* run(preApprovals.initiateGetPreApprovalSummaryFlow(yield* select(getChannelType)));
    }
  }
}

/** What a phone in a dead spot could not learn, be it awake or not, it asks once it is connected again. */
export function* watchReconnection(): Generator {
  while (true) {
    yield* take(CONNECTION_STATUS_CHANGE);
    if (!(yield* select(getIsOffline))) continue;
    yield* untilConnected();
    if (yield* select(getCurrentPreApproval)) {
      yield* readAnew([preApprovals.getCurrentPreApproval()]);
    } else if (isInShopTab() && (yield* select(getIsIdVerified))) {
      yield* put(listCards());
      yield* put(getPreferredCard());
      yield* put(preApprovals.initiateGetPreApprovalSummaryFlow(yield* select(getChannelType)));
    }
  }
}

const isRefreshDue = (state: StoreState) =>
  getIsAuthenticated(state) &&
  getTolvenarCardEnabled(state) &&
  getIsIdVerified(state) &&
  // After a sign-out nothing is known of the connection until it changes.
  getDeviceConnection(state).isConnected !== '';

function* runPreApprovalSummaryFlow({ channelType }: SummaryRequest) {
  yield* guard(findAmountToSpend)(channelType);
  yield* put(preApprovals.getPreApprovalSummaryFlowCompleted());
}

function* findAmountToSpend(channelType: PreApprovalChannelType) {
  if (!(yield* checkInStoreEntryGate())) return;
  if (!(yield* cancelOnChannelChange(channelType))) return;
  if (!(yield* fetchCurrentPreApproval())) yield* ensurePreApprovalSummary();
}

function* checkInStoreEntryGate() {
  const here = fromHere();
  if ((yield* select(getCountryCode)) === 'US') return true;
  if (!(yield* checkIdentity())) return false;
  if (!(yield* select(getTolvenarCardAuEnabled))) yield* guard(showTutorialOnce)(here);
  return true;
}

function* showTutorialOnce(here: Here) {
  if ((yield* call(getItem, HAS_SHOWN_HIW)) === 'true' || !here.isInFront() || !isInShopTab())
    return;
  yield* call(setItem, HAS_SHOWN_HIW, 'true');
  here.leadOn('inStoreTutorialGlobalModal', { isFirstShow: true });
}

/** The active one. Without a reply that is the one known before, whose countdown runs on. */
function* fetchCurrentPreApproval() {
  const known = yield* select(getCurrentPreApproval);
  const givenUp = yield* select(getUncancelledId);
  const { isSuccess } = yield* answerTo({
    ...request(doGetCurrentPreApprovalRequest, [
      preApprovals.GET_CURRENT_PRE_APPROVAL_SUCCESS,
      preApprovals.GET_CURRENT_PRE_APPROVAL_FAILURE,
    ]),
    successArgs: { standing: yield* select(getStanding) },
  });
  const former = yield* select(getUncancelledId);
  // The app had forgotten it, and another method was chosen since.
  if (former !== null && former !== givenUp) yield* endForGood(former);
  const preApproval = yield* select(getCurrentPreApproval);
  if (known && !preApproval) {
    // Its message may have got lost.
    yield* closeCode();
    yield* put(preloadOrders());
  }
  if (!preApproval || !isPreApprovalActive(preApproval)) return null;
  if (isSuccess) yield* put(preApprovals.countdownPreApprovalExpiry(preApproval));
  return preApproval;
}

/** Each of them: one may tell what was true before a purchase, and another find what must be ended. */
export const watchCurrentPreApproval = guarded(
  takeEvery,
  preApprovals.GET_CURRENT_PRE_APPROVAL_REQUEST,
  untilSignOut(fetchCurrentPreApproval),
);
