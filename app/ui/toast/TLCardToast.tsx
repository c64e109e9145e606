import { type ReactNode, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { device } from '../../platform/device';
import { useSlide } from '../animation/useSlide';
import { atoms } from '../theme/theme';

interface Props {
  visible?: boolean;
  children?: ReactNode;
}

/** A panel that rises from the bottom edge of its parent and vanishes at once. */
export function TLCardToast({ visible = false, children }: Props) {
  // Until it is measured it waits below the screen.
  const [height, setHeight] = useState(device.height);
  const position = useSlide(visible, { easing: Easing.linear });

  if (!visible) return null;
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [1.5 * height, 0] });
  return (
    <Animated.View
      style={[panel, { transform: [{ translateY }] }]}
      onLayout={({ nativeEvent }) => setHeight((last) => nativeEvent.layout.height || last)}
    >
      {children}
    </Animated.View>
  );
}

const panel = [
  atoms.absolute,
  atoms.bottom_0,
  atoms.left_0,
  atoms.right_0,
  atoms.bg_secondary,
  { borderTopLeftRadius: 15, borderTopRightRadius: 15 },
];
