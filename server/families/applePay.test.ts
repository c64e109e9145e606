/*
 * Tests the way of an Apple Pay token from routing through the exchange to `tokenize`, and the
 * refusals on that way. `exchange` first asks for the routing, then posts to the address and with
 * the key it was given.
 */
import { beforeEach, expect, test } from 'vitest';
import { merchants } from '../apple-pay/merchants';
import { walletCards } from '../apple-pay/walletCards';
import { testClient } from '../testClient';

/**
 * Made anew before each test, so a source or a trace from one test is not there in the next.
 */
let client: ReturnType<typeof testClient>;
beforeEach(async () => {
  client = testClient();
  await client.signIn('au@example.com');
});

/**
 * `change` replaces whole top-level fields of a body that is otherwise valid, so each refusal has
 * one cause.
 */
async function exchange(change: object = {}) {
  const routing = `GET consumers/payment-routing?merchantId=${merchants.second}` as const;
  const { body } = await client.call(routing);
  return client.call(`POST ${new URL(body.url).pathname}`, {
    user_id: '100001',
    transaction_reference: { id: '1' },
    source: { token: JSON.stringify({ card: walletCards.debit }) },
    payment_routing_key: body.routing.IN_STORE,
    ...change,
  });
}

test('a source is tokenised once', async () => {
  const paymentSourceId = (await exchange()).body.data.source_id;
  const { traceId } = (await client.call('POST consumers/cards/start')).body;
  const tokenise = async () =>
    (await client.call('POST tokenize', { traceId, paymentSourceId })).body.resultCode;
  expect(await tokenise()).toBe(0);
  // The trace may be bound again, as nothing has spent it; it is the source that is gone.
  expect(await tokenise()).not.toBe(0);
});

// The text "null" is valid JSON, so that row reaches the schema and is refused there.
test.each([
  [{ user_id: '100002' }, 'forbidden'],
  [{ payment_routing_key: 'other' }, 'invalid_routing_key'],
  [{ source: { token: 'null' } }, 'invalid_token'],
])('an exchange with %j is refused', async (change, errorCode) => {
  expect((await exchange(change)).body.errorCode).toBe(errorCode);
});

test('an unknown merchant gets no routing', async () => {
  const outcome = await client.outcome('GET consumers/payment-routing?merchantId=other');
  expect(outcome).toBe('unknown_merchant');
});
