/*
 * Runs the second step of a login. expectLoginCode, called for an account, makes an entry in a map
 * kept in the shared data; the send route renews the code in that entry, and the check route tests
 * it and opens a session. Without an entry neither route gets further than a refusal.
 */
import { z } from 'zod';
import type { Account } from '../Account';
import { findAccount } from '../accounts';
import type { Data } from '../Data';
import type { Family } from '../Family';
import { sendCode } from '../messages';
import { OneTimeCode } from '../OneTimeCode';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { device, openSession } from '../sessions';

/** By account: only a right password opens the way to a code. */
const loginCodes = () => new Map<string, OneTimeCode>();

export function expectLoginCode(data: Data, { id }: Account) {
  const codes = data.get(loginCodes);
  // An entry that exists is kept, so calling this again does not reset its counts of codes and
  // tries.
  if (!codes.has(id)) codes.set(id, new OneTimeCode());
}

export const twoFactor: Family = (routes, data) => {
  routes.post('/v2/two-factor-authentication/send', async (c) => {
    const { email, sendBy, preferredLocale } = await readBody(
      c,
      z.object({
        email: z.string(),
        sendBy: z.enum(['SMS', 'EMAIL']),
        preferredLocale: z.string(),
      }),
    );
    const account = findAccount(data, email) ?? refuse('not_found', 404);
    const to = sendBy === 'SMS' ? account.takesSms && account.mobile : account.email;
    // Stands before renew(), so a request that cannot be delivered does not use up one of the
    // codes.
    if (!to) refuse('failed_to_send_sms_verification_code', 412);
    const code = data.get(loginCodes).get(account.id)?.renew();
    if (!code) return refuse('verification_code_generation_not_allowed');
    sendCode(data, { by: sendBy, to, code, locale: preferredLocale });
    return c.json({});
  });

  routes.post('/v2/two-factor-authentication/check', async (c) => {
    const { email, code, ...from } = await readBody(
      c,
      device.extend({ email: z.string(), code: z.string() }),
    );
    const account = findAccount(data, email) ?? refuse('not_found', 404);
    const verdict = data.get(loginCodes).get(account.id)?.check(code) ?? 'missing';
    if (verdict === 'missing') refuse('sms_code_not_found');
    if (verdict === 'wrong') refuse('invalid_sms_code');
    if (verdict === 'tooOften') refuse('max_sms_code_attempts');
    // Removing the entry makes the code work once; the next one needs expectLoginCode again.
    data.get(loginCodes).delete(account.id);
    return c.json(openSession(data, account, from));
  });
};
