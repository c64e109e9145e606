import { useState } from 'react';
import { Animated, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { t } from '../../i18n/translator';
import { ChevronIconThin } from '../../icons/IconIndex';
import { textLines } from '../../platform/textLines';
import { useAnimatedTo } from '../animation/useAnimatedTo';
import { TLStepBar } from '../progress/TLStepBar';
import { TouchArea } from '../theme/TouchArea';
import { atomSizes, atoms, getLineHeightForFont } from '../theme/theme';

interface Props {
  title?: string;
  /** Into the bar; otherwise it stands large under it. */
  shrinkTitle?: boolean;
  totalSteps?: number;
  currentStep?: number;
  onNavBack?: () => void;
}

/** The header of a step-by-step flow. */
export function TLAnimatedHeader({
  title,
  shrinkTitle = false,
  totalSteps = 4,
  currentStep = 1,
  onNavBack,
}: Props) {
  const { width } = useWindowDimensions();
  const [lines, setLines] = useState(1);
  const shrunk = useAnimatedTo(shrinkTitle ? 1 : 0, 300, 0);
  const between = (large: number, small: number) =>
    shrunk.interpolate({ inputRange: [0, 1], outputRange: [large, small] });
  const roomForTitle = 50 + (lines - 1) * getLineHeightForFont('f2');
  return (
    <Animated.View style={{ marginBottom: between(roomForTitle, 0) }}>
      <View style={[atoms.jcc, { height: 64 }]}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('sharedComponents.spoken.back')}
          style={atoms.asfs}
          onPress={onNavBack}
        >
          <TouchArea hitSlop={10} />
          <ChevronIconThin direction="left" />
        </TouchableOpacity>
        <Animated.Text
          accessibilityRole="header"
          maxFontSizeMultiplier={1.3}
          {...textLines(({ count }) => setLines(Math.max(count, 1)))}
          style={[
            atoms.absolute,
            atoms.ff_italianPlateNo2_Regular,
            atoms.b,
            atoms.black,
            {
              width: between(width - atomSizes.f3, width - atomSizes.f0),
              fontSize: between(atomSizes.f2, atomSizes.f4),
              lineHeight: between(getLineHeightForFont('f2'), getLineHeightForFont('f4')),
              transform: [{ translateY: between(88, 0) }, { translateX: between(0, 32) }],
            },
          ]}
        >
          {title}
        </Animated.Text>
      </View>
      <TLStepBar totalSteps={totalSteps} currentStep={currentStep} />
    </Animated.View>
  );
}
