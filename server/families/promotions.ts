import { z } from 'zod';
import type { Account } from '../Account';
import { accountNamed } from '../accounts';
import type { Family } from '../Family';
import { assignedDiscounts } from '../instore/redeem';
import { readBody } from '../readBody';
import { signedIn } from '../signedIn';

const assignment = z.object({
  consumer: z.string(),
  promoDiscount: z.union([z.string(), z.number().nonnegative()]),
});

/** The consumer's own promotion: something off the next purchase in a shop. */
export const promotions: Family = (routes, data) => {
  routes.get('/v1/promotion/latest-assigned', (c) => {
    const account = signedIn(c);
    const { promoDiscount } = data.get(assignedDiscounts)(account);
    return c.json({
      latestAssignedPromotion:
        promoDiscount === undefined ? {} : promotionReply(account, promoDiscount),
    });
  });

  routes.post('/control/shop/promotion', async (c) => {
    const { consumer, promoDiscount } = await readBody(c, assignment);
    data.get(assignedDiscounts)(accountNamed(data, consumer)).promoDiscount = promoDiscount;
    return c.json({});
  });
};

function promotionReply({ countryCode }: Account, promoDiscount: string | number) {
  const amount = `${countryCode === 'GB' ? '£' : '$'}${promoDiscount}`;
  return {
    promoType: 'in-store',
    promoDiscount,
    title: `${amount} off in-store`,
    description: `Pay in a shop and we take ${amount} off your purchase.`,
    banner: `${amount} off your next in-store purchase`,
    termsTitle: 'Offer terms',
    terms:
      'The offer counts once, for your next purchase in a shop. It is taken off the total before that is split into four payments, and can’t be exchanged for cash.',
  };
}
