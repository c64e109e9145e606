/*
 * Draws the referral banner of the V1 design: a gift emoji, the translated offer with its amounts
 * from the store, and a chevron. Pressing it calls the parent's callback.
 */
import { TouchableOpacity } from 'react-native';
import { useSelector } from 'react-redux';
import { ChevronIconThin } from '../../icons/IconIndex';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { getReferralAmounts } from '../store/referralSelectors';

/**
 * The emoji is hidden from assistive technology, so a screen reader announces the offer without
 * it.
 */
export const ReferralBanner = ({ navigateToReferral }: { navigateToReferral: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    style={[atoms.flx_row, atoms.aic, atoms.bg_accessory3, atoms.br4, atoms.pa3, atoms.mt3]}
    onPress={navigateToReferral}
  >
    <TLText aria-hidden style={{ fontSize: giftSize, lineHeight: giftSize }}>
      🎁
    </TLText>
    <TLText
      I18nId="referral.bannerText"
      interpolationValues={useSelector(getReferralAmounts)}
      style={[atoms.flx_i, atoms.f5, atoms.b, atoms.mh3, { letterSpacing: -0.25 }]}
    />
    <ChevronIconThin size={18} />
  </TouchableOpacity>
);

/**
 * Used for both font size and line height, so the emoji's line is no taller than the emoji's own
 * size.
 */
const giftSize = 1.15 * atomSizes.f2;
