/*
 * Turns a consumer's standing into the replies that the rewards screens read: the status with its
 * progress, the list of offers, and the page that explains the programme. The figures come ready
 * from `standingOf`; what is added here is the distance to the next goal, the wording and the form
 * of dates and prices. Numbers in the texts come from the programme's constants, so a change there
 * reaches the texts too.
 */
import { dayAfter } from '../orders/days';
import { sum } from '../orders/ledger';
import { formatPrice, type Reader } from '../shop/language';
import { shopPictureUrl } from '../shop/pictureUrls';
import { benefitsAt, tasksAt } from './benefits';
import {
  DAYS_TO_USE,
  LATE_PAYMENTS_ALLOWED,
  PERIOD_DAYS,
  POINTS_PER_OFFER,
  POINTS_PER_PAYMENT,
  tiers,
} from './programme';
import type { Standing } from './standing';

/**
 * Zero counts as no time and gives null, like undefined.
 */
const iso = (time?: number) => (time ? new Date(time).toISOString() : null);
const wholeAmount = (cents: number, reader: Reader) =>
  formatPrice(cents, reader).replace('.00', '');

/**
 * With a held Platinum and 250 points, the next tier is Diamond, 350 points away; 50 keep
 * Platinum, and 50 unlock the next offer. At exactly 300 points the next offer is a full 100 away,
 * not 0. The status expires on the day after the period's last.
 */
export function statusReply({ origin }: Reader, standing: Standing) {
  const { member, points, tier } = standing;
  // `indexOf` compares by identity, so the tier must be an entry of `tiers` itself, not a copy.
  // Past the highest tier this is undefined, and the fields about the next tier become null.
  const nextTier = tiers[tiers.indexOf(tier) + 1];
  // Reported beside `currentPoints` and not added to it here.
  const bonusPoints = tasksAt(origin, member.hasDoneTasks);
  return {
    vimroStatus: {
      isEnrolled: member.isEnrolled,
      isLocked: standing.isLocked,
      currentTier: tier.tierId,
      eligibleForGiftCard: tier.hasGiftCards,
      statusExpirationDate: dayAfter(member.periodStart, PERIOD_DAYS + 1),
    },
    cycleProgress: {
      startDate: standing.firstDay,
      endDate: standing.lastDay,
      currentPoints: points,
      pointsToNextOffer: POINTS_PER_OFFER - (points % POINTS_PER_OFFER),
      pointsToNextTier: nextTier ? nextTier.eligiblePoints - points : null,
      pointsToKeepCurrTier: tier.eligiblePoints > points ? tier.eligiblePoints - points : null,
      nextTier: nextTier?.tierId ?? null,
      earnedTier: standing.earnedTier.tierId,
      numOfLatePayments: standing.latePayments,
      maximumLatePayments: LATE_PAYMENTS_ALLOWED,
      bonusPoints,
      totalBonusPoints: sum(bonusPoints.map((task) => (task.acquired ? task.points : 0))),
    },
    offerInfo: { pointsPerOffer: POINTS_PER_OFFER },
    tiers: tiers.map(({ hasGiftCards: _, ...each }) => ({
      ...each,
      benefits: benefitsAt(origin)[each.tierName],
    })),
  };
}

/**
 * The counts say how many offers may still be claimed, not how many are in the list. Without a
 * limit `slice` keeps the whole list.
 */
export function offersReply(
  reader: Reader,
  { offers, points, claimsLeft }: Standing,
  limit?: number,
) {
  // Summed before the limit applies, so a shortened list still tells the whole saving. A sum of 0
  // leaves the sentence out.
  const saved = sum(offers.map(({ status, cents }) => (status === 'REDEEMED' ? cents : 0)));
  return {
    offers: offers.slice(0, limit).map((offer) => offerReply(reader, offer)),
    availableOffersCount: claimsLeft,
    availableOffersCurrentCycleCount: claimsLeft,
    pointsEarnedTowardNextOffer: points % POINTS_PER_OFFER,
    totalPointsForNextOffer: POINTS_PER_OFFER,
    totalDiscountFromAllOffersHtml: saved
      ? `You’ve saved <b>${formatPrice(saved, reader)}</b> with your offers so far.`
      : '',
  };
}

function offerReply(reader: Reader, { shop, ...offer }: Standing['offers'][number]) {
  const logo = shopPictureUrl(reader.origin, shop, 'logo');
  // `fateOf` adds `claimedAt` only to an offer with a claim, so this check tells the two shapes
  // apart. Without a claim the three dates below are null.
  const claim = 'claimedAt' in offer ? offer : undefined;
  return {
    offerId: offer.offerId,
    status: offer.status,
    merchantIds: [shop.merchantId],
    merchantName: shop.name,
    merchantShopId: Number(shop.id),
    merchantShopLogoUrl: offer.hasNoLogo ? logo.replace(shop.id, '0') : logo,
    merchantShopUrl: shop.url,
    description: `${wholeAmount(offer.cents, reader)} ${offer.wording} at ${shop.name}`,
    channels: offer.channels,
    locations: offer.channels.includes('IN_STORE') ? 'All stores' : '',
    startDate: dayAfter(offer.endsAt, -90),
    endDate: iso(offer.endsAt),
    activatedDate: iso(claim?.claimedAt),
    expirationDate: iso(claim?.expiresAt),
    redemptionDate: iso(claim?.usedAt),
    daysToRedeemAfterActivation: DAYS_TO_USE,
    termsAndConditions: `Use it once, within ${DAYS_TO_USE} days of claiming it. Not for gift cards. <a href="${shop.url}">The store’s own terms</a> apply too.`,
  };
}

/**
 * In `contents` a string is a paragraph and an array of these rows is a table.
 */
const table = (rows: [string, string | number][]) =>
  rows.map(([description, value]) => ({ description, value }));

/**
 * Midday without an offset is read in local time. A bare day would be read as midnight UTC, and
 * west of Greenwich the first of a month would print as the last day of the month before.
 */
const inWords = (day: string) =>
  new Date(`${day}T12:00`).toLocaleDateString('en-GB', { dateStyle: 'long' });

export const tierInfoReply = (standing: Standing) => ({
  info: [
    {
      title: 'Earning points',
      contents: [
        `Pay on time and earn <b>${POINTS_PER_PAYMENT} points</b> for each payment of an eligible order.`,
        table([
          ['Your points', standing.points],
          ['This period began', inWords(standing.firstDay)],
          ['It ends', inWords(standing.lastDay)],
        ]),
      ],
    },
    {
      title: 'Tiers',
      contents: [
        `You are <b>${standing.tier.tierName}</b>. A tier that you earn is yours for the next period too.`,
        table(tiers.map((tier) => [tier.tierName, `${tier.eligiblePoints} points`])),
      ],
    },
    {
      title: 'Offers',
      contents: [
        `Every ${POINTS_PER_OFFER} points unlock an offer. Once claimed, it lasts ${DAYS_TO_USE} days.`,
        table([['Offers you can claim', standing.claimsLeft]]),
      ],
    },
    {
      title: 'Late payments',
      contents: [
        `More than ${LATE_PAYMENTS_ALLOWED} late payments lock your benefits until the period ends.`,
        table([['Late payments so far', standing.latePayments]]),
      ],
    },
    { title: 'Questions?', contents: ['The help centre in your profile has the answers.'] },
  ],
});
