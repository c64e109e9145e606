import type { Action } from 'redux';
import { type SagaGenerator, select } from 'typed-redux-saga';
import { ask } from '../../base/workflows/ask';
import {
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  refreshAccessToken,
} from '../../login/store/actions';
import type { AccessToken } from '../../login/store/reducer';
import { getAuthToken, getIsAuthenticated } from '../../login/store/selectors';
import { now } from '../../platform/clock';
import { CONNECTION_STATUS_CHANGE, type connectionStatusChange } from '../device/store/actions';
import { getIsOffline } from '../device/store/selectors';
import { unsentCall } from '../request/ApiError';
import { requestContext } from '../request/requestContext';

const MARGIN_SECONDS = 30;

/**
 * The consumer's token, renewed first when it is about to expire. Nothing when that fails, or when nobody is signed in.
 * Without a network it fails as the call itself would.
 */
export function* checkAccessToken(): SagaGenerator<AccessToken | null> {
  let token = yield* select(getAuthToken);
  // A screen that a sign-out closes may still ask for something.
  if (!token && !(yield* select(getIsAuthenticated))) return null;
  if (!token || !isGood(token)) {
    if (yield* select(getIsOffline)) throw unsentCall();
    const outcome = yield* ask(refreshAccessToken(), [
      DEVICE_LOGIN_SUCCESS,
      DEVICE_LOGIN_ERROR,
      losesConnection,
    ]);
    if (losesConnection(outcome)) throw unsentCall();
    if (outcome.type === DEVICE_LOGIN_ERROR) return null;
    token = yield* select(getAuthToken);
  }
  requestContext.setAuthToken(token);
  return token;
}

/** One that lasts longer than when it came tells that the clock was put back. */
const isGood = (token: AccessToken) =>
  secondsLeft(token) >= MARGIN_SECONDS && secondsLeft(token) <= token.expiresInSeconds;

const losesConnection = (action: Action) =>
  action.type === CONNECTION_STATUS_CHANGE &&
  (action as ReturnType<typeof connectionStatusChange>).state.isConnected === false;

const secondsLeft = ({ expiryDate }: AccessToken) =>
  Math.trunc((expiryDate.getTime() - now()) / 1000);
