import { expect, test } from 'vitest';
import { testClient } from '../testClient';

const call = 'POST /nz/promo/v1/referral/offer';
const user = { country: 'NZ', id: '200001', email: 'nz@example.com' };

test('an account has one lasting link, and nobody else gets it', async () => {
  const client = testClient();
  expect((await client.call(call, { user })).status).toBe(401);

  await client.signIn(user.email);
  const { body } = await client.call(call, { user });
  expect(body.referral_link).toMatch(/^https:/);
  expect((await client.call(call, { user })).body).toEqual(body);

  await client.signIn('new.nz@example.com');
  expect(await client.outcome(call, { user })).toBe('invalid_user');
});
