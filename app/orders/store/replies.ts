import {
  fetchedIdsFromResponse,
  scanAndConvertFields,
  stateFromResponse,
  stateFromSingleResponse,
} from '../../base/responseNormalizers';
import { deriveScheduleFlags, type SentSchedule } from './deriveScheduleFlags';
import type { OrderAction } from './OrderAction';
import type { Money, OrderRecord, PaymentPeriodTotal, PaymentScheduleRecord } from './records';
import type { OrderState } from './state';

// What each reply changes in the slice. A reply without a body is an empty record.

interface SchedulesReply {
  orders?: unknown;
  paymentSchedules?: unknown;
}
interface SummaryReply {
  overdue?: boolean;
  total?: Money;
  paymentPeriods?: PaymentPeriodTotal[];
}

const recordsIn = <Sent extends { id: string }>(reply: unknown) =>
  [reply].flat().filter((record): record is Sent => Boolean((record as Sent | undefined)?.id));

interface SentOrder {
  id: string;
  merchantInfo?: { name?: unknown } | null;
  orderPayment?: { expiry?: unknown } | null;
  orderSummary?: { owed?: Money | null } | null;
}

const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** What screens build on is there whole or not at all. */
const ordersIn = (reply: unknown) =>
  recordsIn<SentOrder>(reply).map(({ merchantInfo, orderSummary, ...order }) => ({
    ...order,
    ...(order.orderPayment && {
      orderPayment: { ...order.orderPayment, expiry: asText(order.orderPayment.expiry) },
    }),
    ...(merchantInfo && {
      merchantInfo: { ...merchantInfo, name: asText(merchantInfo.name) },
    }),
    ...(orderSummary?.owed && { orderSummary }),
  }));

export function listed(
  state: OrderState,
  { data, pagination, lastOrderId }: OrderAction,
): Partial<OrderState> {
  const known = merged(state, data);
  // The list began anew while this page was on its way: put behind it, it would leave a gap.
  if (lastOrderId && lastOrderId !== state.fetchedIds.at(-1)) return known;
  const page = recordsIn(data);
  return {
    ...known,
    ...fetchedIdsFromResponse(page, state.fetchedIds, pagination),
    isFetchingEnabled: page.length > 0 || !pagination,
  };
}

/** The orders that are known, with those of a reply merged in. */
export function merged({ items }: OrderState, reply: unknown) {
  const orders = ordersIn(reply);
  const known = { ...items };
  // A payment method is replaced whole: a bank account must not keep the brand of the card before it.
  for (const { id, orderPayment } of orders) {
    if (orderPayment && known[id]) known[id] = { ...known[id], orderPayment: undefined };
  }
  return stateFromResponse<OrderRecord>(orders, known);
}

/** An order that was just bought takes the place of one with its id. */
export const redeemed = ({ items }: OrderState, order: unknown) => ({
  items: { ...items, ...stateFromSingleResponse<OrderRecord>(ordersIn(order)) },
});

export function schedulesReceived(state: OrderState, { data }: OrderAction): Partial<OrderState> {
  const { orders, paymentSchedules } = data as SchedulesReply;
  const [order] = recordsIn(orders);
  return {
    ...merged(state, orders),
    ...stateFromResponse<PaymentScheduleRecord, 'paymentSchedules'>(
      deriveScheduleFlags(recordsIn<SentSchedule>(paymentSchedules)),
      state.paymentSchedules,
      'id',
      'paymentSchedules',
    ),
    // A late reply for an order that was left must not become the one on the screen.
    ...(order?.id === state.requestedOrderId && { currentOrderId: order.id }),
  };
}

export function owingReceived(state: OrderState, { data }: OrderAction): Partial<OrderState> {
  const { orders, paymentSchedules } = data as SchedulesReply;
  return {
    ...merged(state, orders),
    owingPaymentSchedules: stateFromSingleResponse<PaymentScheduleRecord>(
      deriveScheduleFlags(recordsIn<SentSchedule>(paymentSchedules)),
    ),
  };
}

export function summaryReceived({ data }: OrderAction): Partial<OrderState> {
  const { overdue, total, paymentPeriods } = data as SummaryReply;
  return {
    overdue: overdue === true,
    totalOwed: total ? scanAndConvertFields<Money>(total) : null,
    paymentSummary: stateFromSingleResponse<PaymentPeriodTotal>(paymentPeriods, 'period'),
  };
}
