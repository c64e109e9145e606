import { NavigationService } from './NavigationService';
import {
  NAVIGATE,
  type NavigateRecord,
  RESET,
  type ResetRecord,
  type RouteParams,
} from './records';
import type { ParamsArgument, ParamsOf, RouteName } from './routes';

// Ready-made records for `NavigationService.dispatch`. Nothing here moves the app by itself.

/** Sent to the store when the tab that is already in front is pressed. */
export const RESET_TAB = 'RESET_TAB';
/** Sent to the store when another tab is pressed. */
export const SWITCH_TAB = 'SWITCH_TAB';

/** For a name that the type check can't know: one from the state, or from outside once it is checked. Else `navigate`. */
export const toRouteNamed = (routeName: string, params?: RouteParams): NavigateRecord => ({
  type: NAVIGATE,
  routeName,
  params,
});

/** Without a key of its own. */
export const plain = <Route extends RouteName>(
  routeName: Route,
  ...[params]: ParamsArgument<Route>
): NavigateRecord => toRouteNamed(routeName, params);

export const navigate = <Route extends RouteName>(
  routeName: Route,
  ...params: ParamsArgument<Route>
): NavigateRecord => ({ ...plain(routeName, ...params), key: routeName });

export function showModal<Route extends RouteName>(
  routeName: Route,
  ...params: ParamsArgument<Route>
): NavigateRecord {
  const record = navigate(routeName, ...params);
  return { ...record, params: { ...record.params, mode: 'modal' } };
}

/** The navigator under the route performs `action` once it is open. */
export const inside = (routeName: RouteName, action?: NavigateRecord): NavigateRecord => ({
  type: NAVIGATE,
  routeName,
  action,
});

/** Plain routes, each inside the one before. */
const nested = (routeName: RouteName, ...[next, ...rest]: RouteName[]): NavigateRecord =>
  inside(routeName, next && nested(next, ...rest));

export const navigateToLoginSettings = () => navigate('settings');
export const navigateToPaymentMethods = navigate('paymentList');
export const navigateToUpdateProfile = navigate('updateProfile');
export const navigateToPaymentAuthorization = () => navigate('paymentAuthorization');
export const navigateToCardAddressSearch = () => navigate('addCardAddressSearch');
export const navigateToCardAddressManual = () => navigate('addCardAddressManual');
export const navigateToOrdersAddressSearch = () => navigate('ordersAddressSearch');
export const navigateToOrdersAddressManual = () => navigate('ordersAddressManual');
export const navigateToPreApprovalCardList = () => navigate('preApprovalPaymentList');
export const navigateToTolvenarCardSettings = () => navigate('tolvenarCardSettings');
export const navigateToTolvenarCardPaymentList = () => navigate('tolvenarCardPaymentList');
export const navigateToInStoreLocationsModal = () => navigate('storeLocationsModal');

export const navigateToRedemptionSuccess = (orderId?: string) =>
  navigate('preApprovalRedemptionSuccessModal', { orderId });
export const showScanModal = () => showModal('qrCodeScanModal');
export const showPaymentCalculatorModal = (
  repaymentContract: ParamsOf<'paymentCalculatorModal'>['repaymentContract'],
  useTolvenarCardPreApproval = false,
) => showModal('paymentCalculatorModal', { repaymentContract, useTolvenarCardPreApproval });
/** The table has no such route: it opens nothing. */
const toMissingModal = (routeName: string, params?: RouteParams): NavigateRecord => ({
  ...toRouteNamed(routeName, { ...params, mode: 'modal' }),
  key: routeName,
});
export const showIdCheckSuccess = () => toMissingModal('verificationSuccess');
export const showIdCheckTerms = (onContinue: () => void) =>
  showModal('idCheckTermsModal', { onContinue });
export const showIdCheckModal = () => plain('idCheckModal');
export const showIdCheckAu = (softComplete = false, toHard = false) =>
  plain('auIdCheck', { softComplete, toHard });
export const showVerifyAddress = () => plain('idCheckVerifyAddress');
export const showBiometricCheck = () => navigate('idCheckBiometric');
export const showLicenceHelp = (stateCode: string) => showModal('licenceHelpModal', { stateCode });
export const showMedicareHelp = () => showModal('medicareHelpModal');
export const showCountrySearch = () => plain('countrySearch');
export const showQrCodeHelp = () => showModal('qrCodeHelpModal');
export const showAvailableToSpendModal = () => showModal('availableToSpendModal');
export const showOnboardingModel = () => showModal('onboarding');
export const showPurchaseReturnModal = () => showModal('tolvenarCardReturnOrderModal');
export const showProfileTutorialModal = ({
  showFirstPage,
  forcedShow,
}: {
  showFirstPage?: boolean;
  forcedShow?: boolean;
} = {}) =>
  toMissingModal('profileTutorialModal', { showFirstPage, forcedShow, isFullScreen: true });
export const showStoreLocationsModal = () => showModal('storeLocationsModal');
export const showDeviceContactlessIncompatible = () => plain('tolvenarCardIncompatible');

/** The last one comes to lie on top. */
const reset = (...actions: NavigateRecord[]): ResetRecord => ({
  type: RESET,
  index: actions.length - 1,
  actions,
});
const resetRoot = (...actions: NavigateRecord[]) => ({ ...reset(...actions), key: null });

export const resetToAppLoad = () => resetRoot(navigate('appLoad'));
export const resetToLaunch = () => resetRoot(navigate('launch'));
export const resetToPinLogin = (params?: ParamsOf<'pinCodeLogin'>) =>
  resetRoot(navigate('launch'), navigate('pinCodeLogin', params));
export const resetToTabRoot = () => resetRoot(navigate('tabRoot'));
export const resetToFavorites = () => reset(nested('tabRoot', 'stores', 'favorites'));
export const navigateToTolvenarCard = () => reset(nested('tabRoot', 'walletTab'));
export const navigateToShop = () => reset(nested('tabRoot', 'stores'));
export const navigateToOrders = () => reset(nested('tabRoot', 'orders'));
export const navigateToPurchaseDeclineWebView = (reason: unknown) =>
  reset(
    nested('tabRoot', 'walletTab', 'tolvenarCardAvailableStack'),
    plain('purchaseDeclineWebView', { reason }),
  );

/** Null for a path that names no route. */
export function resetToRoute(path: string): ResetRecord | null {
  const action = NavigationService.actionForPath(path);
  return action ? resetRoot(action) : null;
}

/** The first design's details of an order. To show an order take `openOrder` of the orders. */
export function navigateToOrder(params: ParamsOf<'orderDetail'>): NavigateRecord | undefined {
  const toTabs = NavigationService.actionForPath('tabs/orders/orderDetail');
  const toOrder = toTabs?.action?.action;
  if (toOrder) toOrder.params = params;
  return toTabs;
}

const tabIcons: Record<string, string> = {
  paymentList: 'profileTab',
  settings: 'profileTab',
  updateProfile: 'profileTab',
  profile: 'profileTab',
  tolvenarCard: 'walletTab',
  ordersManagement: 'ordersTab',
  preApprovals: 'preApprovalTab',
};

/** The tab icon that stands for a route. The fallback is no icon's name, so it lights none. */
export const getBottomTabRoute = (routeName?: string) =>
  (routeName && tabIcons[routeName]) || 'storesDirectoryTab';
