import { useEffect } from 'react';
import { Animated, Easing, View } from 'react-native';
import { useAnimatedValue } from '../animation/useAnimatedValue';
import { TLText } from '../text/TLText';
import { atoms, palette } from '../theme/theme';

interface Props {
  totalSteps: number;
  /** Counted from 1. */
  currentStep: number;
  backgroundColor?: string;
  progressColor?: string;
  title?: string;
}

/** A thin line, filled to the share of steps done. */
export function TLStepBar({
  totalSteps,
  currentStep,
  backgroundColor = palette.lightGray,
  progressColor = palette.black,
  title,
}: Props) {
  const share = Math.min(Math.max(currentStep / totalSteps, 0), 1);
  const filled = useAnimatedValue(0);
  useEffect(() => {
    const fill = Animated.timing(filled, {
      toValue: share,
      duration: 200,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    fill.start();
    return () => fill.stop();
  }, [filled, share]);

  const width = filled.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View>
      {title ? <TLText style={[atoms.f5, atoms.b, atoms.mb1]}>{title}</TLText> : null}
      <View
        accessibilityRole="progressbar"
        aria-valuemax={totalSteps}
        aria-valuenow={currentStep}
        style={[line, { backgroundColor }]}
      >
        <Animated.View style={[line, { width, backgroundColor: progressColor }]} />
      </View>
    </View>
  );
}

const line = { height: 4, borderBottomLeftRadius: 2, borderBottomRightRadius: 2 };
