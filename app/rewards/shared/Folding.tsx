/*
 * Reveals its children by animating height and opacity together. The contents are laid out
 * absolutely, so they can be measured at full height even while the frame around them is closed.
 */
import { type ReactNode, useState } from 'react';
import { Animated, View } from 'react-native';
import { atoms } from '../../ui/theme/theme';

interface Props {
  /**
   * Only hides the contents from screen readers; what is visible follows `openness`.
   */
  isOpen: boolean;
  /** On its way from 0, folded, to 1. */
  openness: Animated.Value;
  children: ReactNode;
}

/** Unfolds to whatever height its contents have now. */
export function Folding({ isOpen, openness, children }: Props) {
  // Stays 0 until the first layout, so nothing shows before then, even at an openness of 1.
  const [fullHeight, setFullHeight] = useState(0);
  // With contents 120 high, an openness of 0.5 gives a height of 60. React Native's native driver
  // cannot animate height, so `openness` must be driven without it.
  const height = openness.interpolate({ inputRange: [0, 1], outputRange: [0, fullHeight] });
  return (
    <Animated.View aria-hidden={!isOpen} style={[atoms.of_hidden, { height, opacity: openness }]}>
      <View
        testID="foldingContents"
        style={[atoms.absolute, atoms.top_0, atoms.left_0, atoms.right_0]}
        onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}
