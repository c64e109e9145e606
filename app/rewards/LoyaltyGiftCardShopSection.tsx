/*
 * Decides from the store alone whether the shop tab shows gift cards, then hands over to the
 * shared section with this tab's spacing and event context.
 */
import { useSelector } from 'react-redux';
import { atoms } from '../ui/theme/theme';
import { LoyaltyGiftCardSection } from './sections/LoyaltyGiftCardSection';
import {
  getLoyaltyStatus,
  getLoyaltyV2GiftsCardsEnabled,
  getLoyaltyV2GiftsCardsOnShopEnabled,
} from './store/selectors';

/**
 * The two flags and the reader's own standing must all agree. A locked status hides the section
 * even from someone whose tier is eligible.
 */
function getIsShown(state: StoreState) {
  const { eligibleForGiftCard, isLocked } = getLoyaltyStatus(state);
  const isEnabled =
    getLoyaltyV2GiftsCardsEnabled(state) && getLoyaltyV2GiftsCardsOnShopEnabled(state);
  return isEnabled && eligibleForGiftCard && !isLocked;
}

/** The gift cards on the shop tab, for those whose tier has them. */
export function LoyaltyGiftCardShopSection() {
  if (!useSelector(getIsShown)) return null;
  return (
    <LoyaltyGiftCardSection
      hideSubTitle
      screenContext="Shop Tab"
      containerStyle={[atoms.mt3, atoms.mb0]}
    />
  );
}
