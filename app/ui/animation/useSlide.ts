import { useEffect, useEffectEvent } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '../theme/nativeDriver';
import { useAnimatedValue } from './useAnimatedValue';

interface Options {
  duration?: number;
  delay?: number;
  easing?: (time: number) => number;
  /** Slides out by itself after this many milliseconds; left out: never. */
  stay?: number;
  /** What slides. Another one in its place stays its whole time, too. */
  turn?: number;
  /** After it has slid out by itself. */
  onEnd?: () => void;
}

/** Runs from 0, out of sight, to 1 while `isIn`, and back when it no longer is. */
export function useSlide(isIn: boolean, options: Options = {}) {
  const { duration = 300, delay = 0, easing, stay, turn, onEnd } = options;
  const position = useAnimatedValue(0);
  const end = useEffectEvent(() => onEnd?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: another turn begins anew
  useEffect(() => {
    const slideTo = (toValue: number, wait: number) =>
      Animated.timing(position, {
        toValue,
        duration,
        delay: wait,
        easing,
        useNativeDriver: hasNativeDriver,
      });
    const leaves = isIn && stay !== undefined;
    const steps = [slideTo(isIn ? 1 : 0, delay), ...(leaves ? [slideTo(0, stay)] : [])];
    const slide = Animated.sequence(steps);
    slide.start(({ finished }) => {
      if (finished && leaves) end();
    });
    return () => slide.stop();
  }, [position, isIn, duration, delay, easing, stay, turn]);

  return position;
}
