import { getIsPreApprovalActive } from '../../instore/store/selectors';
import { getState } from '../workflows/dispatch';
import { NavigationService } from './NavigationService';
import type { NavigationState } from './records';
import type { RouteName } from './routes';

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
  'tolvenarCardCVV',
  'tolvenarCardBottomSheet',
] satisfies RouteName[];

/** Whether the consumer shops in a browser or pays, also beneath a step above. What waits in another tab doesn't count. */
export const isCheckingOut = (
  { routes = [] }: Partial<NavigationState> = NavigationService.state(),
): boolean =>
  routes.some(
    ({ routeName, routes: inner = [], index = 0 }) =>
      steps.includes(routeName) ||
      (routeName === 'preApproval' && getIsPreApprovalActive(getState())) ||
      isCheckingOut({ routes: routeName === 'tabRoot' ? inner.slice(index, index + 1) : inner }),
  );
