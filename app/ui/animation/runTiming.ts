import { Animated, Easing } from 'react-native';

/**
 * Moves `position` to `toValue`; an animated target moves it each time it is set, from wherever it stands.
 * Only the first move waits for `delay`.
 */
export function runTiming(
  position: Animated.Value,
  toValue: number | Animated.Value,
  duration: number,
  delay = 1,
  easing = Easing.inOut(Easing.ease),
) {
  let wait = Math.max(delay, 1);
  const move = (target: number) => {
    const timing = { toValue: target, duration, delay: wait, easing, useNativeDriver: false };
    Animated.timing(position, timing).start();
    wait = 0;
  };
  if (typeof toValue === 'number') move(toValue);
  else toValue.addListener(({ value }) => move(value));
  return position;
}
