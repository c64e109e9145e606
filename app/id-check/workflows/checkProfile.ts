import { put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { getIsShowingIdCheckModal } from '../../base/navigation/activeRoute';
import { fromHere } from '../../base/navigation/fromHere';
import { moveNow } from '../../base/navigation/moveNow';
import {
  showBiometricCheck,
  showIdCheckAu,
  showIdCheckModal,
  showVerifyAddress,
} from '../../base/navigation/navigationActions';
import { guarded } from '../../base/workflows/guarded';
import { VERIFY_CONSUMER_ADDRESS_SUCCESS } from '../../profile/store/consumerActions';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { doVerifyConsumerProfile, doVerifyCreditHeader } from '../../services/api/identity';
import { isRefusal } from '../../services/request/ApiError';
import { request } from '../../services/requestActions';
import { type Answer, answerTo } from '../../services/workflows/answerTo';
import { meanwhile, readUntilTold } from '../../services/workflows/readAnew';
import * as idCheck from '../store/actions';
import {
  getCurrentWorkflow,
  getIsBiometricOpen,
  getIsBiometricPending,
  getIsIdStatusFinal,
  getIsIdVerified,
  getProfileChecks,
  getSoftIdCheckRemaining,
} from '../store/selectors';
import { isAwaited, leadToCheck } from './leadToCheck';
import { refreshConsumerIdentities } from './refreshConsumerIdentities';
import { tryAgain } from './tryAgain';
import { watchLatest } from './watchLatest';

interface Step {
  type: string;
  /** The details were corrected once already, so a refusal leads straight to the documents. */
  toHard?: boolean;
  /** Nobody waits for the outcome. */
  hasLeft?: boolean;
}

const profileCheck = request(doVerifyConsumerProfile, [
  idCheck.VERIFY_CONSUMER_PROFILE_SUCCESS,
  idCheck.VERIFY_CONSUMER_PROFILE_FAILURE,
]);

const isAnswered = ({ isSuccess, error }: Answer) => isSuccess || isRefusal(error?.error);

/** A call that got lost before it arrived goes out once more: without it the consumer would have to scan their passport. */
function* verifyProfile(checksBefore: number): SagaGenerator<Answer> {
  const answer = yield* answerTo(profileCheck);
  if (isAnswered(answer)) return answer;
  const { isSuccess: isKnown } = yield* refreshConsumerIdentities();
  const isLost = isKnown && (yield* select(getProfileChecks)) === checksBefore;
  return isLost ? yield* answerTo(profileCheck) : answer;
}

function* softIdCheckFlow({ toHard, hasLeft }: Step) {
  const here = hasLeft ? undefined : fromHere();
  // Who has closed the check's own screen waits no more, not even in a login.
  const awaitedFrom = getIsShowingIdCheckModal() ? undefined : here;
  const checksBefore = yield* select(getProfileChecks);
  const answer = yield* verifyProfile(checksBefore);
  const { isSuccess, data, error } = answer;
  const countryCode = yield* select(getCountryCode);
  if (isSuccess) {
    ProductAnalytics.logEventWithProps('Soft ID Check', { identityCheckStatus: data?.status });
  }
  if (error?.json?.errorCode === 'invalid_address' && !['AU', 'GB'].includes(countryCode)) {
    yield* leadToCheck(awaitedFrom, showVerifyAddress());
    return;
  }

  const { isSuccess: isKnown } = yield* refreshConsumerIdentities();
  if (!isKnown) yield* meanwhile(() => readUntilTold([idCheck.fetchConsumerIdentities()]));
  const isJudged = isKnown
    ? isAnswered(answer) || (yield* select(getProfileChecks)) > checksBefore
    : data?.status === 'REJECTED';
  if (!isJudged) {
    // It has passed, may have, or was never looked at: no reason to ask for documents.
    if (!isSuccess && here?.isInFront()) yield* put(tryAgain());
    if (!getIsShowingIdCheckModal()) yield* put(idCheck.finishIdCheckWorkflow());
    return;
  }
  switch (countryCode) {
    case 'GB':
      if (yield* isAwaited(awaitedFrom))
        yield* put({ type: idCheck.SHOW_ID_CHECK_RESULT_OR_FINISH });
      else yield* put(idCheck.finishIdCheckWorkflow());
      break;
    case 'AU':
      if (!isSuccess && !(yield* select(getIsIdVerified)))
        yield* leadToCheck(awaitedFrom, showIdCheckAu());
      else if (data?.status === 'REJECTED')
        yield* leadToCheck(awaitedFrom, showIdCheckAu(true, Boolean(toHard)));
      else yield* put(idCheck.finishIdCheckWorkflow());
      break;
    default:
      if (!isSuccess) yield* leadToCheck(awaitedFrom, showIdCheckModal());
  }
}

function* showResultOrFinishFlow() {
  const canGoOn =
    (yield* select(getIsBiometricPending)) ||
    (yield* select(getIsBiometricOpen)) ||
    (yield* select(getSoftIdCheckRemaining));
  if (yield* select(getIsIdStatusFinal)) moveNow(showIdCheckModal());
  else if (canGoOn) moveNow(showBiometricCheck());
  else yield* put(idCheck.finishIdCheckWorkflow());
}

function* verifyCreditHeaderFlow() {
  const here = fromHere();
  const { isSuccess, data, error } = yield* answerTo(
    request(doVerifyCreditHeader, [idCheck.CREDIT_HEADER_SUCCESS, idCheck.CREDIT_HEADER_FAILURE]),
  );
  const needsDocument =
    data?.status === 'REJECTED' || error?.json?.errorCode === 'verification_not_performed';
  // Also after a failure: the agency may have answered all the same, or to an earlier press.
  yield* refreshConsumerIdentities();
  if (yield* select(getIsIdVerified)) return;
  if (needsDocument) yield* leadToCheck(here, showIdCheckAu(true, true));
  else if (!isSuccess) yield* put(tryAgain());
}

function* showModalAfterAddressVerified() {
  if (yield* select(getCurrentWorkflow)) moveNow(showIdCheckModal());
}

export const watchVerifyConsumerProfile = watchLatest(
  idCheck.VERIFY_CONSUMER_PROFILE_REQUEST,
  softIdCheckFlow,
);
export const watchShowIdCheckResultOrFinish = watchLatest(
  idCheck.SHOW_ID_CHECK_RESULT_OR_FINISH,
  showResultOrFinishFlow,
);
export const watchCreditHeaderRequest = watchLatest(
  idCheck.CREDIT_HEADER_REQUEST,
  verifyCreditHeaderFlow,
);
export const watchSoftIdCheckAddressVerified = guarded(
  takeLatest,
  VERIFY_CONSUMER_ADDRESS_SUCCESS,
  showModalAfterAddressVerified,
);
