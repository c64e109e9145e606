export const LOYALTY_OFFERS_STATUSES = {
  /** Claimed. */
  ACTIVATED: 'ACTIVATED',
  AVAILABLE: 'AVAILABLE',
  EXPIRED: 'EXPIRED',
  /** Used. */
  REDEEMED: 'REDEEMED',
} as const;
export type LoyaltyOfferStatus = keyof typeof LOYALTY_OFFERS_STATUSES;

export interface TierBenefit {
  icon?: string;
  title?: string;
  description?: string;
  /** Paragraphs with markup. A benefit that has them opens a page of its own. */
  contents?: readonly string[];
  actionTitle?: string;
  actionLink?: string;
  /** It is the switch for paying nothing up front. */
  npufBenefit?: boolean;
}

export interface LoyaltyTier {
  tierId: string;
  tierName: string;
  /** At which the tier is reached. */
  eligiblePoints: number;
  benefits: readonly TierBenefit[];
}

export interface LoyaltyBonusPointTask {
  points: number;
  acquired: boolean;
  title: string;
  actionLink?: string;
}

export interface Membership {
  isEnrolled: boolean;
  /** By late payments. */
  isLocked: boolean;
  currentTier: string;
  eligibleForGiftCard: boolean;
  statusExpirationDate: string;
}

/** The current rewards period. Its dates are written for people. */
export interface CycleProgress {
  startDate: string;
  endDate: string;
  pointsToNextTier: number | null;
  pointsToKeepCurrTier: number | null;
  pointsToNextOffer: number;
  nextTier: string | null;
  currentPoints: number;
  earnedTier: string;
  numOfLatePayments: number;
  maximumLatePayments: number;
  bonusPoints: readonly LoyaltyBonusPointTask[];
  totalBonusPoints: number;
}

/** Its dates are as the service wrote them, or empty. */
export interface LoyaltyOffer {
  offerId: number;
  merchantIds: readonly number[];
  merchantName: string;
  merchantShopId: number;
  merchantShopLogoUrl: string;
  merchantShopUrl: string;
  description: string;
  channels: readonly string[];
  locations: string;
  startDate: string;
  endDate: string;
  activatedDate: string;
  expirationDate: string;
  redemptionDate: string;
  daysToRedeemAfterActivation: number;
  termsAndConditions: string;
  status: LoyaltyOfferStatus | null;
  // The member's own figures, the same in every offer of a reply.
  pointsEarnedTowardNextOffer: number;
  totalPointsForNextOffer: number;
  availableOffersCount: number;
}

export interface LoyaltyGiftCardItem {
  id: string;
  link: string;
  merchantName: string;
  imageUrl: string;
}
