/*
 * Offers later due dates for an instalment and moves it to the one chosen. Both consumer routes go
 * through offerFor(), which finds the order by the instalment's id, refuses what may not move and
 * works out the days. The change is therefore checked against freshly computed days, not against
 * what was offered before. The control routes limit the next offer to one date and read an order's
 * due dates.
 */
import dayjs from 'dayjs';
import { z } from 'zod';
import { accountNamed } from '../accounts';
import type { Call, Family } from '../Family';
import { findOrder } from '../orders/findOrder';
import { balanceOf, isOwed } from '../orders/ledger';
import { orderBooks } from '../orders/orderBooks';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

/**
 * Holds order ids, not instalment ids: one move uses up the whole order's chance.
 */
const changes = () => ({ movedOrders: new Set<string>(), offersOneDate: false });

/** Once for each order, the second or third instalment may be moved towards the one after it. */
export const rescheduling: Family = (routes, data) => {
  function offerFor(c: Call) {
    const account = signedIn(c);
    const id = c.req.param('id');
    const order =
      data
        .get(orderBooks)(account)
        .find(({ instalments }) => instalments.some((each) => each.id === id)) ??
      refuse('not_found', 404);
    const place = order.instalments.findIndex((each) => each.id === id);
    // The instalment and its follower; `next` is undefined for the last one.
    const [instalment, next] = order.instalments.slice(place);

    if (!instalment?.dueDate || !isOwed(instalment)) refuse('precondition_failed', 412);
    if (account.status === 'HARDSHIP' || account.status === 'PAYMENT_ARRANGEMENT') {
      refuse('change_payment_schedule_account_hardship');
    }
    if (balanceOf(instalment).isOverdue) refuse('change_payment_schedule_payment_overdue');
    // The first may not move, and the last has no later date to move towards. Of four instalments,
    // that leaves the second and third.
    if (place === 0 || !next?.dueDate) refuse('change_payment_schedule_restricted_payments');
    if (data.get(changes).movedOrders.has(order.id)) {
      refuse('change_payment_schedule_max_changes_on_order');
    }
    return { order, instalment, days: daysBetween(instalment.dueDate, next.dueDate) };
  }

  routes.get('/v1/consumers/payment-schedules/:id/change', (c) => {
    const { days } = offerFor(c);
    const newPaymentDateOptions = data.get(changes).offersOneDate ? days.slice(0, 1) : days;
    // Used up by one offer. A request that offerFor() refuses doesn't get here and leaves it set.
    data.get(changes).offersOneDate = false;
    return c.json({ newPaymentDateOptions });
  });

  routes.post('/v1/consumers/payment-schedules/:id/change', async (c) => {
    const { newPaymentDate } = await readBody(c, z.object({ newPaymentDate: z.string() }));
    const { order, instalment, days } = offerFor(c);
    if (!days.includes(newPaymentDate)) refuse('invalid_payment_date');
    instalment.dueDate = newPaymentDate;
    data.get(changes).movedOrders.add(order.id);
    return c.json({});
  });

  routes.post('/control/after-sales/one-date', (c) => {
    data.get(changes).offersOneDate = true;
    return c.json({});
  });
  routes.get('/control/after-sales/due-dates', (c) => {
    const { consumer = '', orderId } = c.req.query();
    const { instalments } = findOrder(data, accountNamed(data, consumer), orderId);
    return c.json(instalments.map(({ dueDate }) => dueDate));
  });
};

/** Three where there is room for them. They come in no order: the app sorts them. */
function daysBetween(first: string, last: string) {
  const gap = dayjs(last).diff(first, 'day');
  // A half, three quarters and a quarter of the gap, rounded down. 14 days give 7, 10 and 3; 2
  // days give 1, 1 and 0, of which the set and the filter leave 1. A gap of one day leaves
  // nothing. The half comes first, so it is what a single-date offer shows.
  const steps = new Set([2, 3, 1].map((quarters) => Math.floor((gap * quarters) / 4)));
  return [...steps]
    .filter((days) => days > 0)
    .map((days) => dayjs(first).add(days, 'day').format('YYYY-MM-DD'));
}
