/*
 * Serves a consumer's bank accounts as payment methods and lets one be linked in three calls. A
 * link token is handed out first; the public token that comes back is matched against it to find
 * the bank, which is then marked as opened; linking looks among the accounts of opened banks. The
 * link tokens, opened banks and linked accounts sit in one record per consumer that the handlers
 * share. A control route reads that record by e-mail address instead of by session.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import { accountNamed } from '../accounts';
import { bankLinksOf, isEligible, linkedAccount } from '../bank-accounts/bankLinks';
import { type BankId, bankNames, publicTokenOf } from '../bank-accounts/bankNames';
import { banks } from '../bank-accounts/banks';
import { walletOf } from '../cards/wallets';
import type { Call, Family } from '../Family';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

const bankIds = Object.keys(banks) as BankId[];

/** Checking accounts as payment methods, and how one is linked. */
export const bankAccounts: Family = (routes, data) => {
  const linksFor = (c: Call) => bankLinksOf(data, signedIn(c));

  // The fingerprint joins bank and number mask, as in harbourlight-2468, and link-account finds an
  // account by comparing that same string. The linked accounts are read anew at each call, so a
  // link shows at once.
  const accountsAt = (c: Call, bank: BankId) =>
    banks[bank].accounts.map(({ name, numberMask, isSavings, isTaken }) => ({
      fingerprint: `${bank}-${numberMask}`,
      name,
      numberMask,
      validAccount: !isSavings,
      linkedThisConsumer: linksFor(c).linked.some((own) => own.numberMask === numberMask),
      linkedOtherConsumers: Boolean(isTaken),
    }));

  routes.get('/v1/consumers/bank-accounts', (c) => c.json({ accounts: linksFor(c).linked }));

  routes.get('/v1/consumers/bank-accounts/eligible', (c) => {
    const eligible = isEligible(data, signedIn(c));
    return c.json({ eligible, orderDefault: eligible });
  });

  routes.post('/v1/consumers/bank-accounts/create-link-token', (c) => {
    if (!isEligible(data, signedIn(c))) refuse('not_eligible', 403);
    const plaidLinkToken = `link-${randomUUID()}`;
    linksFor(c).linkTokens.add(plaidLinkToken);
    return c.json({ plaidLinkToken });
  });

  routes.post('/v1/consumers/bank-accounts/add-public-token', async (c) => {
    const { publicToken } = await readBody(c, z.object({ publicToken: z.string() }));
    const { linkTokens, opened } = linksFor(c);
    // The bank is not named in the request. The public token is derived again for each bank and
    // each of the consumer's link tokens until one equals the posted one.
    const bank =
      bankIds.find((id) => [...linkTokens].some((own) => publicTokenOf(id, own) === publicToken)) ??
      refuse('invalid_public_token', 400);
    const accounts = accountsAt(c, bank);
    // Checked before the bank is marked as opened, so a bank with savings accounts alone stays
    // closed to link-account.
    if (!accounts.some(({ validAccount }) => validAccount)) refuse('precondition_failed', 412);
    opened.add(bank);
    const { url, logo } = banks[bank];
    return c.json({ bank: { name: bankNames[bank].name, url, logo }, accounts });
  });

  routes.post('/v1/consumers/bank-accounts/link-account', async (c) => {
    const { fingerprint } = await readBody(c, z.object({ fingerprint: z.string() }));
    const { opened, linked } = linksFor(c);
    const account =
      [...opened]
        .flatMap((bank) => accountsAt(c, bank).map((each) => ({ ...each, bank })))
        .find((each) => each.fingerprint === fingerprint) ?? refuse('not_found', 404);
    // Comes before the check for links, so a savings account is called invalid even if it is
    // taken.
    if (!account.validAccount) refuse('invalid_account');
    if (account.linkedThisConsumer || account.linkedOtherConsumers) refuse('already_linked', 409);
    linked.push(linkedAccount(account.bank, account.numberMask));
    return c.json({});
  });

  routes.get('/control/payment-methods', (c) => {
    const account = accountNamed(data, c.req.query('email'));
    return c.json({
      preferred: walletOf(data, account).preferredMethod,
      bankAccounts: bankLinksOf(data, account).linked,
    });
  });
};
