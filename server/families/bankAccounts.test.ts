/*
 * Runs the bank account endpoints through a test client, signed in under addresses that differ in
 * eligibility. The first test ties the eligibility answer to whether a link token is given out.
 * The second walks through link token, public token and account in order, and tries what is
 * refused along the way.
 */
import { expect, test } from 'vitest';
import { publicTokenOf } from '../bank-accounts/bankNames';
import { testClient } from '../testClient';

const AT = 'consumers/bank-accounts';

test.each([
  ['us', true],
  ['new.us', false],
  ['arrangement.us', false],
  ['au', false],
])('%s is eligible: %s', async (name, eligible) => {
  const client = testClient();
  await client.signIn(`${name}@example.com`);
  expect((await client.call(`GET ${AT}/eligible`)).body).toEqual({
    eligible,
    orderDefault: eligible,
  });
  const outcome = await client.outcome(`POST ${AT}/create-link-token`, {});
  expect(outcome).toBe(eligible ? 200 : 'not_eligible');
});

test('only a free checking account of a bank that the consumer has opened is linked, once', async () => {
  const client = testClient();
  await client.signIn('us@example.com');
  const link = (digits: string) =>
    client.outcome(`POST ${AT}/link-account`, { fingerprint: `harbourlight-${digits}` });
  const open = (linkToken: string) =>
    client.outcome(`POST ${AT}/add-public-token`, {
      publicToken: publicTokenOf('harbourlight', linkToken),
    });
  const { plaidLinkToken } = (await client.call(`POST ${AT}/create-link-token`, {})).body;
  // A public token made from a link token that this consumer was not given fits no bank. Nothing
  // is opened by it, so the link that follows still finds no account.
  expect(await open('link-of-another')).toBe('invalid_public_token');
  expect(await link('2468')).toBe('not_found');
  await open(plaidLinkToken);
  expect(await link('9753')).toBe('invalid_account');
  expect(await link('1357')).toBe('already_linked');
  expect(await link('2468')).toBe(200);
  expect(await link('2468')).toBe('already_linked');
});
