import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { drawApp } from '../../../tests/drawApp';
import { goTo } from '../../../tests/goTo';
import { POST_AUTH_NEXT } from '../../base/launch/actions';
import { getActiveRouteName } from '../../base/navigation/activeRoute';
import { NavigationService } from '../../base/navigation/NavigationService';
import { resetToPinLogin } from '../../base/navigation/navigationActions';
import type { RouteParams } from '../../base/navigation/records';
import { phonePart } from '../../platform/phonePart';
import { connectionStatusChange } from '../../services/device/store/actions';
import { setFlagDebugOverrideEnabled } from '../../services/flags/store/actions';
import { wrongPins } from '../credentials/wrongPins';
import { screens } from '../screens';
import * as auth from '../store/actions';
import { watchTouchIDLoginFailure } from '../workflows/fingerprintLogin';

let store: ReturnType<typeof drawApp>;
const { isAwaited, touched } = phonePart('biometrics');

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  store = drawApp(screens, [watchTouchIDLoginFailure]);
  store.dispatch({ type: auth.NO_STORED_CREDENTIAL });
  return () => {
    store.stop();
    vi.useRealTimers();
  };
});

const open = (name: string, params?: RouteParams) => act(() => goTo(name, params));
const route = () => getActiveRouteName(NavigationService.state());
const press = (text: string | RegExp) => fireEvent.click(screen.getByText(text));
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
const sent = () => store.actions.slice(1);
const enter = (pin: string) => [...pin].forEach(press);
const sees = (...texts: string[]) => {
  for (const text of texts) screen.getByText(text);
};

test('a PIN counts when it is entered twice', async () => {
  open('pinCodeRegistration');
  sees('Setup your pincode', 'Enter a 4-digit pincode', 'Cancel');
  enter('1234');
  await pass(599);
  sees('Enter a 4-digit pincode');
  await pass(1);
  sees('Re-enter your pincode');

  enter('1235');
  await pass(600);
  sees('Confirmation failed', 'Please enter the pincode again');
  enter('5678');
  sees('Confirmation failed');
  await pass(600);
  sees('Setup your pincode', 'Re-enter your pincode');
  enter('5678');
  await pass(599);
  expect(sent()).toEqual([]);
  await pass(1);
  expect(sent()).toEqual([auth.setPinCode('5678')]);
});

test('a PIN set-up that is left in time sets no PIN', async () => {
  open('pinCodeRegistration');
  enter('1234');
  await pass(600);
  enter('1234');
  act(() => NavigationService.goBack());
  await pass(600);
  expect(sent()).toEqual([]);
});

test.each([
  ['pinCodeRegistration', false, 'Cancel'],
  ['pinCodeRegistration', true, "Skip this step, I'll do this later"],
  ['pinCodeEnable', false, undefined],
  ['pinCodeEnable', true, undefined],
])('%s can be skipped, redesigned %s: %s', (name, isRedesigned, skip) => {
  store.dispatch(setFlagDebugOverrideEnabled('registration-redesign-v1', isRedesigned));
  open(name);
  if (skip) press(skip);
  else expect(screen.queryByText(/^Cancel|^Skip/)).toBeNull();
  expect(store.types().includes(POST_AUTH_NEXT)).toBe(Boolean(skip));
});

test('the PIN screen sends each full entry, and empties a refused one', () => {
  const dots = () =>
    screen.getAllByTestId('numericValue').filter(({ style }) => style.backgroundColor !== unfilled);
  const unfilled = 'rgb(191, 197, 202)';
  act(() => NavigationService.dispatch(resetToPinLogin()));
  sees('Welcome back', 'Enter your pincode to login');
  enter('1234');
  expect([dots().length, sent()]).toEqual([4, [auth.pinCodeLogin('1234')]]);

  act(() => NavigationService.dispatch(resetToPinLogin({ heading: 'Incorrect PIN' })));
  sees('Incorrect PIN');
  enter('1235');
  expect([dots().length, sent().at(-1)]).toEqual([0, auth.pinCodeLogin('1235')]);
});

test('the PIN screen says so as long as there is no connection', () => {
  const { connections } = phonePart('network');
  act(() => NavigationService.dispatch(resetToPinLogin()));
  store.dispatch(connectionStatusChange(connections.offline));
  sees('The Internet connection has been lost.', 'Enter your pincode to login');
  store.dispatch(connectionStatusChange(connections.wifi));
  sees('Welcome back');
});

test('after ten wrong PINs the screen counts down to the next try, and keeps no entry', async () => {
  for (let tries = 0; tries < 10; tries++) await wrongPins.add();
  act(() => NavigationService.dispatch(resetToPinLogin()));
  sees('Too many wrong PINs. You can try again in 0:30.', 'I forgot my code');
  enter('1234');
  expect(screen.getAllByTestId('numericValue').map(({ style }) => style.backgroundColor)).toEqual(
    Array(4).fill('rgb(191, 197, 202)'),
  );
  await wrongPins.forget();
});

test('a forgotten PIN leads back to the launch screen', () => {
  act(() => NavigationService.dispatch(resetToPinLogin()));
  press('I forgot my code');
  expect(route()).toBe('launchRoot');
  expect(phonePart('reports').events.get().at(-1)?.name).toBe(
    'Forgot Password - ForgotCode - Clicked',
  );
});

test('the PIN screen offers face or finger where that is switched on', () => {
  act(() => NavigationService.dispatch(resetToPinLogin()));
  expect(screen.queryByText(/^Use/)).toBeNull();
  act(() => void store.dispatch({ type: auth.TOUCH_ID_SET, touchIDEnabledFor: 'a@example.com' }));
  press('Use Face ID');
  expect(sent().at(-1)).toEqual(auth.touchIDLogin());
});

test.each([
  [true, ['Enable Face ID', 'Set up a PIN code']],
  [false, ['Set up a PIN code']],
])('the offer of a faster login, with face or finger %s: %j', (touchIDAvailable, options) => {
  open('quickLoginOptionsPrompt', { touchIDAvailable });
  const shown = screen.getAllByLabelText(/^allow-/).map(({ textContent }) => textContent);
  expect(shown).toEqual(options);
  press('Set up a PIN code');
  expect(route()).toBe('pinCodeRegistration');
});

const touch = (kind: Parameters<typeof touched.send>[0]) =>
  act(async () => {
    touched.send(kind);
    await vi.advanceTimersByTimeAsync(0);
  });

test('a known finger is told of two seconds before the login goes on', async () => {
  const touchIDSuccess = vi.fn();
  open('authAndroidTouchID', { touchIDSuccess });
  expect(screen.queryByText('Touch Sensor')).toBeNull();
  await touch('unknown');
  sees('Fingerprint was not recognized as valid');
  await touch('known');
  sees('Success!');
  await pass(1999);
  expect(touchIDSuccess).not.toHaveBeenCalled();
  await pass(1);
  expect(touchIDSuccess).toHaveBeenCalledTimes(1);
  expect([route(), sent()]).toEqual(['appLoad', []]);
});

test('a broken sensor is told of, and only a cancelled one ends the login', async () => {
  open('authAndroidTouchID');
  await touch('error');
  sees('Fingerprint hardware not available.');
  expect(sent()).toEqual([]);
  act(() => NavigationService.goBack());
  open('authAndroidTouchID');
  await touch('cancel');
  expect(sent()).toEqual([auth.touchIDFailure(expect.objectContaining({ code: 'cancelled' }))]);
});

test.each([
  ['before the touch', undefined],
  ['after it', 'known'],
] as const)('who leaves the fingerprint screen %s is not logged in', async (_, kind) => {
  const touchIDSuccess = vi.fn();
  open('authAndroidTouchID', { touchIDSuccess });
  await pass(0);
  if (kind) await touch(kind);
  press("No thanks, I'll log in a different way");
  expect(route()).toBe('launchRoot');
  await pass(5000);
  expect(isAwaited.get()).toBe(false);
  expect(touchIDSuccess).not.toHaveBeenCalled();
  expect(sent()).toEqual([auth.touchIDFailure()]);
});
