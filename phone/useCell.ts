import { useEffect, useState, useSyncExternalStore } from 'react';
import type { Cell, Log } from './cell';

export const useCell = <T>(cell: Cell<T>): T => useSyncExternalStore(cell.subscribe, cell.get);

/** A running list, read a few times a second: the app draws on the same thread. */
export function useLog<T>(log: Log<T>): readonly T[] {
  const [entries, setEntries] = useState(log.get);
  useEffect(() => {
    let pause: ReturnType<typeof setTimeout> | undefined;
    const read = () => {
      pause = undefined;
      setEntries(log.get());
    };
    read();
    const stop = log.subscribe(() => {
      pause ??= setTimeout(read, 200);
    });
    return () => {
      stop();
      clearTimeout(pause);
    };
  }, [log]);
  return entries;
}
