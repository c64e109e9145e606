import { expect, test } from 'vitest';
import { recordTo } from '../../../../tests/goTo';
import * as actions from '../../../base/navigation/navigationActions';
import { BACK, type NavigationRecord, REPLACE } from '../../../base/navigation/records';
import type { NavigatorTable } from '../../../base/navigation/table';
import { rootStack } from '../routes/rootStack';
import { begin, change, isNavigator, type Level, type OpenRoute } from './state';

const back = (key?: string): NavigationRecord => ({ type: BACK, key });
const replace = (routeName: string): NavigationRecord => ({ type: REPLACE, routeName });
const launched: Level = begin(rootStack);
const after = (state: Level, ...records: NavigationRecord[]) =>
  records.reduce((now, record) => change(rootStack, now, record) ?? now, state);
const signedIn = after(launched, actions.resetToTabRoot());
const goTo = (...names: string[]) => after(signedIn, ...names.map((name) => recordTo(name)));

/** What is open, bottom first; of tabs only the one in front. */
function show(level: Level, table: NavigatorTable = rootStack): string {
  const routes =
    table.kind === 'tabs' ? level.routes.slice(level.index, level.index + 1) : level.routes;
  return routes
    .map((route) => {
      const inner = table.routes.find(({ name }) => name === route.routeName)?.navigator;
      return inner && isNavigator(route)
        ? `${route.routeName}(${show(route, inner)})`
        : route.routeName;
    })
    .join(' > ');
}

const shop = 'tabRoot(stores(storesNavigator(storeDirectory)))';
const cardLoading = 'tabRoot(walletTab(tolvenarCardLoading))';

test.each<[string, NavigationRecord]>([
  ['tabRoot(profileTab(profile > settings))', actions.navigateToLoginSettings()],
  ['tabRoot(profileTab(profile > paymentList))', actions.navigateToPaymentMethods],
  ['tabRoot(profileTab(profile > updateProfile))', actions.navigateToUpdateProfile],
  [
    'tabRoot(preApprovals(preApproval > paymentAuthorization))',
    actions.navigateToPaymentAuthorization(),
  ],
  [
    'tabRoot(orders(ordersManagement > ordersAddressSearch))',
    actions.navigateToOrdersAddressSearch(),
  ],
  [
    'tabRoot(orders(ordersManagement > ordersAddressManual))',
    actions.navigateToOrdersAddressManual(),
  ],
  [
    'tabRoot(preApprovals(preApproval > preApprovalPaymentList))',
    actions.navigateToPreApprovalCardList(),
  ],
  ['tabRoot(profileTab(profile > tolvenarCardSettings))', actions.navigateToTolvenarCardSettings()],
  [
    'tabRoot(walletTab(tolvenarCardAvailableStack(tolvenarCardInStore > tolvenarCardPaymentList)))',
    actions.navigateToTolvenarCardPaymentList(),
  ],
  [`${shop} > storeLocationsModal`, actions.navigateToInStoreLocationsModal()],
  [`${shop} > qrCodeScanModal`, actions.showScanModal()],
  [`${shop} > paymentCalculatorModal`, actions.showPaymentCalculatorModal({})],
  [shop, actions.showIdCheckSuccess()],
  [`${shop} > idCheckTermsModal`, actions.showIdCheckTerms(() => {})],
  [`${shop} > idCheckModal`, actions.showIdCheckModal()],
  [`${shop} > auIdCheck`, actions.showIdCheckAu()],
  [`${shop} > idCheckVerifyAddress`, actions.showVerifyAddress()],
  [`${shop} > idCheckBiometric(biometricContainer)`, actions.showBiometricCheck()],
  [`${shop} > licenceHelpModal`, actions.showLicenceHelp('NSW')],
  [`${shop} > medicareHelpModal`, actions.showMedicareHelp()],
  [`${shop} > countrySearch`, actions.showCountrySearch()],
  [`${shop} > qrCodeHelpModal`, actions.showQrCodeHelp()],
  [`${shop} > availableToSpendModal`, actions.showAvailableToSpendModal()],
  [`${shop} > onboarding`, actions.showOnboardingModel()],
  [`${shop} > tolvenarCardReturnOrderModal`, actions.showPurchaseReturnModal()],
  [shop, actions.showProfileTutorialModal()],
  [`${shop} > storeLocationsModal`, actions.showStoreLocationsModal()],
  ['tabRoot(walletTab(tolvenarCardIncompatible))', actions.showDeviceContactlessIncompatible()],
  ['appLoad', actions.resetToAppLoad()],
  ['launch(launchRoot)', actions.resetToLaunch()],
  ['launch(launchRoot) > pinCodeLogin', actions.resetToPinLogin()],
  [shop, actions.resetToTabRoot()],
  ['tabRoot(stores(storesNavigator(storeDirectory) > favorites))', actions.resetToFavorites()],
  [cardLoading, actions.navigateToTolvenarCard()],
  [shop, actions.navigateToShop()],
  ['tabRoot(orders(ordersManagement))', actions.navigateToOrders()],
  [
    'tabRoot(walletTab(tolvenarCardAvailableStack(tolvenarCardInStore))) > purchaseDeclineWebView',
    actions.navigateToPurchaseDeclineWebView('reason'),
  ],
])('from the shop to %s', (next, record) => {
  expect(show(after(signedIn, record))).toBe(next);
});

const order = 'tabRoot(orders(ordersManagement > orderMain))';
const tutorial = 'tabRoot(walletTab(tolvenarCardUnavailableStack(tolvenarCardTutorial)))';

test.each<[string, Level, NavigationRecord, string]>([
  [
    'a route that is open is returned to',
    goTo('orderMain', 'orderPaymentMain', 'customPaymentBottomSheet'),
    recordTo('orderMain'),
    order,
  ],
  ['a tab is shown as it was left', goTo('orderMain', 'stores'), recordTo('orders'), order],
  [
    'the branch in front is asked first',
    goTo('settings'),
    recordTo('loyalty'),
    'tabRoot(profileTab(profile > settings > loyalty))',
  ],
  [
    'so the address is searched where the card is added',
    goTo('addCard'),
    actions.navigateToCardAddressSearch(),
    'tabRoot(profileTab(profile > addCard > addCardAddressSearch))',
  ],
  [
    'or typed there',
    goTo('tolvenarCardAddNewCard'),
    actions.navigateToCardAddressManual(),
    'tabRoot(walletTab(tolvenarCardAvailableStack(tolvenarCardInStore > tolvenarCardAddNewCard > addCardAddressManual)))',
  ],
  [
    'then what lies beneath, the uppermost first',
    goTo('profileStandalone', 'selectPaymentMethodBottomSheet'),
    recordTo('addCard'),
    `${shop} > profileStandalone(profile > addCard)`,
  ],
  ['and the rest last', goTo('profileStandalone', 'addCard'), recordTo('stores'), shop],
  [
    'a stack begins with its first page',
    launched,
    recordTo('login'),
    'appLoad > launch(launchRoot > login)',
  ],
  [
    'but for the one that has none',
    goTo('searchContainer'),
    recordTo('searchGridContainerModal'),
    'tabRoot(stores(storesNavigator(storeDirectory > searchContainer) > shopModalStack(searchGridContainerModal)))',
  ],
  ['back is one step', goTo('orderMain', 'orderPaymentMain'), back(), order],
  ['back closes a sheet first', goTo('orderMain', 'orderOptionsBottomSheet'), back(), order],
  ['back leads to no other tab', goTo('orders'), back(), 'tabRoot(orders(ordersManagement))'],
  ['nor from one state of the card to another', goTo('tolvenarCardTutorial'), back(), tutorial],
  [
    'a named route is left with all above it',
    goTo('orderMain', 'orderPaymentMain', 'orderChangePreferredCardNew'),
    back('orderPaymentMain'),
    order,
  ],
  [
    'the first page of a stack takes the stack along',
    goTo('settings', 'categoriesMenu'),
    back('categoriesMenuRoot'),
    'tabRoot(profileTab(profile > settings))',
  ],
  ['a route that is gone is not left', goTo('orderMain'), back('orderPaymentMain'), order],
  [
    'a state of the card that was left starts anew',
    goTo('tolvenarCardAddToWallet', 'tolvenarCardTryAgainError'),
    recordTo('tolvenarCardUnavailableStack'),
    tutorial,
  ],
  [
    'a route takes the place of the one in front',
    goTo('addBankAccount'),
    replace('bankAccountErrorAddBank'),
    'tabRoot(profileTab(profile > bankAccountErrorAddBank))',
  ],
  [
    'once',
    goTo('ghostCardBrowser', 'ghostCardHelpScreen'),
    replace('ghostCardBrowser'),
    `${shop} > ghostCardBrowser`,
  ],
  ['but only within its stack', goTo('orderMain'), replace('bankAccountErrorAddBank'), order],
])('%s', (_rule, state, record, next) => {
  expect(show(after(state, record))).toBe(next);
});

const front = (level: Level): OpenRoute | undefined => {
  const route = level.routes[level.index];
  return isNavigator(route) ? front(route) : route;
};

test('new parameters lie over the old ones, and these over those of the table', () => {
  const first = after(signedIn, recordTo('paymentList', { title: 'Cards', from: 'profile' }));
  const again = after(first, recordTo('updateProfile'), recordTo('paymentList', { from: 'order' }));
  expect(front(again)?.params).toEqual({ saveOnSelect: true, title: 'Cards', from: 'order' });
});

test('a screen goes on while its route is open, and starts anew afterwards', () => {
  const id = (state: Level) => front(state)?.id;
  const opened = goTo('orderMain');
  expect(id(after(opened, recordTo('orderPaymentMain'), back()))).toBe(id(opened));
  expect(id(after(opened, back(), recordTo('orderMain')))).not.toBe(id(opened));
  expect(id(after(signedIn, actions.resetToTabRoot()))).not.toBe(id(signedIn));
  expect(id(after(launched, actions.resetToAppLoad()))).toBe(id(launched));
});

test('what changes nothing gives the same state', () => {
  const opened = goTo('orderMain');
  expect(change(rootStack, opened, recordTo('orderMain'))).toBe(opened);
});

test('what opens while an iPhone covers the app leads back to what was covered', () => {
  const opened = after(goTo('refundDetails'), recordTo('splashScreen'), recordTo('countrySearch'));
  expect(show(after(opened, back()))).toBe(show(goTo('refundDetails')));
});
