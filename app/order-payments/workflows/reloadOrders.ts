import * as orders from '../../orders/store/actions';
import { readAnew } from '../../services/workflows/readAnew';

/** What an order owes has changed: lists, sums and its open screen follow. */
export const readOrdersAnew = (orderId: string) => [
  orders.listOrders(),
  orders.listOwingPaymentSchedules(),
  orders.getAmountDueSummary(),
  orders.reloadOrderPaymentSchedules(orderId),
];

export const reloadOrders = (orderId: string) => readAnew(readOrdersAnew(orderId));
