import { type ReactNode, useState } from 'react';
import { Animated, Easing, TouchableOpacity, View } from 'react-native';
import { ChevronIconThinDown, ChevronIconUp } from '../../icons/IconIndex';
import { useAnimatedValue } from '../../ui/animation/useAnimatedValue';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

const timing = { duration: 300, easing: Easing.inOut(Easing.ease), useNativeDriver: false };

export function CollapsibleSection({ title, children }: { title: string; children: ReactNode }) {
  const [stage, setStage] = useState<'closed' | 'open' | 'closing'>('closed');
  const [fullHeight, setFullHeight] = useState(0);
  const progress = useAnimatedValue(0);
  const isOpen = stage === 'open';
  const Chevron = isOpen ? ChevronIconUp : ChevronIconThinDown;

  function toggle() {
    setStage(isOpen ? 'closing' : 'open');
    Animated.timing(progress, { ...timing, toValue: isOpen ? 0 : 1 }).start(({ finished }) => {
      if (finished && isOpen) setStage('closed');
    });
  }

  const height = progress.interpolate({ inputRange: [0, 1], outputRange: [0, fullHeight] });
  const opacity = progress.interpolate({ inputRange: [0, 0.8, 1], outputRange: [0.2, 0.2, 1] });
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        style={[atoms.flx_row, atoms.aic, atoms.pv3]}
        onPress={toggle}
      >
        <TLText style={[atoms.flx_i, atoms.f5, atoms.b]}>{title}</TLText>
        <Chevron size={10} />
      </TouchableOpacity>
      <Animated.View style={[atoms.of_hidden, { height, opacity }]}>
        <View
          // Merely clipped, it could still be reached by keyboard and screen reader.
          style={[atoms.absolute, atoms.w_100, stage === 'closed' && { display: 'none' }]}
          onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </Animated.View>
    </>
  );
}
