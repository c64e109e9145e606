import { everythingInTheShop, sets } from './parts/flags';
import { rewardsFlags } from './rewardsFlags';

const on = { enabled: true, logAmplitudeEvent: true };

/** What a consumer can be given beside the shop's and the rewards' own. No tool for testers, no way round a step. */
const features = [
  '3DS-enabled',
  'ach-eligibility-enabled',
  'ach-update-payment-method-enabled',
  'apple-pay-pay-now',
  'apple-pay-servicing',
  'apple-pay-standard',
  'card-issuer-check-enabled',
  'custom-payment-enable',
  'enable-card-cache',
  'enable-change-pin',
  'ghost-card-fill-billing-address',
  'ghost-card-reason-detail',
  'ghost-card-restricted-items-toast',
  'ghost-card-update-using-cancel',
  'hardship-payments',
  'in-store-enabled',
  'in-store-promo',
  'location-permissions-prompt',
  'modify-delivery-shipping-address-enabled',
  'options-change-payment-date',
  'order-refund-advice',
  'orphaned-refunds',
  'otb-limit-transparency',
  'qantas-frequent-flyer-enabled',
  'qantas-frequent-flyer-registration-enabled',
  'refer-a-friend',
  'refund-notify-pause-enabled',
  'report-problem-button',
  'shop-favorites-in-app-browser',
  'tolvenar-card',
  'tolvenar-card-upgrade',
  'use-native-card-pin-flow',
];

/** Flags that belong together, by the names that the page's address knows. */
export const flagSets = {
  shipped: () => sets.shipped,
  newest: () => sets.newest,
  rewards: rewardsFlags,
  everything: () => ({
    ...Object.fromEntries(features.map((key) => [key, on])),
    'ghost-card': { ...on, finalizedOrderDelayHours: 2 },
    ...sets.newest,
    ...everythingInTheShop,
    ...rewardsFlags(),
  }),
};
