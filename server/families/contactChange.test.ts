/*
 * Tests changes of the e-mail address and the mobile number, from the code sent to the contact
 * that stays to the code that proves the new one. A step taken out of turn is answered as not
 * found. Further tests cover which new values are turned down, how wrong codes add up over several
 * changes, and who cannot start a change.
 */
import { expect, test } from 'vitest';
import { SEEDED_PASSWORD } from '../seeds';
import { testClient } from '../testClient';

test('an e-mail change is proved by SMS, then by a code to the new address', async () => {
  const { call, outcome, signIn, lastCode } = testClient();
  await signIn('au@example.com');
  const { id } = (await call('POST consumers/change-email/start')).body;
  // One body serves all the steps, as each handler reads just the fields it needs.
  const post = async (end: string, code: string | null) =>
    outcome(`POST consumers/change-email/${id}/${end}`, {
      code,
      newEmail: 'Isla@Example.com',
      newMobile: null,
    });
  const first = await lastCode();
  expect(await post('new-email', null)).toBe('not_found');
  expect(await post('verify-sms-resend', null)).toBe(200);
  // A resend puts a new code in place of the first. The two may happen to be equal, and then the
  // first would be right, so the check is made only if they differ.
  if (first !== (await lastCode())) expect(await post('verify-sms', first)).toBe('invalid_code');
  expect(await post('verify-sms', await lastCode())).toBe(200);
  expect(await post('new-email', null)).toBe(200);
  expect((await call('GET /control/messages')).body.at(-1)).toMatchObject({
    by: 'EMAIL',
    to: 'isla@example.com',
  });
  // The account keeps its old address until the code sent to the new one has come back.
  expect((await call('GET consumers')).body.email).toBe('au@example.com');
  expect(await post('verify-new-email', await lastCode())).toBe(200);

  expect((await call('GET consumers')).body.email).toBe('isla@example.com');
  const login = { email: 'au@example.com', password: SEEDED_PASSWORD, deviceId: 'phone-1' };
  expect(await outcome('POST /v2/login/basic', login)).toBe('authentication_failure');
});

// The account is Australian, so a +61 number is at home and a +44 number is foreign. The two taken
// addresses differ in region: New Zealand shares Australia's, the United States does not.
test.each([
  ['email', 'new.nz@example.com', 'duplicate_email'],
  ['email', 'us@example.com', 'email_exists_in_another_region'],
  ['email', 'isla@', 'invalid_email_address'],
  ['mobile', '0491570156', 'existing_phone_number'],
  ['mobile', '12345', 'invalid_phone_number'],
  ['mobile', '+44 7700 900999', 'declined_due_to_country_origin'],
  ['mobile', '+61 491 579 455', 200],
])('a new %s %s: %s', async (contact, value, outcome) => {
  const client = testClient();
  await client.signIn('au@example.com');
  const base = `consumers/change-${contact}`;
  const { id } = (await client.call(`POST ${base}/start`)).body;
  const code = await client.lastCode();
  // The contact that stays gives the proof, so an e-mail change is verified by SMS and a mobile
  // change by e-mail.
  await client.call(`POST ${base}/${id}/${contact === 'email' ? 'verify-sms' : 'verify-email'}`, {
    code,
  });
  const body = { code: null, newEmail: value, newMobile: value };
  expect(await client.outcome(`POST ${base}/${id}/new-${contact}`, body)).toBe(outcome);
});

test('counts wrong codes over all changes until a right one', async () => {
  const { call, outcome, signIn, lastCode } = testClient();
  await signIn('au@example.com');
  // Starts a new change for each try, so the misses can add up only if they are counted on the
  // account.
  const tryOnce = async (isRight: boolean) => {
    const { id } = (await call('POST consumers/change-mobile/start')).body;
    const code = isRight ? await lastCode() : 'wrong';
    return outcome(`POST consumers/change-mobile/${id}/verify-email`, { code });
  };
  for (let tries = 0; tries < 4; tries++) expect(await tryOnce(false)).toBe('invalid_code');
  expect(await tryOnce(false)).toBe('max_attempts_reached');
  // Reaching the limit does not shut the account out: a right code still passes and clears the
  // count, so the next wrong one is a first miss again.
  expect(await tryOnce(true)).toBe(200);
  expect(await tryOnce(false)).toBe('invalid_code');
});

test('nobody changes the e-mail address without a mobile number to prove it', async () => {
  const { outcome, signIn } = testClient();
  await signIn('no-mobile@example.com');
  expect(await outcome('POST consumers/change-email/start')).toBe('verified_mobile_missing');
});
