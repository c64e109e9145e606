/*
 * Answers questions about flags from the store. Two sources exist: `getFeatureFlag` lays this
 * phone's overrides over the stored flag, while `getFeatureFlags` gives the stored flags alone.
 * Selectors made with `isOn` and `logs` take the first way; those made with `fieldOf` and the id
 * lists take the second, so an override can switch a feature without changing its lists or amounts
 * there. Some selectors also look at the consumer's country or region, the device or the build.
 */
import { createSelector } from 'reselect';
import { isDev } from '../../../base/buildSwitches';
import { isIOS } from '../../../base/platformHelpers';
import { getCountryCode, getRegion } from '../../../profile/store/consumerSelectors';
import type { FeatureFlag, FeatureFlags } from './defaults';

export const SECRET_FEATURE_FLAG = 'show-me-secrets';
/**
 * Shared with `getOptionsChangePaymentDateEnabled`, and must match the key in `defaultFlags`.
 */
export const OPTIONS_CHANGE_PAYMENT_DATE = 'options-change-payment-date';

/** As the service sent them. `getFeatureFlag` also counts what was overridden on this phone. */
export const getFeatureFlags = ({ featureFlags }: StoreState): FeatureFlags => featureFlags.flags;

/**
 * Gives the stored flag when there is no override, and otherwise a new object in which the
 * override's fields win. With `{ enabled: false, limit: 5 }` stored, the override `true` gives `{
 * enabled: true, limit: 5 }`, and `{ limit: 9 }` gives `{ enabled: false, limit: 9 }`.
 */
export function getFeatureFlag(
  { featureFlags: { flags, overrides } }: StoreState,
  key: string,
): FeatureFlag | undefined {
  // Compared with `undefined` below because `false` is an override too: it switches a flag off
  // that the service has on.
  const override = overrides[key];
  if (override === undefined) return flags[key];
  const flag = flags[key];
  // A key that is not among the flags starts from an empty record, so an override alone is enough
  // to switch it on.
  return {
    ...(typeof flag === 'object' ? flag : {}),
    ...(typeof override === 'boolean' ? { enabled: override } : override),
  };
}

/**
 * A flag that nobody has set counts as off.
 */
export const isFeatureFlagEnabled = (state: StoreState, key: string) =>
  Boolean(getFeatureFlag(state, key)?.enabled);
/**
 * Doesn't ask whether the flag is on; a caller that needs both has to check both.
 */
export const isAnalyticsEnabledForFeatureFlag = (state: StoreState, key: string) =>
  Boolean(getFeatureFlag(state, key)?.logAmplitudeEvent);

/**
 * Null tells the loading saga that it must configure a client first.
 */
export const getLDClient = ({ featureFlags }: StoreState) => featureFlags.ldClient;

/** The flags that can be switched, for the screen that overrides them. */
export const getDebugFeatureFlags = createSelector(getFeatureFlags, (flags) =>
  Object.fromEntries(Object.entries(flags).filter(([, flag]) => flag?.enabled !== undefined)),
);

/** A list of ids in a flag, as texts. Overrides don't count. */
export const getIdsListByFlag = (state: StoreState) => (key: string) => (field: string) => {
  // `unknown`, because the field may be missing or hold something other than a list; both give an
  // empty list.
  const ids: unknown = getFeatureFlags(state)[key]?.[field];
  // Drops empty entries, 0 and `true` before the change to text, or they would become ids such as
  // 'null' and 'true'. The list [7, null, '8'] gives ['7', '8'].
  return Array.isArray(ids) ? ids.filter((id) => id && id !== true).map(String) : [];
};

/**
 * Builds a selector for one key. Overrides count, and the result is a boolean even if the flag is
 * missing.
 */
const isOn = (key: string) => (state: StoreState) => isFeatureFlagEnabled(state, key);
/**
 * The same for the flag's events.
 */
const logs = (key: string) => (state: StoreState) => isAnalyticsEnabledForFeatureFlag(state, key);
/**
 * Gives the field as stored: no override, no change to a boolean and no look at `enabled`. It is
 * `undefined` if the flag or the field is missing.
 */
const fieldOf = (key: string, field: string) => (state: StoreState) =>
  getFeatureFlags(state)[key]?.[field];

export const getIsInStoreShopDiscoveryStage1Enabled = isOn('in-store-shop-discovery-stage-1');
export const getOptionsChangePaymentDateEnabled = isOn(OPTIONS_CHANGE_PAYMENT_DATE);
export const getScreenAnalyticsLoggingEnabled = isOn('screen-analytics-logging');
export const getOtbLimitTransparencyEnabled = isOn('otb-limit-transparency');
export const getIsSkipCardPinFlow = isOn('skip-card-pin-flow');
export const getIsTolvenarCardUpgradeEnabled = isOn('tolvenar-card-upgrade');
export const getNavigationV3Enabled = isOn('navigation-v-3');
/**
 * The switch follows an override, but the deny list that goes with this flag doesn't.
 */
export const getInAppBrowserEnabled = isOn('in-app-browser');
export const getOrderRedesignV1Enabled = isOn('order-redesign-v1');
export const getBouncerCardOcrEnabled = isOn('bouncer-card-ocr');
export const getReportProblemButtonEnabled = isOn('report-problem-button');
export const getGhostCardReasonDetailEnabled = isOn('ghost-card-reason-detail');
export const getPaymentsRedesignV1Enabled = isOn('payments-redesign-v1');
export const getProfileRedesignV1Enabled = isOn('profile-redesign-v1');
export const getProfileRedesignV2Enabled = isOn('profile-redesign-v2');
export const getProfileScreensRedesignV1Enabled = isOn('profile-screens-redesign-v1');
export const getProductListingCategoryEnabled = isOn('product-listing-category-mob');
export const getOrderRefundAdviceEnabled = isOn('order-refund-advice');
export const getFavoritesInAppBrowserEnabled = isOn('shop-favorites-in-app-browser');
export const getReferralEnabled = isOn('refer-a-friend');
export const getOrphanedRefundEnabled = isOn('orphaned-refunds');
export const getCardIssuerCheckEnabled = isOn('card-issuer-check-enabled');
export const getShowBottomTabLabels = isOn('show-bottom-tab-labels');
export const getIsDeliveryAddressEnabled = isOn('modify-delivery-shipping-address-enabled');
export const getEnableChangePin = isOn('enable-change-pin');
/**
 * This key has no entry in `defaultFlags`, so it is off until the service or an override sets it.
 */
export const getRefundNotifyPauseEnabled = isOn('refund-notify-pause-enabled');
export const getShopRecommendedStoresEnabled = isOn('recommended-stores');
export const getShopRecommendedCategoriesEnabled = isOn('shop-recommended-categories');
export const getRegistrationRedesignV1Enabled = isOn('registration-redesign-v1');
export const getShopFavoritesHomeRowEnabled = isOn('shop-favorites-v2-home-row');
export const getProductCollectionShopHomeEnabled = isOn('product-collection-shop-home');
export const getIsTLCardCacheEnabled = isOn('enable-card-cache');
export const getInstoreTabSetupPromptEnabled = isOn('instore-tab-setup-prompt');
export const getPhase1CardChangesEnabled = isOn('phase-1-card-changes');
export const getAchUpdatePaymentMethodEnabled = isOn('ach-update-payment-method-enabled');
export const getAchAddBankEnabled = isOn('ach-eligibility-enabled');
export const getIs3DSEnabled = isOn('3DS-enabled');
export const getGhostCardPellixDebugModeEnabled = isOn('ghost-card-pellix-debug-mode');
export const getGhostCardFillBillingAddressEnabled = isOn('ghost-card-fill-billing-address');
export const getGhostCardUpdateUsingCancel = isOn('ghost-card-update-using-cancel');
export const getGhostCardRestrictedItemsToastEnabled = isOn('ghost-card-restricted-items-toast');
export const getMerchantsAffiliateDisclaimerEnabled = isOn('merchants-affiliate-disclaimer');
export const getSettingsMarketingRedesignEnabled = isOn('settings-marketing-redesign');
export const getNativePinFlowEnabled = isOn('use-native-card-pin-flow');
export const getAppIAV2Enabled = isOn('app-ia-v2-enabled');
export const getIDVFlowV2InStoreEnabled = isOn('IDV-flow-v2-in-store');
export const getRadarIntegrationEnabled = isOn('radar-integration');
export const getLocationPermissionsPromptEnabled = isOn('location-permissions-prompt');
export const getShopTrendingSearchesEnabled = isOn('shop-trending-searches');

/**
 * Independent of `getInAppBrowserEnabled`: the flag may ask for events while it is off.
 */
export const getLogInAppBrowserEvents = logs('in-app-browser');
export const getLogProductListingCategoryMobEvents = logs('product-listing-category-mob');
export const getLogOrphanedRefundEvents = logs('orphaned-refunds');

/**
 * Consumers in the US have the card whatever the flag says; the flag adds others. Switching the
 * flag off doesn't take it from them.
 */
export const getTolvenarCardUsEnabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, 'tolvenar-card') || getCountryCode(state) === 'US';
/**
 * The device condition stands outside the brackets and so applies to the flag as well as to the
 * two countries. A consumer in 'NZ' whose device isn't known to be compatible gets false.
 */
export const getTolvenarCardAuEnabled = (state: StoreState) =>
  (isFeatureFlagEnabled(state, 'tolvenar-card-au') ||
    ['AU', 'NZ'].includes(getCountryCode(state))) &&
  Boolean(state.device.isDeviceContactlessCompatible);
/**
 * One of the two is enough, so a US consumer passes without the contactless check.
 */
export const getTolvenarCardEnabled = (state: StoreState) =>
  getTolvenarCardUsEnabled(state) || getTolvenarCardAuEnabled(state);
/**
 * 'in-store-enabled' has no default. It only widens the feature beyond the region, where it is on
 * in any case.
 */
export const getIsInStoreEnabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, 'in-store-enabled') || getRegion(state) === 'OCEANIA';
/**
 * Either key switches the directory on, so both must be off to hide it.
 */
export const getShopDirectoryInStoreEnabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, 'shop-directory-in-store') ||
  isFeatureFlagEnabled(state, 'temporary-shop-directory-in-store');
export const getProfileRedesignV1orV2Enabled = (state: StoreState) =>
  getProfileRedesignV1Enabled(state) || getProfileRedesignV2Enabled(state);
/**
 * In a development build the menu is there even if an override switches the flag off.
 */
export const getIsDebugMenuEnabled = (state: StoreState) =>
  isDev || isFeatureFlagEnabled(state, 'debug-menu-enabled');

/** A shop in which the single-use card works, as the flag lists it. */
export interface GhostCardMerchant {
  /**
   * Number or text, as the service may send either.
   */
  id: string | number;
  name: string;
  url: string;
  /** The address of the tile's picture. */
  logo: string;
  shopDirectoryMerchantId: string | number;
  /**
   * The filter in `getGhostCardMerchants` reads this on iOS and `enabledAndroid` elsewhere. If it
   * is absent, the shop is left out there.
   */
  enabledIOS?: boolean;
  enabledAndroid?: boolean;
}
/**
 * One shared list, so that the selector gives the same reference each time it has no shops to
 * give. A new `[]` would look like a change to whoever compares by reference.
 */
const noMerchants: GhostCardMerchant[] = [];

export const getGhostCard = (state: StoreState) => getFeatureFlag(state, 'ghost-card');
export const getGhostCardEnabled = isOn('ghost-card');
/**
 * Empty while the flag is off, even if it lists shops. reselect keeps the filtered list as long as
 * `getGhostCard` returns the same object.
 */
export const getGhostCardMerchants = createSelector(getGhostCard, (flag): GhostCardMerchant[] =>
  flag?.enabled && Array.isArray(flag.merchants)
    ? flag.merchants.filter((merchant) => merchant[isIOS ? 'enabledIOS' : 'enabledAndroid'])
    : noMerchants,
);
/**
 * The delay counts only while the flag is on: with 24 stored and the flag off the result is 0. A
 * missing field gives 0 too.
 */
export const getGhostCardFinalizedOrderDelayHours = (state: StoreState): number => {
  const flag = getGhostCard(state);
  return flag?.enabled ? (flag.finalizedOrderDelayHours ?? 0) : 0;
};
/** Which of three wordings the single-use card has. */
export function getGhostCardCopyGroup(state: StoreState): 1 | 2 | 3 {
  // Only the numbers 2 and 3 choose another wording. Anything else, such as 4, the text '2' or a
  // missing flag, falls back to 1.
  const group = getFeatureFlag(state, 'ghost-card-multivariate-copy')?.group;
  return group === 2 || group === 3 ? group : 1;
}

export const getShopTrendingSearches = (state: StoreState) =>
  getFeatureFlag(state, 'shop-trending-searches');
/**
 * The whole flag as stored, without overrides, unlike `getShopRecommendedStoresEnabled`.
 */
export const getShopRecommendedStoresFlag = (state: StoreState) =>
  getFeatureFlags(state)['recommended-stores'];

/**
 * These four give their amounts even while 'f2f-dynamic-promo' is off; callers have to check the
 * switch themselves.
 */
export const getReferDynamicPromoAdvocateCondition = fieldOf(
  'f2f-dynamic-promo',
  'advocate_condition',
);
export const getReferDynamicPromoAdvocateValue = fieldOf('f2f-dynamic-promo', 'advocate_promo');
export const getReferDynamicPromoFriendCondition = fieldOf('f2f-dynamic-promo', 'friend_condition');
export const getReferDynamicPromoFriendValue = fieldOf('f2f-dynamic-promo', 'friend_promo');

/**
 * This flag has no switch for the whole by default. Its fields are switches of their own, read one
 * by one.
 */
export const getSeonManagementLoginEnabled = fieldOf('seon-management-v2', 'login_enabled');
export const getSeonManagementResetPasswordEnabled = fieldOf(
  'seon-management-v2',
  'reset_pwd_enabled',
);
export const getSeonManagementEmailLookupEnabled = fieldOf('seon-management-v2', 'lookup_enabled');
export const getSeonManagementPreapprovalsEnabled = fieldOf(
  'seon-management-v2',
  'preapprovals_enabled',
);
export const getSeonManagementPaymentSchedulesCardConfirmEnabled = fieldOf(
  'seon-management-v2',
  'payment_schedules_card_confirm_enabled',
);

type MerchantId = string | number;
/**
 * Turns `id` into text because the list holds texts; without that the number 12 would never match
 * '12'.
 */
const isListed = (state: StoreState, key: string, field: string, id: MerchantId) =>
  getIdsListByFlag(state)(key)(field).includes(String(id));

/**
 * Takes the state first, so that one result can test many ids against the same state.
 */
export const getIsADeniedMerchantOnInAppBrowser = (state: StoreState) => (id: MerchantId) =>
  isListed(state, 'in-app-browser', 'merchantsDenyList', id);
export const getIsADeniedMerchantOnFavoritesInAppBrowser =
  (state: StoreState) => (id: MerchantId) =>
    isListed(state, 'shop-favorites-in-app-browser', 'merchantsDenyList', id);
/** The merchant first, other than its two neighbours. */
export const getIsAMerchantSPA = (id: MerchantId) => (state: StoreState) =>
  isListed(state, 'shop-favorites-in-app-browser', 'SPAList', id);
