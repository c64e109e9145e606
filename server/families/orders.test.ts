/*
 * Checks that the order, instalment and amount-due calls agree about one consumer. The consumer
 * helper signs in and returns functions on that client: orders walks through the pages, and owed
 * gathers the debt as several endpoints tell it. Amounts are turned into whole cents first, so
 * that sums compare exactly. The tests then match these figures, follow one payment through them,
 * and ask for an order as a different consumer.
 */
import { expect, test } from 'vitest';
import { testClient } from '../testClient';

interface Money {
  amount: string;
  currency: string;
}
interface Order {
  id: string;
  orderDate: string;
  orderSummary: { owed: Money; paid: Money; orderAmountAfterRefund: Money };
}
interface Schedule {
  orderId: string;
  overdue: boolean;
  summary: { owed: Money; owedLateFee: Money };
}

/**
 * Rounding is needed because 0.29 times 100 is 28.999999999999996 in floating point.
 */
const cents = ({ amount }: Money) => Math.round(Number(amount) * 100);
const sum = (amounts: Money[]) => amounts.reduce((total, amount) => total + cents(amount), 0);

async function consumer(email: string) {
  const { call, outcome, signIn } = testClient();
  await signIn(email);
  const get = async (path: string) => (await call(`GET consumers/${path}`)).body;
  return {
    call,
    get,
    outcome,
    /** All pages of the list. */
    async orders() {
      const all: Order[] = [];
      // The last id collected so far is the cursor for the next page. An empty page ends the loop,
      // so there is one call more than there are pages with orders.
      for (let page: Order[] = await get('orders'); page.length; ) {
        all.push(...page);
        page = await get(`orders?lastOrderId=${all.at(-1)?.id}`);
      }
      return all;
    },
    /** What is owed, as each call tells it. */
    async owed() {
      const { orders, paymentSchedules } = await get('payment-schedules/owing');
      const { total, paymentPeriods } = await get('amount-due-summary');
      const { creditLimit } = await get('limit');
      // The last sum but one takes 100,000 cents as the full limit: with 960.00 left to spend,
      // 4000 cents count as spent.
      return {
        orders: sum(orders.map(({ orderSummary }: Order) => orderSummary.owed)),
        instalments: sum(paymentSchedules.map(({ summary }: Schedule) => summary.owed)),
        total: cents(total),
        spent: 100_000 - cents(creditLimit),
        periods: paymentPeriods.map((each: { total: Money }) => cents(each.total)),
      };
    },
  };
}

test.each(['au', 'nz', 'us', 'ca', 'gb'])(
  '%s: all calls agree on what is owed',
  async (country) => {
    const { orders, owed } = await consumer(`${country}@example.com`);
    const all = await orders();
    // With pages of 10, more than 25 orders need at least three pages, so the cursor is used more
    // than once.
    expect(all.length).toBeGreaterThan(25);
    // A set drops repeats, so equal sizes show that no order came on two pages.
    expect(new Set(all.map(({ id }) => id)).size).toBe(all.length);
    // Newest first. The dates are sorted as text, which fits only a format whose text order is its
    // time order.
    expect(all.map(({ orderDate }) => orderDate)).toEqual(
      all
        .map(({ orderDate }) => orderDate)
        .sort()
        .reverse(),
    );
    const total = sum(all.map(({ orderSummary }) => orderSummary.owed));
    const { periods, ...others } = await owed();
    expect(others).toEqual({ orders: total, instalments: total, total, spent: total });
    // The comparator matters, as a plain sort compares text and would put 1000 before 200.
    expect(periods).toEqual([...periods].sort((one, other) => one - other));
    // As the periods ascend, a first one above 0 means that none is empty.
    expect(periods[0]).toBeGreaterThan(0);
  },
);

test('a payment lowers what is owed, late fee first, and is told in the history', async () => {
  const { call, get, owed } = await consumer('overdue@example.com');
  const { paymentSchedules } = await get('payment-schedules/owing');
  const late: Schedule = paymentSchedules.find(
    ({ summary }: Schedule) => cents(summary.owedLateFee) > 0,
  );
  // The 40.00 is an instalment of 30.00 with its late fee of 10.00.
  expect(late).toMatchObject({ overdue: true, summary: { owed: { amount: '40.00' } } });
  const before = (await owed()).total;

  await call('POST /control/pay', { orderId: late.orderId });
  expect((await owed()).total).toBe(before - 4000);
  const reply = await get(`orders/${late.orderId}/payment-schedules`);
  // Two instalments of 30.00 are paid by now. The fee of 10.00 was paid too but is not counted
  // here.
  expect(reply.orders[0].orderSummary.paid.amount).toBe('60.00');
  // The histories must match in number and sequence: the fee is charged, then paid, and the
  // instalment comes after it.
  expect(reply.paymentSchedules[1]).toMatchObject({
    overdue: false,
    summary: { owed: { amount: '0.00' }, paid: { amount: '30.00' } },
    histories: [
      { type: 'LATE_FEE_CHARGED', amount: { amount: '10.00' } },
      { type: 'CARD_LATE_FEE_PAYMENT', amount: { amount: '10.00' } },
      { type: 'CARD_INSTALMENT_PAYMENT', description: 'VISA ************1234' },
    ],
  });
});

test("another consumer's order is not found, whatever is asked of it", async () => {
  const [order] = await (await consumer('us@example.com')).orders();
  const { outcome } = await consumer('au@example.com');
  for (const path of ['', '/payment-schedules']) {
    expect(await outcome(`GET consumers/orders/${order?.id}${path}`)).toBe('not_found');
  }
  expect(await outcome(`POST consumers/orders/${order?.id}/refund-advice`)).toBe('not_found');
});
