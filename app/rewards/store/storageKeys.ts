// These belong to the phone and outlive a sign-out.

export const HAS_SHOWN_LOYALTY_HUB_TUTORIAL = '@TolVenar:hasShownLoyaltyHubTutorial';
export const LAST_NUMBER_OFFERS_TO_ACTIVATE = '@TolVenar:lastNumberOffersToActivate';
/** A status has arrived on this phone once. */
export const IS_A_NON_HELD_OUT_USER = '@TolVenar:isANonHeldOutUser';
