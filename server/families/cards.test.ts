import { beforeEach, expect, test } from 'vitest';
import { testCards } from '../cards/testCards';
import type { SavedCard } from '../cards/wallets';
import { testClient } from '../testClient';

let client: ReturnType<typeof testClient>;
beforeEach(async () => {
  client = testClient();
  await client.signIn('gb@example.com');
});

/**
 * Good details for a given number; a test spreads them and overrides one field to break one thing
 * at a time.
 */
const fieldsOf = (cardNumber: string) => ({
  cardNumber,
  cardExpiryMonth: '02',
  cardExpiryYear: '32',
  cardSecurityCode: '737',
});

/**
 * Opens a new trace at each call and leaves complete to the test. The fields may also be a saved
 * card's token or a payment source instead of a number.
 */
async function tokenised(fields: object = fieldsOf(testCards.visa.number)) {
  const { traceId } = (await client.call('POST consumers/cards/start')).body;
  const { resultCode } = (await client.call('POST tokenize', { traceId, ...fields })).body;
  return { traceId, resultCode };
}
const complete = (traceId: string) => client.outcome('POST consumers/cards/complete', { traceId });
const listed = async (): Promise<SavedCard[]> => (await client.call('GET consumers/cards')).body;
const preferred = async () => (await listed()).filter((card) => card.preferred);

test('a trace saves its card once, as the preferred one, and number and code are nowhere', async () => {
  const { traceId } = await tokenised();
  expect(await complete(traceId)).toBe(200);
  expect(await complete(traceId)).toBe('trace_used');
  // Month 02 of year 32 is stored as the last day of that month, and 2032 is a leap year, hence
  // the 29th.
  expect(await preferred()).toMatchObject([
    { brand: 'VISA', truncatedNumber: '1111', expiry: '2032-02-29' },
  ]);
  // The number was sent in a request body, so the answer about requests is searched along with the
  // saved cards. The code is looked for in quotes, so that the same digits inside a longer value
  // do not count.
  const told = JSON.stringify([await listed(), await client.call('GET /control/requests')]);
  expect(told).not.toMatch(/4111111111111111|"737"/);
});

test('a trace is of no use to another consumer', async () => {
  const { traceId } = await tokenised();
  await client.signIn('new.gb@example.com');
  expect(await complete(traceId)).toBe('not_found');
  expect(await client.outcome('GET consumers/cards/preferred')).toBe('not_found');
});

// The number is tokenize's result, the last column what complete says afterwards. Result 0 does
// not yet mean a saved card: a barred bank and a duplicate are refused at complete. A saved card's
// token needs its security code to get that far.
test.each([
  [fieldsOf('4111111111111112'), 21, 'precondition_failed'],
  [{ ...fieldsOf(testCards.visa.number), cardExpiryMonth: '13' }, 21, 'precondition_failed'],
  [fieldsOf(testCards.otherAccount.number), 22, 'precondition_failed'],
  [fieldsOf(testCards.barredBank.number), 0, 'unsupported_card_issuer_bank'],
  [{ token: 'card-mastercard-5678' }, 21, 'precondition_failed'],
  [{ token: 'card-mastercard-5678', cardSecurityCode: '123' }, 0, 'duplicate_card'],
  [{ paymentSourceId: 'unknown' }, 21, 'precondition_failed'],
])('%j gives result %i and is not saved', async (fields, code, refusal) => {
  const { traceId, resultCode } = await tokenised(fields);
  expect([resultCode, await complete(traceId)]).toEqual([code, refusal]);
});

// The columns are the answers on the bank's page, the outcome of finalise and the last outcome of
// complete. In the third row the approval comes too late, as the decline has settled the check.
test.each([
  [['approved'], 200, 200],
  [[], 'authentication_failed', 'authentication_required'],
  [['declined', 'approved'], 'authentication_failed', 'authentication_required'],
])('a check answered with %j', async (answers, finalised, completed) => {
  const { traceId } = await tokenised();
  const { challengeUri, threeDSId } = (
    await client.call('POST consumers/threeDS/initiate', { traceId })
  ).body;
  for (const answer of answers) {
    const { headers } = await client.service.request(`${challengeUri}/${answer}`);
    expect(headers.get('location')).toBe('http://localhost/bank/result');
  }
  // Refused even after an approval: the check has to be finalised before the card can be saved.
  expect(await complete(traceId)).toBe('authentication_required');
  expect(await client.outcome('POST consumers/threeDS/finalise', { traceId, threeDSId })).toBe(
    finalised,
  );
  expect(await complete(traceId)).toBe(completed);
});

test('a card that pays an order stays; another goes, and hands its mark on', async () => {
  // This card pays an order that still has instalments owed, so it cannot go.
  expect(await client.outcome('DELETE consumers/cards/card-visa-1234')).toBe('precondition_failed');
  await client.call('POST consumers/cards/card-amex-3456/preferred');
  expect(await preferred()).toMatchObject([{ token: 'card-amex-3456' }]);
  await client.call('DELETE consumers/cards/card-amex-3456');
  expect(await preferred()).toMatchObject([{ token: 'card-visa-1234' }]);
});

test('a scan matches the preferred card, until the third miss', async () => {
  const { traceId } = await tokenised();
  const { number } = (await client.call('GET /control/cards/in-hand')).body;
  const replies = [];
  // The match in second place neither adds a miss nor clears any. The misses run 1, 1, 2, 3, so
  // the fifth scan fails although it shows the right number.
  for (const maskedPan of ['1', number, '2', '3', number]) {
    const { body } = await client.call('POST consumers/card-scan/check', {
      traceId,
      physicalCard: { maskedPan },
    });
    replies.push([body.isMatched, body.isRetryable]);
  }
  expect(replies).toEqual([
    [false, true],
    [true, true],
    [false, true],
    [false, false],
    [false, false],
  ]);
});
