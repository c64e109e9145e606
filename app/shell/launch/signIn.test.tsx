/*
 * Drives the whole app through sign-in against the test service and watches the open route, the
 * dispatched actions, the storage and the reports. Most tests sign in with `signIn`, and many then
 * let `promptsOnTheWay` answer the prompts until the tabs are reached. Replies that are held or
 * made to fail on the service fix the moment at which something is checked or interrupted.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { SEEDED_PASSWORD } from '../../../server/seeds';
import { appUnderTest, arrivalAt, route, tracked, until } from '../../../tests/appUnderTest';
import {
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
  HAS_LAUNCHED_BEFORE,
} from '../../base/constants/storageKeys';
import * as launch from '../../base/launch/actions';
import { getAreTabsOpen } from '../../base/launch/selectors';
import { NavigationService } from '../../base/navigation/NavigationService';
import * as auth from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { CREATE_PROFILE_SUCCESS } from '../../profile/store/consumerActions';
import { setFlagDebugOverrideEnabled } from '../../services/flags/store/actions';
import { bringRestBy } from '../registry/loadRest';

const app = appUnderTest();
const { count } = app;
const { errors } = phonePart('reports');
const { items } = phonePart('storage');

beforeEach(async () => {
  items.set({ [HAS_LAUNCHED_BEFORE]: 'true' });
  phonePart('flags').failing.set([]);
  await app.startIn('AU');
});

/**
 * Only dispatches the login; each test has to wait for the route or the action it needs.
 */
const signIn = (email = 'au@example.com') => app.store.dispatch(auth.login(email, SEEDED_PASSWORD));

/**
 * The push screens do not end in "Prompt", hence the second half of the pattern. A missing route
 * counts as no prompt.
 */
const isPrompt = (name: string | null) => /Prompt$|^registerForPush/.test(name ?? '');

/** The prompts on the way to the tabs, each answered with "not now". */
async function promptsOnTheWay(destination = 'storeDirectory') {
  const seen: (string | null)[] = [];
  // The callback runs again until its expectation holds. On each run it may meet a prompt, note it
  // and dismiss it.
  await until(() => {
    // The same prompt can still be open on the next run. Comparing with the last one noted keeps
    // it from being listed and answered twice.
    if (isPrompt(route()) && route() !== seen.at(-1)) {
      seen.push(route());
      app.store.dispatch(launch.postAuthNext());
    }
    expect(route()).toBe(destination);
  });
  return seen;
}

test.each([
  [false, ['biometricsRegistrationPrompt', 'pinCodePrompt', 'registerForPushNotifications']],
  [true, ['registerForPushNotificationsV2', 'quickLoginOptionsPrompt']],
])('a phone offers each thing once; redesigned: %s', async (isRedesigned, prompts) => {
  app.store.dispatch(setFlagDebugOverrideEnabled('registration-redesign-v1', isRedesigned));
  signIn();
  expect(await promptsOnTheWay()).toEqual(prompts);

  // A second consumer on the same phone gets no prompts, as they were all answered under the first
  // one.
  signIn('nz@example.com');
  // Without this wait the route could still be the tabs of the first consumer, and the empty list
  // would prove nothing.
  await arrivalAt('appLoad');
  expect(await promptsOnTheWay()).toEqual([]);
});

test('links wait until the tabs are there, but not for the key of the card PIN', async () => {
  const areTabsOpen = () => getAreTabsOpen(app.store.getState());
  app.store.dispatch(setFlagDebugOverrideEnabled('use-native-card-pin-flow', true));
  // With the reply held, the key sync cannot finish, which keeps the sign-in saga between
  // TABS_OPENED and POST_AUTH_FINISHED.
  await app.service.hold('POST consumers/pos-card/public-key');
  signIn();
  await until(() => expect(isPrompt(route())).toBe(true));
  expect(areTabsOpen()).toBe(false);
  await promptsOnTheWay();
  expect(areTabsOpen()).toBe(true);
  await until(async () => {
    const paths = (await app.service.requests()).map(({ path }) => path);
    expect(paths).toContainEqual(expect.stringContaining('public-key'));
  });
  // The key has been posted but not answered, so the tabs are open while the saga is still
  // waiting.
  expect(count(launch.POST_AUTH_FINISHED)).toBe(0);
  await app.service.release();
  await app.store.seen(launch.POST_AUTH_FINISHED);
});

test('for who comes back the rest of the app loads before the service answers', async () => {
  signIn();
  await promptsOnTheWay();
  // The restart below relies on the credential that the first sign-in leaves behind.
  await until(() => expect(count(auth.CREDENTIAL_RECEIVED)).toBe(1));
  const bring = vi.fn(async () => {});
  bringRestBy(bring);
  await app.service.hold('POST login/device');
  app.start();
  await until(() => expect(bring).toHaveBeenCalledTimes(1));
  // The device login is still held, so the rest of the app was brought without waiting for its
  // answer.
  expect(count(auth.DEVICE_LOGIN_SUCCESS)).toBe(0);
  await app.service.release();
  await arrivalAt('storeDirectory');
});

test('a prompt that another sign-in interrupts shows again', async () => {
  signIn();
  await arrivalAt('biometricsRegistrationPrompt');
  // Starts the flow anew while the first prompt is open and unanswered.
  app.store.dispatch(launch.postAuthFlow());
  expect(route()).toBe('appLoad');
  expect(app.store.getState().device.splashScreenEnabled).toBe(true);
  // All three prompts come, the interrupted one included, because only an answer marks a prompt as
  // shown.
  expect(await promptsOnTheWay()).toHaveLength(3);
});

test.each([
  [
    { status: 500, times: 2 },
    ['failure_preload_in_launch_saga', 'failure_preload_in_doPostAuth_saga'],
  ],
  [{ status: 200, body: {} }, ['failure_preload_in_doPostAuth_saga']],
])('after a reply of %j the consumer can try the login again', async (reply, metrics) => {
  // The bad reply is used up by the first sign-in, so the second one gets the usual answer and
  // succeeds.
  await app.service.replyNext('GET consumers', reply);
  signIn();
  await arrivalAt('login');
  expect(app.store.getState().auth.errorMessage).toBe('Something went wrong. Please try again.');
  signIn();
  await promptsOnTheWay();
  await app.store.seen(launch.POST_AUTH_FINISHED);
  const launches = tracked().filter((event) => event.startsWith('metric_launch_saga'));
  // The first row expects three metrics in this order: the failed preload, the failed sign-in
  // flow, then the success of the second try.
  expect(launches).toEqual([...metrics, 'success'].map((each) => `metric_launch_saga: ${each}`));
});

test.each([
  [auth.PIN_CODE_LOGIN_SUCCESS, auth.PIN_CODE_LOGIN],
  [auth.TOUCH_ID_LOGIN_SUCCESS, auth.TOUCH_ID_LOGIN],
])('after %s the second try is %s', async (way, again) => {
  await app.service.replyNext('GET consumers/card-configuration', { status: 500, times: 2 });
  signIn();
  await app.store.seen(auth.LOGIN_SUCCESS);
  // Stands in for a login by PIN or touch. It replaces the EMAIL that LOGIN_SUCCESS has just put
  // in the state, so the failed preload is routed to this method.
  app.store.dispatch({ type: way });
  await app.store.seen(again);
  const types = app.store.types();
  expect(types.indexOf(again)).toBeGreaterThan(types.indexOf(auth.DEVICE_LOGIN_ERROR));
});

test('without the flags and favourites of the consumer the app opens all the same', async () => {
  phonePart('flags').failing.set(['identify']);
  await app.service.failNext('GET favorite/v1/favorite', 500);
  signIn();
  await promptsOnTheWay();
  expect(count('USER_FEATURE_FLAG_FAILURE')).toBe(1);
});

test.each([auth.SIGN_OUT_REQUEST, auth.DEVICE_LOGIN_ERROR])(
  'after %s nothing leads the consumer on',
  async (type) => {
    // Keeps the preload unfinished, so that the session ends in the middle of it.
    await app.service.hold('GET favorite/v1/favorite');
    signIn();
    await app.store.seen('favorites/FETCH_FAVORITES_REQUEST');
    app.store.dispatch({ type });
    await arrivalAt('launchRoot');
    await app.service.release();
    expect(count(launch.PRELOAD_SUCCESS)).toBe(0);

    signIn();
    await arrivalAt('biometricsRegistrationPrompt');
    app.store.dispatch({ type });
    // An answer that comes after the end of the session must not reach the prompt's saga, or it
    // would mark the prompt as shown.
    app.store.dispatch(launch.postAuthNext());
    await arrivalAt('launchRoot');
    expect(items.get()[HAS_BEEN_PROMPTED_FOR_TOUCH_ID]).toBeUndefined();
    // An ended session is not a failed one: the race in `doPostAuth` gives no `arrived` then, and
    // only `false` leads to this action.
    expect(count(launch.POST_AUTH_FAILED)).toBe(0);
  },
);

test('who has no profile goes back to the sign-up, until it is left or done', async () => {
  signIn('unfinished@example.com');
  await arrivalAt('registerName');
  // Closing this sheet is a step back too, but the form beneath stays open, so the flow must keep
  // waiting. Only the second step back leaves the sign-up.
  NavigationService.navigate('registerSkipBottomSheet');
  NavigationService.goBack();
  expect(count(launch.POST_AUTH_FINISHED)).toBe(0);
  NavigationService.goBack();
  expect(route()).toBe('launchRoot');
  expect(count(launch.POST_AUTH_FINISHED)).toBe(1);

  signIn('unfinished@example.com');
  await arrivalAt('registerName');
  app.store.dispatch({ type: CREATE_PROFILE_SUCCESS });
  NavigationService.goBack();
  // Still the one from before: a created profile ends the wait without POST_AUTH_FINISHED, and a
  // later step back finds nobody waiting.
  expect(count(launch.POST_AUTH_FINISHED)).toBe(1);
});

test('the notification that opened the app opens its target over the tabs', async () => {
  app.store.dispatch(launch.launchWithNotification({ type: 'REFUND_PENDING' }));
  signIn();
  await promptsOnTheWay('refundsOrphanRefund');
  await app.store.seen(launch.POST_AUTH_FINISHED);
  const types = app.store.types();
  // The target has to open after the reset to the tabs, which would otherwise replace it.
  expect(types.indexOf('REFUND_PENDING')).toBeGreaterThan(types.indexOf(launch.TABS_OPENED));
});

test('a notification that cannot be followed leaves the consumer on the tabs', async () => {
  // Throws as soon as its type is read, which makes the replay fail after the tabs have opened.
  const broken = {
    get type(): string {
      throw new Error('broken');
    },
  };
  app.store.dispatch(launch.launchWithNotification(broken));
  signIn();
  await promptsOnTheWay();
  await app.store.seen(launch.POST_AUTH_FINISHED);
  expect(errors.get().map(({ message }) => message)).toEqual(['Error: broken']);
  // The failed notification is cleared, so it is not tried again at the next sign-in.
  expect(app.store.getState().launch.launchNotification).toBeNull();
  expect(route()).toBe('storeDirectory');
});
