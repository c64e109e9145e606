/*
 * Walks through the second step of a login: password, sending a code, checking it. Each test makes
 * its own client and logs in by password first, because without that no code may be sent. The
 * limits tested are five wrong tries for a code and five codes for a login.
 */
import { expect, test } from 'vitest';
import { SEEDED_PASSWORD } from '../seeds';
import { testClient } from '../testClient';

const email = 'two-factor@example.com';
const passwordLogin = { email, password: SEEDED_PASSWORD, deviceId: 'phone-1' };
const bySms = { email, sendBy: 'SMS', preferredLocale: 'fr-CA' };

const send = 'POST /v2/two-factor-authentication/send';
const check = 'POST /v2/two-factor-authentication/check';

/**
 * Gives a code that surely differs from the right one, even when that is 000000.
 */
const wrongFor = (code: string) => (code === '000000' ? '111111' : '000000');

test('a code signs in once, and only after the right password', async () => {
  const { call, outcome, lastCode } = testClient();
  expect(await outcome(send, bySms)).toBe('verification_code_generation_not_allowed');

  await call('POST /v2/login/basic', passwordLogin);
  expect(await outcome(send, bySms)).toBe(200);
  expect((await call('GET /control/messages')).body).toMatchObject([
    { by: 'SMS', text: expect.stringContaining('Votre code') },
  ]);
  const code = await lastCode();
  const from = { email, deviceId: 'phone-1' };
  expect(await outcome(check, { ...from, code: wrongFor(code) })).toBe('invalid_sms_code');
  expect((await call(check, { ...from, code })).body).toMatchObject({ expiresInSeconds: 900 });
  // The code was right a moment ago, but success has used it up.
  expect(await outcome(check, { ...from, code })).toBe('sms_code_not_found');
});

test('a code dies after five wrong tries, and there are five codes', async () => {
  const { call, outcome, lastCode } = testClient();
  await call('POST /v2/login/basic', passwordLogin);
  await call(send, bySms);
  const code = await lastCode();
  const wrong = { email, deviceId: 'phone-1', code: wrongFor(code) };
  for (let tries = 0; tries < 4; tries++) {
    expect(await outcome(check, wrong)).toBe('invalid_sms_code');
  }
  // The fifth wrong try ends the code, so after it even the right one is not found.
  expect(await outcome(check, wrong)).toBe('max_sms_code_attempts');
  expect(await outcome(check, { ...wrong, code })).toBe('sms_code_not_found');

  // One code was sent above, so this loop asks for the second to the fifth, and the next request
  // is the sixth.
  for (let codes = 1; codes < 5; codes++) expect(await outcome(send, bySms)).toBe(200);
  expect(await outcome(send, bySms)).toBe('verification_code_generation_not_allowed');
});

test('tells when no SMS can be sent', async () => {
  const { call, outcome } = testClient();
  const other = 'no-sms@example.com';
  await call('POST /v2/login/basic', { ...passwordLogin, email: other });
  const failure = 'failed_to_send_sms_verification_code';
  expect(await outcome(send, { ...bySms, email: other })).toBe(failure);
  // The same account can still get its code by email.
  expect(await outcome(send, { ...bySms, email: other, sendBy: 'EMAIL' })).toBe(200);
});
