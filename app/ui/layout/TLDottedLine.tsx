/*
 * Fills a row with dots after measuring it: the first render has width 0 and draws none, then
 * `onLayout` stores the width and the next render draws them.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { rounded } from '../theme/rounded';
import { atoms, palette } from '../theme/theme';

interface Props {
  style?: StyleProp<ViewStyle>;
  spacing?: number;
  dotDimensions?: { height: number; width: number };
  dotColor?: string;
}

/** As many dots as fit in the width of its parent. */
export function TLDottedLine({
  style,
  spacing = 3,
  dotDimensions = { height: 2, width: 2 },
  dotColor = palette.midGray,
}: Props) {
  const [width, setWidth] = useState(0);
  // Every dot takes its right margin along, the last one too: 103 wide with 2 + 3 gives 20.6, so
  // 20 dots. Width and spacing together must be above 0.
  const dots = Math.floor(width / (dotDimensions.width + spacing));
  const dot = {
    ...dotDimensions,
    ...rounded(dotDimensions.height / 2),
    backgroundColor: dotColor,
    marginRight: spacing,
  };
  return (
    <View
      style={[atoms.flx_row, atoms.ass, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {Array.from({ length: dots }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        <View key={place} style={dot} />
      ))}
    </View>
  );
}
