import { beforeEach, describe, expect, test, vi } from 'vitest';
import { SEEDED_PASSWORD } from '../../../server/seeds';
import { appUnderTest, arrivalAt, pass, route, tracked, until } from '../../../tests/appUnderTest';
import * as keys from '../../base/constants/storageKeys';
import { POST_AUTH_FLOW } from '../../base/launch/actions';
import { NavigationService } from '../../base/navigation/NavigationService';
import { listOrders } from '../../orders/store/actions';
import { phonePart } from '../../platform/phonePart';
import { register, verify } from '../../register/store/actions';
import { apiCache } from '../../services/typed/apiCache';
import { CredentialStore } from '../credentials/CredentialStore';
import * as auth from '../store/actions';

const app = appUnderTest();
const { items } = phonePart('storage');
const { isLocked } = phonePart('keychain');
const { isAwaited, isEnrolled, touched } = phonePart('biometrics');
const { shown: alerts, press } = phonePart('alert');

const heading = () => NavigationService.state().routes.at(-1)?.params?.heading;
const touch = async (kind: Parameters<typeof touched.send>[0]) => {
  await until(() => expect(isAwaited.get()).toBe(true));
  touched.send(kind);
};
const switchFingerprintOn = async () => {
  app.store.dispatch(auth.toggleTouchID(true));
  await touch('known');
  await until(() => expect(app.count(auth.TOUCH_ID_SET)).toBe(1));
};
const switchPinOn = async () => {
  app.store.dispatch(auth.setPinCode('1234'));
  await until(() => expect(app.count(auth.PIN_SETUP_COMPLETED)).toBe(1));
};
async function signUp() {
  NavigationService.navigate('register');
  app.store.dispatch(register('ada@example.com', 'heron-candle-7', '205550170', 'NZ'));
  await arrivalAt('verify');
  const { registrationId = '' } = app.store.getState().auth;
  app.store.dispatch(verify(registrationId, await app.service.lastCode()));
  await arrivalAt('registerName');
}
const signOut = async (leadsTo = 'launchRoot') => {
  app.store.dispatch(auth.signOut());
  await arrivalAt(leadsTo);
};

beforeEach(async () => {
  isEnrolled.set(true);
  app.start();
  await arrivalAt('launchRoot');
  await app.logIn();
  await until(() => expect(app.count(auth.CREDENTIAL_RECEIVED)).toBe(1));
});

describe('fingerprint', () => {
  test('a known one brings the consumer back, an unknown one is asked again', async () => {
    await switchFingerprintOn();
    await signOut();
    app.store.dispatch(auth.touchIDLogin());
    expect(route()).toBe('appLoad');
    await touch('unknown');
    await touch('known');
    await arrivalAt('storeDirectory');
    expect(app.store.getState().launch.loginMethod).toBe('TOUCH');
  });

  test.each([
    ['a credential that the service revoked', () => app.service.revoke('au@example.com')],
    ['a copy that is gone', () => CredentialStore.deleteCredentialTouchID()],
  ])('with %s the launch screen says so', async (_, prepare) => {
    await switchFingerprintOn();
    await signOut();
    await prepare();
    app.store.dispatch(auth.touchIDLogin());
    await touch('known');
    await arrivalAt('launchRoot');
    expect(app.store.getState().launch.errorMessage).toMatch(/^Face ID login is currently/);
  });

  test('the launch screen waits for the sign-out that a failed login brings', async () => {
    await switchFingerprintOn();
    await signOut();
    await app.service.revoke('au@example.com');
    await app.service.hold('POST logout');
    app.store.dispatch(auth.touchIDLogin());
    await touch('known');
    await until(() => expect(app.count(auth.TOUCH_ID_LOGIN_FAILURE)).toBe(1));
    expect(route()).toBe('appLoad');
    await app.service.release();
    await arrivalAt('launchRoot');
  });

  test('when the consumer could not be loaded, the finger is asked for again', async () => {
    await switchFingerprintOn();
    await signOut();
    await app.service.replyNext('GET consumers', { status: 500, times: 2 });
    app.store.dispatch(auth.touchIDLogin());
    await touch('known');
    await until(() => expect(app.count(auth.DEVICE_LOGIN_ERROR)).toBe(1));
    await touch('known');
    await arrivalAt('storeDirectory');
  });

  test('a phone that knows no finger says so', async () => {
    isEnrolled.set(false);
    app.store.dispatch(auth.toggleTouchID(true));
    await until(() => expect(alerts.get()).toHaveLength(1));
    expect(alerts.get()[0]).toMatchObject({
      title: "Couldn't activate Log in with your Face ID",
      buttons: [{ text: 'OK', style: 'cancel' }],
    });
    press({ text: 'OK' });
    expect(app.store.getState().auth.touchIDEnabledFor).toBeNull();
    expect(app.store.getState().device.splashScreenEnabled).toBe(true);
  });
});

describe('PIN', () => {
  test('a wrong one is told after half a second, the right one leads to the tabs', async () => {
    await switchPinOn();
    await signOut('pinCodeLogin');
    app.store.dispatch(auth.pinCodeLogin('4321'));
    await until(() =>
      expect(tracked()).toContain('metric_device_login_request: failure_incorrect_pin'),
    );
    expect(route()).toBe('appLoad');
    await pass(1);
    await arrivalAt('pinCodeLogin');
    expect(heading()).toBe('Incorrect PIN');
    app.store.dispatch(auth.pinCodeLogin('1234'));
    await arrivalAt('storeDirectory');
    expect(app.store.getState().launch.loginMethod).toBe('PIN');
  });

  test('when the consumer could not be loaded, the PIN screen says what was wrong', async () => {
    await switchPinOn();
    await signOut('pinCodeLogin');
    await app.service.replyNext('GET consumers', { status: 500, times: 2 });
    app.store.dispatch(auth.pinCodeLogin('1234'));
    await arrivalAt('pinCodeLogin');
    expect(heading()).toBe('Something went wrong. Please try again.');
    app.store.dispatch(auth.pinCodeLogin('1234'));
    await arrivalAt('storeDirectory');
  });

  test.each([
    [
      'a credential that the service revoked',
      () => app.service.revoke('au@example.com'),
      auth.pinCodeLogin('1234'),
    ],
    [
      'a copy that is gone when the login is tried again',
      () => CredentialStore.deleteCredentialPinCode(),
      { type: auth.PIN_CODE_LOGIN },
    ],
  ])('with %s the launch screen says so', async (_, prepare, login) => {
    await switchPinOn();
    await signOut('pinCodeLogin');
    await prepare();
    app.store.dispatch(login);
    await arrivalAt('launchRoot');
    expect(app.store.getState().launch.errorMessage).toMatch(/^Pin login is currently/);
  });

  test('the switch opens the set-up; the privacy cover over it changes nothing', async () => {
    app.store.dispatch(auth.togglePinCode(true));
    await arrivalAt('pinCodeEnable');
    NavigationService.navigate('splashScreen');
    NavigationService.goBack();
    await switchPinOn();
    expect(route()).not.toBe('pinCodeEnable');
    const success = 'Pin code login - Toggle - Enable - Success';
    expect(tracked()).toContain(success);

    app.store.dispatch(auth.togglePinCode(false));
    expect(app.store.getState().auth.pinCodeEnabledFor).toBeNull();
    await until(() => expect(items.get()).not.toHaveProperty([keys.PIN_CODE_ENABLED_FOR]));
  });

  test('a set-up that a link opened closes as well, also beneath the privacy cover', async () => {
    NavigationService.navigate('pinCodeEnable');
    NavigationService.navigate('splashScreen');
    await switchPinOn();
    expect(route()).toBe('splashScreen');
    NavigationService.goBack();
    expect(route()).toBe('profile');
  });

  test('who leaves the set-up has no PIN, and nothing waits for one', async () => {
    app.store.dispatch(auth.togglePinCode(true));
    await arrivalAt('pinCodeEnable');
    NavigationService.goBack();
    const stands = route();
    await switchPinOn();
    expect(route()).toBe(stands);
    expect(tracked()).not.toContain('Pin code login - Toggle - Enable - Success');
  });
});

describe('without a network', () => {
  test('a PIN login returns to its screen, and works once there is a connection', async () => {
    await switchPinOn();
    await signOut('pinCodeLogin');
    app.connect('offline');
    app.store.dispatch(auth.pinCodeLogin('1234'));
    await until(() => expect(app.count(auth.PIN_CODE_LOGIN_FAILURE)).toBe(1));
    await arrivalAt('pinCodeLogin');
    app.connect('wifi');
    app.store.dispatch(auth.pinCodeLogin('1234'));
    await arrivalAt('storeDirectory');
  });

  test('one that loses its connection on the way returns there too', async () => {
    await switchPinOn();
    await signOut('pinCodeLogin');
    const { tokenBehaviour } = phonePart('pushMessaging');
    tokenBehaviour.set('never comes'); // the login waits for it first
    app.store.dispatch(auth.pinCodeLogin('1234'));
    await until(() => expect(app.count(auth.CREDENTIAL_RECEIVED)).toBe(2));
    app.connect('offline');
    await pass(31);
    tokenBehaviour.set('comes');
    await arrivalAt('pinCodeLogin');
    expect(app.store.getState().auth.deviceLoginFailed).toBe(false);
  });

  test('a fingerprint login returns to the launch screen, which still offers it', async () => {
    await switchFingerprintOn();
    await signOut();
    app.connect('offline');
    app.store.dispatch(auth.touchIDLogin());
    await until(() => expect(app.count(auth.TOUCH_ID_LOGIN_FAILURE)).toBe(1));
    await arrivalAt('launchRoot');
    expect(app.store.getState().auth.deviceLoginFailed).toBe(false);
    app.connect('wifi');
    app.store.dispatch(auth.touchIDLogin());
    await touch('known');
    await arrivalAt('storeDirectory');
  });
});

describe('while the service is down', () => {
  const unavailable = /login is currently unavailable/;
  const goDown = () => app.service.replyNext('POST login/device', { status: 503, times: 2 });

  test('the right PIN returns to its screen, which says so, and works later', async () => {
    await switchPinOn();
    await signOut('pinCodeLogin');
    await goDown();
    app.store.dispatch(auth.pinCodeLogin('1234'));
    await arrivalAt('pinCodeLogin');
    expect(NavigationService.state().routes.at(-1)?.params?.subHeading).toMatch(unavailable);
    app.store.dispatch(auth.pinCodeLogin('1234'));
    await arrivalAt('storeDirectory');
  });

  test.each(['pressed for', 'asked for at the start'])(
    'the right finger, %s, returns to the launch screen, which says so',
    async (way) => {
      await switchFingerprintOn();
      await signOut();
      await goDown();
      if (way === 'pressed for') app.store.dispatch(auth.touchIDLogin());
      else app.start();
      await touch('known');
      await arrivalAt('launchRoot');
      expect(app.store.getState().launch.errorMessage).toMatch(unavailable);
      app.store.dispatch(auth.touchIDLogin());
      await touch('known');
      await arrivalAt('storeDirectory');
    },
  );
});

test('who signs up on somebody else’s phone is offered neither their PIN nor their finger later', async () => {
  await switchPinOn();
  await switchFingerprintOn();
  await signOut('pinCodeLogin');
  await signUp();
  await signOut('launchRoot');
  expect(app.store.getState().auth).toMatchObject({
    touchIDEnabledFor: null,
    pinCodeEnabledFor: null,
  });
});

describe('after ten wrong PINs', () => {
  const enter = async (pin: string) => {
    const before = app.count(auth.PIN_CODE_LOGIN_FAILURE);
    app.store.dispatch(auth.pinCodeLogin(pin));
    await until(async () => {
      await pass(1);
      expect(app.count(auth.PIN_CODE_LOGIN_FAILURE)).toBe(before + 1);
    });
  };
  const isRefused = async () => {
    const before = app.store.types().length;
    app.store.dispatch(auth.pinCodeLogin('1234'));
    await pass(5);
    return route() === 'pinCodeLogin' && app.store.types().length === before + 1;
  };

  beforeEach(async () => {
    await switchPinOn();
    await signOut('pinCodeLogin');
    for (let tries = 0; tries < 10; tries++) await enter('4321');
  });

  test('the right one must wait, also after a restart; then it ends the count', async () => {
    expect(await isRefused()).toBe(true);
    phonePart('clock').ahead.set(3_600_000);
    app.start();
    await arrivalAt('pinCodeLogin');
    expect(await isRefused()).toBe(true);

    const now = performance.now.bind(performance);
    const later = vi.spyOn(performance, 'now').mockImplementation(() => now() + 30_000);
    app.store.dispatch(auth.pinCodeLogin('1234'));
    await arrivalAt('storeDirectory');
    later.mockRestore();
    await signOut('pinCodeLogin');
    await enter('4321');
    expect(await isRefused()).toBe(false);
  });

  test.each([
    ['of the same consumer', 'au@example.com', false],
    ['of somebody else', 'nz@example.com', true],
  ])('a password login %s: does the count go on? %s', async (_, email, goesOn) => {
    await app.logIn(email);
    await signOut('pinCodeLogin');
    expect(await isRefused()).toBe(goesOn);
  });

  test('a new PIN is free to be tried', async () => {
    await app.logIn('nz@example.com');
    app.store.dispatch(auth.setPinCode('5678'));
    await until(() => expect(app.count(auth.PIN_SETUP_COMPLETED)).toBe(2));
    await signOut('pinCodeLogin');
    app.store.dispatch(auth.pinCodeLogin('5678'));
    await arrivalAt('storeDirectory');
  });
});

test('whoever accepts the offers before the credential is there gets both', async () => {
  await app.service.hold('POST consumers/device-credentials');
  await app.logIn('nz@example.com');
  app.store.dispatch(auth.toggleTouchID(true));
  await touch('known');
  app.store.dispatch(auth.setPinCode('1234'));
  await pass(2);
  await app.service.release();
  const owner = 'nz@example.com';
  await until(() =>
    expect(app.store.getState().auth).toMatchObject({
      touchIDEnabledFor: owner,
      pinCodeEnabledFor: owner,
    }),
  );
});

describe('a phone whose keychain refuses', () => {
  const answer = async (text: string) => {
    await until(() => expect(alerts.get()).toHaveLength(1));
    const button = alerts.get()[0]?.buttons.find((each) => each.text === text);
    if (button) press(button);
  };
  const acceptFingerprint = async () => {
    app.store.dispatch(auth.toggleTouchID(true));
    await touch('known');
  };
  const choosePin = async () => {
    app.store.dispatch(auth.togglePinCode(true));
    app.store.dispatch(auth.setPinCode('1234'));
  };

  test.each([
    ['fingerprint', acceptFingerprint, auth.TOUCH_ID_SET, 'touchIDEnabledFor', 'Face ID'],
    ['PIN', choosePin, auth.PIN_CODE_SET, 'pinCodeEnabledFor', 'PIN'],
  ] as const)('sets no %s, says so, and lets the consumer try again', async (...row) => {
    const [, choose, set, owner, method] = row;
    isLocked.set(true);
    await choose();
    await until(() => expect(alerts.get()[0]?.title).toBe(`${method} login isn’t set up`));
    expect(app.count(set)).toBe(0);
    await answer('Try again');
    await until(() => expect(alerts.get()).toHaveLength(1));
    isLocked.set(false);
    await answer('Try again');
    await until(() => expect(app.store.getState().auth[owner]).toBe('au@example.com'));

    isLocked.set(true);
    await choose();
    await answer('Not now');
    await until(() => expect(app.store.getState().auth[owner]).toBeNull());
    expect(route()).not.toBe('pinCodeEnable');
    expect(Object.values(items.get()).filter((value) => value === 'au@example.com')).toHaveLength(
      1, // the login form's
    );
  });

  test('stores nothing at the login either; the next try brings a credential of its own', async () => {
    isLocked.set(true);
    await app.logIn('nz@example.com');
    await acceptFingerprint();
    await until(() => expect(alerts.get()).toHaveLength(1));
    isLocked.set(false);
    await answer('Try again');
    await until(() => expect(app.store.getState().auth.touchIDEnabledFor).toBe('nz@example.com'));
    await signOut();
    app.store.dispatch(auth.touchIDLogin());
    await touch('known');
    await arrivalAt('storeDirectory');
  });
});

describe('beside a sign-out', () => {
  beforeEach(async () => {
    await switchPinOn();
    await app.service.hold('POST logout');
    app.store.dispatch(auth.signOut());
  });

  test.each([
    ['e-mail', auth.login('ca@example.com', SEEDED_PASSWORD), 'ca@example.com', 'NORTH_AMERICA'],
    ['PIN', auth.pinCodeLogin('1234'), 'au@example.com', 'OCEANIA'],
  ])('a login by %s begins when that has ended', async (_, login, email, region) => {
    app.store.dispatch(login);
    await pass(2);
    expect(route()).toBe('appLoad');
    await app.service.release();
    await arrivalAt('storeDirectory');
    expect(app.store.getState().consumer).toMatchObject({ email, region });
  });
});

test('a login by e-mail takes the place of one by PIN that still waits', async () => {
  await switchPinOn();
  await signOut('pinCodeLogin');
  await app.service.hold('POST login/device');
  app.store.dispatch(auth.pinCodeLogin('1234'));
  await until(() => expect(app.count(auth.CREDENTIAL_RECEIVED)).toBe(2));
  await app.logIn('nz@example.com');
  await app.service.release();
  await pass(1000);
  expect(app.count(POST_AUTH_FLOW)).toBe(2);
  expect(app.store.getState().consumer.email).toBe('nz@example.com');
});

test.each([
  ['finger', switchFingerprintOn, auth.touchIDLogin()],
  ['PIN', switchPinOn, { type: auth.PIN_CODE_LOGIN, pinCode: '1234' }],
])(
  'who comes back by %s finds nothing of one who never signed out',
  async (by, switchOn, login) => {
    await switchOn();
    await app.logIn('us@example.com');
    app.store.dispatch(listOrders());
    await until(() => expect(app.store.getState().order.fetchedIds).not.toEqual([]));
    const [foreignOrder] = app.store.getState().order.fetchedIds;
    apiCache.setQueryData(['lists'], ['Birthday']);

    app.store.dispatch(login);
    if (by === 'finger') await touch('known');
    await until(() => expect(app.consumer.email).toBe('au@example.com'));
    await arrivalAt('storeDirectory');
    expect(app.store.getState().order.items).not.toHaveProperty(String(foreignOrder));
    expect(apiCache.getQueryData(['lists'])).toBeUndefined();
  },
);

test.each([
  ['finger', switchFingerprintOn, auth.touchIDLogin()],
  ['PIN', switchPinOn, auth.pinCodeLogin('1234')],
])(
  'who came back by %s after somebody of another region stays signed in over a restart',
  async (by, switchOn, login) => {
    await switchOn();
    await signOut(by === 'PIN' ? 'pinCodeLogin' : undefined);
    await app.logIn('us@example.com');
    await until(() => expect(app.count(auth.CREDENTIAL_RECEIVED)).toBe(2));
    await signOut(by === 'PIN' ? 'pinCodeLogin' : undefined);
    app.store.dispatch(login);
    if (by === 'finger') await touch('known');
    await arrivalAt('storeDirectory');

    app.start();
    await until(() => expect(app.count(auth.CREDENTIAL_RECEIVED)).toBe(1));
    expect(app.consumer).toMatchObject({ region: 'OCEANIA', countryCode: 'AU' });
    await arrivalAt('storeDirectory');
  },
);
