/*
 * Draws a pressable help icon in one of two forms. Neither has text beside it, so a translated
 * phrase serves as the spoken label.
 */
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { t } from '../../i18n/translator';
import { HelpCenterIcon, HelpIconOutlined } from '../../icons/IconIndex';
import { TouchArea } from '../theme/TouchArea';
import { palette } from '../theme/theme';

interface Props {
  onPress?: () => void;
  /** Without it the icon has its own look, whatever `color` and `size` say. */
  type?: 'outline';
  color?: string;
  size?: number;
  /**
   * Goes to the touchable around the icon, not to the icon.
   */
  style?: StyleProp<ViewStyle>;
}

export const TLHelpButton = ({
  onPress,
  type,
  color = palette.secondary,
  size = 18,
  style,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t('sharedComponents.spoken.help')}
    style={style}
    onPress={onPress}
  >
    <TouchArea hitSlop={10} />
    {type === 'outline' ? <HelpIconOutlined color={color} size={size} /> : <HelpCenterIcon />}
  </TouchableOpacity>
);
