import { useLayoutEffect, useRef } from 'react';

/** For a late answer, a toast's link or a sheet's row, which were made in an earlier drawing. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
