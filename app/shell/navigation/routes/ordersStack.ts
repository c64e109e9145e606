import type { NavigationHandle, StackOptions, StackTable } from '../../../base/navigation/table';
import { headerConfig, returnToTop } from '../../../ui/header/header';
import { orderMainOptionsHeader, orderOptionsHeader } from './orderOptionsHeaders';
import { backTo, noBackButton, noBackTitle, noHeader, pushed, titleOnBack } from './presentations';

const closeBesideBack = (navigation: NavigationHandle): StackOptions => ({
  headerRight: returnToTop(navigation),
});
const closeOnly = (navigation: NavigationHandle): StackOptions => ({
  ...closeBesideBack(navigation),
  ...noBackButton,
});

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
    { name: 'selectReason' },
    { name: 'merchantContact' },
    { name: 'uploadContainer' },
    { name: 'describeProblem' },
    { name: 'reportResult' },
    { name: 'reportFailure' },
    { name: 'returnOrder' },
    { name: 'returnByMail' },
    { name: 'returnResult', options: noBackButton },
    { name: 'returnDetails' },
    { name: 'returnInStore' },
    { name: 'returnInStoreConfirmation', options: noBackButton },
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
