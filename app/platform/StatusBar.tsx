import { useId, useLayoutEffect, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { device } from './device';
import { type StatusBarContent, setStatusBarContent } from './statusBarContent';

interface Look {
  id: string;
  color: string;
  content: StatusBarContent;
}

let looks: readonly Look[] = [];
const listeners = new Set<() => void>();

function change(next: readonly Look[]) {
  looks = next;
  setStatusBarContent(looks.at(-1)?.content ?? 'dark-content');
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/**
 * How the status bar looks while this is mounted; the one mounted last is in force.
 * The app draws behind the bar, so its colour is a strip, drawn by the first one mounted: the root's.
 */
export function StatusBar({ color, content }: { color: string; content: StatusBarContent }) {
  const id = useId();
  const all = useSyncExternalStore(subscribe, () => looks);

  useLayoutEffect(() => {
    const look = { id, color, content };
    const isNew = !looks.some((other) => other.id === id);
    change(isNew ? [...looks, look] : looks.map((other) => (other.id === id ? look : other)));
  }, [id, color, content]);
  useLayoutEffect(() => () => change(looks.filter((other) => other.id !== id)), [id]);

  const shown = all.at(-1);
  if (!shown || all[0]?.id !== id) return null;
  return (
    <View
      style={{
        position: 'absolute',
        top: 0,
        left: 0,
        right: 0,
        height: device.insets.top,
        zIndex: 1,
        pointerEvents: 'none',
        backgroundColor: shown.color,
        mixBlendMode: 'darken', // a screen dimmed by a sheet stays dimmed up to its edge
      }}
    />
  );
}
