import type {
  CycleProgress,
  LoyaltyGiftCardItem,
  LoyaltyOffer,
  LoyaltyTier,
  Membership,
} from './records';

export interface RequestState {
  isFetching: boolean;
  errorKey: string | null;
  errorMessage: string | null;
}

export interface LoyaltyState {
  /** The programme is hidden from this consumer, as it is until a status has arrived. */
  isHeldOut: boolean;
  showHubTutorial: boolean;
  offers: RequestState & {
    hasDoneFirstFetch: boolean;
    offers: readonly LoyaltyOffer[];
    availableOffersCurrentCycle: number;
    /** How many the member can claim now. */
    availableOffersCount: number;
    totalDiscountFromAllOffersHtml: string;
  };
  offerInfo: { pointsPerOffer: number };
  /** Joining shares its request state with the status. */
  status: RequestState & Membership;
  cycleProgress: CycleProgress;
  /** Lowest first. */
  tiers: readonly LoyaltyTier[];
  giftCards: RequestState & { giftCards: readonly LoyaltyGiftCardItem[] };
  /** Paying nothing up front. `error` also stands for "not read yet". */
  NPUFEnrollment: { isEnrolled?: boolean; isFetching: boolean; error: boolean };
}

declare global {
  interface StoreState {
    loyalty: LoyaltyState;
  }
}

export const idle: RequestState = { isFetching: false, errorKey: null, errorMessage: null };

export const initialState: LoyaltyState = {
  isHeldOut: true,
  showHubTutorial: false,
  offers: {
    ...idle,
    hasDoneFirstFetch: false,
    offers: [],
    availableOffersCurrentCycle: 0,
    availableOffersCount: 0,
    totalDiscountFromAllOffersHtml: '',
  },
  offerInfo: { pointsPerOffer: 0 },
  status: {
    ...idle,
    isEnrolled: true,
    isLocked: false,
    currentTier: '',
    eligibleForGiftCard: false,
    statusExpirationDate: '',
  },
  cycleProgress: {
    startDate: '',
    endDate: '',
    pointsToNextTier: null,
    pointsToKeepCurrTier: null,
    pointsToNextOffer: 0,
    nextTier: '',
    currentPoints: 0,
    earnedTier: '',
    numOfLatePayments: 0,
    maximumLatePayments: 0,
    bonusPoints: [],
    totalBonusPoints: 0,
  },
  tiers: [],
  giftCards: { ...idle, giftCards: [] },
  NPUFEnrollment: { isFetching: false, error: true },
};
