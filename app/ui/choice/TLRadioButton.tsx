/*
 * Wraps `RadioMark` in a touchable with the radio role when there is a press handler, and gives
 * the bare mark otherwise. The same `selected` and `disabled` reach the mark and the touchable.
 */
import { TouchableHighlight, type TouchableHighlightProps, View } from 'react-native';
import { rounded } from '../theme/rounded';
import { atoms, palette } from '../theme/theme';
import { RadioMark, type RadioMarkProps } from './RadioMark';

type Props = RadioMarkProps & Omit<TouchableHighlightProps, 'disabled'>;

/** The screen keeps the choice. Without a press handler it leaves presses to the row around it. */
export function TLRadioButton({ selected = false, checked, disabled = false, ...rest }: Props) {
  // `TouchableHighlight` sets a style on its child, which `RadioMark` does not take; the `View`
  // does.
  const mark = (
    <View>
      <RadioMark selected={selected} checked={checked} disabled={disabled} />
    </View>
  );
  if (!rest.onPress && !rest.onPressIn) return mark;
  return (
    <TouchableHighlight
      accessibilityRole="radio"
      aria-checked={selected}
      disabled={disabled}
      underlayColor={palette.darkGray}
      {...rest}
      style={[atoms.asc, rounded(12), rest.style]}
    >
      {mark}
    </TouchableHighlight>
  );
}
