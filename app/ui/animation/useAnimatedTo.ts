import { useEffect } from 'react';
import { Animated } from 'react-native';
import { useAnimatedValue } from './useAnimatedValue';

/**
 * A number that moves to `toValue` whenever that changes, in `duration` milliseconds. For sizes, colours and parts of a
 * width: no native driver moves these. `useSlide` is for what slides in and out.
 */
export function useAnimatedTo(toValue: number, duration: number, initial = toValue) {
  const value = useAnimatedValue(initial);
  useEffect(() => {
    const move = Animated.timing(value, { toValue, duration, useNativeDriver: false });
    move.start();
    return () => move.stop();
  }, [value, toValue, duration]);
  return value;
}
