/*
 * Runs single prompts in a real store against a simulated phone, and checks what they store, log
 * and report. Each run gets its own navigation course and a saga that puts DONE once the prompt
 * has returned; the tests wait for a screen or an action, dispatch the answer and then look at the
 * storage and the events. The last group makes the storage fail to show that no prompt holds up a
 * sign-in.
 */
import { call, put } from 'typed-redux-saga';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { startStore } from '../../tests/startStore';
import * as keys from '../base/constants/storageKeys';
import { POST_AUTH_NEXT, POST_AUTH_NON_CRITICAL_FAILED } from '../base/launch/actions';
import { getActiveRouteName } from '../base/navigation/activeRoute';
import { NavigationService } from '../base/navigation/NavigationService';
import { PIN_CODE_SET, TOUCH_ID_SET } from '../login/store/actions';
import { phonePart } from '../platform/phonePart';
import { createCourse } from '../shell/navigation/core/createCourse';
import { rootStack } from '../shell/navigation/routes/rootStack';
import { promptBiometrics } from './promptBiometrics';
import { promptPinCode } from './promptPinCode';
import { promptPreApprovedSpendScreen } from './promptPreApprovedSpendScreen';
import { promptPushNotif } from './promptPushNotif';
import { promptQuickLoginOptions } from './promptQuickLoginOptions';

/**
 * These handles are shared by all tests in the file, so what one test leaves in them must be reset
 * before the next.
 */
const { items, isFailing } = phonePart('storage');
const { events, errors } = phonePart('reports');
const eventNames = () => events.get().map(({ name }) => name);
const stored = () => Object.keys(items.get());

beforeEach(() => {
  items.set({});
  events.set([]);
  errors.set([]);
});
// Only the last group switches the failure on, but it has to go off even when an expectation there
// throws.
afterEach(() => isFailing.set(false));

/** Runs the prompt until it waits for somebody. */
function run(prompt: () => Generator) {
  const course = createCourse(rootStack);
  // A second run in the same test replaces the navigator, so it starts from a fresh route and not
  // from where the first one ended.
  NavigationService.setTopLevelNavigator({ ...course, actionForPath: () => undefined });
  const store = startStore([
    function* flow() {
      yield* call(prompt);
      // Reached only if the prompt returns normally: an error that escaped it would skip this, and
      // waiting for DONE would fail.
      yield* put({ type: 'DONE' });
    },
  ]);
  const arrivalAt = (name: string) =>
    expect.poll(() => getActiveRouteName(course.state())).toBe(name);
  return { ...store, arrivalAt };
}

test.each([
  [POST_AUTH_NEXT, 'Ignored', 'Ignored'],
  [TOUCH_ID_SET, 'Enable Biometrics - Success', 'Set Pin Code - Failed'],
  [PIN_CODE_SET, 'Enable Biometrics - Failed', 'Set Pin Code - Success'],
])('after %s both quick logins count as offered', async (type, biometrics, pin) => {
  const { arrivalAt, dispatch, seen } = run(promptQuickLoginOptions);
  await arrivalAt('quickLoginOptionsPrompt');
  // While the screen is still open nothing may be stored, as the consumer has not answered yet.
  expect(stored()).toEqual([]);
  dispatch({ type });
  await seen('DONE');
  expect(stored()).toEqual([
    keys.HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
    keys.HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  ]);
  expect(eventNames()).toEqual([
    'Biometrics - Prompt - Displayed',
    'Pin code login - Prompt - Displayed',
    `Biometrics - Prompt - ${biometrics}`,
    `Pin code login - Prompt - ${pin}`,
  ]);
});

test('the spending limit shows once it is known, and another time when it is not', async () => {
  const failed = run(promptPreApprovedSpendScreen);
  await failed.seen('creditLimit/GET_CREDIT_LIMIT_REQUEST');
  failed.dispatch({ type: 'creditLimit/GET_CREDIT_LIMIT_FAILURE' });
  await failed.seen('DONE');
  expect(failed.types()).toContain(POST_AUTH_NEXT);
  // This is what lets the second run below ask for the limit again.
  expect(stored()).toEqual([]);

  const { arrivalAt, dispatch, seen } = run(promptPreApprovedSpendScreen);
  await seen('creditLimit/GET_CREDIT_LIMIT_REQUEST');
  // As long as the limit is not known, the prompt screen must not have opened.
  await arrivalAt('appLoad');
  dispatch({ type: 'creditLimit/GET_CREDIT_LIMIT_SUCCESS' });
  await arrivalAt('preApprovedSpendPrompt');
  dispatch({ type: POST_AUTH_NEXT });
  await seen('DONE');
  expect(stored()).toEqual([keys.HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND]);
});

// The last column is the number of errors reported: 1 for the prompts with isReported, 0 for the
// others. A null area means that no failure event is expected.
test.each([
  [promptQuickLoginOptions, 'FASTER LOGIN', 'Faster login', 1],
  [promptBiometrics, 'TOUCH ID', 'Biometrics', 1],
  [promptPinCode, 'PIN CODE', 'Pin code login', 0],
  [promptPreApprovedSpendScreen, 'PREAPPROVED SPEND', 'Preapproved spend', 0],
  [promptPushNotif, 'PUSH NOTIFICATION', null, 0],
])('a phone that remembers nothing stops no sign-in (%#)', async (prompt, what, area, reports) => {
  // Each prompt reads its keys before it shows anything, so the failure comes ahead of any
  // Displayed event. For the push prompt this also needs a phone that counts as an iPhone, or it
  // would return before the read.
  isFailing.set(true);
  const { getState, seen } = run(prompt);
  await seen('DONE');
  const { errorMessage } = await seen(POST_AUTH_NON_CRITICAL_FAILED);
  expect(errorMessage).toBe(`${what} PROMPT FAILED Error: The device storage fails.`);
  expect(eventNames()).toEqual(area ? [`${area} - Prompt - Failed`] : []);
  expect(errors.get()).toHaveLength(reports);
  // The cover has to be back after an error too, which the finally in uncovered sees to.
  expect(getState().device.splashScreenEnabled).toBe(true);
});
