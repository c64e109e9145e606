import { call, put, type SagaGenerator, select, take } from 'typed-redux-saga';
import { ID_CHECK_POST_LOGIN_COUNT } from '../../base/constants/storageKeys';
import { getIsShowingIdCheckModal } from '../../base/navigation/activeRoute';
import { fromHere } from '../../base/navigation/fromHere';
import { isOpen } from '../../base/navigation/isOpen';
import { moveNow } from '../../base/navigation/moveNow';
import { plain, showIdCheckAu, showIdCheckModal } from '../../base/navigation/navigationActions';
import { BACK, type BackRecord, isNavigation } from '../../base/navigation/records';
import { getItem, removeItems } from '../../platform/storage';
import { getCountryCode, getIsProfileConfirmed } from '../../profile/store/consumerSelectors';
import { isOfCover } from '../../services/device/workflows/privacyCover';
import { remember } from '../../services/deviceMemory';
import { recordError } from '../../services/reporting/errors';
import { trackLandingEvent } from '../events';
import * as idCheck from '../store/actions';
import type { IdCheckWorkflow } from '../store/records';
import {
  getCurrentWorkflow,
  getIsGuardingFeature,
  getIsIdFailed,
  getIsIdPartialVerified,
  getIsIdStatusFinal,
  getShouldShowIdCheck,
  getSoftIdCheckAvailable,
} from '../store/selectors';
import { isAwaited } from './leadToCheck';
import { refreshConsumerIdentities } from './refreshConsumerIdentities';
import { tryAgain } from './tryAgain';
import { watchLatest } from './watchLatest';

const MOST_POST_LOGIN_PROMPTS = 3;

/** Whoever started the check waits for its finish, so an error ends in that too. */
function* beginIdCheckWorkflow() {
  try {
    if (yield* begin()) return;
  } catch (error) {
    recordError(error);
  }
  yield* put(idCheck.finishIdCheckWorkflow());
}

/** False when there is nothing to ask of the consumer, or when they have gone elsewhere. */
function* begin(): SagaGenerator<boolean> {
  const here = fromHere();
  const workflow = yield* select(getCurrentWorkflow);
  const isLogin = workflow === 'POST_LOGIN';
  if (isLogin && !(yield* select(getIsProfileConfirmed))) return false;

  const { isSuccess } = yield* refreshConsumerIdentities();
  if (!isSuccess && workflow === 'PROFILE' && here.isInFront()) yield* put(tryAgain());
  const prompts = yield* call(readPrompts);
  if (isLogin && prompts >= MOST_POST_LOGIN_PROMPTS) return false;
  if (workflow === 'POST_REGISTER') yield* call(removeItems, ID_CHECK_POST_LOGIN_COUNT);
  const hasLeft = !(yield* select(getCurrentWorkflow)) || !(yield* isAwaited(here));
  if (!isSuccess || hasLeft || !(yield* select(getShouldShowIdCheck))) return false;
  if (!(yield* takeFirstStep())) return false;

  if (isLogin) remember(ID_CHECK_POST_LOGIN_COUNT, String(prompts + 1));
  trackLandingEvent(workflow);
  return true;
}

async function readPrompts() {
  const stored = (await getItem(ID_CHECK_POST_LOGIN_COUNT)) ?? '';
  return /^\d+$/.test(stored) ? Number(stored) : 0;
}

/** False in a country without a check. */
function* takeFirstStep(): SagaGenerator<boolean> {
  const isProfileUnchecked = yield* select(getSoftIdCheckAvailable);
  switch (yield* select(getCountryCode)) {
    case 'AU':
      if (isProfileUnchecked) yield* put({ type: idCheck.VERIFY_CONSUMER_PROFILE_REQUEST });
      else moveNow(showIdCheckAu());
      return true;
    case 'NZ':
      moveNow(showIdCheckModal());
      // A document was accepted, but the check of the profile that follows it came to nothing.
      if (isProfileUnchecked && (yield* select(getIsIdPartialVerified)))
        yield* put({ type: idCheck.VERIFY_CONSUMER_PROFILE_REQUEST });
      return true;
    case 'GB':
      if (yield* select(getIsIdFailed)) moveNow(showIdCheckModal());
      else if (isProfileUnchecked) yield* put({ type: idCheck.VERIFY_CONSUMER_PROFILE_REQUEST });
      else yield* put({ type: idCheck.SHOW_ID_CHECK_RESULT_OR_FINISH });
      return true;
    default:
      return false;
  }
}

const startAs = (workflow: IdCheckWorkflow) =>
  function* start() {
    yield* put(idCheck.startIdCheckWorkflow(workflow));
    trackLandingEvent(workflow);
  };
const startFromProfile = startAs('PROFILE');
const startFromFailedPreApproval = startAs('FAILED_PREAPPROVAL');

function* finishOnNavigateBack(record: BackRecord) {
  if (isOfCover(record)) return;
  const isRunning = yield* select(getCurrentWorkflow);
  if (!isRunning || getIsShowingIdCheckModal()) return;
  // The feature behind the check would open it again.
  const isLockedOut = (yield* select(getIsGuardingFeature)) && !(yield* select(getIsIdStatusFinal));
  yield* put(idCheck.finishIdCheckWorkflow());
  if (isLockedOut) moveNow(plain('stores'));
}

export const watchStartIdCheckWorkflow = watchLatest(
  idCheck.START_ID_CHECK_WORKFLOW,
  beginIdCheckWorkflow,
);
export const watchStartIdCheckFromProfile = watchLatest(
  idCheck.START_ID_CHECK_FROM_PROFILE,
  startFromProfile,
);
export const watchStartIdCheckFromFailedPreApproval = watchLatest(
  idCheck.START_ID_CHECK_FROM_FAILED_PREAPPROVAL,
  startFromFailedPreApproval,
);
export const watchNavigateBack = watchLatest(BACK, finishOnNavigateBack);

/** A link leads from the check to a tab without a step back; the next one, anywhere, would count as leaving the check. */
export function* watchLeavingByLink(): Generator {
  for (let wasShowing = false; ; ) {
    const record = yield* take(isNavigation);
    if (isOfCover(record)) continue;
    const isShowing = getIsShowingIdCheckModal();
    const isLeft = wasShowing && !isShowing && record.type !== BACK && isOpen('tabRoot');
    wasShowing = isShowing;
    if (isLeft && (yield* select(getCurrentWorkflow))) yield* put(idCheck.finishIdCheckWorkflow());
  }
}
