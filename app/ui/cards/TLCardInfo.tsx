/*
 * Draws a card as its brand's image and its truncated number behind fixed dots, with a translated
 * line beneath when the card is the preferred one. All of it comes from the props; nothing is kept
 * here.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '../../i18n/translator';
import type { Card } from '../../payment-methods/store/records';
import { cardBrandImages } from '../payments/cardBrandImages';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';

interface Props {
  /**
   * Each may be missing: without `truncatedNumber` the dots stand alone, and without `preferred`
   * there is no second line.
   */
  card: Partial<Pick<Card, 'brand' | 'truncatedNumber' | 'preferred'>>;
  showPreferred?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A saved card in one row. */
export function TLCardInfo({ card, showPreferred = true, style }: Props) {
  // Capitalised because JSX takes a lower-case tag for a native element, not for a variable.
  const Mark = cardBrandImages(card.brand);
  return (
    <View style={[atoms.pv3, atoms.mt2, atoms.mh3, atoms.bb, atoms.b__strokeGray, style]}>
      <View style={[atoms.flx_row, atoms.aic]}>
        <Mark style={[mark, atoms.mr3]} />
        <TLText style={[atoms.f6, atoms.b]}>{`••••   ••••   ${card.truncatedNumber ?? ''}`}</TLText>
      </View>
      {showPreferred && card.preferred && (
        <TLText style={[atoms.f7, atoms.darkGray, atoms.mt1]}>
          {t('sharedComponents.preferredPayment')}
        </TLText>
      )}
    </View>
  );
}

const mark = { width: 36, height: 24 };
