import { render } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { goTo } from '../../../tests/goTo';
import { POST_AUTH_NEXT } from '../../base/launch/actions';
import { getActiveRouteName } from '../../base/navigation/activeRoute';
import { NavigationService } from '../../base/navigation/NavigationService';
import { resetToTabRoot } from '../../base/navigation/navigationActions';
import { mountInStore } from '../../devtools/mountInStore';
import { TOUCH_ID_LOGIN_FAILURE } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { createCourse } from '../navigation/core/createCourse';
import { rootStack } from '../navigation/routes/rootStack';
import { AndroidBackHandler } from './AndroidBackHandler';

const { isRunning, openApp } = phonePart('appState');

beforeEach(() => {
  openApp();
  NavigationService.setTopLevelNavigator({
    ...createCourse(rootStack),
    actionForPath: () => undefined,
  });
});

/** Where a press leads, and what the store hears of it. */
function pressOn(way: string[], state: { store: object; search: object }) {
  const { element, store } = mountInStore(AndroidBackHandler, {}, state as StoreState);
  render(element);
  for (const step of way) goTo(step);
  phonePart('back').pressBack();
  const route = getActiveRouteName(NavigationService.state());
  return [isRunning.get() ? route : 'home', ...store.actions.map(({ type }) => type)];
}

test.each([
  ['launchRoot', ['home']],
  ['login', ['launchRoot']],
  ['registerAddCard', ['registerAddCard']],
  ['registerAddCardV2', ['registerAddCardV2']],
  ['pinCodePrompt', ['pinCodePrompt', POST_AUTH_NEXT]],
  ['quickLoginOptionsPrompt', ['quickLoginOptionsPrompt', POST_AUTH_NEXT]],
  ['preApprovedSpendPrompt', ['preApprovedSpendPrompt', POST_AUTH_NEXT]],
  ['authAndroidTouchID', ['launchRoot', TOUCH_ID_LOGIN_FAILURE]],
])('a press on %s leads to %j', (routeName, outcome) => {
  expect(pressOn([routeName], { store: {}, search: {} })).toEqual(outcome);
});

test.each(['storeDirectory', 'ordersManagement', 'preApproval', 'tolvenarCardInStore', 'profile'])(
  'a press on %s, the first screen of a tab, leaves the app',
  (routeName) => {
    NavigationService.dispatch(resetToTabRoot());
    expect(pressOn([routeName], { store: {}, search: {} })).toEqual(['home']);
    openApp();
    expect(getActiveRouteName(NavigationService.state())).toBe(routeName);
  },
);

test.each([
  [['storeDirectory'], ['storeDirectory', 'store/STORE_TAB_SELECTED']],
  [['searchContainer'], ['storeDirectory', 'search/CLEAR_SEARCH_RESULTS']],
  [['searchContainer', 'searchGridContainerModal'], ['searchContainer']],
  [['categoryStoresList'], ['storeDirectory']],
  [['orderDetail'], ['ordersManagement']],
  [['ordersManagement', 'customPaymentBottomSheet'], ['ordersManagement']],
  [['ordersManagement', 'tolvenarCardRemoveCardModal'], ['ordersManagement']],
])('with a search and the shops nearby a press after %j leads to %j', (way, outcome) => {
  const state = { store: { selectedStoreTab: 'inStore' }, search: { searchQuery: 'shoes' } };
  expect(pressOn(way, state)).toEqual(outcome);
});
