import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { runAfterInteractions } from '../../platform/runAfterInteractions';

/**
 * For the field of a code: it has the keyboard whenever its screen comes to the front, also when the consumer comes back
 * from reading the message with the code. `isReady` while the field is there and may take it.
 */
export function useCodeFocus(isReady: boolean) {
  const field = useRef<TextInput>(null);
  const isInFront = useIsFocused();
  useEffect(() => {
    // Once the screen above has put its keyboard away.
    if (isInFront && isReady) return runAfterInteractions(() => field.current?.focus());
  }, [isInFront, isReady]);
  return field;
}
