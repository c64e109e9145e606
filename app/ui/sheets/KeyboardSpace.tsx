import { Animated } from 'react-native';
import { device } from '../../platform/device';
import { useAnimatedTo } from '../animation/useAnimatedTo';
import { useKeyboardHeight } from '../inputs/useKeyboardHeight';

/** At a sheet's end: lifts the rest above the keyboard, or else above the phone's lower edge. */
export function KeyboardSpace() {
  const covered = useKeyboardHeight();
  const height = useAnimatedTo(Math.max(covered, device.insets.bottom), 350);
  return <Animated.View style={{ height }} />;
}
