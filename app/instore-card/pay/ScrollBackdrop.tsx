import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { atoms } from '../../ui/theme/theme';

interface Props {
  height: number;
  /** How far the content is scrolled. */
  animatedValue: Animated.Value;
  topStyle?: StyleProp<ViewStyle>;
  bottomStyle?: StyleProp<ViewStyle>;
}

/** What shows when the content is pulled past its ends: black above, white below. */
export function ScrollBackdrop({ height, animatedValue, topStyle, bottomStyle }: Props) {
  const between = (outputRange: number[]) => ({
    height: animatedValue.interpolate({ inputRange: [-height / 2, height / 2], outputRange }),
  });
  return (
    <View style={[atoms.absolute_fill, atoms.of_hidden]}>
      <Animated.View style={[atoms.bg_black, topStyle, between([height, 0])]} />
      <Animated.View style={[atoms.bg_white, bottomStyle, between([0, height])]} />
    </View>
  );
}
