/*
 * Links a membership to the signed-in account and unlinks it. It is stored on the account itself,
 * one at most, so linking another number replaces the first. The form of the number, the surname
 * and the other accounts are checked in that order, and the account changes only after all three.
 */
import { z } from 'zod';
import { accounts } from '../accounts';
import type { Family } from '../Family';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

const path = '/v1/consumers/linked-accounts/qantas-frequent-flyer';
const typedMembership = z.object({ memberId: z.string(), surname: z.string().trim() });

/** A membership of the airline's programme. The app shows each refusal's text as it is. */
export const frequentFlyer: Family = (routes, data) => {
  routes.post(path, async (c) => {
    const account = signedIn(c);
    const { memberId, surname } = await readBody(c, typedMembership);
    if (!/^\d{10}$/.test(memberId)) {
      refuse('invalid_member_id', 422, 'A member number has ten digits.');
    }
    // Letter case does not count. An account without a profile has no surname to match and is
    // refused.
    if (surname.toLowerCase() !== account.profile?.name.surname.toLowerCase()) {
      refuse('surname_mismatch', 422, 'The last name must be the one of your account.');
    }
    const holder = data.get(accounts).find((each) => each.frequentFlyer?.memberId === memberId);
    // The holder may be the caller, who then links the same number again and gets a new
    // `linkedAt`.
    if (holder && holder !== account) {
      refuse('already_linked', 422, 'This membership is linked to another account.');
    }
    account.frequentFlyer = { memberId, surname, linkedAt: new Date().toISOString() };
    return c.json({ memberId, surname });
  });

  routes.delete(`${path}/:memberId`, (c) => {
    const account = signedIn(c);
    // An account with no membership ends here too, since undefined equals no number.
    if (account.frequentFlyer?.memberId !== c.req.param('memberId')) {
      refuse('not_found', 404, 'This membership is not linked to your account.');
    }
    account.frequentFlyer = undefined;
    return c.json({});
  });
};
