import { useEffect, useRef } from 'react';
import { count } from '../parts/vibration';

const shake = [0, -5, 5, -5, 5, -3, 3, 0].map((x) => ({ translate: `${x}px` }));

/** For the element that shakes when the phone vibrates. */
export function useShake() {
  const body = useRef<HTMLDivElement>(null);
  useEffect(() => count.subscribe(() => body.current?.animate(shake, 400)), []);
  return body;
}
