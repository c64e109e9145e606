/*
 * Ties the route names of the orders feature to the components that draw them, in one table typed
 * by `Screens`.
 */
import type { Screens } from '../base/Feature';
import { OrderDetailScreen } from './first-design/OrderDetailScreen';
import { OrderScreen } from './first-design/OrderScreen';
import { AvailableToSpendModal } from './notices/AvailableToSpendModal';
import { OrderAmountPendingBottomSheet } from './notices/OrderAmountPendingBottomSheet';
import { OrderMain } from './order-main/OrderMain';
import { PaidOrdersList } from './tab/classic/PaidOrdersList';
import { PaymentsDueContainer } from './tab/classic/PaymentsDueContainer';
import { OrdersTabRoot } from './tab/OrdersTabRoot';
import { CompletedOrdersScreen } from './tab/redesign/lists/CompletedOrdersScreen';

/**
 * The keys are what navigation asks for and may differ from the component's name:
 * `ordersManagement` draws `OrdersTabRoot`. Renaming a key breaks each caller that navigates by
 * it, such as `navigateToOrder` with `order`.
 */
export const screens: Screens = {
  availableToSpendModal: AvailableToSpendModal,
  orderAmountPendingBottomSheet: OrderAmountPendingBottomSheet,
  completedOrders: CompletedOrdersScreen,
  order: OrderScreen,
  orderDetail: OrderDetailScreen,
  orderMain: OrderMain,
  ordersManagement: OrdersTabRoot,
  paidOrders: PaidOrdersList,
  paymentsDue: PaymentsDueContainer,
};
