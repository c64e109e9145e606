import { useEffect } from 'react';
import { Animated } from 'react-native';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';

/** An opacity for what appears once the consumer has seen the screen. */
export function useLateFadeIn() {
  const opacity = useAnimatedValue(0);
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      delay: 1300,
      duration: 500,
      useNativeDriver: false,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  return opacity;
}
