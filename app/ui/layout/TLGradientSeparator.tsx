import { type StyleProp, View, type ViewStyle } from 'react-native';
import { atoms, palette } from '../theme/theme';

interface Props {
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A thin line, set in on both sides, with white under it where the colour lets it through. */
export const TLGradientSeparator = ({ color = palette.lightGray, style }: Props) => (
  <View style={[atoms.bg_white, atoms.mh4, atoms.mv2, { height: 1 }, style]}>
    <View style={[atoms.flx_i, { backgroundColor: color }]} />
  </View>
);
