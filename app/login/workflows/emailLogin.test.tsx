import { beforeEach, expect, test } from 'vitest';
import { SEEDED_PASSWORD } from '../../../server/seeds';
import { appUnderTest, arrivalAt, pass, route, tracked, until } from '../../../tests/appUnderTest';
import * as keys from '../../base/constants/storageKeys';
import { NavigationService } from '../../base/navigation/NavigationService';
import { setSettings } from '../../base/settings';
import { currentLocale } from '../../i18n/translator';
import { phonePart } from '../../platform/phonePart';
import { getUniqueId } from '../../services/device/deviceFacts';
import { seonDeviceInfoReceived } from '../../services/device/store/actions';
import { setFlags } from '../../services/flags/store/actions';
import { requestContext } from '../../services/request/requestContext';
import {
  CREDENTIAL_RECEIVED,
  DO_POST_EMAIL_LOGIN_FLOW,
  LOGIN_SUCCESS,
  login,
} from '../store/actions';
import {
  REQUEST_2FA_VERIFICATION_CHECK_FAILURE,
  REQUEST_2FA_VERIFICATION_CODE_SUCCESS,
  request2FAVerificationCheck,
  requestVerificationCode,
} from '../store/twoFactorActions';

const app = appUnderTest();
const { items } = phonePart('storage');

beforeEach(async () => {
  app.start();
  await arrivalAt('launchRoot');
  NavigationService.navigate('login');
});

const sentTo = async (path: string) =>
  (await app.service.requests()).filter((request) => request.path.endsWith(path));
const failure = () =>
  until(() => {
    const { errorMessage } = app.store.getState().auth;
    expect(errorMessage).not.toBeNull();
    return errorMessage;
  });

test('a login makes the phone known to the service, and remembers the consumer', async () => {
  await app.logIn('ca@example.com');
  expect(route()).toBe('storeDirectory');
  await until(() => expect(tracked()).toContain('Auth - Refresh token request - Success'));
  const deviceId = getUniqueId();
  const account = (await app.service.accounts()).find(({ email }) => email === 'ca@example.com');
  expect(account).toMatchObject({
    sessions: [{ deviceId, notificationToken: phonePart('pushMessaging').token.get() }],
    credentials: [{ deviceId }],
  });
  expect(items.get()).toMatchObject({
    [keys.LAST_USER_EMAIL]: 'ca@example.com',
    [keys.BASIC_LOGIN_REGION]: 'NORTH_AMERICA',
    [keys.BASIC_LOGIN_COUNTRY_CODE]: 'CA',
  });
  expect(currentLocale()).toBe('en-CA');
  expect(tracked()).toContain('metric_login_flow: success');
});

test.each([
  ['', /^Please enter a password/, 'no_password', 0],
  ['wrong', /^Either the email or password/, 'authentication_failure', 1],
])('the password "%s": %s', async (password, text, code, requests) => {
  app.store.dispatch(login('au@example.com', password));
  expect(await failure()).toMatch(text);
  expect(tracked()).toContain(`metric_login_flow: failure_${code}`);
  expect(await sentTo('login/basic')).toHaveLength(requests);
  expect(route()).toBe('login');
  await app.logIn();
});

test('who logged in but could not be loaded types only the password again', async () => {
  await app.service.replyNext('GET consumers', { status: 500, times: 2 });
  app.store.dispatch(login('au@example.com', SEEDED_PASSWORD));
  expect(await failure()).toBe('Something went wrong. Please try again.');
  expect(route()).toBe('login');
  expect(app.store.getState().auth.userEmail).toBe('au@example.com');
});

test('a European account does not send its password to another region', async () => {
  app.store.dispatch(login('gb@example.com', SEEDED_PASSWORD));
  expect(await failure()).toMatch(/account in another country/);
  expect(await sentTo('login/basic')).toEqual([]);
});

test.each([
  ['does not answer', () => app.service.hold('POST login/basic'), 'timeout_error'],
  [
    'answers without JSON',
    () => app.service.replyNext('POST login/basic', { status: 500, body: undefined }),
    'error_unknown',
  ],
  [
    'gives no token',
    () => app.service.replyNext('POST login/basic', { status: 200, body: {} }),
    'error_unknown',
  ],
])('when the service %s, the login ends with a text', async (_, prepare, code) => {
  await prepare();
  app.store.dispatch(login('au@example.com', SEEDED_PASSWORD));
  await until(async () => expect(await sentTo('login/basic')).toHaveLength(1));
  await pass(16);
  expect(await failure()).toBe('Sorry, we had trouble signing in.');
  expect(tracked()).toContain(`metric_login_flow: failure_${code}`);
  await app.service.release();
});

test('the service gets the marks of the phone while its flag is on', async () => {
  app.store.dispatch(seonDeviceInfoReceived('marks'));
  for (const login_enabled of [false, true]) {
    app.store.dispatch(setFlags({ 'seon-management-v2': { login_enabled } }));
    app.store.dispatch(login('au@example.com', 'wrong'));
    await failure();
  }
  expect(await sentTo('login/basic')).toMatchObject([
    { headers: { 'x-seon-device-info': '' } },
    { headers: { 'x-seon-device-info': 'marks' } },
  ]);
});

test('after a failed look-up the consumer’s own record says where they are at home', async () => {
  await app.service.failNext('GET global/consumers/emails/*', 500);
  await app.logIn('nz@example.com');
  expect(requestContext.getCountryCode()).toBe('NZ');
  expect(app.store.getState().auth.countryCode).toBe('NZ');
  expect(currentLocale()).toBe('en-NZ');
});

test('a failed look-up sends nobody to the region of whoever used the phone before', async () => {
  items.set({
    ...items.get(),
    [keys.LAST_USER_EMAIL]: 'us@example.com',
    [keys.BASIC_LOGIN_REGION]: 'NORTH_AMERICA',
    [keys.BASIC_LOGIN_COUNTRY_CODE]: 'US',
  });
  app.start();
  const settings = phonePart('host').appSettings();
  const nowhere = 'http://127.0.0.1:9/v1/';
  setSettings({
    ...settings,
    serverHostsByRegion: { ...settings.serverHostsByRegion, NORTH_AMERICA: nowhere },
  });
  await arrivalAt('launchRoot');
  await app.service.failNext('GET global/consumers/emails/*', 500);
  await app.logIn('au@example.com');
  await until(() => expect(app.count(CREDENTIAL_RECEIVED)).toBe(1));
});

test('the latest of two logins counts', async () => {
  await app.service.hold('POST login/basic');
  app.store.dispatch(login('nz@example.com', SEEDED_PASSWORD));
  await until(async () => expect(await sentTo('login/basic')).toHaveLength(1));
  await app.logIn('au@example.com');
  await app.service.release();
  expect(app.store.getState().consumer.email).toBe('au@example.com');
});

const email = 'two-factor@example.com';
const askForCode = async () => {
  app.store.dispatch(login(email, SEEDED_PASSWORD));
  await arrivalAt('twoFactorAuthPrompt');
  app.store.dispatch(requestVerificationCode({ email, sendBy: 'SMS' }));
  await arrivalAt('twoFactorAuthCheck');
};
const typeCode = (code: string) => app.store.dispatch(request2FAVerificationCheck({ email, code }));

test('a code proves who logs in; a wrong one can be typed again', async () => {
  await askForCode();
  typeCode('wrong!');
  expect(await failure()).toBe('Sorry! That code is incorrect. Please try again.');
  expect(route()).toBe('twoFactorAuthCheck');
  typeCode(await app.service.lastCode());
  await arrivalAt('storeDirectory');
});

test('when the answer to a code gets lost, it is sent once more', async () => {
  await askForCode();
  await app.service.drop('POST two-factor-authentication/check');
  typeCode(await app.service.lastCode());
  await until(async () => {
    await pass(1);
    expect(route()).toBe('storeDirectory');
  });
});

/** The phone notices only after the call has failed. */
async function sendOverBreakingLine(secondsOffline = 60) {
  const { connections, state } = phonePart('network');
  const { requests } = phonePart('reports');
  await askForCode();
  state.set(connections.offline);
  const before = requests.get().length;
  typeCode(await app.service.lastCode());
  await until(() => expect(requests.get().length).toBeGreaterThan(before));
  app.connect('offline');
  await pass(secondsOffline);
}

test.each([
  ['logs in', 60, undefined, 'storeDirectory'],
  ['logs in also after a moment', 0, undefined, 'storeDirectory'],
  ['leads back to the password when it has run out', 60, 'sms_code_not_found', 'login'],
])('a code whose line breaks waits for the next one, and %s', async (_, seconds, refusal, end) => {
  const check = 'POST two-factor-authentication/check';
  if (refusal) await app.service.failNext(check, 422, refusal);
  await sendOverBreakingLine(seconds);
  expect(route()).toBe('twoFactorAuthCheck');
  app.connect('wifi');
  await until(async () => {
    await pass(1);
    expect(route()).toBe(end);
  });
  await pass(1);
  expect(Boolean(app.store.getState().auth.errorMessage)).toBe(Boolean(refusal));
});

test('who goes back while there is no line is not logged in once there is one', async () => {
  await sendOverBreakingLine();
  NavigationService.goBack();
  await pass(1);
  expect(app.store.getState().auth.isPosting).toBe(false);
  app.connect('wifi');
  await pass(1);
  expect(await sentTo('check')).toEqual([]);
  expect(route()).toBe('twoFactorAuthPrompt');
});

test('when the service has used the code up by then, the login begins anew', async () => {
  await askForCode();
  await app.service.hold('POST two-factor-authentication/check');
  typeCode(await app.service.lastCode());
  await until(async () => expect(await sentTo('check')).toHaveLength(1));
  await pass(17);
  await arrivalAt('login');
  await until(async () => {
    await pass(1);
    expect(app.count(REQUEST_2FA_VERIFICATION_CHECK_FAILURE)).toBe(1);
  });
  expect(await failure()).toBe('Sorry, we had trouble signing in.');
  await app.service.release();
  await askForCode();
  typeCode(await app.service.lastCode());
  await arrivalAt('storeDirectory');
});

test('after too many wrong codes the consumer stands on the choice with the text', async () => {
  await askForCode();
  for (let tries = 1; tries < 5; tries++) {
    typeCode('wrong!');
    await until(() => expect(app.count(REQUEST_2FA_VERIFICATION_CHECK_FAILURE)).toBe(tries));
  }
  typeCode('wrong!');
  await arrivalAt('twoFactorAuthPrompt');
  expect(app.store.getState().auth.errorMessage).toBeNull();
  await pass(1);
  expect(await failure()).toMatch(/too many times/);
});

test('a late answer to a code neither closes another screen nor replaces who has signed in since', async () => {
  await askForCode();
  const check = 'POST two-factor-authentication/check';
  await app.service.replyNext(check, {
    status: 422,
    body: { errorCode: 'max_sms_code_attempts' },
    delay: 60_000,
  });
  typeCode('wrong!');
  await until(async () => expect(await sentTo('check')).toHaveLength(1));
  NavigationService.goBack();
  NavigationService.goBack();
  await app.service.release();
  await until(async () => {
    await pass(1);
    expect(app.count(REQUEST_2FA_VERIFICATION_CHECK_FAILURE)).toBe(1);
  });
  expect(route()).toBe('login');

  await askForCode();
  await app.service.hold(check);
  typeCode(await app.service.lastCode());
  await until(async () => expect(await sentTo('check')).toHaveLength(2));
  await app.logIn('au@example.com');
  await app.service.release();
  await pass(3);
  expect(app.count(LOGIN_SUCCESS)).toBe(1);
  expect(app.consumer.email).toBe('au@example.com');
});

test('a code that comes after the consumer went back opens nothing', async () => {
  app.store.dispatch(login(email, SEEDED_PASSWORD));
  await arrivalAt('twoFactorAuthPrompt');
  await app.service.hold('POST two-factor-authentication/send');
  app.store.dispatch(requestVerificationCode({ email, sendBy: 'SMS' }));
  await until(async () => expect(await sentTo('send')).toHaveLength(1));
  NavigationService.goBack();
  await app.service.release();
  await until(() => expect(app.count(REQUEST_2FA_VERIFICATION_CODE_SUCCESS)).toBe(1));
  expect(route()).toBe('login');
});

test('who has left the login for the sign-up is not logged in by a late answer', async () => {
  await app.service.hold('POST login/basic');
  app.store.dispatch(login('au@example.com', SEEDED_PASSWORD));
  await until(async () => expect(await sentTo('login/basic')).toHaveLength(1));
  NavigationService.navigate('register');
  await app.service.release();
  await until(() => expect(app.count(DO_POST_EMAIL_LOGIN_FLOW)).toBe(1));
  expect(app.count(LOGIN_SUCCESS)).toBe(0);
  expect(route()).toBe('register');
  expect(app.store.getState().auth.isFetching).toBe(false);
});

test('who has left the login for the sign-up is not asked for a code', async () => {
  await app.service.hold('POST emails/lookup');
  app.store.dispatch(login(email, SEEDED_PASSWORD));
  await until(async () => expect(await sentTo('emails/lookup')).toHaveLength(1));
  NavigationService.navigate('register');
  await app.service.release();
  await app.service.requests();
  await pass(1);
  expect(route()).toBe('register');
});

test('an account without e-mail codes is asked by SMS alone', async () => {
  app.store.dispatch(login('sms-only@example.com', SEEDED_PASSWORD));
  await arrivalAt('twoFactorAuthPrompt');
  expect(app.store.getState().auth.is2FAEmailAvailable).toBe(false);
});
