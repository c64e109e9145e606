import { put, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { do3DSAuthFinalise, do3DSAuthInit } from '../../services/api/paymentMethods';
import { request } from '../../services/requestActions';
import { get3DSOriginPath } from '../store/selectors';
import * as threeDS from '../store/threeDSActions';
import { closeChallenge } from '../threeDSCheck';

function* initiate({ traceId, saveCard, workflow }: ReturnType<typeof threeDS.threeDSInit>) {
  yield* put(
    request(
      do3DSAuthInit,
      [threeDS.THREEDS_INIT_REQUEST_SUCCESS, threeDS.THREEDS_INIT_REQUEST_FAILURE],
      traceId,
      saveCard,
      workflow,
    ),
  );
}

function* finalise({ traceId, threeDSId, workflow }: ReturnType<typeof threeDS.threeDSFinalise>) {
  yield* put(
    request(
      do3DSAuthFinalise,
      [threeDS.THREEDS_FINALISE_REQUEST_SUCCESS, threeDS.THREEDS_FINALISE_REQUEST_FAILURE],
      traceId,
      threeDSId,
      workflow,
    ),
  );
}

function* doUserCancel3DS() {
  const origin = yield* select(get3DSOriginPath);
  if (origin) yield* put(threeDS.userCancelled3DS(origin));
  closeChallenge();
}

export const watchThreeDSInit = guarded(takeLatest, threeDS.THREEDS_INIT_REQUEST, initiate);
export const watchThreeDSFinalise = guarded(takeLatest, threeDS.THREEDS_FINALISE_REQUEST, finalise);
export const watchUserCancel3DS = guarded(takeLatest, threeDS.THREEDS_USER_CANCEL, doUserCancel3DS);
