/*
 * Checks how early payments of an order are opened, bound to a card and confirmed, and what is
 * refused on the way. A payment takes three calls in a fixed order: init returns a traceId,
 * tokenize puts a card on it, and confirm takes the money. The helpers read the shared client and
 * orderId, which are set anew before each test, so signing in as someone else or changing orderId
 * inside a test redirects the later helper calls.
 */
import { beforeEach, expect, test } from 'vitest';
import { testClient } from '../testClient';

interface SentInstalment {
  id: string;
  summary: Record<'owed' | 'owedLateFee', { amount: string }>;
  histories: { description?: string }[];
}

let client: ReturnType<typeof testClient>;
/** Owes 40 with a late fee of 10, then 30 and 30. */
let orderId: string;

beforeEach(async () => {
  client = testClient();
  await client.signIn('overdue@example.com');
  const { body } = await client.call('GET consumers/orders');
  orderId = body.find((order: { orderAmount: { amount: string } }) =>
    order.orderAmount.amount.startsWith('120'),
  ).id;
});

const instalments = async (): Promise<SentInstalment[]> =>
  (await client.call(`GET consumers/orders/${orderId}/payment-schedules`)).body.paymentSchedules;
/**
 * One figure for each instalment, late fee included. Before any payment it gives [0, 40, 30, 30].
 */
const owed = async () => (await instalments()).map(({ summary }) => Number(summary.owed.amount));

const init = (amount: number) =>
  client.call(`POST consumers/orders/${orderId}/custom-payment/init`, {
    amount: { amount, currency: 'AUD' },
  });
const confirm = (traceId: string) =>
  client.call(`POST consumers/orders/${orderId}/custom-payment/confirm`, { traceId });
const confirmCard = (traceId: string) =>
  client.outcome('POST consumers/payment-schedules/card/confirm', { traceId });

/**
 * Takes the init call as a promise and awaits it here, so that calls can be nested in one line.
 */
async function bound(opening: ReturnType<typeof init>): Promise<string> {
  const { traceId } = (await opening).body;
  await client.call('POST tokenize', { traceId, token: 'card-amex-3456' });
  return traceId;
}

test('an amount goes to the late fee and the earliest instalments, once for each trace', async () => {
  const traceId = await bound(init(5));
  const first = await confirm(traceId);
  expect(await confirm(traceId)).toEqual(first);
  // Of the fee of 10, 5 is left. Had the repeated confirm paid again, it would be 0.
  expect((await instalments())[1]?.summary.owedLateFee.amount).toBe('5.00');
  await confirm(await bound(init(40.1)));
  // The second instalment still owed 35 after the first payment. Of 40.10, 35 clears it and 5.10
  // goes to the third, which leaves 24.90.
  expect(await owed()).toEqual([0, 0, 24.9, 30]);
  expect((await instalments())[2]?.histories).toMatchObject([
    { description: expect.stringMatching(/^AMEX.*3456$/) },
  ]);
});

// The last two are one cent more than the 100 owed, and a fraction of a cent.
test.each([0, -1, 100.01, 10.125])('%d is refused', async (amount) => {
  expect((await init(amount)).body.errorCode).toBe('precondition_failed');
});

test('a trace pays only when it is bound, at its own address, for its own consumer', async () => {
  // No card was put on this trace.
  expect((await confirm((await init(5)).body.traceId)).status).toBe(412);
  const traceId = await bound(init(5));
  // The trace was opened for the order's own confirm path, so the shared card path does not know
  // it and takes nothing.
  expect(await confirmCard(traceId)).toBe('not_found');
  expect(await owed()).toEqual([0, 40, 30, 30]);
  await client.signIn('au@example.com');
  expect((await confirm(traceId)).status).toBe(404);
  expect((await init(5)).status).toBe(404);
});

test('instalments that were paid between init and confirm are not paid again', async () => {
  const paymentScheduleIds = (await instalments()).slice(1, 3).map(({ id }) => id);
  const open = () =>
    client.call('POST consumers/payment-schedules/card/init', { paymentScheduleIds });
  // All are opened before one is confirmed, so each init still sees the full 100 owed.
  const [one, other, tooMuch] = [await bound(open()), await bound(open()), await bound(init(31))];
  expect(await confirmCard(one)).toBe(200);
  expect(await confirmCard(other)).toBe('no_outstanding_payments');
  // The first confirm took 40 + 30, so only 30 is left and 31 has become too much.
  expect((await confirm(tooMuch)).body.errorCode).toBe('precondition_failed');
  expect(await owed()).toEqual([0, 0, 0, 30]);
});

test('an order takes only the brands that it names', async () => {
  await client.signIn('early-payer@example.com');
  orderId = (await client.call('GET consumers/orders')).body[0].id;
  const change = (token: string) =>
    client.outcome(`POST consumers/orders/${orderId}/payment-method/${token}`);
  // Init knows no card yet, so the brand can be refused only at confirm.
  expect((await confirm(await bound(init(5)))).body.errorCode).toBe('unsupported_card_type');
  expect(await change('card-amex-3456')).toBe('unsupported_card_type');
  expect(await change('bank-account-6789')).toBe('not_found');
  expect(await change('card-mastercard-5678')).toBe(200);
});
