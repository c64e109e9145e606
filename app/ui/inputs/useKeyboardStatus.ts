import { useEffect, useState } from 'react';
import { isIOS } from '../../base/platformHelpers';
import { onKeyboard } from '../../platform/keyboard';

/** Whether the keyboard is up: on iOS from the moment it starts to move, on Android once it has moved. */
export function useKeyboardStatus(): boolean {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const stops = [
      onKeyboard(isIOS ? 'willShow' : 'didShow', () => setIsShown(true)),
      onKeyboard(isIOS ? 'willHide' : 'didHide', () => setIsShown(false)),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return isShown;
}
