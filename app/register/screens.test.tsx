/*
 * Drives the sign-up screens through a drawn app as a user would: typing, pressing and reading
 * what is shown. Each test opens a route by a navigation action, then compares the recorded
 * actions, the store or the visible text with what it expects. Replies from the service are played
 * by dispatching success or error actions by hand, so the moment between a request and its answer
 * can be held open. The build's country and the phone's parts are state outside the drawn app,
 * which tests set before or while they use it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { moveTo } from '../../phone/countries';
import { drawApp } from '../../tests/drawApp';
import { POST_AUTH_NEXT } from '../base/launch/actions';
import { NavigationService } from '../base/navigation/NavigationService';
import { NAVIGATE } from '../base/navigation/records';
import type { RouteName } from '../base/navigation/routes';
import { phonePart } from '../platform/phonePart';
import { CREATE_PROFILE_REQUEST } from '../profile/store/consumerActions';
import { screens } from './screens';
import * as actions from './store/actions';

// The country outlives a single test, so one that moves to CA or GB would otherwise decide where
// the next one starts.
afterEach(() => moveTo('AU'));

/** No workflow runs: whatever is sent stays unanswered. */
function open(routeName: RouteName, { step = 0, params = {} } = {}) {
  // Step 0 draws the older screens. Any other step turns the redesign flag on and sets
  // `registrationStep` before the route opens, so the first drawing already has both.
  const app = drawApp(screens);
  if (step) {
    app.turnOn({ 'registration-redesign-v1': {} });
    app.dispatch(actions.registerNextStep(step));
  }
  act(() => void NavigationService.dispatch({ type: NAVIGATE, routeName, params }));
  // Filters at the moment of the call, so a test can count what has been sent so far and count
  // again later.
  return { ...app, sent: (type: string) => app.actions.filter((action) => action.type === type) };
}

const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const type = (label: string, value: string) =>
  fireEvent.change(field(label), { target: { value } });
const pressReturn = (label: string) => fireEvent.keyDown(field(label), { key: 'Enter' });
const press = (text: string | RegExp) => fireEvent.click(screen.getByText(text));
const isDisabled = (name: string) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true';
/**
 * The shape in which a failed request reaches the reducer, with the code that picks the message.
 */
const refusal = (type: string, errorCode: string) => ({ type, error: { json: { errorCode } } });

test('the older first step sends what is typed, unchecked, and only once at a time', async () => {
  const app = open('register');
  fireEvent.click(field('Australia (+61)'));
  press('New Zealand (+64)');
  await waitFor(() => expect(app.getState().consumer.countryCode).toBe('NZ'));
  pressReturn('mobile');
  // The first press leaves `isFetching` set, as nothing answers it. The exact list below then
  // proves that the second press sent nothing, and that empty fields did not stop the first.
  pressReturn('mobile');
  expect(app.sent(actions.REGISTER_REQUEST)).toEqual([actions.register('', '', '', 'NZ')]);

  app.dispatch(refusal(actions.REGISTER_ERROR, 'invalid_new_password'));
  expect(screen.getByText('Please choose a different password.')).toBeTruthy();
  type('password', 'h');
  expect(screen.queryByText('Please choose a different password.')).toBeNull();
});

// The region of the phone's language can override the build's country: fr_CA in the US build gives
// CA. en_GB there does not, and the build's own US stays.
test.each([
  ['CA', 'en_CA', 0, 'Canada (+1)', 'CA'],
  ['US', 'fr_CA', 1, 'Canada (+1)', 'CA'],
  ['AU', 'zh-Hans_NZ', 1, 'New Zealand (+64)', 'NZ'],
  ['US', 'en_GB', 0, 'United States (+1)', 'US'],
] as const)(
  'in the build for %s a phone in %s begins the sign-up, step %i, with %s',
  (build, language, step, first, countryCode) => {
    moveTo(build);
    phonePart('device').languages.set([language]);
    const app = open('register', { step });
    expect(field(first)).toBeTruthy();
    expect(app.getState().consumer.countryCode).toBe(countryCode); // which the legal pages go by
  },
);

test('the redesigned button wants eight digits, the return key does not', async () => {
  const app = open('register', { step: 1 });
  type('email', 'ada@');
  expect(screen.queryByText('Please enter a valid email address.')).toBeNull();
  fireEvent.blur(field('email'));
  screen.getByText('Please enter a valid email address.');
  // As a phone fills them in: nobody has been in the field.
  type('email', 'ada@example.com');
  expect(screen.queryByText('Please enter a valid email address.')).toBeNull();
  type('password', 'h');
  type('Mobile number', '4915794x');
  await screen.findByText('Please enter a valid mobile number.');
  // Seven digits and a letter are refused here too. The list at the end has a single request, so
  // this press must have sent nothing.
  pressReturn('Mobile number');
  type('Mobile number', '49157945');
  await waitFor(() => expect(isDisabled('Continue')).toBe(false));
  // One digit fewer than the eight above disables the button, yet the return key still sends these
  // seven.
  type('Mobile number', '4915794');
  expect(isDisabled('Continue')).toBe(true);
  pressReturn('Mobile number');
  expect(app.sent(actions.REGISTER_REQUEST)).toMatchObject([{ mobile: '4915794' }]);
});

test('the redesigned code step sends six digits, not while it waits, and empties a refused code', () => {
  const app = open('register', { step: 2 });
  // The leading zero of the number is dropped once +61 stands before it.
  app.dispatch(actions.registerSuccess('1', 'ada@example.com', '0491579455'));
  screen.getByText('Enter the 6-digit code we sent to +61 491 579 455');
  type('code input', '12345x');
  expect(screen.getByText('The code has digits only.')).toBeTruthy();
  type('code input', '123456');
  // The sixth digit of 123456 has already sent a request that is still unanswered, so this second
  // full code must not send another.
  type('code input', '123457');
  expect(app.sent(actions.VERIFY_REQUEST)).toMatchObject([{ code: '123456' }]);

  app.dispatch(refusal(actions.VERIFY_ERROR, 'invalid_sms_code'));
  expect(field('code input').value).toBe('');
  expect(screen.getByText(/code is incorrect/)).toBeTruthy();
  type('code input', '1');
  expect(screen.queryByText(/code is incorrect/)).toBeNull();
});

// 31 February does not exist. Someone born on 1 January 17 years ago is 17 for the whole of this
// year, and 111 years ago gives 111, so the cases hold on whatever day they run.
test.each([
  ['31', '02', '1990', /valid date/i],
  ['01', '01', String(new Date().getFullYear() - 17), /18/],
  ['01', '01', String(new Date().getFullYear() - 111), /110/],
])('the details step refuses %s/%s/%s at the field', (day, month, year, text) => {
  open('registrationContainer', { step: 3 });
  type('DD', day);
  type('MM', month);
  type('YYYY', year);
  expect(screen.getByText(text)).toBeTruthy();
  expect(isDisabled('Agree and continue')).toBe(true);
});

test('the form for typed addresses begins with the whole refused address', () => {
  // Without a state but with a second line, so a form that dropped or rebuilt parts of the address
  // would fail the comparison.
  const address = { line1: '8 Larch Road', line2: 'Unit 4', suburb: 'Ottawa', postcode: 'K1A' };
  const app = open('registerAddressManual', { params: { address } });
  pressReturn('postcode');
  expect(app.sent(CREATE_PROFILE_REQUEST)).toMatchObject([{ address }]);
});

test('the chevron leads from the details, by the sheet, to the first step, and from there out', () => {
  const app = open('registrationContainer', { step: 3 });
  app.dispatch(actions.registerSuccess('1', 'ada@example.com', '491579455'));
  fireEvent.click(field('Back button'));
  press('Go back');
  expect([field('email').value, field('Mobile number').value]).toEqual([
    'ada@example.com',
    '491579455',
  ]);
  fireEvent.click(field('Back button'));
  expect(app.route().routeName).toBe('launchRoot');
  // Leaving the first step also forgets what was entered: the email goes to null and the mobile to
  // undefined.
  expect(app.getState().consumer.email).toBeNull();
  expect(app.getState().register.mobile).toBeUndefined();
});

test.each([
  ['registerForPushNotifications', 'Allow notifications', 'No thanks'],
  ['registerForPushNotificationsV2', 'Turn on notifications', /^Skip/],
] as const)('%s stays when the phone cannot ask, and answers once', async (route, allow, skip) => {
  const { isPermissionBroken } = phonePart('pushMessaging');
  const app = open(route);
  isPermissionBroken.set(true);
  // The async `act` lets the promises started by the press settle, so the zero counted below is
  // not just an early look.
  await act(async () => press(allow));
  isPermissionBroken.set(false);
  expect(app.sent(POST_AUTH_NEXT)).toHaveLength(0);
  press(skip);
  // A second press on the way out must not move the consumer on twice.
  press(skip);
  expect(app.sent(POST_AUTH_NEXT)).toHaveLength(1);
});

test('the UK brand has a picture and a limit text of its own', () => {
  moveTo('GB');
  open('registerForPushNotifications');
  expect(screen.getByText('Dunshale')).toBeTruthy();
  act(() => void NavigationService.navigate('preApprovedSpendPrompt'));
  expect(screen.getByText('You can spend up to')).toBeTruthy();
  expect(screen.getByText('£0.00')).toBeTruthy();
});
