import {
  getFeatureFlags,
  isAnalyticsEnabledForFeatureFlag,
  isFeatureFlagEnabled,
} from '../../services/flags/store/selectors';
import { getHasHardshipStatus, getHasPaymentArrangementStatus } from './consumerSelectors';

// Apart from the other selectors of the consumer, which the flags' selectors read.

export const getHardshipPaymentsEnabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, 'hardship-payments');
export const getLogHardshipPaymentEvent = (state: StoreState) =>
  isAnalyticsEnabledForFeatureFlag(state, 'hardship-payments');
export const getShowInternalHardship = (state: StoreState) =>
  getHasPaymentArrangementStatus(state) &&
  !getHasHardshipStatus(state) &&
  getHardshipPaymentsEnabled(state);

// As the service sent it: overrides of this phone don't count here.
const socialShare = (state: StoreState) => getFeatureFlags(state)['social-share-url'];

export const getSocialShareUrlFeature = (state: StoreState) => socialShare(state)?.enabled;
export const getSocialShareUrl = (state: StoreState): string | undefined =>
  socialShare(state)?.[`socialShareUrl${state.consumer.countryCode?.toUpperCase()}`];
export const getLogAmpEventSocialShareUrl = (state: StoreState) =>
  socialShare(state)?.logAmplitudeEvent;
