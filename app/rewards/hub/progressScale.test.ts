/*
 * Checks where the points bar ends, which marks carry a name, and which count as achieved. Each
 * case overrides a usual standing, and plain offer marks are left out of the compared names to
 * keep the table readable.
 */
import { expect, test } from 'vitest';
import { progressScale } from './progressScale';

/**
 * Tiers A, B and C start at 0, 300 and 600 points. A appears in no expected text, as a mark at 0
 * is not drawn.
 */
const tiers = ['A', 'B', 'C'].map((tierId, place) => ({
  tierId,
  tierName: tierId,
  eligiblePoints: 300 * place,
  benefits: [],
}));
const usual = { tiers, pointsPerOffer: 100, isInLastTier: false, hasEarnedLastTier: false };
const atTop = { isInLastTier: true };

test.each([
  [{ currentPoints: 250 }, 933, '300 B & Offer, 600 C & Offer', [100, 200]],
  [{ currentPoints: 200, pointsPerOffer: 250 }, 1433, '300 B, 600 C, 250 Next offer', []],
  [{ currentPoints: 300, pointsPerOffer: 0 }, 600, '300 B, 600 C', [300]],
  [
    { ...atTop, currentPoints: 500 },
    933,
    '300 B & Offer, 600 Next offer',
    [300, 100, 200, 400, 500],
  ],
  [{ ...atTop, currentPoints: 600, pointsPerOffer: 0 }, 600, '300 B, 600 C', [300, 600]],
  [
    { ...atTop, currentPoints: 700, hasEarnedLastTier: true },
    1033,
    '300 B & Offer, 800 Next offer',
    [300, 100, 200, 400, 500, 600, 700],
  ],
  [{ currentPoints: 0, tiers: [] }, 333, '100 Next offer', []],
])('the bar of case %#', (standing, end, named, achieved) => {
  // The case is spread last so that its values win over the usual ones.
  const { endPoints, milestones } = progressScale({ ...usual, ...standing });
  expect(endPoints).toBe(end);
  expect(
    milestones
      .flatMap(({ points, label }) => (label === 'Offer' ? [] : `${points} ${label}`))
      .join(', '),
  ).toBe(named);
  // The order counts here: tiers come before offers, hence 300 ahead of 100.
  expect(milestones.filter((each) => each.achieved).map(({ points }) => points)).toEqual(achieved);
});
