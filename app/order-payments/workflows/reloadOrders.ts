import { put, type SagaGenerator } from 'typed-redux-saga';
import * as orders from '../../orders/store/actions';

/** What an order owes has changed: lists, sums and its open screen follow. */
export function* reloadOrders(orderId: string): SagaGenerator<void> {
  yield* put(orders.listOrders());
  yield* put(orders.listOwingPaymentSchedules());
  yield* put(orders.getAmountDueSummary());
  yield* put(orders.reloadOrderPaymentSchedules(orderId));
}
