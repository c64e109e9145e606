/*
 * Registers the routes that look accounts up by e-mail address, open sessions and end them. Both
 * logins pass the account and the device fields of the request to openSession and return its
 * result. A signed-in caller can get a device credential, which later replaces the password on
 * that same device. The handlers rely on refuse to throw, since the code after it runs on as if
 * the check had passed.
 */
import { z } from 'zod';
import { findAccount } from '../accounts';
import { countries } from '../countries';
import type { Family } from '../Family';
import { maskNumber } from '../mobileNumber';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { accountOf, createCredential, device, openSession, sessions } from '../sessions';
import { sessionOf, signedIn } from '../signedIn';
import { expectLoginCode } from './twoFactor';

const MOST_WRONG_PASSWORDS = 5;

export const login: Family = (routes, data) => {
  routes.get('/v1/global/consumers/emails/:email', (c) => {
    const { countryCode } = findAccount(data, c.req.param('email')) ?? refuse('not_found', 404);
    return c.json({ region: countries[countryCode].region, countryCode });
  });

  routes.post('/v2/login/basic', async (c) => {
    const { email, password, ...from } = await readBody(
      c,
      device.extend({ email: z.string(), password: z.string() }),
    );
    const account = findAccount(data, email) ?? refuse('authentication_failure', 401);
    // Tested before the password, so a full count refuses the right one too. Five failures take
    // the count from 0 to 5, and the sixth call is the first to be told of the lock.
    if (account.wrongPasswords >= MOST_WRONG_PASSWORDS) refuse('account_locked', 403);
    if (account.password !== password) {
      account.wrongPasswords++;
      refuse('authentication_failure', 401);
    }
    // Cleared before the checks below, so a right password resets the count even if no session
    // follows.
    account.wrongPasswords = 0;
    if (account.refusal) refuse(account.refusal, 403);
    if (account.needsCode) {
      // Has to come before refuse, which ends the request.
      expectLoginCode(data, account);
      refuse(account.takesEmailCodes ? 'login_2fa_required' : 'LOGIN_2FA_REQUIRED_NO_EMAIL', 403);
    }
    return c.json(openSession(data, account, from));
  });

  routes.post('/v1/emails/lookup', async (c) => {
    const { email } = await readBody(c, z.object({ email: z.string() }));
    const account = findAccount(data, email);
    if (!account) return c.json({ exists: false });
    return c.json({
      exists: true,
      mobile: account.mobile && maskNumber(account.mobile),
      shouldDisableEmailVerification: !account.takesEmailCodes,
    });
  });

  routes.post('/v1/consumers/device-credentials', (c) =>
    c.json({ deviceCredential: createCredential(data, sessionOf(c)) }),
  );

  routes.post('/v1/login/device', async (c) => {
    const { credential, ...from } = await readBody(c, device.extend({ credential: z.string() }));
    const known = data.get(sessions).byCredential.get(credential);
    // An unknown credential leaves known undefined, which cannot match the device sent, so it gets
    // the same answer as a wrong device.
    const account = known?.deviceId === from.deviceId && accountOf(data, known);
    if (!account || account.refusal) return refuse('unauthorized', 401);
    return c.json(openSession(data, account, from));
  });

  routes.post('/v1/logout', (c) => {
    signedIn(c);
    const accessToken = c.req.header('authorization')?.replace(/^Bearer /, '') ?? '';
    // Only the session goes. Credentials are kept in byCredential, so the device can still sign in
    // by one.
    data.get(sessions).byAccessToken.delete(accessToken);
    return c.body(null, 204);
  });
};
