import { all, put, type SagaGenerator, select, take } from 'typed-redux-saga';
import {
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  refreshAccessToken,
} from '../../login/store/actions';
import type { AccessToken } from '../../login/store/reducer';
import { getAuthToken, getIsAuthenticated } from '../../login/store/selectors';
import { now } from '../../platform/clock';
import { requestContext } from '../request/requestContext';

const MARGIN_SECONDS = 30;

/** The consumer's token, renewed first when it is about to expire. Nothing when that fails, or when nobody is signed in. */
export function* checkAccessToken(): SagaGenerator<AccessToken | null> {
  let token = yield* select(getAuthToken);
  // A screen that a sign-out closes may still ask for something.
  if (!token && !(yield* select(getIsAuthenticated))) return null;
  if (!token || secondsLeft(token) < MARGIN_SECONDS) {
    // The wait stands before the request goes out, or an answer that comes at once is missed.
    const { outcome } = yield* all({
      outcome: take([DEVICE_LOGIN_SUCCESS, DEVICE_LOGIN_ERROR]),
      asked: put(refreshAccessToken()),
    });
    if (outcome.type === DEVICE_LOGIN_ERROR) return null;
    token = yield* select(getAuthToken);
  }
  requestContext.setAuthToken(token);
  return token;
}

const secondsLeft = ({ expiryDate }: AccessToken) =>
  Math.trunc((expiryDate.getTime() - now()) / 1000);
