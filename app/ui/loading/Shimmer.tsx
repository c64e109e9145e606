/*
 * Draws a faint box with a band of light sweeping through it, and any children above the band. The
 * box clips the band, which starts and ends outside it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { rounded } from '../theme/rounded';
import { palette } from '../theme/theme';
import { ShimmerBand } from './ShimmerBand';

interface Props {
  /** In the colours for lying over something visible. */
  onTop?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** The shimmering box itself. */
export function Shimmer({ onTop = false, style, testID = 'horizontalLoader', children }: Props) {
  // The band runs from ground to light and back to ground, so its edges melt into the box.
  const [ground, light] = onTop ? [white, modalGray] : [modalGray, midGray];
  return (
    <View testID={testID} style={[box, { backgroundColor: ground }, style]}>
      <ShimmerBand colors={[ground, light, ground]} />
      {children}
    </View>
  );
}

const { white, midGray, modalGray } = palette;
/**
 * The opacity holds for the children as well.
 */
const box = { ...rounded(5), opacity: 0.1, overflow: 'hidden' } as const;
