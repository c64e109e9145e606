import { type ReactNode, useEffect } from 'react';
import { Animated, Easing } from 'react-native';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { GradientBox } from '../../ui/layout/GradientBox';
import { hasNativeDriver } from '../../ui/theme/nativeDriver';
import { atoms, palette } from '../../ui/theme/theme';

interface Props {
  isShown: boolean;
  height: number;
  children: ReactNode;
}

/** Rises into the place of the app's tab bar, in step with that bar's leaving. */
export function SlidingBar({ isShown, height, children }: Props) {
  const shown = useAnimatedValue(0);
  useEffect(() => {
    const slide = Animated.timing(shown, {
      toValue: isShown ? 1 : 0,
      duration: 500,
      delay: 800,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: hasNativeDriver,
    });
    slide.start();
    return () => slide.stop();
  }, [isShown, shown]);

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
