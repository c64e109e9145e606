import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { device } from '../../platform/device';
import { keyboardHeight, onKeyboard } from '../../platform/keyboard';
import { useAnimatedTo } from '../animation/useAnimatedTo';

/** At a sheet's end: lifts the rest above the keyboard, or else above the phone's lower edge. */
export function KeyboardSpace() {
  const [covered, setCovered] = useState(keyboardHeight);
  useEffect(() => {
    const stops = (['willShow', 'didShow', 'willHide', 'didHide'] as const).map((move) =>
      onKeyboard(move, setCovered),
    );
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  const height = useAnimatedTo(Math.max(covered, device.insets.bottom), 350);
  return <Animated.View style={{ height }} />;
}
