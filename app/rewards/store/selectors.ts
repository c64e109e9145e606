import { isFeatureFlagEnabled } from '../../services/flags/store/selectors';

declare global {
  interface StoreState {
    loyalty: { isHeldOut?: boolean };
  }
}

export const getLoyaltyProgramV2Enabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, 'loyalty-program-v2');

/** The programme is on, and this consumer isn't among those it is held back from. */
export const getIsLoyaltyEnabled = (state: StoreState) =>
  getLoyaltyProgramV2Enabled(state) && !state.loyalty.isHeldOut;

export const getLoyaltyV2GiftsCardsEnabled = (state: StoreState) =>
  getIsLoyaltyEnabled(state) && isFeatureFlagEnabled(state, 'loyalty-v2-gift-cards');

export const getLoyaltyOrderDetailMessageEnabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, 'loyalty-order-detail-message') && getIsLoyaltyEnabled(state);
