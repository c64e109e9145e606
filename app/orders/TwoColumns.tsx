import { type StyleProp, type TextStyle, View } from 'react-native';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';

interface Props {
  left: string;
  right?: string | number | null;
  style?: StyleProp<TextStyle>;
}

/** A line of the order's details: what, and how much of it. */
export const TwoColumns = ({ left, right, style = atoms.gray40 }: Props) => (
  <View style={[atoms.flx_row, atoms.mt2]}>
    <TLText style={[atoms.f6, atoms.flx_7, atoms.pr2, style]}>{left}</TLText>
    <TLText style={[atoms.f6, atoms.flx_3, atoms.tr, style]}>{right}</TLText>
  </View>
);
