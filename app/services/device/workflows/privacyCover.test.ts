/*
 * Runs the cover workflow and the one for tapped notifications in a test store, with navigation on
 * a real course of the root stack. Each test starts at 'orders', sends the app to the background
 * or back, and then reads two things: the active route, and how often APP_STATE_CHANGE_FINISHED
 * was dispatched. The count tells a move that was handled without a cover from one that was
 * skipped altogether.
 */
import { beforeEach, expect, test } from 'vitest';
import { startStore } from '../../../../tests/startStore';
import { getActiveRouteName } from '../../../base/navigation/activeRoute';
import { NavigationService } from '../../../base/navigation/NavigationService';
import { createCourse } from '../../../shell/navigation/core/createCourse';
import { rootStack } from '../../../shell/navigation/routes/rootStack';
import {
  APP_STATE_CHANGE_FINISHED,
  appDidEnterBackground,
  appDidEnterForeground,
  openWithNotification,
  setSplashScreen,
} from '../store/actions';
import { watchOpenedNotifications } from './openedNotifications';
import { watchPrivacyCover } from './privacyCover';

const route = () => getActiveRouteName(NavigationService.state());
let store: ReturnType<typeof startStore>;

beforeEach(() => {
  const { state, dispatch } = createCourse(rootStack);
  NavigationService.setTopLevelNavigator({ state, dispatch, actionForPath: () => undefined });
  NavigationService.navigate('orders');
  store = startStore([watchPrivacyCover, watchOpenedNotifications]);
});
const finished = () => store.types().filter((type) => type === APP_STATE_CHANGE_FINISHED).length;

test('an iPhone’s app is covered while it is away', () => {
  const before = route();
  store.dispatch(appDidEnterBackground());
  expect(route()).toBe('splashScreen');
  store.dispatch(appDidEnterForeground());
  // One finish for each of the two moves.
  expect([route(), finished()]).toEqual([before, 2]);
});

// The last column counts the finishes. The first two rows run through without a cover and still
// finish once, whereas a pending Apple Pay request makes the workflow return before that, so 0.
// The steps are functions because the table is built before beforeEach has made a store.
test.each([
  ['a system prompt', () => store.dispatch(setSplashScreen(false)), 1],
  ['the card’s barcode', () => NavigationService.navigate('tolvenarCardBottomSheet'), 1],
  ['Apple Pay', () => store.dispatch({ type: 'GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST' }), 0],
])('not while %s shows', (_, show, times) => {
  show();
  // Read after show(), which may itself have moved to another route.
  const before = route();
  store.dispatch(appDidEnterBackground());
  expect([route(), finished()]).toEqual([before, times]);
});

test('a tapped notification opens its screen under no cover', () => {
  store.dispatch({ type: 'POST_AUTH_FINISHED' });
  store.dispatch(appDidEnterBackground());
  store.dispatch(openWithNotification({ type: 'REFUND_PENDING' }));
  expect(store.types()).not.toContain('REFUND_PENDING');
  store.dispatch(appDidEnterForeground());
  expect(route()).not.toBe('splashScreen');
  expect(store.types()).toContain('REFUND_PENDING');
});
