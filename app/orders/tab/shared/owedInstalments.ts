import { createSelector } from 'reselect';
import { byDueDate } from '../../store/orderSchedules';
import type { PaymentScheduleRecord } from '../../store/records';
import { getOwingPaymentSchedules } from '../../store/selectors';

/** All that is owed, the earliest first, those without a date last. */
export const getOwedInstalments = createSelector(getOwingPaymentSchedules, (instalments) =>
  Object.values(instalments).sort(byDueDate),
);

/** The rows of a list that offer to pay: each order's next payment, but not the second of two due on one day. */
export function findPayable(instalments: readonly PaymentScheduleRecord[]) {
  const payable = new Set<PaymentScheduleRecord>();
  instalments.forEach((instalment, place) => {
    const above = instalments[place - 1];
    const isOfferedAbove = above?.orderId === instalment.orderId && payable.has(above);
    if (instalment.nextDue && !isOfferedAbove) payable.add(instalment);
  });
  return payable;
}
