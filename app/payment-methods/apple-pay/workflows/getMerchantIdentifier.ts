/*
 * Chooses the merchant identifier from settings: WorldPay's while its feature is enabled,
 * otherwise Stripe's.
 */
import { settings } from '../../../base/settings';
import { isWorldPayFeatureEnabled } from '../store/selectors';

export const getMerchantIdentifier = (state: StoreState) =>
  isWorldPayFeatureEnabled(state)
    ? settings.applePayWorldPayMerchantId
    : settings.applePayStripeMerchantId;
