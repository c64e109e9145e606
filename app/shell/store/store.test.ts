import { applyMiddleware, createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { take, takeEvery } from 'typed-redux-saga';
import { beforeEach, expect, test, vi } from 'vitest';
import { guarded } from '../../base/workflows/guarded';
import * as errors from '../../services/reporting/errors';
import { requestStatusReducer } from './requestStatus';
import { rootReducer } from './rootReducer';
import { keepRunning } from './rootSaga';
import { configureStore } from './store';

const recordError = vi.spyOn(errors, 'recordError');
const logMessage = vi.spyOn(errors, 'logMessage');

beforeEach(() => {
  recordError.mockReset().mockImplementation(() => {});
  logMessage.mockReset();
});

function runner() {
  const workflows = createSagaMiddleware();
  const store = createStore(() => 0, undefined, applyMiddleware(workflows));
  return { run: workflows.run, dispatch: store.dispatch };
}

test('a handler that fails is recorded, and the next action is taken', () => {
  const { run, dispatch } = runner();
  const seen: string[] = [];
  const handler = ({ type }: { type: string }) => {
    if (type === 'FIRST') throw new Error('broken');
    seen.push(type);
    return undefined;
  };
  run(guarded(takeEvery, ['FIRST', 'SECOND'], handler));
  dispatch({ type: 'FIRST' });
  dispatch({ type: 'SECOND' });
  expect(seen).toEqual(['SECOND']);
  expect(recordError).toHaveBeenCalledExactlyOnceWith(new Error('broken'));
});

test('a root that fails begins anew, but not when it fails at once', async () => {
  const { run, dispatch } = runner();
  let starts = 0;
  run(keepRunning, function* () {
    starts++;
    yield* take('FAIL');
    throw new Error('broken');
  });
  await Promise.resolve();
  dispatch({ type: 'FAIL' });
  await Promise.resolve();
  dispatch({ type: 'FAIL' });
  expect(starts).toBe(3);

  await run(keepRunning, () => {
    starts++;
    throw new Error('broken from the start');
  }).toPromise();
  expect(starts).toBe(4);
});

test('an action without a type is dropped, every other leaves a breadcrumb', () => {
  const seen: string[] = [];
  const store = configureStore(function* root() {
    yield* takeEvery('*', ({ type }) => seen.push(type));
  });
  const before = store.getState();
  store.dispatch({ type: null } as never);
  store.dispatch({ type: 'SOMETHING' });
  expect(store.getState()).toBe(before);
  expect(seen).toEqual(['SOMETHING']);
  expect(logMessage.mock.calls).toEqual([['An action without a type was dropped'], ['SOMETHING']]);
});

test.each(['auth/SIGN_OUT_SUCCESS', 'auth/SIGN_OUT_FAILURE'])(
  'after %s only what belongs to the phone is left',
  (type) => {
    const start = rootReducer(undefined, { type: 'START' });
    const phone = {
      auth: { touchIDEnabledFor: 'kim', pinCodeEnabledFor: 'kim', deviceLoginFailed: true },
      launch: { errorMessage: 'Sorry' },
      device: {
        isDeviceContactlessCompatible: true,
        isAndroidDeviceContactlessEnabled: true,
        isGooglePayEnabled: true,
      },
    };
    const signedIn: StoreState = {
      ...start,
      auth: { ...start.auth, ...phone.auth, isAuthenticated: true, userEmail: 'kim' },
      launch: { ...start.launch, ...phone.launch, loginMethod: 'PIN', areTabsOpen: true },
      device: { ...start.device, ...phone.device, threatmetrixSessionId: 'profiling' },
      consumer: { ...start.consumer, email: 'kim' },
      order: { ...start.order, fetchedIds: ['123'] },
    };
    const signedOut = rootReducer(signedIn, { type });
    expect(signedOut).toEqual({
      ...start,
      auth: { ...start.auth, ...phone.auth, isFetching: false },
      launch: { ...start.launch, ...phone.launch },
      device: { ...start.device, ...phone.device },
      // These two know of the sign-out itself.
      loading: { 'auth/SIGN_OUT': expect.any(String) },
      requestStatus: { 'auth/SIGN_OUT': expect.any(Object) },
    });
  },
);

test.each<[reading: string, failureIn: (state: StoreState) => unknown]>([
  ['creditLimit/GET_CREDIT_LIMIT', ({ creditLimit }) => creditLimit.errorMessage],
  ['loyalty/GET_LOYALTY_STATUS', ({ loyalty }) => loyalty.status.errorMessage],
  ['loyalty/GET_OFFERS', ({ loyalty }) => loyalty.offers.errorMessage],
  ['GET_BANK_ACCOUNTS_SAVED', ({ bankAccount }) => bankAccount.error],
  ['LIST_ORDERS', ({ order }) => order.listsErrorMessage],
  ['LIST_CARDS', ({ cards }) => cards.error],
])('%s: why it failed stays while it is repeated, and goes with the answer', (name, failureIn) => {
  const error = { error: 503, json: {} };
  const data = { cycleProgress: {}, rewards: {} };
  const failed = rootReducer(undefined, { type: `${name}_FAILURE`, error });
  expect(failureIn(failed)).toBeTruthy();
  const repeated = rootReducer(failed, { type: `${name}_REQUEST`, isRepeat: true });
  expect(failureIn(repeated)).toBe(failureIn(failed));
  expect(failureIn(rootReducer(repeated, { type: `${name}_SUCCESS`, data }))).toBeNull();
});

test.each([
  ['auth/REFRESH_ACCESS_TOKEN_REQUEST', 'auth/REFRESH_ACCESS_TOKEN', 'isLoading'],
  ['auth/SIGN_OUT_SUCCESS', 'auth/SIGN_OUT', 'hasSucceeded'],
  ['A_REQUEST_FAILURE_SHOWN', 'A_REQUEST', 'hasFailed'],
  ['PRELOAD_NON_CRITICAL_FAILED', null, null],
])('request status of %s', (type, name, status) => {
  const state = requestStatusReducer({}, { type });
  expect(Object.keys(state)).toEqual(name === null ? [] : [name]);
  if (name !== null) {
    const flags = Object.entries(state[name] ?? {}).filter(([, value]) => value === true);
    expect(flags).toEqual([[status, true]]);
  }
});
