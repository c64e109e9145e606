import { useEffect } from 'react';
import { Animated, type ViewProps } from 'react-native';
import { useAnimatedValue } from '../animation/useAnimatedValue';
import { hasNativeDriver } from '../theme/nativeDriver';

export interface PulsingProps extends ViewProps {
  isRunning: boolean;
}

/** A box that grows a little and shrinks back, twice a second. */
export function Pulsing({ isRunning, style, ...rest }: PulsingProps) {
  const scale = useAnimatedValue(1);
  useEffect(() => {
    if (!isRunning) return;
    const scaleTo = (toValue: number) =>
      Animated.timing(scale, {
        toValue,
        duration: 250,
        isInteraction: false,
        useNativeDriver: hasNativeDriver,
      });
    const pulse = Animated.loop(Animated.sequence([scaleTo(1.05), scaleTo(1)]));
    pulse.start();
    return () => {
      pulse.stop();
      scale.setValue(1);
    };
  }, [scale, isRunning]);
  return <Animated.View style={[style, { transform: [{ scale }] }]} {...rest} />;
}
