import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, describe, expect, test } from 'vitest';
import { drawApp } from '../../../tests/drawApp';
import { startOwnService } from '../../../tests/startOwnService';
import { HAS_LAUNCHED_BEFORE } from '../../base/constants/storageKeys';
import { getActiveRouteName } from '../../base/navigation/activeRoute';
import { NavigationService } from '../../base/navigation/NavigationService';
import { phonePart } from '../../platform/phonePart';
import { screens } from '../screens';
import { LOGIN_SUCCESS } from '../store/actions';
import { authRootSaga } from '../workflows/authRootSaga';
import { REQUEST_RESET_PASSWORD_SUCCESS, RESET_PASSWORD_SUCCESS } from './store/actions';
import { passwordResetRootSaga } from './workflows/passwordResetRootSaga';

const service = await startOwnService();
let store: ReturnType<typeof drawApp>;
const { events } = phonePart('reports');

beforeEach(async () => {
  events.set([]);
  phonePart('storage').items.set({ [HAS_LAUNCHED_BEFORE]: 'true' });
  phonePart('keychain').entries.set({});
  store = drawApp(screens, [authRootSaga, passwordResetRootSaga]);
  await screen.findByText('Create New Account');
  return () => store.stop();
});

const password = 'heron-candle-7';
const route = () => getActiveRouteName(NavigationService.state());
const arrivalAt = (name: string) => waitFor(() => expect(route()).toBe(name));
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByText(name));
const pressLabel = async (name: string) => fireEvent.click(await screen.findByLabelText(name));
/** The field that was opened last. */
const field = async (label: string) => {
  const found = await screen.findAllByLabelText<HTMLInputElement>(label);
  return found.at(-1) as HTMLInputElement;
};
const type = async (label: string, value: string) =>
  fireEvent.change(await field(label), { target: { value } });
const sentTo = async (path: string) =>
  (await service.requests()).filter((request) => request.path.endsWith(path));
/** Of the reset's own events. Each goes out on two channels. */
const metrics = () => {
  const told = events
    .get()
    .filter(({ name }) => /^metric_(email|password)/.test(name))
    .map(({ name, properties }) => `${name}: ${(properties as { metric: string }).metric}`);
  return [...new Set(told)];
};

const openReset = (resetEmail?: string) =>
  act(() => NavigationService.navigate('resetPasswordEmailEntry', { resetEmail }));
const askForCode = async (email: string, method: RegExp) => {
  openReset(email);
  await pressLabel('next button');
  await press(method);
  await arrivalAt('resetPasswordCheck');
};
const typeLastCode = async () => type('code input', await service.lastCode());

test('a code leads to a new password, and that signs the consumer in', async () => {
  const email = 'nz@example.com';
  await askForCode(email, /^SMS \*+\d+$/);
  await type('code input', 'wrong!');
  await screen.findByText("Sorry, you've entered an incorrect code");
  expect((await field('code input')).value).toBe('');

  await typeLastCode();
  await pressLabel('Reset password');
  await screen.findByText('Please enter a password.');
  expect(await sentTo('reset-password/confirm')).toEqual([]);
  await type('password', password);
  await pressLabel('Reset password');

  await store.seen(LOGIN_SUCCESS);
  expect((await service.accounts()).find((account) => account.email === email)).toMatchObject({
    password,
    sessions: [{}],
  });
  expect(metrics()).toEqual([
    'metric_email_information: success',
    'metric_password_reset_request: success',
    'metric_password_reset_token_check_request: failure_password_reset_code_invalid',
    'metric_password_reset_token_check_request: success',
    'metric_password_reset: failure_no_password',
    'metric_password_reset: success',
  ]);
});

async function answerQuestions(email: string) {
  await screen.findByText('Verify your identity');
  const account = (await service.accounts()).find((each) => each.email === email);
  await type('mobile', account?.mobile?.slice(1) ?? '');
  const [day, month, year] = await screen.findAllByLabelText('dob');
  for (const [part, value] of [
    [day, '07'],
    [month, '03'],
    [year, '1990'],
  ] as const) {
    if (part) fireEvent.change(part, { target: { value } });
  }
  await type('cardNumber', '400000');
  await pressLabel('Verify Identity');
}

test('some consumers answer questions besides', async () => {
  const email = 'questions@example.com';
  await askForCode(email, /^EMAIL questions/);
  await typeLastCode();
  await screen.findByText('Verify your identity');
  expect(document.activeElement).toBe(await field('mobile'));
  await pressLabel('Verify Identity');
  await screen.findByText('Sorry, you entered the wrong information. Please try again.');
  await answerQuestions(email);
  await arrivalAt('resetPassword');
  await type('password', password);
  await pressLabel('Reset password');
  await store.seen(LOGIN_SUCCESS);
  expect(await sentTo('check-two-factor-challenges')).toMatchObject([
    { body: { twoFactorChallenges: {} } },
    { body: { countryCode: 'AU' } },
  ]);
});

describe.each([
  ['au@example.com', 'confirm'],
  ['questions@example.com', 'confirm-with-two-factor-challenges'],
] as const)('a new password for %s', (email, last) => {
  beforeEach(async () => {
    await askForCode(email, /^SMS/);
    await typeLastCode();
    if (last !== 'confirm') await answerQuestions(email);
    await arrivalAt('resetPassword');
  });

  /** As a try does whose answer gets lost. */
  async function setAtService(newPassword: string) {
    const proof = {
      email,
      code: await service.lastCode(),
      twoFactorChallenges: store.getState().passwordReset.twoFactorChallengeAnswers,
    };
    const set = await fetch(`${service.url}v1/reset-password/${last}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ ...proof, password: newPassword, newPassword }),
    });
    expect(set.status).toBe(200);
  }

  const send = async (typed: string) => {
    await type('password', typed);
    await pressLabel('Reset password');
  };
  const failure = () => screen.findByText('Sorry, we had trouble resetting your password');
  const silence = () =>
    screen.findByText(/^We didn’t get an answer\. Your new password may be set already/);
  const logins = async () => (await sentTo('login/basic')).map(({ status }) => status);

  test('when nobody answers, the login tells whether it is set', async () => {
    await service.failNext(`POST reset-password/${last}`, 503);
    await send(password);
    await failure();
    expect(route()).toBe('resetPassword');
    expect(store.getState().auth.errorMessage).toBeNull();
    await service.failNext(`POST reset-password/${last}`, 503);
    await send(password);
    await silence();

    await setAtService(password);
    await service.drop('POST login/basic');
    await send(password);
    await silence();
    await send('another-candle-8');
    await failure();
    expect(await logins()).toEqual([401, null]);
    await send(password);
    await store.seen(LOGIN_SUCCESS);
    act(() => void NavigationService.goBack());
    expect(route()).toBe('launchRoot');
  });

  test('a used-up code costs a login only after a lost answer', async () => {
    await service.failNext(`POST reset-password/${last}`, 503);
    await send(password);
    await failure();
    await setAtService('another-candle-8');
    for (const _ of [1, 2, 3, 4, 5]) {
      await send(password);
      await failure();
    }
    expect(await logins()).toEqual([401, 401]);
  });
});

test('an SMS in place of the answers leads back to the code, whose cells are empty again', async () => {
  await askForCode('questions@example.com', /^EMAIL questions/);
  await typeLastCode();
  await press('Having trouble? Verify through SMS');
  await arrivalAt('resetPasswordCheck');
  await screen.findByText('Enter the code you received via SMS');
  expect((await field('code input')).value).toBe('');
});

test.each([
  ['that fails is told of on the login screen', 'au@example.com', 'account_suspended', 'login'],
  ['that needs a code asks for it', 'two-factor@example.com', undefined, 'twoFactorAuthPrompt'],
])('a login after a reset %s', async (_, email, refusal, end) => {
  await askForCode(email, /^SMS/);
  await typeLastCode();
  await type('password', password);
  if (refusal) await service.failNext('POST login/basic', 400, refusal);
  await pressLabel('Reset password');
  await arrivalAt(end);
  await waitFor(() => expect(Boolean(store.getState().auth.errorMessage)).toBe(Boolean(refusal)));
  // Not to the form, whose code is used up.
  act(() => void NavigationService.goBack());
  expect(route()).toBe(refusal ? 'launchRoot' : 'login');
});

test('an answer that comes after the consumer went back opens nothing', async () => {
  openReset('au@example.com');
  await pressLabel('next button');
  await service.hold('POST reset-password/send');
  await press(/^SMS/);
  await waitFor(async () => expect(await sentTo('reset-password/send')).toHaveLength(1));
  act(() => void NavigationService.goBack());
  await service.release();
  await store.seen(REQUEST_RESET_PASSWORD_SUCCESS);
  expect(route()).toBe('resetPasswordEmailEntry');
});

test('who has left for the sign-up is not logged in by the reset', async () => {
  await askForCode('au@example.com', /^SMS/);
  await typeLastCode();
  await type('password', password);
  await service.hold('POST reset-password/confirm');
  await pressLabel('Reset password');
  await waitFor(async () => expect(await sentTo('reset-password/confirm')).toHaveLength(1));
  act(() => void NavigationService.navigate('register'));
  await service.release();
  await store.seen(RESET_PASSWORD_SUCCESS);
  expect(route()).toBe('register');
  expect(await sentTo('login/basic')).toEqual([]);
});

test('a new password can’t be sent again while the login with it runs', async () => {
  await askForCode('au@example.com', /^SMS/);
  await typeLastCode();
  await type('password', password);
  await service.hold('POST login/basic');
  await pressLabel('Reset password');
  await waitFor(async () => expect(await sentTo('login/basic')).toHaveLength(1));
  expect(screen.queryByLabelText('Reset password')).toBeNull();
  await service.release();
  await store.seen(LOGIN_SUCCESS);
});

test.each([
  ['an address that nobody has', 'nobody@example.com', undefined],
  ['a reply without anything in it', 'au@example.com', null],
])('the look-up stays where it is for %s', async (_, email, body) => {
  if (body === null) await service.replyNext('POST emails/lookup', { status: 200, body });
  openReset(email);
  await pressLabel('next button');
  await screen.findByText("Sorry, we couldn't find an account associated with that email");
  expect(route()).toBe('resetPasswordEmailEntry');
  expect(metrics()).toEqual(['metric_email_information: failure_unknown-email']);
});

test.each([
  ['takes no codes by e-mail', 'sms-only@example.com', /^SMS \*/],
  ['has no mobile number', 'no-mobile@example.com', /^EMAIL no-mobile/],
])('an account that %s is offered the other way alone', async (_, email, way) => {
  openReset(email);
  await pressLabel('next button');
  expect(
    (await screen.findAllByText(/^SMS|^\s*OR\s*$|^EMAIL/)).map(({ textContent }) => textContent),
  ).toEqual([expect.stringMatching(way)]);
  screen.getByText('To set your new password we first need to send you a verification code.');
});

test('a link that names no e-mail address asks for it first', async () => {
  act(() => NavigationService.navigate('requestPasswordReset'));
  await type('Enter your email', 'au@example.com');
  await pressLabel('next button');
  await screen.findByText('EMAIL au@example.com');
});
