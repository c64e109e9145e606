/*
 * Draws a box and its label inside one touchable, so a press on either calls `onPress`. Whether it
 * is ticked comes from `selected` alone, which picks the border, the fill and the tick and is also
 * told to screen readers.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  TouchableOpacity,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Glyph } from '../../icons/Glyph';
import { borderSides, each } from '../theme/Atom';
import { atoms, palette } from '../theme/theme';

/**
 * Other view props, such as `testID`, land on the box and not on the touchable around it; only
 * `accessibilityLabel` is taken out for the touchable.
 */
interface Props extends ViewProps {
  selected?: boolean;
  onPress?: () => void;
  /** The label beside the box. */
  children?: ReactNode;
  /** Of box and label together; `style` is the box's own. */
  containerStyle?: StyleProp<ViewStyle>;
  checkboxBorderColor?: string;
  checkboxSelectedBorderColor?: string;
  checkboxBorderWidth?: number;
  /** Also of the tick. */
  checkboxUnselectedColor?: string;
  /**
   * Has to differ from `checkboxUnselectedColor`, in which the tick is drawn on it.
   */
  checkboxSelectedColor?: string;
  /**
   * Of the tick only. The box stays 22 wide, and the default border of 2 leaves 18 inside.
   */
  iconSize?: number;
}

/** The screen keeps the choice. */
export const TLCheckbox = ({
  selected = false,
  onPress,
  children,
  containerStyle,
  style,
  checkboxBorderColor = palette.secondary,
  checkboxSelectedBorderColor = palette.secondary,
  checkboxBorderWidth = 2,
  checkboxUnselectedColor = palette.white,
  checkboxSelectedColor = palette.secondary,
  iconSize = 16,
  accessibilityLabel,
  ...rest
}: Props) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    accessibilityLabel={accessibilityLabel}
    aria-checked={selected}
    style={[atoms.flx_row, atoms.aic, containerStyle]}
    onPress={onPress}
  >
    <View
      {...rest}
      style={[
        atoms.aic,
        atoms.jcc,
        atoms.br2,
        atoms.mr2,
        each(borderSides, checkboxBorderWidth),
        {
          width: 22,
          height: 22,
          borderColor: selected ? checkboxSelectedBorderColor : checkboxBorderColor,
          backgroundColor: selected ? checkboxSelectedColor : checkboxUnselectedColor,
        },
        style,
      ]}
    >
      {selected && <Glyph name="check" size={iconSize} color={checkboxUnselectedColor} />}
    </View>
    {children}
  </TouchableOpacity>
);
