import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { TurningProps } from './Turning';

/** Turned by the browser itself: it goes on while the app is busy. */
export const Turning = ({ isRunning = true, style, ...rest }: TurningProps) => (
  <View style={[style, isRunning && styles.turning]} {...rest} />
);

const styles = StyleSheet.create({
  turning: {
    animationKeyframes: { to: { transform: 'rotate(360deg)' } },
    animationDuration: '1s',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
