/*
 * Tells consumers what they ordered and what they owe, as pages, single orders and sums. Each
 * route takes the account from signedIn, reads its order book or one order in it, and leaves the
 * shape of the answer to a reply function, except for refund-advice, which adds a time to the
 * order and returns an empty object.
 */
import type { Call, Family } from '../Family';
import { findOrder } from '../orders/findOrder';
import { orderBooks } from '../orders/orderBooks';
import { amountDueReply, orderReply, owingReply, schedulesReply } from '../orders/replies';
import { signedIn } from '../signedIn';

const PAGE = 10;

/** What the consumer bought, and what is owed of it. */
export const orders: Family = (routes, data) => {
  const ordersOf = (c: Call) => data.get(orderBooks)(signedIn(c));
  const orderOf = (c: Call) => findOrder(data, signedIn(c), c.req.param('id'));

  routes.get('/v1/consumers/orders', (c) => {
    const lastOrderId = c.req.query('lastOrderId');
    const all = ordersOf(c);
    // Starts just after the order named: index 9 gives 10, so orders 10 to 19 follow. indexOf
    // compares by identity, so findOrder must return the very object in this list. After the last
    // order the page is empty.
    const start = lastOrderId ? all.indexOf(findOrder(data, signedIn(c), lastOrderId)) + 1 : 0;
    return c.json(all.slice(start, start + PAGE).map((order) => orderReply(signedIn(c), order)));
  });
  routes.get('/v1/consumers/orders/:id', (c) => c.json(orderReply(signedIn(c), orderOf(c))));
  routes.get('/v1/consumers/orders/:id/payment-schedules', (c) =>
    c.json(schedulesReply(signedIn(c), orderOf(c))),
  );
  routes.get('/v1/consumers/payment-schedules/owing', (c) =>
    c.json(owingReply(signedIn(c), ordersOf(c))),
  );
  routes.get('/v1/consumers/amount-due-summary', (c) =>
    c.json(amountDueReply(signedIn(c), ordersOf(c))),
  );
  routes.post('/v1/consumers/orders/:id/refund-advice', (c) => {
    orderOf(c).refundAdvices.push(new Date().toISOString());
    return c.json({});
  });
};
