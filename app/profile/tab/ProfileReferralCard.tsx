/*
 * Draws the referral card of the standalone V2 header: a title with the friend's reward as money,
 * a subtitle and a small button. The amount comes from a feature flag, its format from the country
 * of the current requests.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getReferDynamicPromoFriendValue } from '../../services/flags/store/selectors';
import { requestContext } from '../../services/request/requestContext';
import { TLButton } from '../../ui/buttons/TLButton';
import { formatNumberAsMoney } from '../../ui/format/money';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';

/**
 * Only the button reacts to a press, unlike the referral banners of the other designs, which are
 * pressable as a whole.
 */
export function ProfileReferralCard({ onCTAPressed }: { onCTAPressed: () => void }) {
  const amount = useSelector(getReferDynamicPromoFriendValue);
  // The country is read from the request context at each render, not through a selector, so the
  // card doesn't subscribe to it.
  const friendPromo = formatNumberAsMoney(amount, requestContext.getCountryCode(), true);
  return (
    <View style={[atoms.flx_row, atoms.aic, atoms.bg_accessory3, atoms.br4, atoms.pa3, atoms.mt3]}>
      <View style={[atoms.flx_i, atoms.mr2]}>
        <TLText
          I18nId="referral.profileCard.title"
          interpolationValues={{ friendPromo }}
          style={[atoms.f5, atoms.b]}
        />
        <TLText I18nId="referral.profileCard.subtitle" style={atoms.f6}>
          {' 🎉'}
        </TLText>
      </View>
      <TLButton
        small
        I18nId="referral.profileCard.cta"
        style={[atoms.bg_secondary, atoms.b__secondary, atoms.ph3, rounded(12)]}
        textStyle={[atoms.white, { fontSize: 12 }]}
        onPress={onCTAPressed}
      />
    </View>
  );
}
