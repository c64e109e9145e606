/*
 * Drives the login routes through a test client and compares each reply with a status or an error
 * code. Covered are login by password with its refusals and its lock, the region lookup by e-mail
 * address, and login by a device credential. The longer tests are chains of calls, where each step
 * relies on the account, session or credential state that the steps before it left behind.
 */
import { describe, expect, test } from 'vitest';
import { SEEDED_PASSWORD } from '../seeds';
import { testClient } from '../testClient';

/**
 * Without a second argument this sends the seeded password, so a refusal in the table below comes
 * from the address or the account and not from a wrong password.
 */
const basic = (email: string, password = SEEDED_PASSWORD) => ({
  email,
  password,
  deviceId: 'phone-1',
  notificationToken: 'push-1',
});

describe('login by password', () => {
  test.each([
    ['au@example.com', 200],
    [' AU@Example.com', 200],
    ['nobody@example.com', 'authentication_failure'],
    ['closed@example.com', 'account_closed'],
    ['suspended@example.com', 'account_suspended'],
    ['disabled@example.com', 'account_disabled'],
    ['locked@example.com', 'account_locked'],
    ['two-factor@example.com', 'login_2fa_required'],
    ['sms-only@example.com', 'LOGIN_2FA_REQUIRED_NO_EMAIL'],
  ])('%s: %s', async (email, outcome) => {
    expect(await testClient().outcome('POST /v2/login/basic', basic(email))).toBe(outcome);
  });

  test('locks the account after five wrong passwords, until the password is reset', async () => {
    const { call, outcome, lastCode } = testClient();
    const email = 'nz@example.com';
    // The fifth wrong try still gets the plain failure: the handler compares the count, 4 by then,
    // before it raises it to 5.
    for (let tries = 0; tries < 5; tries++) {
      const wrong = basic(email, 'wrong');
      expect(await outcome('POST /v2/login/basic', wrong)).toBe('authentication_failure');
    }
    // The password is right this time, but the count is tested first.
    expect(await outcome('POST /v2/login/basic', basic(email))).toBe('account_locked');

    await call('POST reset-password/send', { email, sendBy: 'EMAIL' });
    const newPassword = 'heron-candle-7';
    const code = await lastCode();
    expect(await outcome('POST reset-password/confirm', { email, code, newPassword })).toBe(200);
    // Needs the new password and a lowered count, as a count of 5 would refuse any password.
    expect(await outcome('POST /v2/login/basic', basic(email, newPassword))).toBe(200);
  });
});

test('finds region and country of an e-mail address, whatever characters it has', async () => {
  const { call, service, outcome } = testClient();
  expect((await call('GET global/consumers/emails/new.gb%40example.com')).body).toEqual({
    region: 'EUROPE',
    countryCode: 'GB',
  });
  // Encoding gives a%2Bb%2Fc%25%40example.com, which keeps the slash inside one path segment.
  const strange = `/v1/global/consumers/emails/${encodeURIComponent('a+b/c%@example.com')}`;
  expect((await service.request(strange)).status).toBe(404);
  // A 404 could mean an unknown account or a path that no route took, so the list of requests has
  // to tell them apart.
  expect((await call('GET /control/requests')).body.at(-1)).toMatchObject({ isMissing: false });
  expect(await outcome('GET global/consumers/emails/x%40example.com')).toBe('not_found');
});

test('signs a device in by its credential, also after a log-out, until that is revoked', async () => {
  const { call, outcome, signIn, useToken } = testClient();
  const email = 'ca@example.com';
  await signIn(email);
  const { deviceCredential: credential } = (await call('POST consumers/device-credentials')).body;
  expect((await call('POST logout')).status).toBe(204);
  useToken();

  const login = { credential, deviceId: 'phone-1', notificationToken: 'push-2' };
  const elsewhere = { ...login, deviceId: 'phone-2' };
  expect(await outcome('POST login/device', elsewhere)).toBe('unauthorized');
  const { accessToken, expiresInSeconds } = (await call('POST login/device', login)).body;
  expect(expiresInSeconds).toBe(900);
  const listed = (await call('GET /control/accounts')).body;
  // Arrays in toMatchObject must agree in length, so exactly one session and one credential are
  // left, and the session has the newer push token.
  expect(listed.find((account: { email: string }) => account.email === email)).toMatchObject({
    sessions: [{ deviceId: 'phone-1', notificationToken: 'push-2' }],
    credentials: [{ deviceId: 'phone-1' }],
  });

  await call('POST /control/revoke', { email });
  expect(await outcome('POST login/device', login)).toBe('unauthorized');
  // Revoking ends the credential, not the session that it opened earlier.
  useToken(accessToken);
  expect((await call('GET consumers')).body).toMatchObject({ email });
});
