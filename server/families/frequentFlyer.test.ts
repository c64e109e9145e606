/*
 * Tries the refusals, then passes a membership from one account to another. This needs the seeded
 * `au` account to hold 1900000042, and `new.au` to have the surname Penrose and no membership.
 */
import { expect, test } from 'vitest';
import { testClient } from '../testClient';

const path = 'consumers/linked-accounts/qantas-frequent-flyer';

// Each row passes the checks that come before the one it names. The second has ten digits but the
// wrong surname; the third has both right, but `au` holds the number.
test.each([
  ['123', 'Penrose', 'invalid_member_id'],
  ['1900000043', 'Ridley', 'surname_mismatch'],
  ['1900000042', 'Penrose', 'already_linked'],
])('%s of %s is refused as %s', async (memberId, surname, errorCode) => {
  const client = testClient();
  await client.signIn('new.au@example.com');
  const { status, body } = await client.call(`POST ${path}`, { memberId, surname });
  expect({ status, ...body }).toMatchObject({
    status: 422,
    errorCode,
    message: expect.stringMatching(/^[A-Z].+\.$/),
  });
  expect((await client.call('GET consumers')).body.qantasFrequentFlyer).toBeNull();
});

test('only its holder unlinks a membership, which is free then', async () => {
  const client = testClient();
  await client.signIn('new.au@example.com');
  // A failed attempt by another account must leave the link in place, for the holder still unlinks
  // it below.
  expect(await client.outcome(`DELETE ${path}/1900000042`)).toBe('not_found');
  await client.signIn('au@example.com');
  expect(await client.outcome(`DELETE ${path}/1900000042`)).toBe(200);

  await client.signIn('new.au@example.com');
  const membership = { memberId: '1900000042', surname: 'Penrose' };
  expect((await client.call(`POST ${path}`, membership)).body).toEqual(membership);
  expect((await client.call('GET consumers')).body.qantasFrequentFlyer).toMatchObject(membership);
});
