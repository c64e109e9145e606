import { useEffect } from 'react';
import { isAndroid } from '../../base/platformHelpers';
import { dismissKeyboard, onKeyboard } from '../../platform/keyboard';

/** Android’s Back puts the keyboard away and leaves the focus in the field; this takes it. */
export function useBlurWithKeyboard(isFocused: boolean) {
  useEffect(() => {
    if (isAndroid && isFocused) return onKeyboard('didHide', dismissKeyboard);
  }, [isFocused]);
}
