/*
 * Holds the shape of a flag and the value each listed flag has before the flag service has
 * answered. The reducer starts from `defaultFlags` and merges the service's answers into it, so a
 * default does two jobs: it is the fallback, and its type decides which incoming values are
 * accepted. A field that defaults to a number takes only numbers, and one that defaults to a list
 * takes only lists that aren't empty. Changing the type of a default therefore changes what the
 * service can set.
 */
import { isDev } from '../../../base/buildSwitches';
import { WEB_SITE } from '../../links/serviceSites';

/** The value of a flag: its switch, whether its feature sends product-analytics events, and fields of its own. */
export interface FeatureFlag {
  /**
   * Absent in flags that are no plain switch, such as 'seon-management-v2'. While it is absent the
   * flag reads as off, and `getDebugFeatureFlags` leaves it out.
   */
  enabled?: boolean;
  /**
   * Read apart from `enabled`, so a flag that is off can still have this on.
   */
  logAmplitudeEvent?: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: each flag has fields of its own
  [field: string]: any;
}
/**
 * `undefined` is part of the type because a key may have no default and may not have been sent
 * yet; readers need `?.` before a field.
 */
export type FeatureFlags = Readonly<Record<string, FeatureFlag | undefined>>;

/**
 * Both fields are spelled out as booleans so that the merge turns down any other type: a service
 * that sends the text 'true' for `enabled` leaves it false.
 */
const standard = { enabled: false, logAmplitudeEvent: false };
/**
 * For flags that have no default for events. `logAmplitudeEvent` then reads as false, unless the
 * service or an override adds it.
 */
const switchOnly = { enabled: false };
/**
 * Gives the keys one and the same `flag` object, not a copy for each. Nothing may write to it in
 * place, or the other keys of the list would change too; the reducer builds new objects instead.
 * In `defaultFlags` a later entry with the same key would replace the one made here.
 */
const all = (keys: string[], flag: FeatureFlag): FeatureFlags =>
  Object.fromEntries(keys.map((key) => [key, flag]));

/**
 * Start of the four social share links below, chosen by the build. The service can replace the
 * finished links one by one, but not this part of them.
 */
const shortLinks = isDev ? 'https://go-dev.tolvenar.example' : 'https://go.tolvenar.example';

/** What every flag is until the flag service says otherwise. */
export const defaultFlags: FeatureFlags = {
  ...all(
    [
      '3DS-enabled',
      'IDV-flow-v2-in-store',
      'ach-eligibility-enabled',
      'ach-update-payment-method-enabled',
      'app-ia-v2-enabled',
      'apple-pay-pay-now',
      'apple-pay-servicing',
      'apple-pay-standard',
      'apple-pay-world-pay',
      'card-issuer-check-enabled',
      'custom-payment-enable',
      'debug-menu-enabled',
      'enable-card-cache',
      'enable-change-pin',
      'enable-passport-for-hard-id-verification',
      'ghost-card-fill-billing-address',
      'ghost-card-restricted-items-toast',
      'ghost-card-update-using-cancel',
      'hardship-payments',
      'in-store-promo',
      'in-store-shop-discovery-stage-1',
      'instore-tab-setup-prompt',
      'launch-darkly-test-flag',
      'location-permissions-prompt',
      'loyalty-order-detail-message',
      'loyalty-order-tab-pills',
      'loyalty-program-v2',
      'loyalty-v2-benefits',
      'loyalty-v2-bonus-points',
      'loyalty-v2-featured-offers',
      'loyalty-v2-gift-cards',
      'loyalty-v2-gift-cards-shop',
      'loyalty-v2-npuf-opt-in',
      'loyalty-v2-offers-shop',
      'loyalty-v2-progress-bar',
      'loyalty-v2-tier-info',
      'modify-delivery-shipping-address-enabled',
      'navigation-v-3',
      'order-redesign-v1',
      'order-refund-advice',
      'orphaned-refunds',
      'otb-limit-transparency',
      'payments-redesign-v1',
      'phase-1-card-changes',
      'product-collection-shop-home',
      'product-listing-category-mob',
      'profile-redesign-v1',
      'profile-redesign-v2',
      'profile-screens-redesign-v1',
      'qantas-frequent-flyer-enabled',
      'qantas-frequent-flyer-registration-enabled',
      'radar-integration',
      'refer-a-friend',
      'registration-redesign-v1',
      'settings-marketing-redesign',
      'shop-favorites-v2-home-row',
      'shop-recommended-categories',
      'show-bottom-tab-labels',
      'show-me-the-secrets',
      'skip-card-pin-flow',
      'temporary-shop-directory-in-store',
      'tolvenar-card',
      'tolvenar-card-au',
      'tolvenar-card-upgrade',
      'use-native-card-pin-flow',
    ],
    standard,
  ),
  ...all(
    [
      'bouncer-card-ocr',
      'ghost-card-pellix-debug-mode',
      'ghost-card-reason-detail',
      'options-change-payment-date',
      'report-problem-button',
      'screen-analytics-logging',
      'shop-directory-in-store',
    ],
    switchOnly,
  ),
  'available-to-spend': { ...standard, displayAmountToSpend: false },
  'f2f-dynamic-promo': {
    ...standard,
    friend_condition: 50,
    friend_promo: 10,
    advocate_condition: 50,
    advocate_promo: 10,
  },
  'ghost-card': { ...standard, merchants: [], finalizedOrderDelayHours: 0 },
  'ghost-card-multivariate-copy': { group: 1 },
  'in-app-browser': { ...standard, merchantsDenyList: [] },
  'in-store-discover-stores-toast': {
    ...standard,
    participatingStoresUrl: `${WEB_SITE}/instore-earlyaccess?hide_navigation=true`,
  },
  'loyalty-in-promo-banner': { ...standard, categories: [], url: '', imageUrl: '' },
  'loyalty-v2-offers-limit': { ...switchOnly, limit: 0 },
  'merchants-affiliate-disclaimer': { enabled: true, logAmplitudeEvent: true },
  'recommended-stores': {
    ...switchOnly,
    source: 'aws',
    'category-name': 'Recommended',
    position: 0.1,
    'excluded-merchant-ids': ['41243'],
  },
  'search-bar-version': { ...switchOnly, version: '2' },
  'seon-management-v2': {
    login_enabled: false,
    lookup_enabled: false,
    payment_schedules_card_confirm_enabled: false,
    preapprovals_enabled: false,
    reset_pwd_enabled: false,
  },
  'shop-favorites-in-app-browser': { ...standard, merchantsDenyList: [], SPAList: [] },
  'shop-trending-searches': { ...standard, trendingSearches: [], searchHistoryDisplayLimit: 4 },
  'social-share-url': {
    ...standard,
    displaySocialShare: false,
    socialShareUrlUS: `${shortLinks}/tlUS`,
    socialShareUrlGB: `${shortLinks}/tlGB`,
    socialShareUrlAU: `${shortLinks}/tlAU`,
    socialShareUrlNZ: `${shortLinks}/tlNZ`,
  },
};
