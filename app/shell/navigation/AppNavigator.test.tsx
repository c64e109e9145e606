import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { goTo } from '../../../tests/goTo';
import { getActiveRouteName } from '../../base/navigation/activeRoute';
import { NavigationService } from '../../base/navigation/NavigationService';
import { resetToTabRoot } from '../../base/navigation/navigationActions';
import type { RouteParams } from '../../base/navigation/records';
import type { NavigationHandle } from '../../base/navigation/table';
import { setSettings } from '../../base/settings';
import { dispatch } from '../../base/workflows/dispatch';
import { updateTolvenarCardAddedToWallet } from '../../instore-card/store/actions';
import { appSettings } from '../../platform/host';
import { SafeArea } from '../../platform/SafeArea';
import { setLoyaltyUserAsHeldOut } from '../../rewards/store/actions';
import { setFlagDebugOverrideEnabled } from '../../services/flags/store/actions';
import { headerConfig } from '../../ui/header/header';
import { loadRest } from '../registry/loadRest';
import { configureStore } from '../store/store';
import { AppNavigator } from './AppNavigator';

await loadRest();
const store = configureStore();
const sent = vi.spyOn(store, 'dispatch');

const open = (routeName: string, params?: RouteParams) => act(() => goTo(routeName, params));
const press = (role: string, name: string | RegExp) =>
  fireEvent.click(screen.getByRole(role, { name }));
const isTabBar = ({ dataset }: HTMLElement) => dataset.testid === 'tabBarBottom';
const pressTab = (name: string) =>
  fireEvent.click(within(screen.getByTestId('tabBarBottom')).getByRole('tab', { name }));
const route = () => getActiveRouteName(NavigationService.state());

beforeEach(() => {
  setSettings(appSettings());
  for (const flag of ['tolvenar-card', 'loyalty-program-v2']) {
    store.dispatch(setFlagDebugOverrideEnabled(flag, true));
  }
  store.dispatch(setLoyaltyUserAsHeldOut(false));
  render(
    <Provider store={store}>
      <SafeArea>
        <AppNavigator
          onReady={NavigationService.setTopLevelNavigator}
          onStateChange={(_previous, _next, record) => dispatch(record)}
        />
      </SafeArea>
    </Provider>,
  );
  open('tabRoot');
});
afterEach(() => {
  act(() => NavigationService.dispatch(resetToTabRoot()));
});

/** What the store hears of a press on a tab, in order, but for what the opened screen asks for. */
function hearsOfPress(tab: string) {
  sent.mockClear();
  pressTab(tab);
  return sent.mock.calls
    .map(([{ type, tabName, routeName, eventProperties }]) =>
      [type, tabName ?? routeName ?? (eventProperties as RouteParams)?.tabName].join(' '),
    )
    .filter((action) => /^(POST_ANALYTICS_EVENT|SWITCH_TAB|RESET_TAB|Navigation)/.test(action));
}

test('a press opens the other tab as it was left, a second one its start', () => {
  open('paymentList');
  expect(hearsOfPress('Orders')).toEqual([
    'POST_ANALYTICS_EVENT Orders',
    'SWITCH_TAB ordersManagement',
    'Navigation/NAVIGATE orders',
  ]);
  pressTab('Profile');
  expect(route()).toBe('paymentList');
  expect(hearsOfPress('Profile')).toEqual([
    'POST_ANALYTICS_EVENT Profile',
    'RESET_TAB profile',
    'Navigation/NAVIGATE profile',
  ]);
  expect(route()).toBe('profile');
});

test('a second press on the card returns to the start of the open stack', () => {
  act(() => store.dispatch(updateTolvenarCardAddedToWallet(true)));
  open('tolvenarCardHowItWorks');
  expect(hearsOfPress('Card')).toEqual([
    'POST_ANALYTICS_EVENT Card',
    'RESET_TAB tolvenarCard',
    'Navigation/NAVIGATE tolvenarCardInStore',
  ]);
  expect(route()).toBe('tolvenarCardInStore');
});

test('a press on the rewards only opens them', () => {
  act(() => store.dispatch(setFlagDebugOverrideEnabled('app-ia-v2-enabled', true)));
  expect(hearsOfPress('Rewards')).toEqual(['Navigation/NAVIGATE loyalty']);
});

test.each([
  ['ordersManagement', true],
  ['completedOrders', false],
  ['paymentList', true],
  ['addBankAccount', false],
  ['favorites', true],
  ['tolvenarCardPINSetup', true],
  ['tolvenarCardAddToWallet', false],
])('on %s the tab bar is shown: %s', (routeName, isShown) => {
  open(routeName);
  expect(screen.queryAllByRole('tablist').some(isTabBar)).toBe(isShown);
});

test('without a profile tab the profile leads back to the shop', () => {
  open('profileStandalone');
  open('settings');
  press('button', /Profile/);
  expect(route()).toBe('profile');
  press('button', /Shop/);
  expect(route()).toBe('storeDirectory');
});

test.each([
  [{ orderPaid: false }, true],
  [{}, true],
  [{ orderPaid: true, isReportProblemButtonEnabled: true }, true],
  [{ orderPaid: true }, false],
])('an order with %o has options: %s', (params, hasOptions) => {
  open('orderMain', { title: 'ORDER # 123', ...params });
  expect(screen.getByRole('button', { name: /ORDER # 123/ })).toBeTruthy();
  expect(screen.queryByTestId('orderOptionsButtonNew') !== null).toBe(hasOptions);
});

test('the options of an order know whether it is paid', () => {
  open('orderMain', { orderPaid: true, isReportProblemButtonEnabled: true });
  press('button', 'Order options');
  expect(NavigationService.state().routes.at(-1)).toMatchObject({
    routeName: 'orderOptionsBottomSheetNew',
    params: { paid: true },
  });
});

test.each(['preApproval', 'registerAddCard'])('%s has no back button', (routeName) => {
  const navigation = { state: { routeName } } as NavigationHandle;
  expect(headerConfig(navigation).headerLeft?.({})).toBeNull();
});
