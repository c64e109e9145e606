import { useEffect, useRef } from 'react';
import { runAfterInteractions } from '../platform/runAfterInteractions';
import type { TLInputHandle } from '../ui/inputs/TLInput';

/** The `ref` of the field that takes the cursor once the screen has opened. */
export function useFocusOnOpening() {
  const field = useRef<TLInputHandle>(null);
  useEffect(() => runAfterInteractions(() => field.current?.focus()), []);
  return field;
}
