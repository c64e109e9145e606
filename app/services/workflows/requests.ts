import type { Action } from 'redux';
import {
  all,
  call,
  fork,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
} from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import {
  DEVICE_LOGIN_SUCCESS,
  NEW_ACCESS_TOKEN_RECEIVED,
  SIGNED_OUT,
} from '../../login/store/actions';
import { getAuthToken } from '../../login/store/selectors';
import { getCountryCode, getRegion } from '../../profile/store/consumerSelectors';
import { trackRequestFailure } from '../analytics/trackRequestFailure';
import { getIsOffline } from '../device/store/selectors';
import { recordError } from '../reporting/errors';
import { outcomeOfFailure } from '../request/ApiError';
import { requestContext } from '../request/requestContext';
import {
  EXTERNAL_REQUEST,
  MOBILE_API_PROXY_REQUEST,
  type RequestAction,
  type RequestKind,
  SHOP_DIRECTORY_AUTHORIZED_REQUEST,
  SHOP_DIRECTORY_REQUEST,
  TOLVENAR_REQUEST,
} from '../requestActions';
import { watchTypedCalls } from '../typed/renewAccessToken';
import { checkAccessToken } from './checkAccessToken';

/** Sends the request and gives exactly one answer, unless it gives way to a newer one. */
function* answerRequest(action: RequestAction) {
  const { successType, successArgs, failureType, failureArgs, requestId } = action;
  // A reply that comes after a sign-out belongs to nobody: the requester is let go at once.
  const unsent = { type: failureType, inAnswerTo: requestId, ...failureArgs };
  const wasOffline = yield* select(getIsOffline);
  try {
    const { sent, overtaken } = yield* race({
      sent: call(send, action),
      signedOut: take(SIGNED_OUT),
      ...(action.givesWay && { overtaken: take(asksForSame(action)) }),
    });
    if (overtaken) return;
    yield* put(
      sent
        ? { type: successType, data: sent.reply, inAnswerTo: requestId, ...successArgs }
        : unsent,
    );
  } catch (error) {
    // No call fails with it: the reply is not what the app takes it for.
    if (error instanceof TypeError) recordError(error);
    trackRequestFailure(failureType, error);
    yield* put(
      action.isChange
        ? { ...unsent, ...(yield* failureOfChange(error, wasOffline)) }
        : { error, ...unsent },
    );
  }
}

function* failureOfChange(error: unknown, wasOffline: boolean) {
  const outcome = outcomeOfFailure(error, wasOffline && (yield* select(getIsOffline)));
  return outcome === 'unknown' ? { outcome } : { outcome, error };
}

const asksForSame = (older: RequestAction) => (action: Action<string>) => {
  const { successType, apiArgumentsArray } = action as RequestAction;
  return (
    successType === older.successType &&
    String(apiArgumentsArray) === String(older.apiArgumentsArray)
  );
};

/** Nothing when the consumer's token could not be renewed. */
function* send({
  type,
  apiFunction,
  apiArgumentsArray = [],
}: RequestAction): SagaGenerator<{ reply: unknown } | undefined> {
  if (type === EXTERNAL_REQUEST) {
    return { reply: yield* call(apiFunction, ...apiArgumentsArray) };
  }
  const context = yield* contextOf(type);
  if (!context) return undefined;
  return { reply: yield* call(apiFunction(...context), ...apiArgumentsArray) };
}

function* contextOf(type: RequestKind): SagaGenerator<unknown[] | undefined> {
  if (type === SHOP_DIRECTORY_REQUEST) return [yield* select(getCountryCode)];
  const token = yield* checkAccessToken();
  if (!token) return undefined;
  const region = yield* select(getRegion);
  if (type === TOLVENAR_REQUEST) return [token.accessToken, region];
  const country = yield* select(getCountryCode);
  return type === MOBILE_API_PROXY_REQUEST
    ? [country, token.accessToken, region]
    : [country, token.accessToken];
}

const watcher = (kind: RequestKind) => guarded<RequestAction>(takeEvery, kind, answerRequest);

export const watchTolvenarRequests = watcher(TOLVENAR_REQUEST);
export const watchExternalRequests = watcher(EXTERNAL_REQUEST);
export const watchShopDirectoryRequests = watcher(SHOP_DIRECTORY_REQUEST);
export const watchShopDirectoryAuthorizedRequests = watcher(SHOP_DIRECTORY_AUTHORIZED_REQUEST);
export const watchMobileApiProxyRequests = watcher(MOBILE_API_PROXY_REQUEST);

/** Calls that go out without a request action take the token from the request context. */
const watchNewTokens = guarded(
  takeEvery,
  [DEVICE_LOGIN_SUCCESS, NEW_ACCESS_TOKEN_RECEIVED, ...SIGNED_OUT],
  function* keepToken() {
    requestContext.setAuthToken(yield* select(getAuthToken));
  },
);

export function* apiRequestRootSaga(): Generator {
  yield* all(
    [
      watchTolvenarRequests,
      watchExternalRequests,
      watchShopDirectoryRequests,
      watchShopDirectoryAuthorizedRequests,
      watchMobileApiProxyRequests,
      watchTypedCalls,
      watchNewTokens,
    ].map((watch) => fork(watch)),
  );
}
