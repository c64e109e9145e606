/*
 * Draws a row of dashes, each black or gray by its place in `dashState`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { atoms } from '../theme/theme';

interface Props {
  /**
   * May exceed the length of `dashState`: with 4 and [true, true], the last two read undefined and
   * turn gray.
   */
  numberOfDashes: number;
  /** Which dashes are black. */
  dashState: readonly boolean[];
  dashStyle?: StyleProp<ViewStyle>;
}

export const TLDashLine = ({ numberOfDashes, dashState, dashStyle }: Props) => (
  <View style={[atoms.flx_row, atoms.mb2]}>
    {Array.from({ length: numberOfDashes }, (_, dash) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a dash is its place
      <View key={dash} style={[dashStyle, dashState[dash] ? atoms.bg_black : atoms.bg_midGray]} />
    ))}
  </View>
);
