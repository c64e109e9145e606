import { useLayoutEffect, useRef } from 'react';

/** Leaves out a second press that comes together with the first, before the button can show that it was pressed. */
export function useSinglePress(onPress?: () => void) {
  const isPressed = useRef(false);
  const forget = () => {
    isPressed.current = false;
  };
  useLayoutEffect(forget);
  if (!onPress) return undefined;
  return () => {
    if (isPressed.current) return;
    isPressed.current = true;
    queueMicrotask(forget);
    onPress();
  };
}
