import { put, type SagaGenerator } from 'typed-redux-saga';
import * as orders from '../../orders/store/actions';

/** What an order owes has changed: lists, sums and its open screen follow. */
export const readOrdersAnew = (orderId: string) => [
  orders.listOrders(),
  orders.listOwingPaymentSchedules(),
  orders.getAmountDueSummary(),
  orders.reloadOrderPaymentSchedules(orderId),
];

export function* reloadOrders(orderId: string): SagaGenerator<void> {
  for (const reading of readOrdersAnew(orderId)) yield* put(reading);
}
