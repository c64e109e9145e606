import { Animated } from 'react-native';
import { useAnimatedTo } from '../animation/useAnimatedTo';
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
  const width = useAnimatedTo(isCurrent ? atomSizes.ma3 : atomSizes.ma1, 200);
  return <Animated.View style={[dot, { width, backgroundColor: color }]} />;
}

const dot = {
  ...rounded(atomSizes.ma1 / 2),
  height: atomSizes.ma1,
  marginLeft: 2,
  marginRight: 2,
};
