/*
 * Turns a theme and the focus into border styles: a focused field takes the active weight and
 * colour, any other the inactive pair. The weight is spread over the sides by `each`.
 */
import type { ViewStyle } from 'react-native';
import { borderSides, each } from '../theme/Atom';
import { type TextInputTheme, THEMES } from './textInputThemes';

/** The line round a boxed field. */
export function boxBorder(theme: TextInputTheme, isFocused: boolean): ViewStyle {
  const look = THEMES[theme];
  return isFocused
    ? {
        ...each(borderSides, look.themeBorderStrokeWeightActive),
        borderColor: look.themeBorderColorActive,
      }
    : {
        ...each(borderSides, look.themeBorderStrokeWeightInactive),
        borderColor: look.themeBorderColorInactive,
      };
}
