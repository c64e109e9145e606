import { beforeEach, expect, test, vi } from 'vitest';
import { HELP_LINE_BY_COUNTRY_CODE } from '../../base/constants/regions';
import { rootReducer } from '../../shell/store/rootReducer';
import * as auth from './actions';
import { type AuthState, authErrorMessage, authReducer, initialState } from './reducer';
import { getPinCodeEnabledForUser, getShowPinOnLaunch } from './selectors';
import * as twoFactor from './twoFactorActions';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-03-04T10:15:00Z') });
  return () => vi.useRealTimers();
});

const token = { accessToken: 'token', expiresInSeconds: 900 };
const signedIn = {
  token: { ...token, expiryDate: new Date('2026-03-04T10:30:00Z'), steadyExpiry: 900_000 },
  isAuthenticated: true,
  deviceLoginFailed: false,
};
const signedOut = { token: null, isAuthenticated: false, isFetching: false };
const noError = { errorKey: null, errorMessage: null };
const idle = { isFetching: false };

const opposite = (change: Partial<AuthState>) =>
  Object.fromEntries(
    Object.entries(change).map(([field, value]) => [
      field,
      typeof value === 'boolean' ? !value : value === null ? 'before' : null,
    ]),
  );

test.each<[{ type: string }, Partial<AuthState>]>([
  [auth.login('a@example.com', ''), { ...noError, isFetching: true, deviceLoginFailed: false }],
  [auth.signOut(), { ...noError, isFetching: true }],
  [{ type: auth.SIGN_OUT_SUCCESS }, signedOut],
  [{ type: auth.SIGN_OUT_FAILURE }, idle],
  [{ type: auth.NO_STORED_CREDENTIAL }, signedOut],
  [auth.deviceLoginSuccess(token), signedIn],
  [auth.newAccessTokenReceived(token), signedIn],
  [auth.deviceLoginFailure(), { ...idle, deviceLoginFailed: true }],
  [auth.touchIDLogin(), { isFetching: true }],
  [auth.touchIDFailure(), idle],
  [auth.touchIdCancelByUser(), idle],
  [auth.pinCodeFailure(), idle],
  [{ type: 'POST_AUTH_FINISHED' }, { ...idle, isAuthenticated: true }],
  [{ type: twoFactor.START_2FA_FLOW }, { ...noError, ...idle, isPosting: false }],
  [{ type: twoFactor.REQUEST_2FA_VERIFICATION_CODE }, { ...noError, isPosting: true }],
  [{ type: twoFactor.REQUEST_2FA_VERIFICATION_CODE_SUCCESS }, { isPosting: false }],
  [{ type: twoFactor.REQUEST_2FA_VERIFICATION_CHECK }, { ...noError, isPosting: true }],
  [{ type: twoFactor.REQUEST_2FA_VERIFICATION_CHECK_SUCCESS }, { isPosting: false }],
])('$type', (action, change) => {
  const before = { ...initialState, ...opposite(change) };
  expect(authReducer(before, action)).toEqual({ ...before, ...change });
});

const { AU, NZ } = HELP_LINE_BY_COUNTRY_CODE;
const refused = (errorCode: string) => ({ json: { errorCode } });
const { LOGIN_ERROR } = auth;
const { REQUEST_2FA_VERIFICATION_CHECK_FAILURE } = twoFactor;

test.each([
  [LOGIN_ERROR, { key: 'no_password' }, null, 'no_password', 'Please enter a password.'],
  [LOGIN_ERROR, refused('new_code'), null, 'new_code', 'Sorry, we had trouble signing in.'],
  [LOGIN_ERROR, {}, null, 'defaultError', 'Sorry, we had trouble signing in.'],
  [LOGIN_ERROR, refused('account_closed'), 'NZ', 'account_closed', `support team on ${NZ} for`],
  [LOGIN_ERROR, refused('account_closed'), null, 'account_closed', `support team on ${AU} for`],
  [
    REQUEST_2FA_VERIFICATION_CHECK_FAILURE,
    refused('invalid_sms_code'),
    null,
    'invalid_sms_code',
    'Sorry! That code is incorrect. Please try again.',
  ],
] as const)('%s with %j, country %s: %s', (type, error, country, errorKey, text) => {
  expect(authErrorMessage({ type, error }, country)).toEqual({
    errorKey,
    errorMessage: expect.stringContaining(text),
  });
});

test('after a failed device login the PIN is not offered, also when the consumer is signed out', () => {
  const after = (...actions: { type: string }[]) =>
    actions.reduce<StoreState>(rootReducer, rootReducer(undefined, { type: '' }));
  const pinSet = { type: auth.PIN_CODE_SET, pinCodeEnabledFor: 'a@example.com' };
  const end = { type: auth.SIGN_OUT_SUCCESS };
  expect(getShowPinOnLaunch(after(pinSet, end))).toBe(true);
  expect(getShowPinOnLaunch(after(pinSet, auth.deviceLoginFailure(), end))).toBe(false);
});

test('before a consumer is known no quick login is theirs', () => {
  expect(getPinCodeEnabledForUser(rootReducer(undefined, { type: '' }))).toBe(false);
});
