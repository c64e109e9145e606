import { useEffect } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useAnimatedValue } from '../animation/useAnimatedValue';
import { TLText } from '../text/TLText';
import { hasNativeDriver } from '../theme/nativeDriver';
import { rounded } from '../theme/rounded';
import { atomSizes, atoms } from '../theme/theme';

interface Props {
  textLabel?: string;
  imageSource?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A label that grows into view over its parent and then shows its text. */
export function TLAnimatedTextLabel({ textLabel, imageSource, style, textStyle }: Props) {
  const scale = useAnimatedValue(0);
  const opacity = useAnimatedValue(0);
  useEffect(() => {
    const move = (value: Animated.Value, toValue: number, delay: number) =>
      Animated.timing(value, { toValue, delay, duration: 500, useNativeDriver: hasNativeDriver });
    const show = Animated.parallel([move(scale, 1.5, 100), move(opacity, 1, 300)]);
    show.start();
    return () => show.stop();
  }, [scale, opacity]);

  return (
    <Animated.View style={[label, { transform: [{ scale }] }, style]}>
      <Animated.View style={[atoms.flx_row, atoms.aic, atoms.jcc, atoms.ph2, { opacity }]}>
        {imageSource && (
          <Image source={imageSource} style={[atoms.mr1, { width: 16, height: 14 }]} />
        )}
        <TLText
          allowFontScaling={false} // the label grows by itself, and has one size
          style={[atoms.b, atoms.f7, { width: 0.8 * atomSizes.w5, flexShrink: 1 }, textStyle]}
        >
          {textLabel}
        </TLText>
      </Animated.View>
    </Animated.View>
  );
}

const label = [
  atoms.absolute,
  atoms.aic,
  atoms.jcc,
  atoms.mt5,
  atoms.bg_primary,
  atoms.ba,
  atoms.b__primary,
  { ...rounded(6), width: 0.9 * atomSizes.w5, height: 50 },
];
