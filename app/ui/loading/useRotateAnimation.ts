/*
 * Runs a looping animation from 0 to 1 and hands it out as an angle.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { hasNativeDriver } from '../theme/nativeDriver';

/** An angle that goes round and round while `isRunning`, one turn in `duration` milliseconds. */
export function useRotateAnimation(isRunning = true, duration = 1000) {
  // Made once and kept, so renders don't start the angle afresh.
  const [{ turn, angle }] = useState(createTurn);

  useEffect(() => {
    if (!isRunning) return;
    // Linear, and 360deg looks like 0deg: the start of a new round can't be seen.
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: hasNativeDriver,
      }),
    );
    turning.start();
    return () => {
      turning.stop();
      // Stopping leaves the angle where it was; this sets the box upright again.
      turn.setValue(0);
    };
  }, [turn, isRunning, duration]);

  return [angle] as const;
}

function createTurn() {
  const turn = new Animated.Value(0);
  const angle = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return { turn, angle };
}
