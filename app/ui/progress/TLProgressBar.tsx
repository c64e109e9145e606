import { useEffect } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { runTiming } from '../animation/runTiming';
import { useAnimatedValue } from '../animation/useAnimatedValue';
import { atomSizes, atoms, palette } from '../theme/theme';

interface Props {
  now: number;
  min?: number;
  max?: number;
  /** Of the move to a new value, in milliseconds. */
  duration?: number;
  height?: number;
  barColor?: string;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Filled as far as `now` lies between `min` and `max`; beyond `max` the bar is longer than its track. */
export function TLProgressBar({
  now,
  min = 0,
  max = 100,
  duration = 500,
  height = atomSizes.h2,
  barColor = palette.black,
  backgroundColor = palette.gray80,
  style,
}: Props) {
  const share = max === min ? 0 : (now - min) / (max - min);
  const position = useAnimatedValue(0);
  useEffect(() => {
    runTiming(position, share, duration);
    return () => position.stopAnimation();
  }, [position, share, duration]);

  const width = position.interpolate({
    inputRange: [0, 1],
    outputRange: ['0%', '100%'],
  });
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={now}
      style={[atoms.br4, { backgroundColor }, style]}
    >
      <Animated.View style={[atoms.br4, { width, height, backgroundColor: barColor }]} />
    </View>
  );
}
