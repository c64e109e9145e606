/*
 * Tests what can follow a purchase: moving a payment, giving notice of a return and assigning a
 * stray refund to an order. The `consumer` helper signs in and adds ways to name an account's
 * orders and instalments by position, so that the tests need no fixed ids. Orders and instalments
 * both count from 1, and dates are reckoned from today.
 */
import { expect, test } from 'vitest';
import type { ListedAccount } from '../control';
import { dayAfter } from '../orders/days';
import { testClient } from '../testClient';

/**
 * Passing in a client lets a second person sign in to the same service; by default a new one is
 * made.
 */
async function consumer(email: string, client = testClient()) {
  await client.signIn(email);
  // Order ids begin with the account's id, which is looked up by email: the sixth order of account
  // 100001 is "100001006".
  const accounts: ListedAccount[] = (await client.call('GET /control/accounts')).body;
  /** The nth of the account's orders, the oldest first. */
  const order = (nth: number) => `${accounts.find((each) => each.email === email)?.id}00${nth}`;
  const instalments = async (nth: number) =>
    (await client.call(`GET consumers/orders/${order(nth)}/payment-schedules`)).body
      .paymentSchedules;
  // Asks for the instalments afresh each time, as their ids come from the service; `number` counts
  // from 1, the array from 0.
  const change = async (nth: number, number: number) =>
    `consumers/payment-schedules/${(await instalments(nth))[number - 1].id}/change` as const;
  return { ...client, order, instalments, change };
}

const inDays = (days: number) => dayAfter(Date.now(), days);
const notice = { orderReturned: true, returnDate: '', returnReason: 'OTHER' };

test('a payment moves once, only to a day on offer, and only for its owner', async () => {
  const { call, outcome, change, instalments, service } = await consumer('returns@example.com');
  const path = await change(6, 2);
  const days = (await call(`GET ${path}`)).body.newPaymentDateOptions;
  // Sorted first, so the test does not depend on the order in which the days are offered.
  expect(days.toSorted()).toEqual([15, 19, 22].map(inDays));

  // Built on the same service, so the instalment does exist there; another account still gets the
  // answer for one that is missing.
  const stranger = await consumer('au@example.com', testClient(service));
  expect(await stranger.outcome(`POST ${path}`, { newPaymentDate: days[0] })).toBe('not_found');
  expect(await outcome(`POST ${path}`, { newPaymentDate: inDays(16) })).toBe(
    'invalid_payment_date',
  );
  // The two refused attempts above have not used up the one move that the order allows.
  expect(await outcome(`POST ${path}`, { newPaymentDate: days[0] })).toBe(200);
  expect((await instalments(6))[1].dueDate).toBe(days[0]);
  expect(await outcome(`GET ${path}`)).toBe('change_payment_schedule_max_changes_on_order');
});

// The last column is the end of the error code, after "change_payment_schedule_".
test.each([
  ['returns@example.com', 2, 2, 'payment_overdue'],
  ['returns@example.com', 6, 4, 'restricted_payments'],
  ['hardship.au@example.com', 5, 2, 'account_hardship'],
])('%s, order %i, instalment %i: %s', async (email, nth, number, reason) => {
  const { outcome, change } = await consumer(email);
  expect(await outcome(`GET ${await change(nth, number)}`)).toBe(
    `change_payment_schedule_${reason}`,
  );
});

test.each([
  [1, { returnNotifyNoUpdatePushDateReason: 'ORDER_PAID_OFF' }],
  [2, { returnNotifyNoUpdatePushDateReason: 'OVERDUE_PAYMENT' }],
  [3, { returnNotifyNoUpdatePushDateReason: 'UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE' }],
  [5, { returnNotifyNoUpdatePushDateReason: 'GIFT_OR_TRAVEL_CARD' }],
  [6, { updatedScheduleDueDate: inDays(26) }],
])('the return of order %i is answered with %o, a second notice is refused', async (nth, reply) => {
  // Every row starts with a new client, so that the first notice of one row is not the second of
  // another.
  const { call, order } = await consumer('returns@example.com');
  const notify = () => call(`POST consumers/orders/${order(nth)}/notify-return`, notice);
  expect((await notify()).body).toEqual(reply);
  expect((await notify()).status).toBe(412);
});

test('a stray refund comes off its order once: what is owed first, from the last instalment on', async () => {
  const email = 'stray-refunds@example.com';
  const { call, outcome, order, instalments } = await consumer(email);
  const [{ id: orphanRefundId }] = (await call('GET consumers/orphan-refunds')).body;
  const assign = (nth: number) =>
    outcome('POST consumers/orphan-refunds', { orphanRefundId, orderTransactionId: order(nth) });
  expect(await assign(2)).toBe('precondition_failed'); // too small
  expect(await assign(3)).toBe('precondition_failed'); // another shop
  // Of the $30, $12 clear the last instalment, which was still owed. The other $18 come back from
  // paid ones: $12 from the third and $6 from the second, which leaves the first untouched.
  expect(await assign(1)).toBe(200);
  // Order 4 would fit, as the end of this test shows; the refund is refused because it has been
  // assigned already.
  expect(await assign(4)).toBe('not_found');

  // $30 of an order of $48, of which $12 were owed.
  expect((await instalments(1)).map(({ summary }: { summary: object }) => summary)).toMatchObject(
    ['0.00', '6.00', '12.00', '0.00'].map((amount) => ({
      owed: { amount: '0.00' },
      refundedInstallment: { amount },
    })),
  );
  // A new refund of the same size from the same shop: order 1 has had its refund, so just order 4
  // is offered.
  const again = { consumer: email, store: 'Otter & Pine', cents: 3000 };
  const { id } = (await call('POST /control/after-sales/refunds', again)).body;
  expect((await call(`GET consumers/orphan-refunds/${id}/orders`)).body).toMatchObject([
    { id: order(4) },
  ]);
});
