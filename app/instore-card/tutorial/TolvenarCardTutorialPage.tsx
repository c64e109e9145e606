/*
 * Lays out one page of the tutorial: a title, a text, some content and the button below. Being in
 * view starts up to two timers: a short one before an animation plays, and a longer one before the
 * button slides up from a message hidden behind it. Leaving the view takes both back, so the waits
 * begin anew on return.
 */
import { useEffect, useState } from 'react';
import { Animated, ScrollView, View } from 'react-native';
import { Animation } from '../../platform/Animation';
import { device } from '../../platform/device';
import { StoresScrollView } from '../../shop/StoresScrollView';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLMarkupText } from '../../ui/text/TLMarkupText';
import { TLText } from '../../ui/text/TLText';
import { useLineLimit } from '../../ui/text/useLineLimit';
import { hasNativeDriver } from '../../ui/theme/nativeDriver';
import { atomSizes, atoms } from '../../ui/theme/theme';
import type { TutorialPage } from './TolvenarCardTutorialPageData';

interface Props extends Omit<TutorialPage, 'key'> {
  /** It is the page in view. */
  visible: boolean;
  onPress: () => void;
}

/**
 * The distance the button moves, which has to be enough to bare the message that fills the same
 * box behind it.
 */
const POPUP_HEIGHT = 50;
// A browser cuts off what a phone would shrink to fit.
const titleSize = device.width < 390 ? atoms.f4 : atoms.f3;

export function TolvenarCardTutorialPage({
  title,
  text,
  content,
  button,
  popup,
  visible,
  onPress,
}: Props) {
  // Half a second, so that a page quickly swiped past doesn't start its animation.
  const isPlaying = useIsLongTrue(visible && content.type === 'LOTTIE', 500);
  const isUncovered = useIsLongTrue(visible && Boolean(popup), 3000);
  const lines = useLineLimit(2);
  const translateY = useAnimatedValue(0);
  useEffect(() => {
    // The button covers the message again at once, without a slide. On a page with no message it
    // simply stays put.
    if (!isUncovered) return translateY.setValue(0);
    const slide = { toValue: -POPUP_HEIGHT, duration: 400, useNativeDriver: hasNativeDriver };
    Animated.timing(translateY, slide).start();
  }, [isUncovered, translateY]);

  return (
    <View aria-hidden={!visible} style={[atoms.flx_i, atoms.pa3]}>
      <ScrollView contentContainerStyle={atoms.flx_grow}>
        <TLText
          accessibilityRole="header"
          numberOfLines={lines}
          maxFontSizeMultiplier={1.2}
          adjustsFontSizeToFit
          style={[titleSize, atoms.b]}
        >
          {title}
        </TLText>
        <TLMarkupText style={[atoms.f5, atoms.mt2]}>{text}</TLMarkupText>
        <View style={[atoms.flx_grow, atoms.jcc, atoms.mv3, { minHeight: atomSizes.h5 }]}>
          {content.type === 'SHOP' && <StoresScrollView visible={visible} withBorder animated />}
          {content.type === 'IMAGE' && <content.data />}
          {content.type === 'LOTTIE' && (
            <Animation data={content.data} plays={isPlaying ? 'once' : 'notYet'} />
          )}
        </View>
      </ScrollView>
      <View>
        {popup && (
          <View style={[atoms.absolute_fill, atoms.aic, atoms.jcc]}>
            <TLText semibold numberOfLines={1} style={atoms.f6}>
              {popup}
            </TLText>
          </View>
        )}
        <Animated.View style={{ transform: [{ translateY }] }}>
          <TLButton semiRounded accessibilityLabel="Continue" onPress={onPress}>
            {button}
          </TLButton>
        </Animated.View>
      </View>
    </View>
  );
}

/** True once the condition has held for so many milliseconds; false as soon as it ends. */
function useIsLongTrue(condition: boolean, delay: number) {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (!condition) return setIsLong(false);
    const timer = setTimeout(() => setIsLong(true), delay);
    // With a delay of 3000, a condition that ends after 2000 clears the timer, and the next time
    // starts again from 0.
    return () => clearTimeout(timer);
  }, [condition, delay]);
  // The state turns false only in the effect, after a render; the condition makes the result false
  // in that same render.
  return condition && isLong;
}
