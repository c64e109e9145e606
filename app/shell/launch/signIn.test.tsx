import { beforeEach, expect, test } from 'vitest';
import { accessTokenOf } from '../../../tests/accessTokenOf';
import { appUnderTest, arrivalAt, route, until } from '../../../tests/appUnderTest';
import * as auth from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { CREATE_PROFILE_SUCCESS, setRegionData } from '../../profile/store/consumerActions';
import { setFlagDebugOverrideEnabled } from '../../services/flags/store/actions';
import { HAS_BEEN_PROMPTED_FOR_TOUCH_ID, HAS_LAUNCHED_BEFORE } from '../constants/storageKeys';
import { NavigationService } from '../navigation/NavigationService';
import * as launch from './store/actions';
import { getIsOnWayToTabs } from './store/selectors';

const { errors } = phonePart('reports');
const { items } = phonePart('storage');
const app = appUnderTest();
const { count } = app;

beforeEach(async () => {
  items.set({ [HAS_LAUNCHED_BEFORE]: 'true' });
  phonePart('flags').failing.set([]);
  app.start();
  await arrivalAt('launchRoot');
});

/** As a login ends: by e-mail, unless another way is named. */
async function signIn(email = 'au@example.com', way: string = auth.LOGIN_SUCCESS) {
  const tokenReceived = await accessTokenOf(email);
  app.store.dispatch(setRegionData('OCEANIA', 'AU'));
  app.store.dispatch({ type: way });
  app.store.dispatch(tokenReceived);
  app.store.dispatch(launch.postAuthFlow());
}

const isPrompt = (name: string | null) => /Prompt$|^registerForPush/.test(name ?? '');

/** The prompts on the way to the tabs, each answered with "not now". */
async function promptsOnTheWay() {
  const seen: (string | null)[] = [];
  await until(() => {
    if (isPrompt(route()) && route() !== seen.at(-1)) {
      seen.push(route());
      app.store.dispatch(launch.postAuthNext());
    }
    expect(route()).toBe('storeDirectory');
  });
  return seen;
}

test.each([
  [false, ['biometricsRegistrationPrompt', 'pinCodePrompt', 'registerForPushNotifications']],
  [true, ['registerForPushNotificationsV2', 'quickLoginOptionsPrompt']],
])('a phone offers each thing once; redesigned: %s', async (isRedesigned, prompts) => {
  app.store.dispatch(setFlagDebugOverrideEnabled('registration-redesign-v1', isRedesigned));
  await signIn();
  expect(route()).toBe('appLoad');
  expect(await promptsOnTheWay()).toEqual(prompts);

  await signIn('nz@example.com');
  expect(await promptsOnTheWay()).toEqual([]);
});

test('links wait until the tabs are there, but not for the key of the card PIN', async () => {
  const isOnWayToTabs = () => getIsOnWayToTabs(app.store.getState());
  app.store.dispatch(setFlagDebugOverrideEnabled('use-native-card-pin-flow', true));
  await app.service.hold('POST consumers/pos-card/public-key');
  await signIn();
  await until(() => expect(isPrompt(route())).toBe(true));
  expect(isOnWayToTabs()).toBe(true);
  await promptsOnTheWay();
  expect(isOnWayToTabs()).toBe(false);
  await until(async () =>
    expect(await app.asked('POST consumers/pos-card/public-key')).toHaveLength(1),
  );
  expect(count(launch.POST_AUTH_FINISHED)).toBe(0);
  await app.service.release();
  await app.store.seen(launch.POST_AUTH_FINISHED);
});

test('a prompt that another sign-in interrupts shows again', async () => {
  await signIn();
  await arrivalAt('biometricsRegistrationPrompt');
  app.store.dispatch(launch.postAuthFlow());
  expect(route()).toBe('appLoad');
  expect(app.store.getState().device.splashScreenEnabled).toBe(true);
  expect(await promptsOnTheWay()).toHaveLength(3);
});

test.each([{ status: 500 }, { status: 200, body: {} }])(
  'after a reply of %j the consumer can try the login again',
  async (reply) => {
    await app.service.replyNext('GET consumers', reply);
    await signIn();
    await arrivalAt('login');
    expect(app.store.getState().auth.errorMessage).toBe('Something went wrong. Please try again.');
    await signIn();
    await promptsOnTheWay();
  },
);

test.each([
  [auth.PIN_CODE_LOGIN_SUCCESS, auth.PIN_CODE_LOGIN],
  [auth.TOUCH_ID_LOGIN_SUCCESS, auth.TOUCH_ID_LOGIN],
])('after %s the second try is %s', async (way, again) => {
  await app.service.failNext('GET consumers/card-configuration', 500);
  await signIn('au@example.com', way);
  await app.store.seen(again);
  const types = app.store.types();
  expect(types[types.indexOf(again) - 1]).toBe(auth.DEVICE_LOGIN_ERROR);
  expect(route()).toBe('appLoad');
});

test('without the flags and favourites of the consumer the app opens all the same', async () => {
  phonePart('flags').failing.set(['identify']);
  await app.service.failNext('GET favorite/v1/favorite', 500);
  await signIn();
  await promptsOnTheWay();
  expect(count('USER_FEATURE_FLAG_FAILURE')).toBe(1);
});

test.each([auth.SIGN_OUT_REQUEST, auth.DEVICE_LOGIN_ERROR])(
  'after %s nothing leads the consumer on',
  async (type) => {
    await app.service.hold('GET favorite/v1/favorite');
    await signIn();
    await app.store.seen('favorites/FETCH_FAVORITES_REQUEST');
    app.store.dispatch({ type });
    await app.service.release();
    const answers = () => app.store.types().filter((each) => /FAVORITES_(SUCCESS|FAIL)/.test(each));
    await until(() => expect(answers()).toHaveLength(1));
    expect(count(launch.PRELOAD_SUCCESS)).toBe(0);

    await signIn();
    await arrivalAt('biometricsRegistrationPrompt');
    app.store.dispatch({ type });
    app.store.dispatch(launch.postAuthNext());
    expect(items.get()).not.toHaveProperty([HAS_BEEN_PROMPTED_FOR_TOUCH_ID]);
    expect(count(launch.POST_AUTH_FAILED)).toBe(0);
  },
);

test('who has no profile goes back to the sign-up, until it is left or done', async () => {
  await signIn('unfinished@example.com');
  await arrivalAt('registerName');
  NavigationService.navigate('registerSkipBottomSheet');
  NavigationService.goBack();
  expect(count(launch.POST_AUTH_FINISHED)).toBe(0);
  NavigationService.goBack();
  expect(route()).toBe('launchRoot');
  expect(count(launch.POST_AUTH_FINISHED)).toBe(1);

  await signIn('unfinished@example.com');
  await arrivalAt('registerName');
  app.store.dispatch({ type: CREATE_PROFILE_SUCCESS });
  NavigationService.goBack();
  expect(count(launch.POST_AUTH_FINISHED)).toBe(1);
});

test('the notification that opened the app opens its target over the tabs', async () => {
  app.store.dispatch(launch.launchWithNotification({ type: 'REFUND_PENDING' }));
  await signIn();
  await promptsOnTheWay();
  await app.store.seen(launch.POST_AUTH_FINISHED);
  const types = app.store.types();
  expect(types.indexOf('REFUND_PENDING')).toBeGreaterThan(types.indexOf(launch.TABS_OPENED));
});

test('a notification that cannot be followed leaves the consumer on the tabs', async () => {
  const broken = {
    get type(): string {
      throw new Error('broken');
    },
  };
  app.store.dispatch(launch.launchWithNotification(broken));
  await signIn();
  await promptsOnTheWay();
  await app.store.seen(launch.POST_AUTH_FINISHED);
  expect(errors.get().map(({ message }) => message)).toEqual(['Error: broken']);
  expect(app.store.getState().launch.launchNotification).toBeNull();
  expect(route()).toBe('storeDirectory');
});
