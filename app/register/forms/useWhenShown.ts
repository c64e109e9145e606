import { useEffect, useEffectEvent } from 'react';
import { runAfterInteractions } from '../../platform/runAfterInteractions';

/** Once, when the screen has come to rest. */
export function useWhenShown(run: () => void) {
  const onShown = useEffectEvent(run);
  useEffect(() => runAfterInteractions(() => onShown()), []);
}
