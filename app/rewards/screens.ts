/*
 * Maps route names to the rewards screens and bottom sheets. The keys are the strings that callers
 * hand to `navigation.navigate`: the arrow over the active offers goes to `loyaltyActiveOffers`,
 * and `useMembersOnly` opens `loyaltyOptInBottomSheet` for those who have not joined. Renaming a
 * key therefore means changing its callers as well.
 */
import type { Screens } from '../base/Feature';
import { LoyaltyBenefitDetailScreen } from './benefits/LoyaltyBenefitDetailScreen';
import { LoyaltyGiftCardScreen } from './gift-cards/LoyaltyGiftCardScreen';
import { LoyaltyScreen } from './hub/LoyaltyScreen';
import { LoyaltyActiveOffersScreen } from './offers/LoyaltyActiveOffersScreen';
import { LoyaltyAvailableOffersScreen } from './offers/LoyaltyAvailableOffersScreen';
import { LoyaltyOfferBottomSheet } from './offers/LoyaltyOfferBottomSheet';
import { LoyaltyOptInBottomSheet } from './opt-in/LoyaltyOptInBottomSheet';
import { LoyaltyTierInfoBottomSheet } from './tier-info/LoyaltyTierInfoBottomSheet';
import { LoyaltyHubTutorialScreen } from './tutorial/LoyaltyHubTutorialScreen';

/**
 * Sheets are registered the same way as full screens, so both are reached through the same
 * navigation call.
 */
export const screens: Screens = {
  loyalty: LoyaltyScreen,
  loyaltyAvailableOffers: LoyaltyAvailableOffersScreen,
  loyaltyActiveOffers: LoyaltyActiveOffersScreen,
  loyaltyGiftCards: LoyaltyGiftCardScreen,
  loyaltyBenefitDetail: LoyaltyBenefitDetailScreen,
  loyaltyHubTutorialScreen: LoyaltyHubTutorialScreen,
  loyaltyOfferBottomSheet: LoyaltyOfferBottomSheet,
  loyaltyOptInBottomSheet: LoyaltyOptInBottomSheet,
  loyaltyTierInfoBottomSheet: LoyaltyTierInfoBottomSheet,
};
