import { z } from 'zod';
import type { Account } from '../Account';
import { findAccount } from '../accounts';
import { countries } from '../countries';
import type { Family } from '../Family';
import { sendCode } from '../messages';
import { homeNumber } from '../mobileNumber';
import { OneTimeCode } from '../OneTimeCode';
import { readBody } from '../readBody';
import { refuse } from '../refuse';

const MOST_WRONG_ANSWERS = 5;

const proof = z.object({ email: z.string(), code: z.string() });

const proofWithAnswers = proof.extend({
  twoFactorChallenges: z.object({
    PHONE_NUMBER: z.string().optional(),
    DATE_OF_BIRTH: z.string().optional(),
    CREDIT_CARD: z.string().optional(),
  }),
});

type Answers = z.output<typeof proofWithAnswers>['twoFactorChallenges'];

interface Reset {
  code: OneTimeCode;
  wrongAnswers: number;
}

/** By account, until its password is set. */
const resets = () => new Map<string, Reset>();

export const passwordReset: Family = (routes, data) => {
  routes.post('/v1/reset-password/send', async (c) => {
    const { email, sendBy } = await readBody(
      c,
      z.object({ email: z.string(), sendBy: z.enum(['SMS', 'EMAIL']) }),
    );
    const account = find(email);
    const to = sendBy === 'SMS' ? account.mobile : account.takesEmailCodes && account.email;
    if (!to) return refuse('invalid_object');
    const { code } = resetOf(account);
    const digits = code.renew() ?? refuse('password_reset_code_generation_not_allowed');
    sendCode(data, { by: sendBy, to, code: digits });
    return c.json({});
  });

  routes.post('/v1/reset-password/enhanced-check', async (c) => {
    const { recoveryCard } = prove(await readBody(c, proof));
    if (!recoveryCard) return c.json({ status: 'SUCCESS' });
    return c.json({
      status: 'TWO_FACTOR_REQUIRED',
      challenges: [
        { type: 'PHONE_NUMBER' },
        { type: 'DATE_OF_BIRTH' },
        { type: 'CREDIT_CARD', hint: recoveryCard.ending },
      ],
    });
  });

  routes.post('/v1/reset-password/check-two-factor-challenges', async (c) => {
    const { twoFactorChallenges, ...given } = await readBody(c, proofWithAnswers);
    if (!data.get(resets).has(find(given.email).id)) refuse('email_code_not_found');
    checkAnswers(prove(given), twoFactorChallenges);
    return c.json({});
  });

  routes.post('/v1/reset-password/confirm', async (c) => {
    const { newPassword, ...given } = await readBody(c, proof.extend({ newPassword: z.string() }));
    const account = prove(given);
    if (account.recoveryCard) refuse('password_reset_not_allowed');
    setPassword(account, newPassword, 'password_reset_not_allowed');
    return c.json({});
  });

  routes.post('/v1/reset-password/confirm-with-two-factor-challenges', async (c) => {
    const { twoFactorChallenges, password, ...given } = await readBody(
      c,
      proofWithAnswers.extend({ password: z.string() }),
    );
    const account = prove(given);
    checkAnswers(account, twoFactorChallenges);
    setPassword(account, password, 'weak_password');
    return c.json({});
  });

  const find = (email: string) => findAccount(data, email) ?? refuse('invalid_object');

  function resetOf({ id }: Account): Reset {
    const reset = data.get(resets).get(id) ?? { code: new OneTimeCode(), wrongAnswers: 0 };
    data.get(resets).set(id, reset);
    return reset;
  }

  function prove({ email, code }: z.output<typeof proof>) {
    const account = find(email);
    const verdict = data.get(resets).get(account.id)?.code.check(code);
    if (verdict === 'tooOften') refuse('password_reset_code_generation_not_allowed');
    if (verdict !== 'right') refuse('password_reset_code_invalid');
    if (account.refusal) refuse(account.refusal, 403);
    return account;
  }

  function checkAnswers(account: Account, answers: Answers) {
    const reset = resetOf(account);
    const areTooMany = reset.wrongAnswers >= MOST_WRONG_ANSWERS;
    if (areTooMany) refuse('password_reset_two_factor_challenges_max_attempts');
    if (areRight(account, answers)) return;
    reset.wrongAnswers++;
    refuse('password_reset_two_factor_challenges_invalid');
  }

  /** A weak one is refused by another code on each way. */
  function setPassword(account: Account, password: string, weak: string) {
    if (!password) refuse('no_password');
    if (password === account.password) refuse('identical_password');
    if (password.toLowerCase().includes(account.email)) refuse('password_reset_not_allowed');
    if (password.length < 8 || /^(\d+|password.*)$/i.test(password)) refuse(weak);
    account.password = password;
    account.wrongPasswords = 0;
    data.get(resets).delete(account.id);
  }
};

const areRight = ({ mobile, countryCode, profile, recoveryCard }: Account, answers: Answers) =>
  homeNumber(answers.PHONE_NUMBER ?? '', countries[countryCode]) === mobile &&
  answers.DATE_OF_BIRTH === profile?.dob &&
  answers.CREDIT_CARD === recoveryCard?.firstSix;
