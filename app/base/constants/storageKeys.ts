// Devices in use hold values under these keys. None may change, whatever its prefix looks like.

export const HAS_BEEN_PROMPTED_FOR_PUSH = '@TolVenar:hasLoggedInBefore';
export const HAS_BEEN_PROMPTED_FOR_TOUCH_ID = '@TolVenar:hasBeenPromptedForTouchID';
export const TOUCH_ID_ENABLED_FOR = '@TolVenar:touchIDEnabledFor';
export const TOUCH_ID_REGION = '@TolVenar:touchIdRegion';
export const TOUCH_ID_COUNTRY_CODE = '@TolVenar:touchIdCountryCode';
export const PIN_CODE_ENABLED_FOR = '@TolVenar:pinCodeEnabledFor';
export const PIN_REGION = '@TolVenar:pinRegion';
export const PIN_COUNTRY_CODE = '@TolVenar:pinCountryCode';
export const HAS_BEEN_PROMPTED_FOR_PIN_CODE = '@TolVenar:hasBeenPromptedForPinCode';
export const HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND =
  '@TolVenar:hasBeenPromptedForPreApprovalSpend';
export const IS_CREDENTIAL_VOID = '@TolVenar:isCredentialVoid';
export const WRONG_PINS = '@TolVenar:wrongPins';
export const LAST_USER_EMAIL = '@TolVenar:lastUserEmail';
export const LAST_USER_MOBILE = '@TolVenar:lastUserMobile';
export const BASIC_LOGIN_REGION = '@TolVenar:basicLoginRegion';
export const BASIC_LOGIN_COUNTRY_CODE = '@TolVenar:basicLoginCountryCode';
export const HAS_LAUNCHED_BEFORE = '@TolVenar:hasLaunchedBefore';
export const HAS_SHOWN_HIW = '@TolVenar:hasShownPerpHiw';
export const SHOWED_APPLE_PAY_TOOL_TIP = '@Tolvenar:showedAppleToolTip';
export const HAS_SHOWN_INSTORE_TOOL_TIP = '@Tolvenar:hasShownInStoreToolTip';
export const ID_CHECK_POST_LOGIN_COUNT = '@TolVenar:idCheckPostLoginCount';
export const HAS_SHOWN_CHANGE_NEXT_PAYMENT_TOOLTIP = 'TolVenar:hasShownChangeNextPaymentTooltip';
export const HAS_SHOWN_CARD_CTA_PROMPT = '@Tolvenar:hasShownCardCTA';
export const HAS_SHOWN_COMPLETED_UPGRADE_TOLVENAR_PROMPT =
  '@TolVenar:hasShownCompletedUpgradeTolvenarPrompt';
export const PAYMENT_SUMMARY_DISPLAY_PREFERENCE = '@TolVenar:ordersPagePreference';
export const SHOULD_HIDE_VIBILE_LIMIT_INFOTIP = '@TolVenar:shouldHideVisibleLimitInfotip';
export const SHOULD_SHOW_SLIDER_WIGGLE = '@TolVenar:shouldShowSliderWiggle';
export const HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP = '@TolVenar:hasShownFavoritesBrowserTooltip';
export const HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP = '@TolVenar:hasShownFavoritesBudgetingTooltip';
export const HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES =
  '@TolVenar:hasShownFavoritesBudgetingTooltipTimes';
export const HAS_SHOWN_FAVORITES_INTRO_TOOLTIP = '@TolVenar:hasShownFavoritesIntroTooltip';
export const TOLVENAR_CARD_DETAILS_KEY = '@TolVenar:tolvenarCardDetailsKey';
export const HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT = '@TolVenar:hasShownLocationPermissionsPrompt';
export const UNCANCELLED_PRE_APPROVAL = '@TolVenar:uncancelledPreApproval';
export const PAYMENTS_IN_DOUBT = '@TolVenar:paymentsInDoubt';
export const FEATURE_FLAG_OVERRIDE_STORAGE_KEY = '@Tolvenar:debug:featureFlagsOverrides';

/** What a new sign-up removes, so that an earlier consumer's prompts and quick logins don't carry over. */
export const ONBOARDING_FLAGS: readonly string[] = [
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  HAS_SHOWN_HIW,
  PIN_CODE_ENABLED_FOR,
  TOUCH_ID_ENABLED_FOR,
  HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND,
];
