export const POINTS_PER_OFFER = 100;
export const POINTS_PER_PAYMENT = 5;
/** One more locks the member until the period ends. */
export const LATE_PAYMENTS_ALLOWED = 2;
export const PERIOD_DAYS = 180;
export const DAYS_TO_USE = 14;

/** Lowest first. */
export const tiers = [
  { tierId: '1', tierName: 'Gold', eligiblePoints: 0, hasGiftCards: false },
  { tierId: '2', tierName: 'Platinum', eligiblePoints: 300, hasGiftCards: true },
  { tierId: '3', tierName: 'Diamond', eligiblePoints: 600, hasGiftCards: true },
] as const;

export type Tier = (typeof tiers)[number];
