/*
 * Reads an account's rewards and puts them into a chosen state. Each case names a change, which
 * writes to the member's record; points, tier, lock and offers are then worked out again by
 * standingOf. Since a standing keeps the values from when it was taken, a new one is needed before
 * each change and once more for the reply.
 */
import { z } from 'zod';
import { accountNamed } from '../accounts';
import type { Family } from '../Family';
import type { Order } from '../orders/ledger';
import { orderBooks } from '../orders/orderBooks';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { type Claim, paidIn } from './members';
import { LATE_PAYMENTS_ALLOWED, type Tier, tiers } from './programme';
import { type RewardsCase, type RewardsSummary, rewardsCases } from './rewardsControl';
import { type Standing, standingOf } from './standing';

/**
 * Works by altering the standing's member; what it returns is ignored.
 */
type Change = (standing: Standing, orders: Order[]) => void;

/** A higher tier is held without being earned; for a lower one, points are taken away. */
const toTier =
  (tier: Tier): Change =>
  ({ member, points, earnedTier }) => {
    // If the standing has 700 points and a lower tier asks for 500, the step below takes 200 from
    // the member's own points, which can leave that number negative. Without a higher earned tier
    // the points stay as they are.
    member.heldTier = tier;
    if (earnedTier.eligiblePoints > tier.eligiblePoints)
      member.points -= points - tier.eligiblePoints;
  };

const endClaim =
  (field: keyof Claim): Change =>
  ({ member, offers }) => {
    // Takes the first activated offer; any further one stays untouched.
    const offer = offers.find(({ status }) => status === 'ACTIVATED');
    // Without an activated offer, id 0 is looked up. As long as no claim has that id, the call
    // ends with 409.
    const claim = member.claims.get(offer?.offerId ?? 0) ?? refuse('no_claimed_offer', 409);
    // The same moment serves both cases: the field decides whether the claim counts as used or as
    // run out now.
    claim[field] = Date.now();
  };

/**
 * The Record type demands a change for every case, so a new case won't compile until it has one
 * here.
 */
const changes: Record<RewardsCase, Change> = {
  addPoints: ({ member }) => Object.assign(member, { points: member.points + 50 }),
  gold: toTier(tiers[0]),
  platinum: toTier(tiers[1]),
  diamond: toTier(tiers[2]),
  locked({ member, latePayments }) {
    // Adds just what is lacking to one more than allowed: with 2 allowed and 1 counted, 2 are
    // added. If the count is already higher, the sum is negative and brings it down.
    member.latePayments += LATE_PAYMENTS_ALLOWED + 1 - latePayments;
  },
  // The earned tier was worked out before the points are emptied, so the new period starts with
  // the tier reached in the old one. The set of paid orders is replaced, not extended.
  newPeriod: ({ member, earnedTier }, orders) =>
    Object.assign(member, {
      heldTier: earnedTier,
      periodStart: Date.now(),
      points: 0,
      latePayments: 0,
      claimsMade: 0,
      hasDoneTasks: false,
      counted: new Set(paidIn(orders).map(({ id }) => id)),
    }),
  notJoined: ({ member }) => Object.assign(member, { isKnown: true, isEnrolled: false }),
  unknown: ({ member }) => Object.assign(member, { isKnown: false }),
  member({ member, latePayments }) {
    Object.assign(member, { isKnown: true, isEnrolled: true });
    // Takes off the whole count, which undoes "locked". The member's own number can go below zero
    // if part of the count comes from elsewhere.
    member.latePayments -= latePayments;
  },
  useOffer: endClaim('usedAt'),
  expireOffer: endClaim('expiresAt'),
};

/**
 * The order decides: somebody unknown may still be marked as enrolled, and somebody not enrolled
 * may be locked.
 */
function membershipOf({ member, isLocked }: Standing) {
  if (!member.isKnown) return 'unknown';
  if (!member.isEnrolled) return 'not joined';
  return isLocked ? 'locked' : 'member';
}

const summaryOf = (standing: Standing): RewardsSummary => ({
  membership: membershipOf(standing),
  points: standing.points,
  tier: standing.tier.tierName,
  claimsLeft: standing.claimsLeft,
  claimed: standing.offers.flatMap(({ status, shop }) => (status === 'ACTIVATED' ? shop.name : [])),
  paysNothingUpFront: standing.member.paysNothingUpFront,
});

/**
 * Names outside rewardsCases are refused with the whole body, before anything has changed. An
 * empty list is valid and just returns the summary.
 */
const wish = z.object({
  consumer: z.string(),
  cases: z.array(z.enum(Object.keys(rewardsCases) as RewardsCase[])),
});

export const controlRoutes: Family = (routes, data) => {
  routes.get('/control/rewards', (c) =>
    c.json(summaryOf(standingOf(data, accountNamed(data, c.req.query('consumer'))))),
  );
  routes.post('/control/rewards', async (c) => {
    const { consumer, cases } = await readBody(c, wish);
    const account = accountNamed(data, consumer);
    // Cases run in the given order, each on the result of the one before. If one refuses, those
    // before it stay done.
    for (const name of cases)
      changes[name](standingOf(data, account), data.get(orderBooks)(account));
    return c.json(summaryOf(standingOf(data, account)));
  });
};
