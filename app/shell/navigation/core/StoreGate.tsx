import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from 'redux';

/** What nobody sees hears of no change in the store, and catches up when it shows again. */
export function StoreGate({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const store = useStore();
  const [gate] = useState(() => createGate(store));
  useLayoutEffect(() => gate.set(isOpen), [gate, isOpen]);
  return <Provider store={gate.store}>{children}</Provider>;
}

function createGate(store: Store) {
  let isOpen = true;
  const missed = new Set<() => void>();
  return {
    store: {
      ...store,
      subscribe(listener: () => void) {
        const stop = store.subscribe(() => (isOpen ? listener() : missed.add(listener)));
        return () => {
          missed.delete(listener);
          stop();
        };
      },
    },
    set(next: boolean) {
      isOpen = next;
      if (!isOpen) return;
      for (const listener of missed) listener();
      missed.clear();
    },
  };
}
