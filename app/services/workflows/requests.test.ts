import { beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '../../../tests/startStore';
import * as auth from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { setRegionData } from '../../profile/store/consumerActions';
import { EventTracker } from '../analytics/EventTracker';
import { connectionStatusChange } from '../device/store/actions';
import { requestContext } from '../request/requestContext';
import {
  EXTERNAL_REQUEST,
  MOBILE_API_PROXY_REQUEST,
  type RequestAction,
  SHOP_DIRECTORY_AUTHORIZED_REQUEST,
  SHOP_DIRECTORY_REQUEST,
  TOLVENAR_REQUEST,
} from '../requestActions';
import { apiRequestRootSaga } from './requests';

const trackEvent = vi.spyOn(EventTracker, 'trackEvent').mockImplementation(() => {});
const token = (expiresInSeconds: number, accessToken = 'first') => ({
  accessToken,
  expiresInSeconds,
});

let store: ReturnType<typeof startStore>;
beforeEach(() => {
  trackEvent.mockClear();
  store = startStore([apiRequestRootSaga]);
});

/** What the call was given, then the reply it waits for. */
function ask(kind: RequestAction['type'] = TOLVENAR_REQUEST, more: Partial<RequestAction> = {}) {
  let resolve: (reply: unknown) => void = () => {};
  let reject: (error: unknown) => void = () => {};
  const reply = new Promise((succeed, fail) => {
    resolve = succeed;
    reject = fail;
  });
  const sent = vi.fn();
  const endpoint =
    (...context: unknown[]) =>
    (...args: unknown[]) => {
      sent(...context, ...args);
      return reply;
    };
  store.dispatch({
    type: kind,
    successType: 'GET_SUCCESS',
    failureType: 'GET_FAILURE',
    apiFunction: kind === EXTERNAL_REQUEST ? endpoint() : endpoint,
    apiArgumentsArray: ['argument'],
    ...more,
  } satisfies RequestAction);
  return { sent, resolve, reject };
}
const answers = () => store.actions.filter(({ type }) => type.startsWith('GET_'));
const renewals = () =>
  store.types().filter((type) => type === auth.REFRESH_ACCESS_TOKEN_REQUEST).length;

test.each([
  [TOLVENAR_REQUEST, ['first', 'OCEANIA']],
  [EXTERNAL_REQUEST, []],
  [SHOP_DIRECTORY_REQUEST, ['NZ']],
  [SHOP_DIRECTORY_AUTHORIZED_REQUEST, ['NZ', 'first']],
  [MOBILE_API_PROXY_REQUEST, ['NZ', 'first', 'OCEANIA']],
] as const)('%s brings its context along', (kind, context) => {
  store.dispatch(setRegionData('OCEANIA', 'NZ'));
  store.dispatch(auth.deviceLoginSuccess(token(900)));
  expect(ask(kind).sent).toHaveBeenCalledWith(...context, 'argument');
});

test('a token with half a minute left goes out as it is', async () => {
  store.dispatch(auth.deviceLoginSuccess(token(31)));
  const { sent, resolve } = ask(TOLVENAR_REQUEST, { successArgs: { id: 7 } });
  expect(sent).toHaveBeenCalledWith('first', null, 'argument');
  resolve('reply');
  expect(await store.seen('GET_SUCCESS')).toEqual({ type: 'GET_SUCCESS', data: 'reply', id: 7 });
  expect(renewals()).toBe(0);
});

test('one that is about to expire is renewed first, for typed calls too', () => {
  store.dispatch(auth.deviceLoginSuccess(token(29)));
  const { sent } = ask();
  expect(sent).not.toHaveBeenCalled();
  expect(renewals()).toBe(1);
  store.dispatch(auth.deviceLoginSuccess(token(900, 'second')));
  expect(sent).toHaveBeenCalledWith('second', null, 'argument');
  expect(requestContext.getCurrentAccessToken()).toBe('second');
});

test('when the renewal fails nothing is sent, and the requester is answered once', () => {
  store.dispatch(auth.deviceLoginSuccess(token(29)));
  const { sent } = ask(TOLVENAR_REQUEST, { failureArgs: { id: 7 } });
  store.dispatch(auth.deviceLoginFailure(new Error('revoked')));
  expect(sent).not.toHaveBeenCalled();
  expect(answers()).toEqual([{ type: 'GET_FAILURE', id: 7 }]);
  expect(trackEvent).not.toHaveBeenCalled();
});

test('a change whose renewal loses the connection was never sent, though it is back by then', async () => {
  const { connections } = phonePart('network');
  store.dispatch(auth.deviceLoginSuccess(token(29)));
  const { sent } = ask(TOLVENAR_REQUEST, { isChange: true });
  store.dispatch(connectionStatusChange(connections.offline));
  store.dispatch(connectionStatusChange(connections.wifi));
  expect(await store.seen('GET_FAILURE')).toMatchObject({ outcome: 'unsent' });
  expect(sent).not.toHaveBeenCalled();
});

test('a change whose renewal gets no answer was never sent, whatever the service said in its place', async () => {
  store.dispatch(auth.deviceLoginSuccess(token(29)));
  const { sent } = ask(TOLVENAR_REQUEST, { isChange: true });
  const error = { error: 503, json: {} };
  store.dispatch(auth.deviceLoginUnanswered(error));
  expect(await store.seen('GET_FAILURE')).toMatchObject({ outcome: 'unsent', error });
  expect(sent).not.toHaveBeenCalled();
});

test('a sign-out lets every requester go, and a late reply reaches nobody', async () => {
  store.dispatch(auth.deviceLoginSuccess(token(900)));
  const { resolve } = ask();
  store.dispatch({ type: auth.SIGN_OUT_SUCCESS });
  resolve('orders of the former consumer');
  await new Promise((later) => setTimeout(later));
  expect(answers()).toEqual([{ type: 'GET_FAILURE' }]);
  expect(requestContext.getCurrentAccessToken()).toBe('');
});

test('what is asked for after a sign-out starts no login', () => {
  store.dispatch(auth.deviceLoginSuccess(token(900)));
  store.dispatch({ type: auth.SIGN_OUT_SUCCESS });
  const { sent } = ask();
  expect(answers()).toEqual([{ type: 'GET_FAILURE' }]);
  expect(sent).not.toHaveBeenCalled();
  expect(renewals()).toBe(0);
});

test('a failure is reported, then answered', async () => {
  const error = { error: 422, json: { errorCode: 'weak_password', message: 'Not acceptable' } };
  const { reject } = ask(EXTERNAL_REQUEST);
  reject(error);
  expect(await store.seen('GET_FAILURE')).toEqual({ type: 'GET_FAILURE', error });
  expect(trackEvent).toHaveBeenCalledWith('request_failure', {
    action: 'GET_FAILURE',
    code: 'weak_password',
    message: 'Not acceptable',
    statusCode: 422,
  });
});

test('a reply that the app cannot take is a mistake to look into, and a failure for the requester', async () => {
  const { errors } = phonePart('reports');
  errors.set([]);
  ask(EXTERNAL_REQUEST).reject(new Error('Network request failed'));
  ask(EXTERNAL_REQUEST).reject(new TypeError('null has no orders'));
  await expect.poll(answers).toHaveLength(2);
  expect(errors.get().map(({ message }) => message)).toEqual(['TypeError: null has no orders']);
});
