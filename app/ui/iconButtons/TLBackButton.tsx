/*
 * Draws a back arrow with an optional text beside it, as one pressable row.
 */
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { t } from '../../i18n/translator';
import { BackIcon } from '../../icons/IconIndex';
import { TLText } from '../text/TLText';
import { atoms, palette } from '../theme/theme';

interface Props {
  color?: string;
  /**
   * With Orders, a screen reader gets that as the label and the phrase for back as the hint; left
   * empty, the phrase for back becomes the label and the hint is empty.
   */
  text?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export const TLBackButton = ({
  color = palette.secondary,
  text = '',
  style,
  iconStyle,
  onPress,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={text || t('sharedComponents.spoken.back')}
    accessibilityHint={text && t('sharedComponents.spoken.back')}
    style={[atoms.flx_row, atoms.aic, style]}
    onPress={onPress}
  >
    <BackIcon color={color} style={[atoms.ma3, iconStyle]} />
    <TLText maxFontSizeMultiplier={1.2} style={[atoms.b, { color, flexShrink: 1 }]}>
      {text}
    </TLText>
  </TouchableOpacity>
);
