/*
 * Records that a consumer returns an order and moves its next payment back. The outcome comes from
 * the queue that the keep-date route fills or, when that is empty, from pushNextPayment(), which
 * changes the order's own instalments. The same outcome is stored with the notice and sent to the
 * app, so the control list shows what the consumer was told.
 */
import dayjs from 'dayjs';
import { z } from 'zod';
import type { Family } from '../Family';
import { dayAfter } from '../orders/days';
import { findOrder } from '../orders/findOrder';
import { balanceOf, isOwed, type Order } from '../orders/ledger';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';
import { type NoPushReason, noPushReasons, type ReturnNotice } from './afterSalesControl';

/**
 * Both fields are optional: an empty object means that no date moved and no reason is given.
 */
type Outcome = Pick<ReturnNotice, 'updatedScheduleDueDate' | 'returnNotifyNoUpdatePushDateReason'>;

const notices = (): ReturnNotice[] => [];
/** What the next notices are answered with, whatever their orders are like. */
const provoked = (): Outcome[] => [];

const notice = z.object({
  orderReturned: z.boolean(),
  returnDate: z.iso.date().or(z.literal('')),
  returnReason: z.enum([
    'PRODUCT_NOT_AS_DESCRIBED',
    'PRODUCT_NEVER_ARRIVED',
    'PRODUCT_WAS_FAULTY',
    'CHANGE_OF_MIND',
    'OTHER',
  ]),
});

/** A return gives the shop two weeks before the next payment is due. */
export const returns: Family = (routes, data) => {
  routes.post('/v1/consumers/orders/:id/notify-return', async (c) => {
    const order = findOrder(data, signedIn(c), c.req.param('id'));
    const told = await readBody(c, notice);
    // Has to come before the outcome is worked out: a second notice would otherwise push the
    // payments by two more weeks.
    if (data.get(notices).some(({ orderId }) => orderId === order.id)) {
      refuse('precondition_failed', 412, 'You have already told us about a return of this order.');
    }
    // The queue is shared by all accounts, and its oldest entry goes first. An order answered from
    // it keeps its dates.
    const outcome = data.get(provoked).shift() ?? pushNextPayment(order);
    data.get(notices).push({ orderId: order.id, ...told, ...outcome });
    return c.json(outcome);
  });

  routes.get('/control/after-sales/notices', (c) => c.json(data.get(notices)));
  routes.post('/control/after-sales/keep-date', async (c) => {
    const { reason } = await readBody(c, z.object({ reason: z.enum(noPushReasons).nullable() }));
    data.get(provoked).push(reason ? because(reason) : {});
    return c.json({});
  });
};

const because = (reason: NoPushReason): Outcome => ({ returnNotifyNoUpdatePushDateReason: reason });

/**
 * The first reason that fits wins, so a gift card order is named as such even when it is paid off
 * or overdue.
 */
function pushNextPayment({ details, instalments }: Order): Outcome {
  const next = instalments.find(isOwed);
  if ('isGiftCard' in details) return because('GIFT_OR_TRAVEL_CARD');
  if (!next) return because('ORDER_PAID_OFF');
  if (instalments.some((each) => balanceOf(each).isOverdue)) return because('OVERDUE_PAYMENT');
  if (!next.dueDate) return {};
  if (next.dueDate <= dayAfter(Date.now(), 1)) return because('UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE');
  // If the next payment is due on the 1st, it moves to the 15th. Another owed on the 8th goes to
  // the 15th as well, while one owed on the 29th stays.
  const day = dayjs(next.dueDate).add(2, 'week').format('YYYY-MM-DD');
  // It stays the next one: a later instalment that it would overtake goes along.
  for (const owed of instalments.filter(isOwed)) {
    if (owed.dueDate && owed.dueDate < day) owed.dueDate = day;
  }
  return { updatedScheduleDueDate: day };
}
