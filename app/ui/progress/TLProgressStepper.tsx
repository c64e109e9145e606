import { useEffect } from 'react';
import { Animated, Easing } from 'react-native';
import { useAnimatedValue } from '../animation/useAnimatedValue';
import { rounded } from '../theme/rounded';
import { atomSizes, palette } from '../theme/theme';

interface Props {
  totalSteps: number;
  /** Counted from 0. */
  currentStep: number;
  color?: string;
}

/** Dots for the caller's row; the current one is a pill. */
export const TLProgressStepper = ({ totalSteps, currentStep, color = palette.black }: Props) =>
  Array.from({ length: totalSteps }, (_, step) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
    <Dot key={step} isCurrent={step === currentStep} color={color} />
  ));

function Dot({ isCurrent, color }: { isCurrent: boolean; color: string }) {
  const wanted = isCurrent ? atomSizes.ma3 : atomSizes.ma1;
  const width = useAnimatedValue(wanted);
  useEffect(() => {
    const stretch = Animated.timing(width, {
      toValue: wanted,
      duration: 200,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    stretch.start();
    return () => stretch.stop();
  }, [width, wanted]);
  return <Animated.View style={[dot, { width, backgroundColor: color }]} />;
}

const dot = {
  ...rounded(atomSizes.ma1 / 2),
  height: atomSizes.ma1,
  marginLeft: 2,
  marginRight: 2,
};
