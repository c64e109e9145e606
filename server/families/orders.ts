import type { Call, Family } from '../Family';
import { orderBooks } from '../orders/orderBooks';
import { amountDueReply, orderReply, owingReply, schedulesReply } from '../orders/replies';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

const PAGE = 10;

/** What the consumer bought, and what is owed of it. */
export const orders: Family = (routes, data) => {
  const ordersOf = (c: Call) => data.get(orderBooks)(signedIn(c));
  const findOrder = (c: Call, id = c.req.param('id')) =>
    ordersOf(c).find((order) => order.id === id) ?? refuse('not_found', 404);

  routes.get('/v1/consumers/orders', (c) => {
    const lastOrderId = c.req.query('lastOrderId');
    const all = ordersOf(c);
    const start = lastOrderId ? all.indexOf(findOrder(c, lastOrderId)) + 1 : 0;
    return c.json(all.slice(start, start + PAGE).map((order) => orderReply(signedIn(c), order)));
  });
  routes.get('/v1/consumers/orders/:id', (c) => c.json(orderReply(signedIn(c), findOrder(c))));
  routes.get('/v1/consumers/orders/:id/payment-schedules', (c) =>
    c.json(schedulesReply(signedIn(c), findOrder(c))),
  );
  routes.get('/v1/consumers/payment-schedules/owing', (c) =>
    c.json(owingReply(signedIn(c), ordersOf(c))),
  );
  routes.get('/v1/consumers/amount-due-summary', (c) =>
    c.json(amountDueReply(signedIn(c), ordersOf(c))),
  );
  routes.post('/v1/consumers/orders/:id/refund-advice', (c) => {
    findOrder(c).refundAdvices.push(new Date().toISOString());
    return c.json({});
  });
};
