import { useEffect } from 'react';
import { dismissKeyboard, onKeyboard } from '../../platform/keyboard';
import { isAndroid } from '../../shell/platformHelpers';

/** Android’s Back puts the keyboard away and leaves the focus in the field; this takes it. */
export function useBlurWithKeyboard(isFocused: boolean) {
  useEffect(() => {
    if (isAndroid && isFocused) return onKeyboard('didHide', dismissKeyboard);
  }, [isFocused]);
}
