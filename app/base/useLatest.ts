import { useLayoutEffect, useRef } from 'react';

/** The value as it is by now, for what was made in an earlier drawing or runs before the next one. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
