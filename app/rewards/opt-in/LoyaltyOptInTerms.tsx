/*
 * Draws the small print about the terms as one centred text, with a link in the middle of the
 * sentence that opens them.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { TLText } from '../../ui/text/TLText';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';
import { atoms, palette } from '../../ui/theme/theme';

interface Props {
  color?: string;
  textStyle?: StyleProp<TextStyle>;
}

export function LoyaltyOptInTerms({ color = palette.black, textStyle }: Props) {
  const navigation = useNavigation();
  // Given to the text and the link alike, so that both look the same. textStyle comes last and so
  // overrides the size and colour.
  const small = [atoms.f8, { color }, textStyle];
  return (
    <TLText style={[atoms.tc, atoms.mt2, small]}>
      {t('loyaltyV2.optInBottomSheet.termsText')}
      <UnderlinedLink
        I18nId="loyaltyV2.optInBottomSheet.termsTextLink"
        style={small}
        onPress={() => navigation.navigate('loyaltyTermsWebView')}
      />
      {t('loyaltyV2.optInBottomSheet.termsTextEnd')}
    </TLText>
  );
}
