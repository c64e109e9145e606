/*
 * Connects the 3DS actions to their work. The init and finalise requests each hand their action's
 * fields to an API call through `request`, along with the pair of action types for success and
 * failure. A cancel runs a saga of its own, which dispatches a follow-up action and closes the web
 * view.
 */
import { put, select, takeLatest } from 'typed-redux-saga';
import { leave } from '../../base/navigation/leave';
import { guarded } from '../../base/workflows/guarded';
import { on } from '../../base/workflows/on';
import { do3DSAuthFinalise, do3DSAuthInit } from '../../services/api/paymentMethods';
import { request } from '../../services/requestActions';
import { get3DSOriginPath } from '../store/selectors';
import * as threeDS from '../store/threeDSActions';

export const watchThreeDSInit = on(
  threeDS.THREEDS_INIT_REQUEST,
  ({ traceId, saveCard, workflow }: ReturnType<typeof threeDS.threeDSInit>) =>
    request(
      do3DSAuthInit,
      [threeDS.THREEDS_INIT_REQUEST_SUCCESS, threeDS.THREEDS_INIT_REQUEST_FAILURE],
      traceId,
      saveCard,
      workflow,
    ),
);

export const watchThreeDSFinalise = on(
  threeDS.THREEDS_FINALISE_REQUEST,
  ({ traceId, threeDSId, workflow }: ReturnType<typeof threeDS.threeDSFinalise>) =>
    request(
      do3DSAuthFinalise,
      [threeDS.THREEDS_FINALISE_REQUEST_SUCCESS, threeDS.THREEDS_FINALISE_REQUEST_FAILURE],
      traceId,
      threeDSId,
      workflow,
    ),
);

function* doUserCancel3DS() {
  // Read before the screen is left, since the follow-up action carries it. Without an origin
  // nothing is dispatched, but the web view still closes.
  const origin = yield* select(get3DSOriginPath);
  if (origin) yield* put(threeDS.userCancelled3DS(origin));
  leave('addCard3DSWebView', { keepsErrors: true });
}

export const watchUserCancel3DS = guarded(takeLatest, threeDS.THREEDS_USER_CANCEL, doUserCancel3DS);
