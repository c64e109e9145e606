import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { Action } from 'redux';
import { beforeEach, expect, test } from 'vitest';
import { SEEDED_PASSWORD } from '../../../server/seeds';
import { drawApp } from '../../../tests/drawApp';
import { startOwnService } from '../../../tests/startOwnService';
import { HAS_LAUNCHED_BEFORE, LAST_USER_EMAIL } from '../../base/constants/storageKeys';
import { POST_AUTH_FLOW, PRELOAD_REQUEST } from '../../base/launch/actions';
import { NavigationService } from '../../base/navigation/NavigationService';
import { phonePart } from '../../platform/phonePart';
import { connectionStatusChange } from '../../services/device/store/actions';
import { setFlagDebugOverrideEnabled } from '../../services/flags/store/actions';
import { screens } from '../screens';
import * as auth from '../store/actions';
import type { AuthState } from '../store/reducer';
import { UPDATE_2FA_EMAIL_AVAILABILITY } from '../store/twoFactorActions';
import { authRootSaga } from '../workflows/authRootSaga';

const service = await startOwnService();
let store: ReturnType<typeof drawApp>;
const { items } = phonePart('storage');
const { events } = phonePart('reports');
const { connections } = phonePart('network');

/** The app of someone who has opened it before and is not signed in. */
async function open(stored: Record<string, string> = {}) {
  items.set({ [HAS_LAUNCHED_BEFORE]: 'true', ...stored });
  store = drawApp(screens, [authRootSaga]);
  await screen.findByText('Create New Account');
}
beforeEach(() => {
  events.set([]);
  return () => store.stop();
});

const press = (label: string) => fireEvent.click(screen.getByLabelText(label));
const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const type = (label: string, value: string) =>
  fireEvent.change(field(label), { target: { value } });
const send = (action: Action & Partial<AuthState>) => act(() => void store.dispatch(action));

/** Opened last: its name and parameters. */
function opened() {
  const { routes } = NavigationService.state();
  const { routeName, params } = routes.at(-1)?.routes?.at(-1) ?? {};
  return [routeName, params];
}
const openLogin = () => press('existing account');
const logIn = (email: string, password = SEEDED_PASSWORD) => {
  type('email', email);
  type('password', password);
  press('login');
};

test('the launch screen offers the fingerprint until the phone’s login has failed', async () => {
  await open();
  const offer = () => screen.queryByText('Or log in with Face ID');
  expect(offer()).toBeNull();
  send({ type: auth.TOUCH_ID_SET, touchIDEnabledFor: 'au@example.com' });
  expect(offer()).toBeTruthy();
  send({ type: auth.LOGIN_ERROR });
  screen.getByText("Sorry, we couldn't log you in.");
  send(auth.deviceLoginFailure());
  expect(offer()).toBeNull();
  send({ type: PRELOAD_REQUEST });
  expect(screen.queryByText('Create New Account')).toBeNull();
});

test('the launch screen says so as long as there is no connection, and still offers the fingerprint', async () => {
  await open();
  send({ type: auth.TOUCH_ID_SET, touchIDEnabledFor: 'au@example.com' });
  send(connectionStatusChange(connections.offline));
  screen.getByText('The Internet connection has been lost.');
  screen.getByText('Or log in with Face ID');
  send(connectionStatusChange(connections.wifi));
  expect(screen.queryByText('The Internet connection has been lost.')).toBeNull();
});

test.each([true, false])('the sign-up is told whether it is redesigned: %s', async (isOn) => {
  await open();
  send(setFlagDebugOverrideEnabled('registration-redesign-v1', isOn));
  press('register');
  const properties = { registrationRedesignEnabled: isOn };
  expect(opened()).toEqual(['register', properties]);
  expect(events.get().at(-1)).toMatchObject({
    name: 'Onboarding - CreateNewAccount - Clicked',
    properties,
  });
});

test('a refused login keeps what was typed, and can be tried again', async () => {
  await open();
  openLogin();
  expect(document.activeElement).toBe(field('email'));
  press('login');
  await screen.findByText('Please enter a password.');
  logIn('au@example.com', 'wrong');
  expect(screen.queryByLabelText('login')).toBeNull();
  await screen.findByText(/^Either the email or password/);
  expect([field('email').value, field('password').value]).toEqual(['au@example.com', 'wrong']);
  type('password', SEEDED_PASSWORD);
  press('login');
  await store.seen(POST_AUTH_FLOW);
});

test('the e-mail address of the last login stands there already, also for a reset', async () => {
  await open({ [LAST_USER_EMAIL]: 'au@example.com' });
  openLogin();
  expect(field('email').value).toBe('au@example.com');
  expect(document.activeElement).toBe(field('password'));
  fireEvent.click(screen.getByText('I don’t know my password'));
  expect(opened()).toEqual(['resetPasswordEmailEntry', { resetEmail: 'au@example.com' }]);
});

test('a login that needs a code takes the last digit as the wish to go on', async () => {
  await open();
  openLogin();
  logIn('two-factor@example.com');
  fireEvent.click(await screen.findByText('EMAIL two-factor@example.com'));
  await screen.findByText('Resend email code');
  type('code input', '12345');
  expect(screen.queryByLabelText('loading')).toBeNull();
  type('code input', '123456');
  await screen.findByText('Sorry! That code is incorrect. Please try again.');
  expect(field('code input').value).toBe('');
  expect(document.activeElement).toBe(field('code input'));

  const first = await service.lastCode();
  fireEvent.click(screen.getByText('Resend email code'));
  await waitFor(async () => expect(await service.lastCode()).not.toBe(first));
  await screen.findByLabelText('code input');
  expect(field('code input').value).toBe('');
  type('code input', await service.lastCode('two-factor@example.com'));
  await store.seen(POST_AUTH_FLOW);
});

test.each([
  ['*70313', true, ['SMS *70313', 'OR', 'EMAIL a@example.com'], /Please select/],
  ['*70313', false, ['SMS *70313'], /identity\.$/],
  [null, true, ['EMAIL a@example.com'], /identity\.$/],
  [null, false, [], /identity\.$/],
])('a code can go to mobile %s; by e-mail: %s', async (mobile, is2FAEmailAvailable, ways, text) => {
  await open();
  send({ type: UPDATE_2FA_EMAIL_AVAILABILITY, is2FAEmailAvailable });
  act(() => NavigationService.navigate('twoFactorAuthPrompt', { mobile, email: 'a@example.com' }));
  screen.getByText(text);
  expect(
    screen.queryAllByText(/^(SMS|EMAIL) |^\s*OR\s*$/).map((way) => way.textContent?.trim()),
  ).toEqual(ways);
});
