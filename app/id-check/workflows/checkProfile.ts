import { put, select, takeLatest } from 'typed-redux-saga';
import { NavigationService } from '../../base/navigation/NavigationService';
import {
  showBiometricCheck,
  showIdCheckAu,
  showIdCheckModal,
  showVerifyAddress,
} from '../../base/navigation/navigationActions';
import type { NavigateRecord } from '../../base/navigation/records';
import { guarded } from '../../base/workflows/guarded';
import { VERIFY_CONSUMER_ADDRESS_SUCCESS } from '../../profile/store/consumerActions';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { doVerifyConsumerProfile, doVerifyCreditHeader } from '../../services/api/identity';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import * as idCheck from '../store/actions';
import {
  getCurrentWorkflow,
  getIsBiometricOpen,
  getIsBiometricPending,
  getIsIdStatusFinal,
  getSoftIdCheckRemaining,
} from '../store/selectors';
import { refreshConsumerIdentities } from './refreshConsumerIdentities';
import { watchLatest } from './watchLatest';

interface Step {
  type: string;
  /** The details were corrected once already, so a refusal leads straight to the documents. */
  toHard?: boolean;
}

/** The late answer to a check that the consumer has left opens nothing. */
function* show(record: NavigateRecord, isAwaited = false) {
  if (isAwaited || (yield* select(getCurrentWorkflow))) NavigationService.dispatch(record);
}

function* softIdCheckFlow({ toHard }: Step) {
  const { isSuccess, data, error } = yield* answerTo(
    request(doVerifyConsumerProfile, [
      idCheck.VERIFY_CONSUMER_PROFILE_SUCCESS,
      idCheck.VERIFY_CONSUMER_PROFILE_FAILURE,
    ]),
  );
  const countryCode = yield* select(getCountryCode);
  if (isSuccess) {
    ProductAnalytics.logEventWithProps('Soft ID Check', { identityCheckStatus: data?.status });
  }
  if (error?.json?.errorCode === 'invalid_address' && !['AU', 'GB'].includes(countryCode)) {
    yield* show(showVerifyAddress());
    return;
  }

  yield* refreshConsumerIdentities();
  if (countryCode === 'GB') {
    yield* put({ type: idCheck.SHOW_ID_CHECK_RESULT_OR_FINISH, toHard });
  } else if (!isSuccess) {
    yield* show(countryCode === 'AU' ? showIdCheckAu() : showIdCheckModal());
  } else if (countryCode === 'AU') {
    if (data?.status === 'REJECTED') yield* show(showIdCheckAu(true, Boolean(toHard)));
    else yield* put(idCheck.finishIdCheckWorkflow());
  }
}

/** Corrected details close the check's screens as they are sent: the result comes all the same. */
function* showResultOrFinishFlow({ toHard }: Step) {
  const canGoOn =
    (yield* select(getIsBiometricPending)) ||
    (yield* select(getIsBiometricOpen)) ||
    (yield* select(getSoftIdCheckRemaining));
  if (yield* select(getIsIdStatusFinal)) yield* show(showIdCheckModal(), toHard);
  else if (canGoOn) yield* show(showBiometricCheck(), toHard);
  else yield* put(idCheck.finishIdCheckWorkflow());
}

function* verifyCreditHeaderFlow() {
  const { isSuccess, data, error } = yield* answerTo(
    request(doVerifyCreditHeader, [idCheck.CREDIT_HEADER_SUCCESS, idCheck.CREDIT_HEADER_FAILURE]),
  );
  const needsDocument =
    data?.status === 'REJECTED' || error?.json?.errorCode === 'verification_not_performed';
  if (needsDocument) yield* show(showIdCheckAu(true, true));
  else if (isSuccess) yield* refreshConsumerIdentities();
}

function* showModalAfterAddressVerified() {
  yield* show(showIdCheckModal());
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
