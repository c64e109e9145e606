import { expect, test, vi } from 'vitest';
import { appUnderTest, arrivalAt, pass, route, until } from '../../../tests/appUnderTest';
import { goTo } from '../../../tests/goTo';
import * as keys from '../../base/constants/storageKeys';
import { NavigationService } from '../../base/navigation/NavigationService';
import { currentLocale } from '../../i18n/translator';
import { phonePart } from '../../platform/phonePart';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { CredentialStore } from '../credentials/CredentialStore';

const app = appUnderTest();
const { items } = phonePart('storage');
const { ahead } = phonePart('clock');
const { isAwaited, touched } = phonePart('biometrics');
const { failing, setFlags } = phonePart('flags');

const store = (entries: Record<string, string>) => items.set({ ...items.get(), ...entries });
const minute = 60_000;

test('the first start shows what the app is for, the next one the launch screen', async () => {
  items.set({});
  app.start();
  await arrivalAt('onboarding');
  app.start();
  await arrivalAt('launchRoot');
});

test('a login is good for the starts of an hour', async () => {
  app.start();
  await app.logIn();
  await until(() => expect(app.count('auth/CREDENTIAL_RECEIVED')).toBe(1));
  ahead.set(59 * minute);
  app.start();
  await arrivalAt('storeDirectory');
  ahead.set(61 * minute);
  app.start();
  await arrivalAt('launchRoot');
});

test.each([
  ['back', [-90]],
  ['back after a start that found the login too old', [61, -90]],
])('setting the clock %s opens nothing', async (_, clock) => {
  app.start();
  await app.logIn();
  await until(() => expect(app.count('auth/CREDENTIAL_RECEIVED')).toBe(1));
  for (const minutes of clock) {
    ahead.set(minutes * minute);
    app.start();
    await arrivalAt('launchRoot');
  }
});

test('a start without a network leads to where the login is offered, and keeps the credential', async () => {
  app.start();
  await app.logIn();
  await until(() => expect(app.count('auth/CREDENTIAL_RECEIVED')).toBe(1));
  app.start();
  app.connect('offline');
  await arrivalAt('launchRoot');
  expect(app.store.getState().auth.deviceLoginFailed).toBe(false);
  store({ [keys.PIN_CODE_ENABLED_FOR]: 'au@example.com' });
  app.start();
  app.connect('offline');
  await arrivalAt('pinCodeLogin');
  app.start();
  app.connect('wifi');
  await arrivalAt('storeDirectory');
});

test('who started without a network is signed in once there is one, unless they have gone on', async () => {
  app.start();
  await app.logIn();
  await until(() => expect(app.count('auth/CREDENTIAL_RECEIVED')).toBe(1));
  const startOffline = async () => {
    app.start();
    app.connect('offline');
    await arrivalAt('launchRoot');
  };
  await startOffline();
  goTo('login');
  app.connect('wifi');
  await pass(1);
  expect(route()).toBe('login');
  await startOffline();
  app.connect('wifi');
  await arrivalAt('storeDirectory');
});

test.each([
  ['the launch screen', {}, 'launchRoot'],
  ['the PIN screen', { [keys.PIN_CODE_ENABLED_FOR]: 'au@example.com' }, 'pinCodeLogin'],
])(
  'while the service is down %s says that something is wrong, and the next start works',
  async (_, stored, screen) => {
    app.start();
    await app.logIn();
    await until(() => expect(app.count('auth/CREDENTIAL_RECEIVED')).toBe(1));
    store(stored);
    await app.service.replyNext('POST login/device', { status: 503, times: 2 });
    app.start();
    await arrivalAt(screen);
    const text = 'Something went wrong. Please try again.';
    expect(app.store.getState().launch.errorMessage).toBe(text);
    if (screen === 'pinCodeLogin') {
      expect(NavigationService.state().routes.at(-1)?.params?.heading).toBe(text);
    }
    app.start();
    await arrivalAt('storeDirectory');
  },
);

test.each(['GET consumers', 'GET consumers/card-configuration'] as const)(
  'a start that loses the answer to %s asks for no password',
  async (call) => {
    app.start();
    await app.logIn();
    await until(() => expect(app.count('auth/CREDENTIAL_RECEIVED')).toBe(1));
    await app.service.drop(call);
    app.start();
    await arrivalAt('storeDirectory');
    expect(app.count('POST_AUTH_FAILED')).toBe(0);
  },
);

test('a credential that the service refuses leads to the launch screen, not to the PIN', async () => {
  await CredentialStore.storeDeviceCredential('revoked');
  store({ [keys.PIN_CODE_ENABLED_FOR]: 'au@example.com' });
  app.start();
  await arrivalAt('launchRoot');
  expect(app.count('POST_AUTH_FLOW')).toBe(0);
  await app.logIn();
  expect(app.count('POST_AUTH_FLOW')).toBe(1);
});

test('who switched a PIN on is asked for it', async () => {
  store({ [keys.PIN_CODE_ENABLED_FOR]: 'au@example.com' });
  app.start();
  await arrivalAt('pinCodeLogin');
});

test.each([
  ['cancel', /^Touch login canceled/],
  ['error', null],
] as const)(
  'a fingerprint goes before a PIN; after "%s" the launch screen says %s',
  async (touch, text) => {
    store({
      [keys.PIN_CODE_ENABLED_FOR]: 'au@example.com',
      [keys.TOUCH_ID_ENABLED_FOR]: 'au@example.com',
    });
    app.start();
    await until(() => expect(isAwaited.get()).toBe(true));
    touched.send(touch);
    await arrivalAt('launchRoot');
    const { errorMessage } = app.store.getState().launch;
    if (text) expect(errorMessage).toMatch(text);
    else expect(errorMessage).toBeNull();
  },
);

test.each([
  [false, ['REGISTER_IN_PROGRESS', 'VERIFY_REQUIRED'], 'verify'],
  [
    true,
    ['REGISTER_IN_PROGRESS', 'USER_MOBILE_SET', 'VERIFY_REQUIRED', 'REGISTER_NEXT_STEP'],
    'register',
  ],
])('an unfinished sign-up goes on; redesigned: %s', async (isRedesigned, actions, screen) => {
  await CredentialStore.storeRegistrationId('sign-up-1');
  store({ [keys.LAST_USER_MOBILE]: '0491570006' });
  setFlags({ 'registration-redesign-v1': { enabled: isRedesigned } });
  app.start();
  await until(() => expect(app.count('VERIFY_REQUIRED')).toBe(1));
  expect(app.store.types().filter((type) => /^(REG|VER|USER)/.test(type))).toEqual(actions);
  expect(app.store.getState().auth.registrationId).toBe('sign-up-1');
  expect(route()).toBe(screen);
  setFlags({});
});

test('the consumer of last time decides about region and language', async () => {
  store({
    [keys.LAST_USER_EMAIL]: 'ca@example.com',
    [keys.BASIC_LOGIN_REGION]: 'NORTH_AMERICA',
    [keys.BASIC_LOGIN_COUNTRY_CODE]: 'CA',
  });
  const { languages } = phonePart('device');
  languages.set(['fr_CA']);
  app.start();
  await arrivalAt('launchRoot');
  const { consumer, auth } = app.store.getState();
  expect(consumer).toMatchObject({ region: 'NORTH_AMERICA', countryCode: 'CA' });
  expect(auth).toMatchObject({ userEmail: 'ca@example.com', countryCode: 'CA', isFetching: false });
  expect(currentLocale()).toBe('fr-CA');
  languages.set(['en_AU']);
});

test.each(['NZ', 'CA'] as const)(
  'before the first login a phone from %s gets the terms of its country',
  async (country) => {
    await app.startIn(country);
    expect(getCountryCode(app.store.getState())).toBe(country);
  },
);

test('without flags the app starts all the same', async () => {
  failing.set(['allFlags']);
  app.start();
  await arrivalAt('launchRoot');
  failing.set([]);
});

test('a storage that cannot be read ends on the launch screen, and is reported', async () => {
  const get = vi.spyOn(items, 'get').mockImplementation(() => {
    throw new Error('broken');
  });
  app.start();
  await arrivalAt('launchRoot');
  get.mockRestore();
  expect(app.store.getState().auth).toMatchObject({
    isFetching: false,
    errorMessage: 'Something went wrong. Please try again.',
  });
  expect(phonePart('reports').errors.get()).toMatchObject([
    { isFatal: true, message: 'Error: LAUNCH FLOW ERROR: Error: broken' },
  ]);
});
