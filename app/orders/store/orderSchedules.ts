import type { Dayjs } from 'dayjs';
import type { OrderRecord, PaymentScheduleRecord } from './records';

// An order's instalments, out of the slice or what a screen took from it. `selectors.ts` has the same as selectors.

type Schedules = { paymentSchedules: Readonly<Record<string, PaymentScheduleRecord>> };
type Orders = { items: Readonly<Record<string, OrderRecord>> };

/** The earliest first, those without a date last. */
export const listOrderPaymentSchedules = ({ paymentSchedules }: Schedules, orderId: string) =>
  Object.values(paymentSchedules)
    .filter((schedule) => schedule.orderId === orderId)
    .sort(byDueDate);

/** For sorting: the earliest first, those without a date last. */
export const byDueDate = (one: PaymentScheduleRecord, other: PaymentScheduleRecord) =>
  dueTime(one) - dueTime(other) || 0;

const dueTime = ({ dueDate }: PaymentScheduleRecord) =>
  dueDate?.valueOf() ?? Number.POSITIVE_INFINITY;

/** The payment due next: nothing when there is none, null when the instalments aren't loaded. */
export function getOwingPayment(state: Schedules, orderId: string) {
  const schedules = listOrderPaymentSchedules(state, orderId);
  return schedules.length ? schedules.find(({ nextDue }) => nextDue) : null;
}

/** The number of the instalment due next: one past the last when there is none. */
export function getOwingPaymentSchedule(state: Schedules, orderId: string): number | null {
  const schedules = listOrderPaymentSchedules(state, orderId);
  if (!schedules.length) return null;
  return schedules.find(({ nextDue }) => nextDue)?.installmentOrder ?? schedules.length + 1;
}

export function getUnpaidPaymentSchedules(state: Schedules, orderId: string) {
  const schedules = listOrderPaymentSchedules(state, orderId);
  return schedules.length ? schedules.filter(({ paid }) => !paid) : null;
}

/** When an order was paid off. The selector of this name takes the store's state. */
export function getCompletionDate(
  { items, paymentSchedules }: Orders & Schedules,
  { orderId }: { orderId: string },
): Dayjs | undefined {
  const owed = items[orderId]?.orderSummary?.owed.amount;
  if (owed === undefined || owed > 0) return undefined;
  return Object.values(paymentSchedules).find(
    (schedule) => schedule.orderId === orderId && schedule.installmentOrder === 4,
  )?.events[0]?.created;
}
