/*
 * Draws a separating line, either whole or in two halves around a text. It is memoised, which
 * helps only while callers pass the same style objects again.
 */
import { memo } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';

interface Props {
  /** Stands in the middle of the line. */
  text?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const TLListSeparator = memo(function TLListSeparator({ text, style, textStyle }: Props) {
  const line = [atoms.bb, atoms.b__strokeGray];
  // An empty text counts as none. `style` then lands on the line itself, otherwise on the row
  // around it.
  if (!text) return <View style={[line, atoms.mh2, style]} />;
  return (
    <View style={[atoms.flx_row, atoms.aic, atoms.jcsb, style]}>
      <View style={[line, atoms.flx_4]} />
      <TLText style={[atoms.f5, atoms.mh3, textStyle]}>{text}</TLText>
      <View style={[line, atoms.flx_4]} />
    </View>
  );
});
