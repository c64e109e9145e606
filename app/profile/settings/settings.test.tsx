/*
 * Tests the settings screens through what they draw and which actions they dispatch. Service
 * replies are dispatched by hand, so a test can look at the screen before, during and after a
 * request. Switches are read in the order drawn: biometrics before PIN, push before e-mail.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { drawProfile } from '../../../tests/drawProfile';
import { togglePinCode } from '../../login/store/actions';
import * as consumer from '../store/consumerActions';

const hasMenu = () => screen.queryByText('Show me the secrets') !== null;
/**
 * The `queryAll` form returns an empty array when there is no switch, where `getAll` would throw;
 * one test below expects just that.
 */
const switches = () => screen.queryAllByRole<HTMLInputElement>('switch');

test.each([
  ['settings', () => screen.getByTestId('biometricIcon')],
  ['biometricsAndPin', () => screen.getByText('Biometrics and PIN')],
])('the tenth tap on %s shows the testing menu', (route, trigger) => {
  drawProfile(route, ['show-me-the-secrets']);
  // Goes one tap past the limit: nine taps must show nothing, the tenth the menu, and the eleventh
  // must not hide it again.
  for (let tap = 1; tap <= 11; tap++) {
    fireEvent.click(trigger());
    expect(hasMenu()).toBe(tap >= 10);
  }
});

test('its flag shows the menu without a tap', () => {
  // Not the flag of the test above: `show-me-secrets` shows the menu at once, while with
  // `show-me-the-secrets` it takes ten taps.
  drawProfile('loginSettings', ['show-me-secrets']);
  expect(hasMenu()).toBe(true);
});

test('a quick-login switch shows what is stored, not the press', () => {
  const app = drawProfile('biometricsAndPin');
  app.press('Log in using a PIN', 'switch');
  expect(app.actions).toContainEqual(togglePinCode(true));
  // The action went out but the stored value hasn't changed, so both switches stay off.
  expect(switches().map(({ checked }) => checked)).toEqual([false, false]);
});

test('a login is active for an hour', () => {
  // Only `Date` is faked: the ages stay exact to the millisecond while timers run as usual. The
  // real clock comes back even if the test fails.
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const app = drawProfile('settings');
  expect(screen.queryByText('Where you’re logged in')).toBeNull();
  // Ages in milliseconds. -1000 is a login one second ahead of the phone's clock, which still
  // counts as active; the other two lie on the limit and just past it.
  const data = [-1000, 3_600_000, 3_600_001].map((age) => ({
    id: String(age),
    browser: 'Browser',
    lastLoginAt: new Date(Date.now() - age).toISOString(),
  }));
  app.dispatch({ type: consumer.FETCH_CONSUMER_SESSIONS_SUCCESS, data });
  expect(screen.getAllByText(/^Browser/).map(({ textContent }) => textContent)).toEqual([
    'Browser active now',
    'Browser active now',
    'Browser an hour ago',
  ]);
});

test('no switch says "off" before the service has told, and it is asked', () => {
  const app = drawProfile('marketing', [], null);
  expect(switches()).toEqual([]);
  expect(
    app.types().filter((type) => type === consumer.FETCH_SUBSCRIPTION_STATUS_REQUEST),
  ).toHaveLength(1);
  // The reply doesn't mention push, so once it is in, that switch appears as off and the one for
  // e-mail as on.
  const data = { status: 'SUBSCRIBED', email: 'SUBSCRIBED' };
  app.dispatch({ type: consumer.FETCH_SUBSCRIPTION_STATUS_SUCCESS, data });
  expect(switches().map(({ checked }) => checked)).toEqual([false, true]);
});

test('both notification switches wait for the service, and a refusal is told', () => {
  const app = drawProfile('marketing');
  const states = () => switches().map(({ checked, disabled }) => ({ checked, disabled }));
  app.press('Email', 'switch');
  // The pressed switch shows the wish at once, before any reply, and both are locked until one
  // comes.
  expect(states()).toEqual([
    { checked: false, disabled: true },
    { checked: true, disabled: true },
  ]);
  // The failure brings the value to go back to, here `emailOptin: false`. Its error is empty, so
  // the general message is shown.
  const type = consumer.TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW;
  app.dispatch({ type, error: {}, emailOptin: false });
  expect(states()).toEqual(Array(2).fill({ checked: false, disabled: false }));
  screen.getByText('Sorry, something went wrong.');
});
