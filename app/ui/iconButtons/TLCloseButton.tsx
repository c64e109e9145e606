/*
 * Draws a pressable cross, placed in its parent's corner unless told to stay in the flow. The name
 * in `type` is looked up in a table of icons, and the button stays pressable when no icon is
 * found.
 */
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { t } from '../../i18n/translator';
import { CloseIcon, CloseIconAlternate, CloseIconThicker } from '../../icons/IconIndex';
import { TouchArea } from '../theme/TouchArea';
import { atoms } from '../theme/theme';

interface Props {
  onPress?: () => void;
  /** In the flow of its parent, not in the parent's top right corner. */
  relative?: boolean;
  /** Of the cross: "default", "alternate" or "thicker". Any other value shows none. */
  type?: string;
  /**
   * Sizes the cross alone; the padding around it stays.
   */
  small?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * For the pressable part, while `style` goes to the View around it.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

export function TLCloseButton({
  onPress,
  relative = false,
  type = 'default',
  small = false,
  color,
  style,
  buttonStyle,
  accessibilityLabel = 'Close button',
  testID,
}: Props) {
  // Undefined for a name outside the table, hence the check before the icon is drawn.
  const Icon = icons[type];
  return (
    <View style={relative ? style : [corner, style]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={t('sharedComponents.spoken.closing')}
        style={[atoms.pa2, buttonStyle]}
        testID={testID}
        onPress={onPress}
      >
        <TouchArea hitSlop={10} />
        {Icon && <Icon color={color} style={small && [atoms.w1, atoms.h1]} />}
      </TouchableOpacity>
    </View>
  );
}

const icons: Readonly<Record<string, typeof CloseIcon>> = {
  default: CloseIcon,
  alternate: CloseIconAlternate,
  thicker: CloseIconThicker,
};
/**
 * The high zIndex keeps the button above siblings that would cover it.
 */
const corner = [atoms.absolute, atoms.top_2, atoms.right_2, { zIndex: 999 }];
