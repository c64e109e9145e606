import { useState } from 'react';
import { Animated } from 'react-native';

/** One animated number for the component's life. */
export function useAnimatedValue(initial: number) {
  const [value] = useState(() => new Animated.Value(initial));
  return value;
}
