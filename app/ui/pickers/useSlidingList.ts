import { useRef, useState } from 'react';
import { Animated } from 'react-native';
import { dismissKeyboard } from '../../platform/keyboard';
import { useAnimatedValue } from '../animation/useAnimatedValue';
import { hasNativeDriver } from '../theme/nativeDriver';

interface Options {
  onFocus?: () => void;
  onBlur?: () => void;
}

/** Runs from 0, below the screen, to 1 and back. Of several presses while the list leaves only the first counts. */
export function useSlidingList({ onFocus, onBlur }: Options) {
  const [isVisible, setIsVisible] = useState(false);
  const isOpen = useRef(false);
  const position = useAnimatedValue(0);

  const slideTo = (toValue: number, delay: number) =>
    Animated.timing(position, { toValue, delay, duration: 200, useNativeDriver: hasNativeDriver });

  return {
    isVisible,
    position,
    open() {
      if (isOpen.current) return;
      isOpen.current = true;
      dismissKeyboard();
      onFocus?.();
      setIsVisible(true);
      slideTo(1, 0).start();
    },
    /** Does first what the press was for, unless the list is already leaving. */
    close(action?: () => void) {
      if (!isOpen.current) return;
      isOpen.current = false;
      action?.();
      onBlur?.();
      slideTo(0, 100).start(({ finished }) => {
        if (finished) setIsVisible(false);
      });
    },
  };
}
