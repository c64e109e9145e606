/*
 * Answers whether Apple Pay can be offered, by combining the phone's availability with feature
 * flags. Small yes-or-no selectors are joined in pairs, so the combined ones follow any change in
 * their parts. The servicing flag is part of both the standard and the pay-now answers, and
 * turning it off turns both off.
 */
import { settings } from '../../../base/settings';
import {
  isAnalyticsEnabledForFeatureFlag,
  isFeatureFlagEnabled,
} from '../../../services/flags/store/selectors';
import {
  APPLE_PAY_AVAILABLE,
  APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD,
  APPLE_PAY_NOT_AVAILABLE,
} from './ApplePayAvailability';

type Question = (state: StoreState) => boolean;

/**
 * Builds a selector that is true when both parts are. The second is not asked when the first is
 * false.
 */
const both =
  (one: Question, other: Question): Question =>
  (state) =>
    one(state) && other(state);

export const getApplePayAvailability = ({ applePay }: StoreState) => applePay.applePayAvailability;
export const getShowApplePayToolTip = ({ applePay }: StoreState) => applePay.showApplePayToolTip;
export const getApplePayPaymentRoutingConfig = ({ applePay }: StoreState) =>
  applePay.paymentRoutingConfig;

/**
 * Possible includes a phone that has no usable card yet. With 'availableNoUsablePaymentMethod'
 * this is true, the usable check below is false, and the not-usable one is true.
 */
export const getIsApplePayPossible: Question = (state) =>
  getApplePayAvailability(state) !== APPLE_PAY_NOT_AVAILABLE;
export const getIsApplePayPossibleAndUsable: Question = (state) =>
  getApplePayAvailability(state) === APPLE_PAY_AVAILABLE;
export const getIsApplePayPossibleButNotUsable: Question = (state) =>
  getApplePayAvailability(state) === APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD;

/** The master switch. */
export const isApplePayFeaturedEnabled: Question = (state) =>
  isFeatureFlagEnabled(state, 'apple-pay-servicing');
/** Apple Pay as a saved payment method. */
export const isApplePayStandardEnabled = both(isApplePayFeaturedEnabled, (state) =>
  isFeatureFlagEnabled(state, 'apple-pay-standard'),
);
/** Apple Pay for paying an instalment now. */
export const isApplePayPayNowEnabled = both(isApplePayFeaturedEnabled, (state) =>
  isFeatureFlagEnabled(state, 'apple-pay-pay-now'),
);

/**
 * One key serves the feature check and the analytics check, so both look at the same flag.
 */
const WORLD_PAY = 'apple-pay-world-pay';

/** Which of two services processes Apple Pay payments. */
export const isWorldPayFeatureEnabled: Question = (state) => isFeatureFlagEnabled(state, WORLD_PAY);
/**
 * The sheet and the routing lookup both take the identifier from here, so they name the same
 * merchant as long as the flag does not change between them.
 */
export const getMerchantIdentifier = (state: StoreState) =>
  isWorldPayFeatureEnabled(state)
    ? settings.applePayWorldPayMerchantId
    : settings.applePayStripeMerchantId;
export const getLogWorldPayFeature: Question = (state) =>
  isAnalyticsEnabledForFeatureFlag(state, WORLD_PAY);

/**
 * Does not look at whether a card is set up; the two selectors that follow split this answer into
 * usable and not usable.
 */
export const getIsApplePayStandardPossible = both(getIsApplePayPossible, isApplePayStandardEnabled);
export const getIsApplePayStandardPossibleAndUsable = both(
  getIsApplePayPossibleAndUsable,
  isApplePayStandardEnabled,
);
export const getIsApplePayStandardPossibleButNotUsable = both(
  getIsApplePayPossibleButNotUsable,
  isApplePayStandardEnabled,
);
/**
 * Follows the pay-now flag and not the standard one, so paying an instalment can be offered while
 * saving Apple Pay as a method is not.
 */
export const getIsApplePayPayNowPossibleAndUsable = both(
  getIsApplePayPossibleAndUsable,
  isApplePayPayNowEnabled,
);
export const getIsApplePayPayNowPossibleButNotUsable = both(
  getIsApplePayPossibleButNotUsable,
  isApplePayPayNowEnabled,
);

/** Needs the standard flag, which the cards' `getPreferredPaymentMethod` does not. */
export const getIsApplePayPreferredPaymentMethod = both(
  ({ cards }) => cards.preferredPaymentMethod === 'APPLE_PAY',
  getIsApplePayStandardPossibleAndUsable,
);
/** The name that the in-store screens have for it. */
export const getIsApplePayStandardEnabledAndPreferred = getIsApplePayPreferredPaymentMethod;
