import type { NavigationHandle, StackOptions, StackTable } from '../../../base/navigation/table';
import { orderUtils } from '../../../orders/store/orderUtils';
import { headerConfig, returnToTop } from '../../../ui/header/header';
import { orderMainOptionsHeader, orderOptionsHeader } from './orderOptionsHeaders';
import {
  backTo,
  noBackButton,
  noBackTitle,
  noHeader,
  pushed,
  textOnBack,
  titleOnBack,
} from './presentations';

const closeBesideBack = (navigation: NavigationHandle): StackOptions => ({
  headerRight: returnToTop(navigation),
});
const closeOnly = (navigation: NavigationHandle): StackOptions => ({
  ...closeBesideBack(navigation),
  ...noBackButton,
});

/** The title of the route's `order` stands beside the back arrow. */
const orderOnBack = (navigation: NavigationHandle): StackOptions =>
  textOnBack(navigation, orderUtils.title(navigation.state.params?.order));
const returnStep = (navigation: NavigationHandle): StackOptions =>
  navigation.state.params?.isOrderRedesignEnabled ? orderOnBack(navigation) : {};

export const ordersStack = {
  kind: 'stack',
  defaults: (navigation) => ({ ...pushed, ...headerConfig(navigation) }),
  routes: [
    { name: 'ordersManagement', options: noHeader },
    { name: 'ordersAddressSearch', screen: 'addCardAddressSearch' },
    { name: 'ordersAddressManual', screen: 'addCardAddressManual' },
    { name: 'paymentsDue' },
    { name: 'completedOrders', options: backTo('tabBar.orders') },
    { name: 'orderPayment', hasParamInputs: true, options: noBackTitle },
    { name: 'orderPaymentMain', hasParamInputs: true, options: titleOnBack },
    { name: 'orderChangePreferredCard', hasParamInputs: true, options: noBackTitle },
    { name: 'orderChangePreferredCardNew', hasParamInputs: true, options: titleOnBack },
    { name: 'orderInstallmentPayment', hasParamInputs: true, options: titleOnBack },
    { name: 'refundsOrphanRefund', options: closeOnly },
    { name: 'refundsOrphanOrder', hasParamInputs: true, options: closeBesideBack },
    { name: 'refundsOrphanResult', hasParamInputs: true, options: closeOnly },
    { name: 'order', path: 'order', hasParamInputs: true, options: orderOptionsHeader },
    { name: 'orderMain', path: 'orderMain', options: orderMainOptionsHeader },
    { name: 'orderDetail', path: 'orderDetail', hasParamInputs: true, options: noBackTitle },
    { name: 'paidOrders' },
    { name: 'selectReason', hasParamInputs: true, options: orderOnBack },
    {
      name: 'merchantContact',
      hasParamInputs: true,
      options: backTo('orders.reportProblem.reason'),
    },
    {
      name: 'uploadContainer',
      hasParamInputs: true,
      options: backTo('orders.reportProblem.merchantContact'),
    },
    {
      name: 'describeProblem',
      hasParamInputs: true,
      options: backTo('orders.reportProblem.receipts'),
    },
    { name: 'reportResult', hasParamInputs: true, options: noBackButton },
    {
      name: 'reportFailure',
      hasParamInputs: true,
      options: backTo('orders.reportProblem.receipts'),
    },
    { name: 'returnOrder', hasParamInputs: true, options: returnStep },
    { name: 'returnByMail', hasParamInputs: true, options: returnStep },
    { name: 'returnResult', hasParamInputs: true, options: noBackButton },
    { name: 'returnDetails', hasParamInputs: true, options: returnStep },
    { name: 'returnInStore', hasParamInputs: true, options: returnStep },
    { name: 'returnInStoreConfirmation', hasParamInputs: true, options: noBackButton },
    {
      name: 'paymentReschedulingUnavailableNew',
      path: 'paymentReschedulingUnavailableNew',
      options: titleOnBack,
    },
    {
      name: 'paymentReschedulerNew',
      path: 'paymentReschedulerNew',
      hasParamInputs: true,
      options: titleOnBack,
    },
  ],
} as const satisfies StackTable;
