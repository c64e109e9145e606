import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';

export interface GrowInProps {
  duration: number;
  /** The same function at every drawing. */
  easing: (progress: number) => number;
  children: ReactNode;
}

/** Grows from nothing when it is first drawn, without any work for the app's own thread. */
export function GrowIn({ duration, easing, children }: GrowInProps) {
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growth = Animated.timing(scale, {
      toValue: 1,
      duration,
      easing,
      isInteraction: false,
      useNativeDriver: true,
    });
    growth.start();
    return () => growth.stop();
  }, [scale, duration, easing]);
  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>;
}
