import { useEffect } from 'react';
import { Animated } from 'react-native';
import { useAnimatedValue } from '../animation/useAnimatedValue';
import { GradientBox } from '../layout/GradientBox';

/** A band of light that sweeps to and fro over the box it lies in. */
export function ShimmerBand({ colors }: { colors: readonly string[] }) {
  const progress = useAnimatedValue(0);

  useEffect(() => {
    const sweepTo = (toValue: number) =>
      Animated.timing(progress, {
        toValue,
        duration: 1200,
        isInteraction: false,
        useNativeDriver: false, // it can't move by parts of a width
      });
    const sweeping = Animated.loop(Animated.sequence([sweepTo(1), sweepTo(0)]));
    sweeping.start();
    return () => sweeping.stop();
  }, [progress]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '250%'] });
  return (
    <Animated.View style={[band, { transform: [{ translateX }] }]}>
      <GradientBox colors={colors} start={left} end={right} style={{ flex: 1 }} />
    </Animated.View>
  );
}

// It begins and ends wholly outside the box.
const band = { position: 'absolute', top: 0, bottom: 0, left: '-90%', width: '80%' } as const;
const left = { x: 0, y: 0 };
const right = { x: 1, y: 0 };
