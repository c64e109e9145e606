import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { SEEDED_PASSWORD } from '../../../server/seeds';
import { startService } from '../../../server/startService';
import { startStore } from '../../../tests/startStore';
import * as auth from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { CREATE_PROFILE_SUCCESS, setRegionData } from '../../profile/store/consumerActions';
import { doLoginRequest } from '../../services/api/signIn';
import { setFlagDebugOverrideEnabled } from '../../services/flags/store/actions';
import { LAST_USER_EMAIL } from '../constants/storageKeys';
import { getActiveRouteName } from '../navigation/activeRoute';
import { createCourse } from '../navigation/core/createCourse';
import { NavigationService } from '../navigation/NavigationService';
import { rootStack } from '../navigation/routes/rootStack';
import { features } from '../registry/features';
import { dispatch } from '../store/dispatch';
import * as launch from './store/actions';
import { getIsOnWayToTabs } from './store/selectors';

const workflows = [
  'preloadRootSaga',
  'apiRequestRootSaga',
  'consumerRootSaga',
  'cardsRootSaga',
  'favoritesRootSaga',
  'idCheckRootSaga',
].flatMap((name) => features.flatMap((feature) => feature.workflows?.[name] ?? []));

const { events, errors } = phonePart('reports');
const { items } = phonePart('storage');
let service: Awaited<ReturnType<typeof startService>>;
let store: ReturnType<typeof startStore>;

beforeAll(async () => {
  service = await startService();
  const { build } = phonePart('host');
  build.set({ ...build.get(), service: service.url, stores: service.storesUrl });
});
afterAll(() => service.stop());

beforeEach(async () => {
  await service.reset();
  items.set({});
  events.set([]);
  errors.set([]);
  phonePart('flags').failing.set([]);
  store = startStore(workflows);
  const course = createCourse(rootStack);
  course.reportTo((previous, next, record) => {
    if (getActiveRouteName(previous) !== getActiveRouteName(next)) dispatch(record);
  });
  NavigationService.setTopLevelNavigator({ ...course, actionForPath: () => undefined });
  return () => store.stop();
});

const route = () => getActiveRouteName(NavigationService.state());
const arrivalAt = (name: string) => vi.waitFor(() => expect(route()).toBe(name));
const count = (type: string) => store.types().filter((each) => each === type).length;

/** As a login ends: by e-mail, unless another way is named. */
async function signIn(email = 'au@example.com', way: string = auth.LOGIN_SUCCESS) {
  const reply = await doLoginRequest(email, SEEDED_PASSWORD, null, null, '');
  store.dispatch(setRegionData('OCEANIA', 'AU'));
  store.dispatch({ type: way });
  store.dispatch(auth.newAccessTokenReceived(reply as auth.AccessTokenReply));
  store.dispatch(launch.postAuthFlow());
}

const isPrompt = (name: string | null) => /Prompt$|^registerForPush/.test(name ?? '');

/** The prompts on the way to the tabs, each answered with "not now". */
async function promptsOnTheWay() {
  const seen: (string | null)[] = [];
  await vi.waitFor(() => {
    if (isPrompt(route())) {
      seen.push(route());
      store.dispatch(launch.postAuthNext());
    }
    expect(route()).toBe('storeDirectory');
  });
  return seen;
}

test.each([
  [false, ['biometricsRegistrationPrompt', 'pinCodePrompt', 'registerForPushNotifications']],
  [true, ['registerForPushNotificationsV2', 'quickLoginOptionsPrompt']],
])('a phone offers each thing once; redesigned: %s', async (isRedesigned, prompts) => {
  store.dispatch(setFlagDebugOverrideEnabled('registration-redesign-v1', isRedesigned));
  await signIn();
  expect(route()).toBe('appLoad');
  expect(await promptsOnTheWay()).toEqual(prompts);

  await signIn('nz@example.com');
  expect(await promptsOnTheWay()).toEqual([]);
});

test('links wait until the tabs are there, but not for the key of the card PIN', async () => {
  const isOnWayToTabs = () => getIsOnWayToTabs(store.getState());
  store.dispatch(setFlagDebugOverrideEnabled('use-native-card-pin-flow', true));
  await service.hold('POST consumers/pos-card/public-key');
  await signIn();
  await vi.waitFor(() => expect(isPrompt(route())).toBe(true));
  expect(isOnWayToTabs()).toBe(true);
  await promptsOnTheWay();
  expect(isOnWayToTabs()).toBe(false);
  const isKeySent = async () => {
    const paths = (await service.requests()).map(({ path }) => path);
    expect(paths).toContainEqual(expect.stringContaining('public-key'));
  };
  await vi.waitFor(isKeySent, 15_000); // a busy machine takes seconds to make the key
  expect(count(launch.POST_AUTH_FINISHED)).toBe(0);
  await service.release();
  await store.seen(launch.POST_AUTH_FINISHED);
});

test('a prompt that another sign-in interrupts shows again', async () => {
  await signIn();
  await arrivalAt('biometricsRegistrationPrompt');
  store.dispatch(launch.postAuthFlow());
  expect(route()).toBe('appLoad');
  expect(store.getState().device.splashScreenEnabled).toBe(true);
  expect(await promptsOnTheWay()).toHaveLength(3);
});

test.each([{ status: 500 }, { status: 200, body: {} }])(
  'after a reply of %j the consumer can try the login again',
  async (reply) => {
    await service.replyNext('GET consumers', reply);
    await signIn();
    await arrivalAt('login');
    expect(store.getState().auth.errorMessage).toBe('Something went wrong. Please try again.');
    await signIn();
    await promptsOnTheWay();
  },
);

test.each([
  [auth.PIN_CODE_LOGIN_SUCCESS, auth.PIN_CODE_LOGIN],
  [auth.TOUCH_ID_LOGIN_SUCCESS, auth.TOUCH_ID_LOGIN],
])('after %s the second try is %s', async (way, again) => {
  await service.failNext('GET consumers/card-configuration', 500);
  await signIn('au@example.com', way);
  await store.seen(again);
  const types = store.types();
  expect(types[types.indexOf(again) - 1]).toBe(auth.DEVICE_LOGIN_ERROR);
  expect(route()).toBe('appLoad');
});

test('without the flags and favourites of the consumer the app opens all the same', async () => {
  phonePart('flags').failing.set(['identify']);
  await service.failNext('GET favorite/v1/favorite', 500);
  await signIn();
  await promptsOnTheWay();
  expect(count('USER_FEATURE_FLAG_FAILURE')).toBe(1);
});

test.each([auth.SIGN_OUT_REQUEST, auth.DEVICE_LOGIN_ERROR])(
  'after %s nothing leads the consumer on',
  async (type) => {
    await service.hold('GET favorite/v1/favorite');
    await signIn();
    await store.seen('favorites/FETCH_FAVORITES_REQUEST');
    store.dispatch({ type });
    await service.release();
    await store.seen('favorites/FETCH_FAVORITES_SUCCESS');
    expect(count(launch.PRELOAD_SUCCESS)).toBe(0);

    await signIn();
    await arrivalAt('biometricsRegistrationPrompt');
    store.dispatch({ type });
    store.dispatch(launch.postAuthNext());
    expect(Object.keys(items.get())).toEqual([LAST_USER_EMAIL]);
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
  store.dispatch({ type: CREATE_PROFILE_SUCCESS });
  NavigationService.goBack();
  expect(count(launch.POST_AUTH_FINISHED)).toBe(1);
});

test('the notification that opened the app opens its target over the tabs', async () => {
  store.dispatch(launch.launchWithNotification({ type: 'REFUND_PENDING' }));
  await signIn();
  await promptsOnTheWay();
  await store.seen(launch.POST_AUTH_FINISHED);
  const types = store.types();
  expect(types.indexOf('REFUND_PENDING')).toBeGreaterThan(types.indexOf(launch.TABS_OPENED));
});

test('a notification that cannot be followed leaves the consumer on the tabs', async () => {
  const broken = {
    get type(): string {
      throw new Error('broken');
    },
  };
  store.dispatch(launch.launchWithNotification(broken));
  await signIn();
  await promptsOnTheWay();
  await store.seen(launch.POST_AUTH_FINISHED);
  expect(errors.get().map(({ message }) => message)).toEqual(['Error: broken']);
  expect(store.getState().launch.launchNotification).toBeNull();
  expect(route()).toBe('storeDirectory');
});
