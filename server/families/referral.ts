import { randomBytes } from 'node:crypto';
import { z } from 'zod';
import { perAccount } from '../accounts';
import type { Family } from '../Family';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

const links = perAccount(
  () => `https://friends.tolvenar.example/${randomBytes(4).toString('hex')}`,
);

const offerRequest = z.object({
  user: z.object({ country: z.string(), id: z.coerce.string(), email: z.string() }),
});

/** Each consumer's own link for inviting friends. */
export const referral: Family = (routes, data) => {
  routes.post('/:country/promo/v1/referral/offer', async (c) => {
    const account = signedIn(c);
    const { user } = await readBody(c, offerRequest);
    const isOwn =
      user.id === account.id &&
      user.email === account.email &&
      user.country === account.countryCode;
    if (!isOwn) refuse('invalid_user');
    return c.json({ referral_link: data.get(links)(account) });
  });
};
