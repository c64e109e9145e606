import { put, takeLeading } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { doFetchSdkTokenRequest, doSubmitCheckRequest } from '../../services/api/identity';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { errand } from '../../services/workflows/errand';
import * as idCheck from '../store/actions';
import { getIsBiometricPending } from '../store/selectors';
import { tryAgain } from './tryAgain';

function* fetchSdkTokenFlow() {
  const answers = [idCheck.FETCH_SDK_TOKEN_SUCCESS, idCheck.FETCH_SDK_TOKEN_FAILURE] as const;
  const { isSuccess } = yield* answerTo(request(doFetchSdkTokenRequest, answers));
  if (!isSuccess) yield* put(tryAgain());
}

function* submitCheckFlow({ applicantId }: ReturnType<typeof idCheck.submitCheck>) {
  const answers = [idCheck.SUBMIT_CHECK_SUCCESS, idCheck.SUBMIT_CHECK_FAILURE] as const;
  yield* errand(request(doSubmitCheckRequest, answers, { applicantId }), {
    readAnew: idCheck.fetchConsumerIdentities,
    failure: () => t('idCheck.biometric.headerFail'),
    isMade: getIsBiometricPending,
  });
}

export const watchFetchSdkToken = guarded(
  takeLeading,
  idCheck.FETCH_SDK_TOKEN_REQUEST,
  untilSignOut(fetchSdkTokenFlow),
);
export const watchSubmitCheck = guarded(
  takeLeading,
  idCheck.SUBMIT_CHECK_REQUEST,
  untilSignOut(submitCheckFlow),
);
