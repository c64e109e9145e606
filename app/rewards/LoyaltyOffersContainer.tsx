/*
 * Stacks the available offers above the active ones on the shop tab, behind a single flag. Both
 * sections take their title and event context from here, and neither is mounted while the flag is
 * off.
 */
import { useSelector } from 'react-redux';
import { t } from '../i18n/translator';
import { LoyaltyActiveOffersSection } from './sections/LoyaltyActiveOffersSection';
import { LoyaltyAvailableOffersCarrousel } from './sections/LoyaltyAvailableOffersCarrousel';
import { getLoyaltyV2OffersShopEnabled } from './store/selectors';

/** The offers on the shop tab. */
export function LoyaltyOffersContainer() {
  if (!useSelector(getLoyaltyV2OffersShopEnabled)) return null;
  // The active list gets a maximum of two, while the carousel is given no limit.
  return (
    <>
      <LoyaltyAvailableOffersCarrousel
        title={t('loyaltyV2.offers.shopContainer.availableOffersTitle')}
        screenContext="shopTab"
      />
      <LoyaltyActiveOffersSection
        title={t('loyaltyV2.offers.shopContainer.activeOffersTitle')}
        screenContext="shopTab"
        maxOffersToShow={2}
      />
    </>
  );
}
