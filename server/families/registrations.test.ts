import { beforeEach, expect, test } from 'vitest';
import { testClient } from '../testClient';

let client: ReturnType<typeof testClient>;
beforeEach(() => {
  client = testClient();
});

const typed = {
  email: 'Ada@example.com',
  password: 'heron-candle-7',
  mobile: '491 579 455',
  countryCode: 'AU',
  deviceId: 'phone-1',
};
const register = async (more = {}) =>
  (await client.call('POST registrations', { ...typed, ...more })).body.id as string;
const verify = (id: string, code: string) =>
  client.outcome(`POST registrations/${id}/verify`, { code });
const resend = (id: string) => client.outcome(`POST registrations/${id}/mobile-resend`);

test.each([
  [{ email: 'nz@example.com' }, 409, 'conflict'],
  [{ email: 'gb@example.com' }, 412, 'email_exists_in_another_region'],
  [{ email: 'ada' }, 412, 'invalid_email_address'],
  [{ mobile: '491570006' }, 412, 'existing_phone_number'],
  [{ mobile: '5035550170' }, 412, 'invalid_phone_number'],
  [{ password: 'seven77' }, 422, 'weak_password'],
  [{ countryCode: 'FR' }, 422, 'invalid_object'],
])('%j is refused', async (more, status, errorCode) => {
  const reply = await client.call('POST registrations', { ...typed, ...more });
  expect(reply).toMatchObject({ status, body: { errorCode } });
});

test('the right code makes one account, new in every way, however often it comes', async () => {
  const id = await register();
  const code = await client.lastCode();
  expect(await client.outcome('GET global/consumers/emails/ada@example.com')).toBe('not_found');
  expect(await verify(id, code)).toBe(200);
  const { body } = await client.call(`POST registrations/${id}/verify`, { code });
  client.useToken(body.accessToken);

  expect((await client.call('GET consumers')).body).toMatchObject({
    id: '900001',
    email: 'ada@example.com',
    mobileNumber: '0491579455',
    profileConfirmed: false,
    orderHistoryPresent: false,
  });
  expect((await client.call('GET consumers/sessions')).body).toEqual([]);
  expect((await client.call('GET consumers/shipping-addresses')).body).toEqual([]);
  expect((await client.call('GET consumers/limit')).body.creditLimit.amount).toBe('1000.00');
  expect(await client.outcome('POST registrations', typed)).toBe('conflict');
});

test('a second try with the same e-mail replaces the first', async () => {
  const first = await register();
  const second = await register({ mobile: '0491579760' });
  const code = await client.lastCode();
  expect(await verify(first, code)).toBe('registration_not_found');
  expect(await resend(first)).toBe('registration_not_found');
  expect(await verify(second, code)).toBe(200);
});

test('a code is tried five times, and five are sent', async () => {
  const id = await register();
  const code = await client.lastCode();
  for (let tries = 0; tries < 4; tries++) expect(await verify(id, '')).toBe('invalid_sms_code');
  expect(await verify(id, '')).toBe('max_sms_code_attempts');
  expect(await verify(id, code)).toBe('max_sms_code_attempts');
  for (let sent = 1; sent < 5; sent++) expect(await resend(id)).toBe(200);
  expect(await resend(id)).toBe('sms_verification_code_generation_not_allowed');
  expect(await verify(id, await client.lastCode())).toBe(200);
});

test.each(['AU', 'NZ', 'US', 'CA', 'GB'])('the sample for %s can always sign up', async (code) => {
  for (let round = 0; round < 8; round++) {
    const sample = (await client.call('GET /control/sign-up-samples')).body[code];
    const id = await register({ ...sample, countryCode: code });
    expect(await verify(id, await client.lastCode())).toBe(200);
  }
});
