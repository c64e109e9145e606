import { allOn, on } from './parts/flags';
import { rewardsFlags } from './rewardsFlags';

/** The newer one of each pair of designs. */
const newestDesigns = [
  'IDV-flow-v2-in-store',
  'app-ia-v2-enabled',
  'navigation-v-3',
  'order-redesign-v1',
  'payments-redesign-v1',
  'profile-redesign-v2',
  'profile-screens-redesign-v1',
  'registration-redesign-v1',
  'settings-marketing-redesign',
  'show-bottom-tab-labels',
];

export const everythingInTheShop = {
  'instore-tab-setup-prompt': on,
  'product-collection-shop-home': on,
  'product-listing-category-mob': on,
  'recommended-stores': on,
  'shop-directory-in-store': on,
  'shop-favorites-v2-home-row': on,
  'shop-trending-searches': {
    ...on,
    trendingSearches: ['boots', 'headphones', 'camping', 'lamp', 'toys'],
    searchHistoryDisplayLimit: 4,
  },
};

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
  shipped: () => ({}),
  newest: () => allOn(newestDesigns),
  rewards: rewardsFlags,
  everything: () => ({
    ...allOn(features),
    'ghost-card': { ...on, finalizedOrderDelayHours: 2 },
    ...allOn(newestDesigns),
    ...everythingInTheShop,
    ...rewardsFlags(),
  }),
};
