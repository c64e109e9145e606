import { doFetchSdkTokenRequest, doSubmitCheckRequest } from '../../services/api/identity';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import * as idCheck from '../store/actions';
import { watchLatest } from './watchLatest';

function* fetchSdkTokenFlow() {
  const answers = [idCheck.FETCH_SDK_TOKEN_SUCCESS, idCheck.FETCH_SDK_TOKEN_FAILURE] as const;
  yield* answerTo(request(doFetchSdkTokenRequest, answers));
}

function* submitCheckFlow({ applicantId }: ReturnType<typeof idCheck.submitCheck>) {
  const answers = [idCheck.SUBMIT_CHECK_SUCCESS, idCheck.SUBMIT_CHECK_FAILURE] as const;
  yield* answerTo(request(doSubmitCheckRequest, answers, { applicantId }));
}

export const watchFetchSdkToken = watchLatest(idCheck.FETCH_SDK_TOKEN_REQUEST, fetchSdkTokenFlow);
export const watchSubmitCheck = watchLatest(idCheck.SUBMIT_CHECK_REQUEST, submitCheckFlow);
