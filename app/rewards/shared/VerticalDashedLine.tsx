/*
 * Builds a dashed line from stacked views, each dash followed by a gap.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { palette } from '../../ui/theme/theme';

interface Props {
  height?: number;
  color?: string;
  dashDimensions?: { height: number; width: number };
  spacerHeight?: number;
  style?: StyleProp<ViewStyle>;
}

/** Centred on its place. */
export function VerticalDashedLine({
  height = 100,
  color = palette.black,
  dashDimensions: dash = { height: 1.5, width: 0.5 },
  spacerHeight = 1.5,
  style,
}: Props) {
  // Must be above zero, since the height is divided by it.
  const period = dash.height + spacerHeight;
  // Rounds to the nearest count: a height of 100 with a period of 3 gives 33 dashes.
  const count = Math.round(height / period);
  // Those 33 fill 99, so a last dash of 1 follows. At a height of 5 the count rounds up to 2, the
  // rest is -1 and no extra dash is drawn.
  const rest = Math.round(height - count * period);
  const piece = { ...dash, backgroundColor: color };
  return (
    <View style={[{ height, marginLeft: -dash.width / 2 }, style]}>
      {Array.from({ length: count }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dash is its place
        <View key={place} style={[piece, { marginBottom: spacerHeight }]} />
      ))}
      {rest > 0 && <View style={[piece, { height: rest }]} />}
    </View>
  );
}
