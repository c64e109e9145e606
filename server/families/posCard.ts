import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { Account } from '../Account';
import { accountNamed } from '../accounts';
import { brandIn } from '../countries';
import type { Family } from '../Family';
import { sendCode } from '../messages';
import { OneTimeCode } from '../OneTimeCode';
import { pinCertificate } from '../pos-card/pinCertificate';
import {
  addWalletToken,
  holderOf,
  newCard,
  posCardOf,
  SERVICE_PROVIDER,
} from '../pos-card/posCards';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

const CARD = '/v1/consumers/pos-card';
const text = z.string().min(1);

/** The in-store card: made, given a PIN, proved by SMS and handed to a wallet. */
export const posCard: Family = (routes, data) => {
  routes.get(CARD, (c) => c.json(posCardOf(data, signedIn(c))));

  routes.post(CARD, async (c) => {
    const holder = holderOf(data, signedIn(c));
    await readBody(c, z.object({ cardPolicyAgree: z.literal(true) }));
    holder.card ??= newCard();
    return c.json(holder.card);
  });

  routes.post(`${CARD}/pin`, (c) => {
    const account = signedIn(c);
    posCardOf(data, account);
    const pinToken = randomUUID();
    holderOf(data, account).pinTokens.add(pinToken);
    return c.json({ pinToken });
  });

  routes.get(`${CARD}/pin/encryption-key`, async (c) => {
    signedIn(c);
    return c.json({ publicKey: await pinCertificate() });
  });

  routes.post(`${CARD}/set-pin`, async (c) => {
    const account = signedIn(c);
    if (c.req.header('x-user-token') !== account.id) refuse('forbidden', 403);
    await readBody(c, z.object({ payload: text }));
    posCardOf(data, account).pinSet = true;
    return c.json({});
  });

  routes.post(`${CARD}/code`, (c) => {
    const account = signedIn(c);
    const to = account.mobile ?? refuse('invalid_mobile');
    const code = holderOf(data, account).code.renew() ?? refuse('too_many_requests', 429);
    if (account.takesSms) sendCode(data, { by: 'SMS', to, code });
    return c.json({});
  });

  routes.post(`${CARD}/verify`, async (c) => {
    const holder = holderOf(data, signedIn(c));
    const { code } = await readBody(c, z.object({ code: z.string() }));
    if (holder.code.check(code) !== 'right') refuse('invalid_sms_code');
    holder.code = new OneTimeCode();
    return c.json({});
  });

  routes.post(`${CARD}/googlepay`, async (c) => {
    const account = signedIn(c);
    const card = posCardOf(data, account);
    await readBody(c, z.object({ deviceId: text, walletAccountId: text }));
    return c.json({
      opaquePaymentCard: btoa(JSON.stringify({ referenceId: addWalletToken(card) })),
      pushTokenizeRequestData: {
        network: account.countryCode === 'AU' ? 'MASTERCARD' : 'VISA',
        tokenServiceProvider: SERVICE_PROVIDER,
        displayName: `${brandIn(account.countryCode)} Card`,
        lastDigits: card.lastFour,
        userAddress: cardholderOf(account),
      },
    });
  });

  routes.post(`${CARD}/applepay`, async (c) => {
    const card = posCardOf(data, signedIn(c));
    const shape = z.object({ nonce: text, 'nonce-signature': text, certificates: z.array(text) });
    await readBody(c, shape);
    return c.json({ referenceId: addWalletToken(card) });
  });

  routes.get('/control/pos-card', (c) =>
    c.json(holderOf(data, accountNamed(data, c.req.query('consumer'))).card),
  );

  routes.post('/control/pos-card', async (c) => {
    const { consumer } = await readBody(c, z.object({ consumer: z.string() }));
    const holder = holderOf(data, accountNamed(data, consumer));
    holder.card ??= newCard(true);
    return c.json({ ending: holder.card.lastFour, referenceId: addWalletToken(holder.card) });
  });
};

function cardholderOf({ profile, mobile }: Account) {
  const { name, address } = profile ?? refuse('profile_not_confirmed');
  return {
    name: `${name.givenNames} ${name.surname}`,
    address1: address.line1,
    address2: address.line2 ?? '',
    city: address.suburb,
    state: address.state,
    postalCode: address.postcode,
    country: address.countryCode,
    phone: mobile ?? '',
  };
}
