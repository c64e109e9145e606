/*
 * Works out the length of the points bar and the marks on it, without drawing anything. Tier marks
 * and offer marks are built separately and then merged by their points, with the tiers first so
 * that they win a shared place. The milestones therefore come in that order and are not sorted by
 * points.
 */
import { t } from '../../i18n/translator';
import type { LoyaltyTier } from '../store/records';

export interface LoyaltyProgressMilestone {
  points: number;
  label: string;
  achieved: boolean;
}

interface Standing {
  currentPoints: number;
  pointsPerOffer: number;
  tiers: readonly LoyaltyTier[];
  isInLastTier: boolean;
  /** In this period. */
  hasEarnedLastTier: boolean;
}

const texts = 'loyaltyV2.status.progressBar';
const pointsOf = (tier?: LoyaltyTier) => tier?.eligiblePoints ?? 0;

/** Where the bar of points ends, and what is drawn on it: the tiers, then the offers between them. */
export function progressScale(standing: Standing) {
  // With 250 points, a last tier at 600 and an offer per 100, the bar ends at 600 + 300 + 33 =
  // 933.
  const { currentPoints, pointsPerOffer, tiers } = standing;
  const endPoints =
    Math.max(currentPoints, pointsOf(tiers.at(-1))) +
    3 * pointsPerOffer +
    Math.round(pointsPerOffer / 3);
  // The first label for a number of points stays, and 0 is left out.
  const labels = new Map<number, string>();
  for (const [points, label] of [...tierLabels(standing), ...offerLabels(standing, endPoints)]) {
    if (points && !labels.has(points)) labels.set(points, label);
  }
  const milestones = [...labels].map(
    ([points, label]): LoyaltyProgressMilestone => ({
      points,
      label,
      achieved: points <= currentPoints,
    }),
  );
  return { endPoints, milestones };
}

/**
 * Someone in the last tier sees its mark only with enough points for it and hasEarnedLastTier
 * false. At 500 of 600 points it is dropped, and the offer at 600 takes the place.
 */
function tierLabels({ tiers, currentPoints, pointsPerOffer, ...top }: Standing) {
  const dropsLastTier =
    top.isInLastTier && (currentPoints < pointsOf(tiers.at(-1)) || top.hasEarnedLastTier);
  return (dropsLastTier ? tiers.slice(0, -1) : tiers).map((each) => {
    const tier = each.tierName;
    const bringsOffer = pointsPerOffer > 0 && pointsOf(each) % pointsPerOffer === 0;
    const label = tier && bringsOffer ? t(`${texts}.tierAndOfferLabel`, { tier }) : tier;
    return [pointsOf(each), label] as const;
  });
}

function offerLabels({ currentPoints, pointsPerOffer }: Standing, endPoints: number) {
  // Rounding up and taking one off keeps a mark from landing on the very end: 933 / 100 gives 9
  // marks, 100 to 900. Without points per offer there are none, which also avoids dividing by 0.
  const length = pointsPerOffer > 0 ? Math.ceil(endPoints / pointsPerOffer) - 1 : 0;
  return Array.from({ length }, (_, index) => {
    const points = (index + 1) * pointsPerOffer;
    // Exactly one multiple lies in this range: at 250 points it is 300, at 300 it is 400.
    const isNext = currentPoints < points && points <= currentPoints + pointsPerOffer;
    return [points, isNext ? t(`${texts}.nextOfferLabel`) : t(`${texts}.offerLabel`)] as const;
  });
}
