import { beforeEach, describe, expect, test, vi } from 'vitest';
import { SEEDED_PASSWORD } from '../../../server/seeds';
import { appUnderTest, arrivalAt, pass, route, until } from '../../../tests/appUnderTest';
import { isTest } from '../../base/buildSwitches';
import { PIN_CODE_ENABLED_FOR } from '../../base/constants/storageKeys';
import { NavigationService } from '../../base/navigation/NavigationService';
import { loadTolvenarCardTab, setSkipTutorial } from '../../instore-card/store/actions';
import { listOrders } from '../../orders/store/actions';
import { phonePart } from '../../platform/phonePart';
import {
  FETCH_CONSUMER_FAILURE,
  FETCH_CONSUMER_SUCCESS,
  fetchConsumer,
  SET_REGION_DATA,
} from '../../profile/store/consumerActions';
import { appDidEnterForeground } from '../../services/device/store/actions';
import { apiCache } from '../../services/typed/apiCache';
import { CredentialStore } from '../credentials/CredentialStore';
import * as auth from '../store/actions';
import { getAccessToken } from '../store/selectors';

const app = appUnderTest();
const { count, logIn } = app;
const { ahead } = phonePart('clock');
const { names: cookies, siteData } = phonePart('cookies');
const { errors, events, tags } = phonePart('reports');
const { items } = phonePart('storage');
const minute = 60_000;

async function signIn(email?: string) {
  app.start();
  await arrivalAt('launchRoot');
  await logIn(email);
}
const sent = async (path: string) =>
  (await app.service.requests()).filter((request) => request.path.endsWith(path)).length;

describe('renewal', () => {
  test('a token that has run out is renewed, again and again', async () => {
    await signIn();
    await pass(899);
    expect(count(auth.DEVICE_LOGIN_SUCCESS)).toBe(0);
    await pass(1);
    await until(() => expect(count(auth.DEVICE_LOGIN_SUCCESS)).toBe(1));
    await pass(900);
    await until(() => expect(count(auth.DEVICE_LOGIN_SUCCESS)).toBe(2));
    expect(route()).toBe('storeDirectory');
  });

  test('a renewal that got lost goes out once more', async () => {
    await signIn();
    await app.service.drop('POST login/device');
    await pass(900);
    await until(() => expect(count(auth.DEVICE_LOGIN_SUCCESS)).toBe(1));
    expect(route()).toBe('storeDirectory');
  });

  test.each([
    ['fails', { status: 503 }],
    ['is silent', { delay: 600_000 }],
  ])(
    'while the service %s for minutes nobody is signed out, and all works again by itself',
    async (_, reply) => {
      await signIn();
      await app.service.replyNext('POST login/device', { ...reply, times: 1000 });
      await pass(1200);
      const logins = await sent('login/device');
      expect(logins).toBeGreaterThan(2);
      expect(logins).toBeLessThan(13);

      const failed = count(FETCH_CONSUMER_FAILURE);
      app.store.dispatch(fetchConsumer());
      await until(async () => {
        await pass(1);
        expect(count(FETCH_CONSUMER_FAILURE)).toBe(failed + 1);
      });
      expect(route()).toBe('storeDirectory');

      await app.service.reset();
      const fetched = count(FETCH_CONSUMER_SUCCESS);
      app.store.dispatch(fetchConsumer());
      await until(() => expect(count(FETCH_CONSUMER_SUCCESS)).toBe(fetched + 1));
      expect(count(auth.DEVICE_LOGIN_ERROR)).toBe(0);
    },
  );

  test('a credential that the service could not give at the login is asked for again', async () => {
    await app.service.replyNext('POST consumers/device-credentials', { status: 503, times: 4 });
    await signIn();
    await until(async () => {
      await pass(1);
      expect(count(auth.CREDENTIAL_RECEIVED)).toBe(1);
    });
    expect(await sent('device-credentials')).toBe(5);
    await pass(900);
    await until(() => expect(count(auth.DEVICE_LOGIN_SUCCESS)).toBe(1));
  });

  test('it doesn’t matter how old the credential is for who is still there', async () => {
    await signIn();
    await until(() => expect(count(auth.CREDENTIAL_RECEIVED)).toBe(1));
    ahead.set(40 * minute); // in the background, where no timer runs
    app.store.dispatch(appDidEnterForeground());
    NavigationService.navigate('termsWebView');
    ahead.set(70 * minute);
    app.store.dispatch(appDidEnterForeground());
    const fetched = count(FETCH_CONSUMER_SUCCESS);
    app.store.dispatch(fetchConsumer());
    await until(() => expect(count(FETCH_CONSUMER_SUCCESS)).toBe(fetched + 1));
    expect(route()).toBe('termsWebView');
  });

  test.each([
    ['by more than the token’s age', 20],
    ['by less', 5],
  ])(
    'with a clock that was put back %s no request goes out with a token that has run out',
    async (_, back) => {
      await signIn();
      const first = getAccessToken(app.store.getState());
      const steady = performance.now();
      const later = vi.spyOn(performance, 'now').mockReturnValue(steady + 16 * minute);
      ahead.set((16 - back) * minute);
      const fetched = count(FETCH_CONSUMER_SUCCESS);
      app.store.dispatch(fetchConsumer());
      await until(() => expect(count(FETCH_CONSUMER_SUCCESS)).toBe(fetched + 1));
      later.mockRestore();
      expect(getAccessToken(app.store.getState())).not.toBe(first);
    },
  );

  test('a token without a lifetime is renewed once a tick, not without pause', async () => {
    await signIn();
    await app.service.setTokenLifetime(0);
    await pass(900);
    await until(() => expect(count(auth.DEVICE_LOGIN_SUCCESS)).toBe(1));
    for (let round = 0; round < 5; round++) expect(await sent('login/device')).toBe(1);
    await pass(isTest ? 100 : 1);
    await until(() => expect(count(auth.DEVICE_LOGIN_SUCCESS)).toBe(2));
  });

  test('requests that start together in its last half minute share one device login', async () => {
    await signIn();
    await pass(875);
    const before = count(FETCH_CONSUMER_SUCCESS);
    app.store.dispatch(fetchConsumer());
    app.store.dispatch(listOrders());
    await until(() => expect(count(FETCH_CONSUMER_SUCCESS)).toBe(before + 1));
    await until(() => expect(app.store.getState().order.fetchedIds).not.toEqual([]));
    expect(await sent('login/device')).toBe(1);
  });

  test('a login gets through although its token is about to expire from the start', async () => {
    await app.service.setTokenLifetime(20);
    await signIn();
  });

  test('a credential that the service revoked ends the session, and hides the PIN', async () => {
    await signIn();
    items.set({ ...items.get(), [PIN_CODE_ENABLED_FOR]: 'au@example.com' });
    await app.service.revoke('au@example.com');
    await pass(900);
    await arrivalAt('launchRoot');
    expect(getAccessToken(app.store.getState())).toBeNull();
  });

  test('a consumer whose credential could not be made is signed out when the token has run out', async () => {
    await app.service.failNext('POST consumers/device-credentials', 422);
    await signIn();
    await until(() => expect(count(auth.CREATE_DEVICE_CREDENTIAL_FAILURE)).toBe(1));
    ahead.set(15 * minute);
    app.store.dispatch(fetchConsumer());
    await arrivalAt('launchRoot');
  });

  test('who signs in after another consumer keeps a token of their own', async () => {
    await signIn('au@example.com');
    await logIn('nz@example.com');
    await pass(900);
    await until(() => expect(count(auth.DEVICE_LOGIN_SUCCESS)).toBe(1));
    const fetched = count(FETCH_CONSUMER_SUCCESS);
    app.store.dispatch(fetchConsumer());
    await until(() => expect(count(FETCH_CONSUMER_SUCCESS)).toBe(fetched + 1));
    expect(app.store.getState().consumer.email).toBe('nz@example.com');
  });

  test('also when no credential could be made for them', async () => {
    await signIn('au@example.com');
    await app.service.failNext('POST consumers/device-credentials', 422);
    await logIn('nz@example.com');
    await pass(1000);
    expect(await sent('login/device')).toBe(0);
  });

  test('also when the first one’s token is still waiting for a credential', async () => {
    await app.service.setTokenLifetime(20);
    await app.service.hold('POST consumers/device-credentials');
    app.start();
    await arrivalAt('launchRoot');
    app.store.dispatch(auth.login('au@example.com', SEEDED_PASSWORD));
    await until(() => expect(count(auth.REFRESH_ACCESS_TOKEN_REQUEST)).toBeGreaterThan(0));
    app.store.dispatch(auth.login('nz@example.com', SEEDED_PASSWORD));
    await until(() => expect(count(auth.NEW_ACCESS_TOKEN_RECEIVED)).toBe(2));
    await app.service.release();
    await arrivalAt('storeDirectory');
    expect(app.consumer.email).toBe('nz@example.com');
  });

  test.each([
    ['renewal', auth.refreshAccessToken()],
    ['device login', auth.deviceLoginRequest('firebase_token_received')],
  ])('also when a %s of the first one is answered late', async (_, request) => {
    await signIn('au@example.com');
    await until(() => expect(count(auth.CREDENTIAL_RECEIVED)).toBe(1));
    await app.service.hold('POST login/device');
    app.store.dispatch(request);
    await until(async () => expect(await sent('login/device')).toBe(1));
    await logIn('nz@example.com');
    const own = getAccessToken(app.store.getState());
    await app.service.release();
    await pass(1);
    expect([count(auth.DEVICE_LOGIN_SUCCESS), getAccessToken(app.store.getState())]).toEqual([
      0,
      own,
    ]);
  });

  test('an older credential is gone before a new one comes', async () => {
    await CredentialStore.storeDeviceCredential('of another consumer');
    ahead.set(60 * minute); // too old for the start, but not for the set-up of a fingerprint
    await app.service.hold('POST consumers/device-credentials');
    await signIn();
    expect(await CredentialStore.getDeviceCredential(true)).toBeNull();
    await app.service.release();
    await until(() => expect(count(auth.CREDENTIAL_RECEIVED)).toBe(1));
    expect(await CredentialStore.getDeviceCredential(true)).toBeTruthy();
  });

  test('a full storage does not cost the consumer the session', async () => {
    const set = vi.spyOn(items, 'set').mockImplementation(() => {
      throw new Error('full');
    });
    await signIn();
    await until(() => expect(count(auth.CREDENTIAL_RECEIVED)).toBe(1));
    set.mockRestore();
    await pass(900);
    await until(() => expect(count(auth.DEVICE_LOGIN_SUCCESS)).toBe(1));
    expect(route()).toBe('storeDirectory');
  });
});

describe('without a network', () => {
  const lastAnswer = () =>
    app.store.actions.findLast(({ type }) => /^consumer.FETCH_CONSUMER_(S|F)/.test(type));

  test('a renewal waits for the connection', async () => {
    await signIn();
    app.connect('offline');
    await pass(1000);
    expect(await sent('login/device')).toBe(0);
    expect(route()).toBe('storeDirectory');
    app.connect('wifi');
    await until(() => expect(count(auth.DEVICE_LOGIN_SUCCESS)).toBe(1));
    expect(count(auth.SIGN_OUT_REQUEST) + count(auth.DEVICE_LOGIN_ERROR)).toBe(0);
  });

  test('what needs a new token fails as offline, and works once there is a connection', async () => {
    await signIn();
    app.connect('offline');
    ahead.set(20 * minute);
    const failed = count(FETCH_CONSUMER_FAILURE);
    app.store.dispatch(fetchConsumer());
    await until(() => expect(count(FETCH_CONSUMER_FAILURE)).toBe(failed + 1));
    expect(lastAnswer()).toMatchObject({ error: { message: 'Network request failed' } });
    app.connect('cellular');
    const fetched = count(FETCH_CONSUMER_SUCCESS);
    app.store.dispatch(fetchConsumer());
    await until(() => expect(count(FETCH_CONSUMER_SUCCESS)).toBe(fetched + 1));
    expect(route()).toBe('storeDirectory');
  });

  test('the idle hour ends the session all the same', async () => {
    await signIn();
    app.connect('offline');
    ahead.set(61 * minute);
    await pass(1);
    await arrivalAt('launchRoot');
  });
});

describe('the idle hour', () => {
  test('ends also a workflow that moves the screen at that moment', async () => {
    await signIn('new.au@example.com');
    app.store.dispatch(setSkipTutorial(true));
    await app.service.hold('GET consumers/pos-card');
    NavigationService.navigate('walletTab');
    app.store.dispatch(loadTolvenarCardTab());
    await until(async () => expect(await sent('consumers/pos-card')).toBe(1));
    ahead.set(61 * minute);
    await app.service.release();
    await arrivalAt('launchRoot');
    expect(errors.get()).toEqual([]);
  });

  beforeEach(() => app.service.setTokenLifetime(100_000));

  test('begins anew with each change of screen', async () => {
    await signIn();
    await pass(3599);
    expect(route()).toBe('storeDirectory');
    NavigationService.navigate('termsWebView');
    await pass(3599);
    expect(route()).toBe('termsWebView');
    await pass(1);
    await arrivalAt('launchRoot');
  });

  test('lasts no longer when the clock is put back', async () => {
    await signIn();
    ahead.set(-600 * minute);
    await pass(3601);
    await arrivalAt('launchRoot');
  });

  test('not even by a part of it', async () => {
    await signIn();
    await pass(3000);
    const steady = performance.now();
    const later = vi.spyOn(performance, 'now').mockReturnValue(steady + 60 * minute);
    ahead.set(-40 * minute);
    await pass(1);
    later.mockRestore();
    await arrivalAt('launchRoot');
  });

  test('also ends a session for which the service gave no credential', async () => {
    await app.service.failNext('POST consumers/device-credentials', 422);
    await signIn();
    await pass(3600);
    await arrivalAt('launchRoot');
  });

  test('begins anew with each page of a shop’s site', async () => {
    await signIn();
    await pass(3000);
    app.store.dispatch({ type: auth.CONSUMER_IS_ACTIVE });
    await pass(3000);
    expect(count(auth.SIGN_OUT_REQUEST)).toBe(0);
    await pass(600);
    await arrivalAt('launchRoot');
  });

  test.each([
    ['at the next tick', () => pass(1)],
    ['before the app asks for anything', () => app.store.dispatch(appDidEnterForeground())],
    ['although the privacy cover is taken away first', () => NavigationService.goBack()],
  ])('counts in the background: signed out %s', async (_, comeBack) => {
    await signIn();
    NavigationService.navigate('splashScreen');
    ahead.set(61 * minute);
    await comeBack();
    await until(() => expect(count(auth.SIGN_OUT_REQUEST)).toBe(1));
    await arrivalAt('launchRoot');
  });
});

describe('sign-out', () => {
  beforeEach(() => {
    cookies.set(['visit']);
    siteData.set(['shop']);
  });

  test.each([
    ['accepts it', () => undefined, auth.SIGN_OUT_SUCCESS],
    ['refuses it', () => app.service.failNext('POST logout', 500), auth.SIGN_OUT_FAILURE],
    ['cannot be reached', () => app.service.drop('POST logout'), auth.SIGN_OUT_FAILURE],
  ])('on wish lasts, also when the service %s', async (_, prepare, outcome) => {
    await signIn();
    await prepare();
    app.store.dispatch(auth.signOut());
    await arrivalAt('launchRoot');
    expect(count(outcome)).toBe(1);
    expect([cookies.get(), siteData.get()]).toEqual([[], []]);
    app.start();
    await arrivalAt('launchRoot');
  });

  test.each([undefined, 500])('leaves nobody’s name in reports and events (%s)', async (status) => {
    const named = () =>
      Object.fromEntries(
        events
          .get()
          .filter(({ name }) => name === 'setUserId')
          .map(({ channel, properties }) => [channel, properties]),
      );
    await signIn();
    await until(() => expect(tags.get().email).toBe('au@example.com'));
    const channels = Object.keys(named());
    expect(channels).toContain('product analytics');
    if (status) await app.service.failNext('POST logout', status);
    app.store.dispatch(auth.signOut());
    await arrivalAt('launchRoot');
    expect(tags.get()).toMatchObject({
      user: 'unknown unknown',
      email: 'unknown',
      userId: 'unknown',
    });
    expect(channels.filter((channel) => named()[channel])).toEqual([]);
  });

  test('lasts when the app is closed before the service answers', async () => {
    await signIn();
    await app.service.hold('POST logout');
    app.store.dispatch(auth.signOut());
    await until(async () => expect(await sent('logout')).toBe(1));
    app.start();
    await arrivalAt('launchRoot');
    await app.service.release();
  });

  test('lasts although the keychain refuses calls, and leaves no credential once it takes them', async () => {
    const { entries, isLocked } = phonePart('keychain');
    await signIn();
    await until(() => expect(count(auth.CREDENTIAL_RECEIVED)).toBe(1));
    isLocked.set(true);
    app.store.dispatch(auth.signOut());
    await arrivalAt('launchRoot');
    isLocked.set(false);
    expect(entries.get()).toHaveProperty('credential-token');
    app.start();
    await arrivalAt('launchRoot');
    expect(entries.get()).not.toHaveProperty('credential-token');

    await signIn();
    await until(() => expect(count(auth.CREDENTIAL_RECEIVED)).toBe(1));
    app.start();
    await arrivalAt('storeDirectory');
  });

  test('that nobody answers keeps nobody waiting', async () => {
    await signIn();
    await app.service.hold('POST logout');
    const before = count(SET_REGION_DATA);
    app.store.dispatch(auth.signOut());
    await until(async () => expect(await sent('logout')).toBe(1));
    phonePart('flags').isSilent.set(true);
    await pass(2);
    await until(() => expect(count(auth.SIGN_OUT_FAILURE)).toBe(1));
    await until(() => expect(count(SET_REGION_DATA)).toBe(before + 1));
    await pass(3);
    await arrivalAt('launchRoot');
    phonePart('flags').isSilent.set(false);
    await app.service.release();
  });

  test('that nobody wished for costs no credential while the service is silent', async () => {
    await signIn();
    await until(() => expect(count(auth.CREDENTIAL_RECEIVED)).toBe(1));
    await app.service.drop('POST logout');
    app.store.dispatch(auth.deviceLoginFailure()); // the consumer could not be loaded
    await arrivalAt('launchRoot');
    expect(phonePart('flags').askedFor.get()?.anonymous).toBe(true);
    app.start();
    await arrivalAt('storeDirectory');
  });

  test('a login that is answered meanwhile goes on after it', async () => {
    await signIn('au@example.com');
    await app.service.hold('POST logout');
    app.store.dispatch(auth.login('nz@example.com', SEEDED_PASSWORD));
    app.store.dispatch(auth.signOut());
    await until(() => expect(count(auth.DO_POST_EMAIL_LOGIN_FLOW)).toBe(2));
    await app.service.release();
    await arrivalAt('storeDirectory');
    expect(app.store.getState().consumer.email).toBe('nz@example.com');
  });

  test('works without a credential', async () => {
    await app.service.failNext('POST consumers/device-credentials', 422);
    await signIn();
    app.store.dispatch(auth.signOut());
    await arrivalAt('launchRoot');
    expect(getAccessToken(app.store.getState())).toBeNull();
  });

  test.each([
    ['refresh', 'POST login/device', auth.refreshAccessToken()],
    ['device login', 'POST login/device', auth.deviceLoginRequest('firebase_token_received')],
    [
      'credential',
      'POST consumers/device-credentials',
      auth.newAccessTokenReceived({ accessToken: 'new', expiresInSeconds: 900 }),
    ],
  ] as const)('a %s under way ends with the session', async (_, call, request) => {
    await signIn();
    await app.service.hold(call);
    app.store.dispatch(request);
    const path = call.replace('POST ', '');
    await until(async () => expect(await sent(path)).toBeGreaterThan(0));
    app.store.dispatch(auth.signOut());
    await arrivalAt('launchRoot');
    await app.service.release();
    await pass(2);
    expect(getAccessToken(app.store.getState())).toBeNull();
    expect(await CredentialStore.getDeviceCredential(true)).toBeNull();
  });
});

test('shops still know a consumer who comes back later, but take nobody else for them', async () => {
  await signIn('au@example.com');
  cookies.set(['visit']);
  for (const [hours, email, left] of [
    [2, 'au@example.com', ['visit']],
    [4, 'nz@example.com', []],
  ] as const) {
    ahead.set(hours * 60 * minute);
    await signIn(email);
    expect(cookies.get()).toEqual(left);
  }
});

test('whoever logs in after another without a sign-out finds nothing of theirs', async () => {
  await signIn();
  app.store.dispatch(listOrders());
  await until(() => expect(app.store.getState().order.fetchedIds).not.toEqual([]));
  apiCache.setQueryData(['lists'], ['Birthday']);

  await logIn('AU@example.com');
  expect(app.store.getState().order.fetchedIds).not.toEqual([]);

  await logIn('new.us@example.com');
  expect(app.consumer).toMatchObject({ email: 'new.us@example.com', region: 'NORTH_AMERICA' });
  expect(app.store.getState().order.items).toEqual({});
  expect(apiCache.getQueryData(['lists'])).toBeUndefined();
});

test('a refusal whose code is no text shows the default message', async () => {
  await app.startIn('AU');
  await app.service.replyNext('POST login/basic', { status: 401, body: { errorCode: 7 } });
  app.store.dispatch(auth.login('au@example.com', SEEDED_PASSWORD));
  await until(() =>
    expect(app.store.getState().auth).toMatchObject({
      isFetching: false,
      errorKey: 'defaultError',
    }),
  );
});
