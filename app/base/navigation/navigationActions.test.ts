import { beforeAll, expect, test } from 'vitest';
import { pathToAction } from '../../shell/navigation/core/pathToAction';
import { exitApp } from '../../shell/navigation/exitApp';
import { rootStack } from '../../shell/navigation/routes/rootStack';
import { NavigationService } from './NavigationService';
import {
  getBottomTabRoute,
  navigateToOrder,
  resetToRoute,
  showIdCheckAu,
  showModal,
  showPaymentCalculatorModal,
  showProfileTutorialModal,
} from './navigationActions';

beforeAll(() => {
  NavigationService.setTopLevelNavigator({
    dispatch: () => false,
    state: () => ({ index: 0, routes: [] }),
    actionForPath: (path) => pathToAction(rootStack, path),
  });
});

test.each([
  [showModal('pinCodeLogin', { heading: 'PIN' }), { mode: 'modal', heading: 'PIN' }],
  [
    showPaymentCalculatorModal({}),
    { repaymentContract: {}, useTolvenarCardPreApproval: false, mode: 'modal' },
  ],
  [showIdCheckAu(true), { softComplete: true, toHard: false }],
  [showProfileTutorialModal(), { isFullScreen: true, mode: 'modal' }],
])('$routeName gets its parameters', ({ params }, expected) => {
  expect(params).toEqual(expected);
});

test('a path becomes a reset, and an order its details in the orders tab', () => {
  expect(resetToRoute('tabs/orders')).toMatchObject({
    index: 0,
    key: null,
    actions: [{ routeName: 'tabRoot', action: { routeName: 'orders' } }],
  });
  expect(resetToRoute('tabs/nothing')).toBeNull();
  expect(navigateToOrder({ isTolvenarCardEnabled: true })?.action?.action).toMatchObject({
    routeName: 'orderDetail',
    params: { isTolvenarCardEnabled: true },
  });
});

test.each([
  ['launch', 'launchRoot', true],
  ['launch', 'login', false],
  ['appLoad', 'launchRoot', true],
  ['tabRoot', 'launchRoot', false],
])('over %s the back button on %s leaves the app: %s', (first, current, leaves) => {
  expect(exitApp({ index: 0, routes: [{ key: first, routeName: first }] }, current)).toBe(leaves);
});

test('a route that stands for no tab lights no icon', () => {
  expect([getBottomTabRoute('profile'), getBottomTabRoute('stores'), getBottomTabRoute()]).toEqual([
    'profileTab',
    'storesDirectoryTab',
    'storesDirectoryTab',
  ]);
});
