import type { Action } from 'redux';
import { type SagaGenerator, select } from 'typed-redux-saga';
import { ask } from '../../base/workflows/ask';
import { secondsLeft } from '../../login/secondsLeft';
import {
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  DEVICE_LOGIN_UNANSWERED,
  refreshAccessToken,
} from '../../login/store/actions';
import type { AccessToken } from '../../login/store/reducer';
import { getAuthToken, getIsAuthenticated } from '../../login/store/selectors';
import { CONNECTION_STATUS_CHANGE, type connectionStatusChange } from '../device/store/actions';
import { getIsOffline } from '../device/store/selectors';
import { asUnsent, unsentCall } from '../request/ApiError';
import { requestContext } from '../request/requestContext';

const MARGIN_SECONDS = 30;

/**
 * The consumer's token, renewed first when it is about to expire. Nothing when that is refused, or when nobody is signed
 * in. Without a network or an answer it fails as the call itself would, which then is known not to have been sent.
 */
export function* checkAccessToken(): SagaGenerator<AccessToken | null> {
  let token = yield* select(getAuthToken);
  // A screen that a sign-out closes may still ask for something.
  if (!token && !(yield* select(getIsAuthenticated))) return null;
  if (!token || secondsLeft(token) < MARGIN_SECONDS) {
    if (yield* select(getIsOffline)) throw unsentCall();
    const outcome = yield* ask(refreshAccessToken(), [
      DEVICE_LOGIN_SUCCESS,
      DEVICE_LOGIN_ERROR,
      DEVICE_LOGIN_UNANSWERED,
      losesConnection,
    ]);
    if (losesConnection(outcome)) throw unsentCall();
    if (outcome.type === DEVICE_LOGIN_UNANSWERED) throw asUnsent(outcome.error);
    if (outcome.type === DEVICE_LOGIN_ERROR) return null;
    token = yield* select(getAuthToken);
  }
  requestContext.setAuthToken(token);
  return token;
}

const losesConnection = (action: Action) =>
  action.type === CONNECTION_STATUS_CHANGE &&
  (action as ReturnType<typeof connectionStatusChange>).state.isConnected === false;
