import { NavigationService } from '../../../base/navigation/NavigationService';
import type { NavigationState } from '../../../base/navigation/records';
import type { RouteName } from '../../../base/navigation/routes';
import { getState } from '../../../base/workflows/dispatch';
import { shopTabs } from '../../../instore/isInShopTab';
import { CREATE_PRE_APPROVAL_FLOW_REQUEST } from '../../../instore/store/actions';
import { getIsPreApprovalActive } from '../../../instore/store/selectors';
import { IsLoading } from '../../loading/isLoading';

const steps: readonly string[] = [
  'inAppBrowser',
  'ghostCardBrowser',
  'portalRedirectWebView',
  'orderPayment',
  'orderPaymentMain',
  'orderInstallmentPayment',
  'customPaymentBottomSheet',
  'barcodeZoom',
  'qrCodeScanModal',
  'paymentAuthorization',
  'cardScan',
  'cardScanResult',
  'tolvenarCardCVV',
  'tolvenarCardBottomSheet',
  // How it ended is read before anything else.
  'preApprovalRedemptionSuccessModal',
  'preApprovalRedemptionFailureModal',
  'tolvenarCardPreApprovalSuccessModal',
] satisfies RouteName[];

/** At the till, from the press on, while the card's security code is asked for, and as long as it can be paid. */
const isAtTill = (state: StoreState) =>
  IsLoading(state, CREATE_PRE_APPROVAL_FLOW_REQUEST) || getIsPreApprovalActive(state);

/** Whether the consumer shops in a browser or pays, also beneath a step above. What waits in another tab doesn't count. */
export const isCheckingOut = (
  { routes = [] }: Partial<NavigationState> = NavigationService.state(),
): boolean =>
  routes.some(
    ({ routeName, routes: inner = [], index = 0 }) =>
      steps.includes(routeName) ||
      (shopTabs.includes(routeName) && isAtTill(getState())) ||
      isCheckingOut({ routes: routeName === 'tabRoot' ? inner.slice(index, index + 1) : inner }),
  );
