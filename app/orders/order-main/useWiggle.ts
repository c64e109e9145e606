import { useEffect } from 'react';
import { Animated, Easing } from 'react-native';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { hasNativeDriver } from '../../ui/theme/nativeDriver';

/**
 * How far to shift something that can be swiped away: now and then to the left and back, so that what lies beside it
 * is seen. Begins anew with each other `content`.
 */
export function useWiggle(isOn: boolean, content: unknown) {
  const shift = useAnimatedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: new content is a reason to hint again
  useEffect(() => {
    if (!isOn) return;
    const move = (toValue: number, duration: number, delay = 0) =>
      Animated.timing(shift, {
        toValue,
        duration,
        delay,
        easing: Easing.bezier(0, 0, 0, 1.5),
        useNativeDriver: hasNativeDriver,
      });
    const wiggle = Animated.sequence([move(-100, 500, 1600), move(0, 300)]);
    wiggle.start();
    return () => {
      wiggle.stop();
      shift.setValue(0);
    };
  }, [isOn, content, shift]);
  return shift;
}
