import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { PulsingProps } from './Pulsing';

/** Moved by the browser itself, which needs no script for it. */
export const Pulsing = ({ isRunning, style, ...rest }: PulsingProps) => (
  <View style={[style, isRunning && styles.pulsing]} {...rest} />
);

const styles = StyleSheet.create({
  pulsing: {
    animationKeyframes: { '50%': { transform: 'scale(1.05)' } },
    animationDuration: '500ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
