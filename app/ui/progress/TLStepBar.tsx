/*
 * Draws a thin progress line with an optional title above it. The step becomes a share of the
 * total, the share is animated, and the animated number sets the width of the inner line as a
 * percentage of the outer one.
 */
import { Animated, View } from 'react-native';
import { t } from '../../i18n/translator';
import { useAnimatedTo } from '../animation/useAnimatedTo';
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
  // Clamped, so that the fill stays within its track: step 3 of 4 gives 0.75, step 5 gives 1 and
  // step -1 gives 0.
  const share = Math.min(Math.max(currentStep / totalSteps, 0), 1);
  const filled = useAnimatedTo(share, 200, 0);
  const width = filled.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View>
      {title ? <TLText style={[atoms.f5, atoms.b, atoms.mb1]}>{title}</TLText> : null}
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={t('sharedComponents.stepBar', { step: currentStep, all: totalSteps })}
        aria-valuemax={totalSteps}
        aria-valuenow={currentStep}
        style={[line, { backgroundColor }]}
      >
        <Animated.View style={[line, { width, backgroundColor: progressColor }]} />
      </View>
    </View>
  );
}

/**
 * Shared by track and fill, so that their height and lower corners match.
 */
const line = { height: 4, borderBottomLeftRadius: 2, borderBottomRightRadius: 2 };
