import {
  isAnalyticsEnabledForFeatureFlag,
  isFeatureFlagEnabled,
} from '../../services/flags/store/selectors';

declare global {
  interface StoreState {
    cards: { preferredPaymentMethod?: string };
    applePay: { applePayAvailability?: string };
  }
}

const WORLD_PAY = 'apple-pay-world-pay';

/** Which of two services processes Apple Pay payments. */
export const isWorldPayFeatureEnabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, WORLD_PAY);
export const getLogWorldPayFeature = (state: StoreState) =>
  isAnalyticsEnabledForFeatureFlag(state, WORLD_PAY);

/** Apple Pay only counts while this phone can pay with it. */
export const getPreferredPaymentMethod = ({ cards, applePay }: StoreState) =>
  cards.preferredPaymentMethod === 'APPLE_PAY' && applePay.applePayAvailability === 'available'
    ? 'APPLE_PAY'
    : 'CREDIT_CARD';
