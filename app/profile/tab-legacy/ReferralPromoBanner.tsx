/*
 * Draws a pressable referral banner with an icon, a translated sentence and a chevron, and leaves
 * the navigation to the callback its parent passes in.
 */
import { Pressable } from 'react-native';
import { useSelector } from 'react-redux';
import { ChevronIcon, TolVenarIcon } from '../../icons/IconIndex';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { getReferralAmounts } from '../store/referralSelectors';

export const ReferralPromoBanner = ({ navigateToReferral }: { navigateToReferral: () => void }) => (
  <Pressable accessibilityRole="button" style={box} onPress={navigateToReferral}>
    <TolVenarIcon style={{ width: 40, height: 39 }} />
    <TLText
      I18nId="referral.bannerText"
      interpolationValues={useSelector(getReferralAmounts)}
      style={[atoms.flx_i, atoms.b, atoms.mh3, { fontSize: 16, lineHeight: 22 }]}
    />
    <ChevronIcon size={22} />
  </Pressable>
);

/**
 * Sits below the component that uses it, which works because the component reads it only on
 * rendering, after the module has loaded.
 */
const box = [
  atoms.flx_row,
  atoms.aic,
  atoms.bg_primary,
  atoms.br3,
  atoms.pa3,
  atoms.mt3,
  atoms.mh4,
];
