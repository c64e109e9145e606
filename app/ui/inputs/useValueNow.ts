import { useLayoutEffect, useRef } from 'react';

/** The value as it is by now: presses of a busy moment come together, before the first one's change is drawn. */
export function useValueNow<Value>(drawn: Value) {
  const now = useRef(drawn);
  useLayoutEffect(() => {
    now.current = drawn;
  });
  return now;
}
