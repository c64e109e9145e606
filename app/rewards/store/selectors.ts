import { createSelector } from 'reselect';
import { getFeatureFlags, isFeatureFlagEnabled } from '../../services/flags/store/selectors';
import type { LoyaltyOffer, LoyaltyOfferStatus } from './records';

export const getLoyaltyProgramV2Enabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, 'loyalty-program-v2');

/** The programme is on, and this consumer isn't among those it is held back from. */
export const getIsLoyaltyEnabled = (state: StoreState) =>
  getLoyaltyProgramV2Enabled(state) && !state.loyalty.isHeldOut;

const gate = (flag: string) => (state: StoreState) =>
  getIsLoyaltyEnabled(state) && isFeatureFlagEnabled(state, flag);

export const getLoyaltyV2FeaturedOffersEnabled = gate('loyalty-v2-featured-offers');
export const getLoyaltyV2OffersShopEnabled = gate('loyalty-v2-offers-shop');
export const getLoyaltyV2ProgressBarEnabled = gate('loyalty-v2-progress-bar');
export const getLoyaltyV2BonusPointsEnabled = gate('loyalty-v2-bonus-points');
export const getLoyaltyV2BenefitsEnabled = gate('loyalty-v2-benefits');
export const getLoyaltyV2GiftsCardsEnabled = gate('loyalty-v2-gift-cards');
export const getLoyaltyV2GiftsCardsOnShopEnabled = gate('loyalty-v2-gift-cards-shop');
export const getLoyaltyV2TierInfoEnabled = gate('loyalty-v2-tier-info');
export const getLoyaltyV2NPUFOptInEnabled = gate('loyalty-v2-npuf-opt-in');
export const getLoyaltyOrderDetailMessageEnabled = gate('loyalty-order-detail-message');
const getIsPromotionEnabled = gate('loyalty-in-promo-banner');

/** Overrides don't count. */
export const getLoyaltyOffersLimitFlag = (state: StoreState) =>
  getFeatureFlags(state)['loyalty-v2-offers-limit'];

export const getLoyaltyStatus = ({ loyalty }: StoreState) => loyalty.status;
export const getIsEnrolled = ({ loyalty }: StoreState) => loyalty.status.isEnrolled;
export const getIsLocked = ({ loyalty }: StoreState) => loyalty.status.isLocked;
export const getCycleProgress = ({ loyalty }: StoreState) => loyalty.cycleProgress;
export const getLoyaltyTiers = ({ loyalty }: StoreState) => loyalty.tiers;
export const getOffers = ({ loyalty }: StoreState) => loyalty.offers;
export const getLoyaltyV2GiftsCards = ({ loyalty }: StoreState) => loyalty.giftCards;
export const getShowHubTutorial = ({ loyalty }: StoreState) => loyalty.showHubTutorial;
export const getPointsPerOffer = ({ loyalty }: StoreState) => loyalty.offerInfo.pointsPerOffer;
export const getNPUFEnrollment = ({ loyalty }: StoreState) => loyalty.NPUFEnrollment;

const getOfferList = ({ loyalty }: StoreState) => loyalty.offers.offers;

type DateField = Extract<keyof LoyaltyOffer, `${string}Date`>;

/** Offers without the date come last, in either order. */
export const getOffersByType = createSelector(
  getOfferList,
  (offers) =>
    (status: LoyaltyOfferStatus, field: DateField, order: 'asc' | 'desc' = 'desc') => {
      const rank = (offer: LoyaltyOffer) => {
        const time = Date.parse(offer[field]);
        return Number.isNaN(time) ? Number.MAX_SAFE_INTEGER : order === 'asc' ? time : -time;
      };
      return offers.filter((offer) => offer.status === status).sort((a, b) => rank(a) - rank(b));
    },
);

const newestFirst = (status: LoyaltyOfferStatus, field: DateField) =>
  createSelector(getOffersByType, (offersOf) => offersOf(status, field));

export const getOffersAvailable = createSelector(getOfferList, (offers) =>
  offers.filter(({ status }) => status === 'AVAILABLE'),
);
export const getActivatedOffers = newestFirst('ACTIVATED', 'activatedDate');
export const getExpiredOffers = newestFirst('EXPIRED', 'expirationDate');
export const getRedeemedOffers = newestFirst('REDEEMED', 'redemptionDate');
export const getOfferById = (offerId: number) => (state: StoreState) =>
  getOfferList(state).findLast((offer) => offer.offerId === offerId);

const getCurrentTierId = ({ loyalty }: StoreState) => loyalty.status.currentTier;

export const getCurrentTier = (state: StoreState) =>
  getLoyaltyTiers(state).findLast(({ tierId }) => tierId === getCurrentTierId(state));
export const getCurrentTierName = (state: StoreState) => getCurrentTier(state)?.tierName ?? '';

/** The tier that is worked towards: at the top, the current one. `getNextTiers` are all above the current one. */
export const getNextTier = (state: StoreState) =>
  getLoyaltyTiers(state).find(({ tierId }) => tierId === getCycleProgress(state).nextTier) ??
  getCurrentTier(state);

const getNumberOfTiersReached = (state: StoreState) =>
  getLoyaltyTiers(state).findIndex(({ tierId }) => tierId === getCurrentTierId(state)) + 1;

export const getNextTiers = createSelector(
  getLoyaltyTiers,
  getNumberOfTiersReached,
  (tiers, reached) => tiers.slice(reached),
);

/** Those of the current tier, then those of each tier below it. */
export const getCurrentBenefits = createSelector(
  getLoyaltyTiers,
  getNumberOfTiersReached,
  (tiers, reached) =>
    tiers
      .slice(0, reached)
      .reverse()
      .flatMap(({ benefits }) => benefits),
);

export const getIsUserInLastTier = (state: StoreState) =>
  getLoyaltyTiers(state).at(-1)?.tierId === getCurrentTierId(state);
export const getIsCurrentAndEarnedTierEqual = (state: StoreState) =>
  getCurrentTier(state)?.tierId === getCycleProgress(state).earnedTier;
export const getCurrentAndEarnedTierIsLastTier = (state: StoreState) =>
  getIsUserInLastTier(state) && getIsCurrentAndEarnedTierEqual(state);

/** The banner that invites those who have not joined, for a category's page. */
export const getLoyaltyEventByCategory = createSelector(
  (state: StoreState) => getIsPromotionEnabled(state) && !getIsEnrolled(state),
  (state: StoreState) => getFeatureFlags(state)['loyalty-in-promo-banner'],
  (isInvited, flag) => {
    const categories: unknown[] =
      isInvited && Array.isArray(flag?.categories) ? flag.categories : [];
    const event = {
      id: '-1',
      url: String(flag?.url ?? ''),
      type: 'loyalty',
      imageUrl: String(flag?.imageUrl ?? ''),
    };
    return (categoryId: string | number) => (categories.includes(categoryId) ? event : null);
  },
);
