import type { ReactNode } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { useAnimatedTo } from '../animation/useAnimatedTo';
import { atoms } from '../theme/theme';
import { FADE_DURATION } from './inputThemes';
import { useTextScale } from './useTextScale';

interface Place {
  top: number;
  fontSize: number;
}

interface Props {
  isRaised: boolean;
  /** In the field, where a typed text would stand. */
  resting: Place;
  /** Above the typed text. */
  raised: Place;
  color: string;
  /** Where the field says its name itself. */
  'aria-hidden'?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const atRest = 0.001;

/** A field's name, which makes way for what is typed. Presses go through it to the field. */
export function FloatingLabel({
  isRaised,
  resting,
  raised,
  color,
  style,
  children,
  ...rest
}: Props) {
  const position = useAnimatedTo(isRaised ? 1 : atRest, FADE_DURATION);
  const textScale = useTextScale();
  const between = (from: number, to: number) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <View {...rest} style={[atoms.absolute_fill, untouchable, style]}>
      <Animated.Text
        numberOfLines={textScale > 1 && !isRaised ? 2 : 1}
        style={[
          atoms.ff_italianPlateNo2_Regular,
          // So that a second line ends above the field's own.
          textScale > 1 && {
            lineHeight: between(1.1 * resting.fontSize, 1.25 * raised.fontSize),
            paddingBottom: 4, // or the line's edge cuts a "g"
          },
          {
            color,
            fontSize: between(resting.fontSize, raised.fontSize),
            transform: [{ translateY: between(resting.top * textScale, raised.top * textScale) }],
          },
        ]}
      >
        {children}
      </Animated.Text>
    </View>
  );
}

const untouchable: ViewStyle = { pointerEvents: 'none' };
