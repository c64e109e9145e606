/*
 * Keeps each account's refunds that lack an order and lets the consumer assign them. The app lists
 * the waiting ones, asks which orders of the same shop could take one, then posts its choice. That
 * choice is checked against the same candidates before the amount is booked on the order's
 * instalments. An assigned refund stays in the list but no longer counts as waiting. A control
 * route adds refunds and sends a push message about them.
 */
import { z } from 'zod';
import type { Account } from '../Account';
import { accountNamed, perAccount } from '../accounts';
import type { Call, Family } from '../Family';
import { dayAfter } from '../orders/days';
import { balanceOf, type EventType, type Order, shopOf, summaryOf } from '../orders/ledger';
import { orderBooks } from '../orders/orderBooks';
import { money } from '../orders/replies';
import { type StoreName, storeNames } from '../orders/stores';
import { sendPush } from '../pushOutbox';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

interface StrayRefund {
  id: string;
  store: StoreName;
  cents: number;
  refundDate: string;
  isAssigned?: boolean;
}

/**
 * The second refund of account 12 gets 7122. As assigned refunds stay in the list, its length plus
 * one is a number not yet used in the account.
 */
const idOf = (account: Account, nth: number) => `7${account.id}${nth}`;

const refunds = perAccount((account): StrayRefund[] =>
  account.email === 'stray-refunds@example.com'
    ? [
        { id: idOf(account, 1), store: 'Otter & Pine', cents: 3000, refundDate: daysAgo(2) },
        { id: idOf(account, 2), store: 'Velo North', cents: 1250, refundDate: daysAgo(1) },
      ]
    : [],
);

/**
 * Declared below the seed that uses it, which works because the seed runs only when an account's
 * refunds are first asked for.
 */
const daysAgo = (days: number) => dayAfter(Date.now(), -days);

/**
 * Takes ids as text or numbers and makes text of both, since they are compared with ===.
 */
const id = z.union([z.string(), z.number()]).transform(String);

/** Refunds that a shop sent without naming the order. */
export const strayRefunds: Family = (routes, data) => {
  const waiting = (c: Call) =>
    data
      .get(refunds)(signedIn(c))
      .filter(({ isAssigned }) => !isAssigned);
  // Searches the waiting refunds alone, so one that is already assigned ends in 404 and can't be
  // booked twice.
  const findRefund = (c: Call, refundId?: string) =>
    waiting(c).find((refund) => refund.id === refundId) ?? refuse('not_found', 404);
  /** What was refunded before can't be refunded again. */
  const candidates = (c: Call, { store, cents }: StrayRefund) =>
    data
      .get(orderBooks)(signedIn(c))
      .filter((order) => shopOf(order) === store && summaryOf(order).afterRefund >= cents);

  routes.get('/v1/consumers/orphan-refunds', (c) =>
    c.json(
      waiting(c).map(({ id, store, cents, refundDate }) => ({
        id,
        schemeMerchantName: store,
        refundAmount: money(signedIn(c), cents),
        refundDate,
      })),
    ),
  );

  routes.get('/v1/consumers/orphan-refunds/:id/orders', (c) =>
    c.json(
      candidates(c, findRefund(c, c.req.param('id'))).map((order) => ({
        id: order.id,
        merchantName: shopOf(order),
        originalAmount: money(signedIn(c), order.cents),
        orderDate: order.orderDate,
      })),
    ),
  );

  routes.post('/v1/consumers/orphan-refunds', async (c) => {
    const body = await readBody(c, z.object({ orderTransactionId: id, orphanRefundId: id }));
    const refund = findRefund(c, body.orphanRefundId);
    // The refund exists but this order can't take it: another shop's, too little left to refund,
    // or not the account's own.
    const order =
      candidates(c, refund).find(({ id }) => id === body.orderTransactionId) ??
      refuse('precondition_failed', 412);
    takeOff(order, refund.cents);
    refund.isAssigned = true;
    return c.json({});
  });

  routes.post('/control/after-sales/refunds', async (c) => {
    const { consumer, ...refund } = await readBody(
      c,
      z.object({ consumer: z.string(), store: z.enum(storeNames), cents: z.int().positive() }),
    );
    const account = accountNamed(data, consumer);
    const all = data.get(refunds)(account);
    const id = idOf(account, all.length + 1);
    all.push({ id, refundDate: daysAgo(0), ...refund });
    sendPush(data, account, { type: 'REFUND_PENDING' });
    return c.json({ id });
  });
};

/** First off what is still owed, then back to the card; both from the last instalment on. */
function takeOff({ instalments }: Order, cents: number) {
  // Say 3000 cents come back on two instalments of 2500, the first paid and the second owed
  // without a late fee. The first pass takes 2500 off the second instalment; the next returns the
  // remaining 500 from the first.
  let left = cents;
  function book(type: EventType, mostOf: (balance: ReturnType<typeof balanceOf>) => number) {
    for (const instalment of instalments.toReversed()) {
      // Takes no more than the instalment can bear and carries the rest to the one before it. A
      // part of zero writes no event.
      const part = Math.min(left, mostOf(balanceOf(instalment)));
      if (part > 0)
        instalment.events.push({ type, cents: part, created: new Date().toISOString() });
      left -= part;
    }
  }
  // The late fee is left out: a shop's refund doesn't pay it off.
  book('MERCHANT_REFUND', ({ owed, lateFee }) => owed - lateFee);
  // Less what went back earlier, so an instalment returns no more than was paid on it.
  book('TOLVENAR_INSTALMENT_REFUND', ({ paid, refunded }) => paid - refunded);
}
