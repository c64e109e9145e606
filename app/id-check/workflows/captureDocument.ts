import { on } from '../../base/workflows/on';
import { doFetchSdkTokenRequest, doSubmitCheckRequest } from '../../services/api/identity';
import { request } from '../../services/requestActions';
import * as idCheck from '../store/actions';

const fetchSdkTokenFlow = () =>
  request(doFetchSdkTokenRequest, [
    idCheck.FETCH_SDK_TOKEN_SUCCESS,
    idCheck.FETCH_SDK_TOKEN_FAILURE,
  ]);

const submitCheckFlow = ({ applicantId }: ReturnType<typeof idCheck.submitCheck>) =>
  request(doSubmitCheckRequest, [idCheck.SUBMIT_CHECK_SUCCESS, idCheck.SUBMIT_CHECK_FAILURE], {
    applicantId,
  });

export const watchFetchSdkToken = on(idCheck.FETCH_SDK_TOKEN_REQUEST, fetchSdkTokenFlow);
export const watchSubmitCheck = on(idCheck.SUBMIT_CHECK_REQUEST, submitCheckFlow);
