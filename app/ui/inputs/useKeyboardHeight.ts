import { useEffect, useState } from 'react';
import { keyboardHeight, onKeyboard } from '../../platform/keyboard';

/** How much of the window the keyboard covers, or is about to. */
export function useKeyboardHeight() {
  const [covered, setCovered] = useState(keyboardHeight);
  useEffect(() => {
    const stops = (['willShow', 'didShow', 'willHide', 'didHide'] as const).map((move) =>
      onKeyboard(move, setCovered),
    );
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return covered;
}
