/*
 * Draws a pressable information icon whose colour and size the caller may set. With no text to
 * read, a translated phrase is its spoken label.
 */
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { t } from '../../i18n/translator';
import { InfoIconBlack } from '../../icons/IconIndex';
import { palette } from '../theme/theme';

interface Props {
  onPress?: () => void;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const TLInfoButton = ({ onPress, color = palette.black, size = 18, style }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t('sharedComponents.spoken.information')}
    style={style}
    onPress={onPress}
  >
    <InfoIconBlack color={color} size={size} />
  </TouchableOpacity>
);
