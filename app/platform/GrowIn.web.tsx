import { useLayoutEffect, useRef } from 'react';
import type { GrowInProps } from './GrowIn';

const STEPS = 12;

/** The browser plays it by itself: the toolkit would draw the view anew for every picture. */
export function GrowIn({ duration, easing, children }: GrowInProps) {
  const box = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const scale = Array.from({ length: STEPS + 1 }, (_, step) => easing(step / STEPS));
    const growth = box.current?.animate?.({ scale }, duration);
    return () => growth?.cancel();
  }, [duration, easing]);
  return (
    <div ref={box} style={{ display: 'flex' }}>
      {children}
    </div>
  );
}
