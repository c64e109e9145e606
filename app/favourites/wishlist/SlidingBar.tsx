import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { useSlide } from '../../ui/animation/useSlide';
import { GradientBox } from '../../ui/layout/GradientBox';
import { atoms, palette } from '../../ui/theme/theme';

interface Props {
  isShown: boolean;
  height: number;
  children: ReactNode;
}

/** Rises into the place of the app's tab bar, in step with that bar's leaving. */
export function SlidingBar({ isShown, height, children }: Props) {
  const shown = useSlide(isShown, { duration: 500, delay: 800 });
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Animated.View aria-hidden={!isShown} style={[bar, { height, transform: [{ translateY }] }]}>
      <Animated.View style={[shade, { opacity: Animated.multiply(shown, 0.6) }]}>
        <GradientBox colors={['rgba(255, 255, 255, 0)', palette.white]} style={atoms.flx_i} />
      </Animated.View>
      {children}
    </Animated.View>
  );
}

const across = [atoms.absolute, atoms.left_0, atoms.right_0];
const bar = [across, atoms.bottom_0];
const shade = [across, { top: -80, height: 80, pointerEvents: 'none' } as const];
