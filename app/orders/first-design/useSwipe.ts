import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { DRAG_THRESHOLD } from '../../shell/constants/limits';

/** For the view that is swiped. One stroke is one call, however long it gets. */
export function useSwipe(onSwipe: (direction: 'leftToRight' | 'rightToLeft') => void) {
  const startX = useRef(0);
  return {
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      startX.current = nativeEvent.pageX;
      return false;
    },
    onMoveShouldSetResponder: ({ nativeEvent }: GestureResponderEvent) =>
      Math.abs(nativeEvent.pageX - startX.current) > DRAG_THRESHOLD,
    onResponderGrant: ({ nativeEvent }: GestureResponderEvent) =>
      onSwipe(nativeEvent.pageX > startX.current ? 'leftToRight' : 'rightToLeft'),
  };
}
