import { type ComponentType, useEffect } from 'react';
import { Animated, TouchableOpacity } from 'react-native';
import { t } from '../../i18n/translator';
import { CameraIcon } from '../../icons/free/CameraIcon';
import type { IconProps } from '../../icons/IconProps';
import { useAnimatedValue } from '../animation/useAnimatedValue';
import { TLText } from '../text/TLText';
import { hasNativeDriver } from '../theme/nativeDriver';
import { atoms } from '../theme/theme';

interface Props {
  /** The brand's drawing, once one is detected. */
  Mark?: ComponentType<IconProps>;
  /** Without it no scan is offered. */
  onScan?: () => void;
  /** A mark that is there from the start fades in too. */
  fadesAtStart?: boolean;
}

const FADE_DURATION = 1000;

/** Beside a card's number: the scan button, until the brand's mark takes its place. */
export function BrandOrScan({ Mark, onScan, fadesAtStart = false }: Props) {
  const toValue = Mark ? 1 : 0;
  const fade = useAnimatedValue(fadesAtStart ? 0 : toValue);
  useEffect(() => {
    const move = Animated.timing(fade, {
      toValue,
      duration: FADE_DURATION,
      useNativeDriver: hasNativeDriver,
    });
    move.start();
    return () => move.stop();
  }, [fade, toValue]);

  // Either stays unseen for the first half of its fade.
  const opacity = fade.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: Mark ? [0, 0, 1] : [1, 0, 0],
  });
  return (
    <Animated.View style={{ opacity }}>
      {Mark && <Mark testID="cardBrand" style={mark} />}
      {!Mark && onScan && (
        <TouchableOpacity
          accessibilityRole="button"
          testID="scanCardBtn"
          style={[atoms.flx_row, atoms.aic, atoms.pv2]}
          onPress={onScan}
        >
          <TLText maxFontSizeMultiplier={1.3} style={[atoms.f6, atoms.b, atoms.mr2]}>
            {t('cards.cardForm.scanCard')}
          </TLText>
          <CameraIcon size={20} />
        </TouchableOpacity>
      )}
    </Animated.View>
  );
}

const mark = { width: 36, height: 24 };
