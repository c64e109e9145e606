import { useSyncExternalStore } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import type { BlurProps } from './Blur';
import { phonePart } from './phonePart';

const { isTransparencyReduced } = phonePart('accessibility');
const blur = { backdropFilter: 'blur(10px)', backgroundColor: 'rgba(0, 0, 0, 0.6)' } as ViewStyle;
const black: ViewStyle = { backgroundColor: 'black' };

/** The browser blurs only where the layer itself is faded, not one around it. */
export function Blur({ opacity }: BlurProps) {
  const isReduced = useSyncExternalStore(
    isTransparencyReduced.subscribe,
    isTransparencyReduced.get,
  );
  return <Animated.View style={[StyleSheet.absoluteFill, isReduced ? black : blur, { opacity }]} />;
}
