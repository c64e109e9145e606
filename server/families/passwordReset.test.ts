/*
 * Walks through a password reset, from the address lookup to a login with the new password. The
 * code has to be sent before it can be read with lastCode, and the same proof of address and code
 * then goes into each later step. One account is reset by the code alone, another must also answer
 * questions, and both are tried with bad passwords before a good one.
 */
import { expect, test } from 'vitest';
import type { ListedAccount } from '../control';
import { SEEDED_PASSWORD } from '../seeds';
import { testClient } from '../testClient';

const newPassword = 'heron-candle-7';

test('looks an e-mail address up before a reset', async () => {
  const { call } = testClient();
  const lookUp = async (email: string) => (await call('POST emails/lookup', { email })).body;
  expect(await lookUp('au@example.com')).toEqual({
    exists: true,
    mobile: '*****70006',
    shouldDisableEmailVerification: false,
  });
  expect(await lookUp('sms-only@example.com')).toMatchObject({
    shouldDisableEmailVerification: true,
  });
  expect(await lookUp('nobody@example.com')).toEqual({ exists: false });
});

test('sets a new password by a code, and refuses those that are no better', async () => {
  const { call, outcome, lastCode } = testClient();
  const email = 'gb@example.com';
  const send = { email, sendBy: 'SMS' };
  // The later email property overrides the one spread from send, so only the address differs from
  // the good request.
  expect(await outcome('POST reset-password/send', { ...send, email: 'x@example.com' })).toBe(
    'invalid_object',
  );
  await call('POST reset-password/send', send);
  const proof = { email, code: await lastCode() };
  expect((await call('POST reset-password/enhanced-check', proof)).body).toEqual({
    status: 'SUCCESS',
  });

  const confirm = (password: string) =>
    outcome('POST reset-password/confirm', { ...proof, newPassword: password });
  // These refusals must leave the code usable, since the same proof succeeds a few lines on. That
  // success spends it, so even a good password is refused afterwards.
  expect(await confirm('')).toBe('no_password');
  expect(await confirm(SEEDED_PASSWORD)).toBe('identical_password');
  expect(await confirm('12345678')).toBe('password_reset_not_allowed');
  // A password that contains the account's own address is refused, however long it is.
  expect(await confirm(`my ${email}`)).toBe('password_reset_not_allowed');
  expect(await confirm(newPassword)).toBe(200);
  expect(await confirm('another-one-5')).toBe('password_reset_code_invalid');

  const login = { email, deviceId: 'phone-1' };
  expect(await outcome('POST /v2/login/basic', { ...login, password: SEEDED_PASSWORD })).toBe(
    'authentication_failure',
  );
  expect(await outcome('POST /v2/login/basic', { ...login, password: newPassword })).toBe(200);
});

test('asks some accounts questions as well, and lets nobody round them', async () => {
  const { call, outcome, lastCode } = testClient();
  const email = 'questions@example.com';
  const listed: ListedAccount[] = (await call('GET /control/accounts')).body;
  // The number is read from the control list and not written out here, so the right answer follows
  // the seeded account.
  const mobile = listed.find((account) => account.email === email)?.mobile ?? '';
  const right = {
    PHONE_NUMBER: mobile.slice(1),
    DATE_OF_BIRTH: '1990-03-07',
    CREDIT_CARD: '400000',
  };
  const checkAnswers = 'POST reset-password/check-two-factor-challenges';
  // The answers are right, but no code was sent yet, and that is what the reply must name.
  const early = { email, code: '000000', twoFactorChallenges: right };
  expect(await outcome(checkAnswers, early)).toBe('email_code_not_found');

  await call('POST reset-password/send', { email, sendBy: 'EMAIL' });
  const proof = { email, code: await lastCode() };
  expect((await call('POST reset-password/enhanced-check', proof)).body).toMatchObject({
    status: 'TWO_FACTOR_REQUIRED',
    challenges: [
      { type: 'PHONE_NUMBER' },
      { type: 'DATE_OF_BIRTH' },
      { type: 'CREDIT_CARD', hint: '0042' },
    ],
  });
  // The code is right, yet this route must not let the account skip its questions.
  expect(await outcome('POST reset-password/confirm', { ...proof, newPassword })).toBe(
    'password_reset_not_allowed',
  );

  const answered = { ...proof, twoFactorChallenges: right };
  // Two of the three answers stay right, so one wrong answer has to be enough for a refusal.
  const wrong = { ...proof, twoFactorChallenges: { ...right, CREDIT_CARD: '400001' } };
  const invalid = 'password_reset_two_factor_challenges_invalid';
  expect(await outcome(checkAnswers, wrong)).toBe(invalid);
  expect(await outcome(checkAnswers, answered)).toBe(200);
  const confirm = 'POST reset-password/confirm-with-two-factor-challenges';
  // The answers were accepted just before, but this call carries its own and is judged by those.
  expect(await outcome(confirm, { ...wrong, password: newPassword })).toBe(invalid);
  // The same password is called password_reset_not_allowed by the plain confirm above, so the two
  // routes differ in their error codes.
  expect(await outcome(confirm, { ...answered, password: '12345678' })).toBe('weak_password');
  expect(await outcome(confirm, { ...answered, password: newPassword })).toBe(200);
});
