/*
 * Holds the text of one name field and pairs it with the check for its kind, giving back the
 * value, its validity and props to spread on an input.
 */
import { useState } from 'react';
import { isValidName } from '../checks/isValidName';
import { useCheck } from './useCheck';

const PAUSE_IN_NAME = 300;

/** A name with its check, whose text comes before `error`. */
export function useNameField(
  kind: 'givenNames' | 'otherGivenNames' | 'lastName',
  initial: string | undefined,
  error: string | undefined,
) {
  const [value, setValue] = useState(initial ?? '');
  const check = useCheck((text) => isValidName(text, kind), value);
  return {
    value,
    isValid: check.isValid,
    input: {
      value,
      autoCapitalize: 'words' as const,
      autoCorrect: false,
      error: check.error ?? error,
      frontendValidation: () => check.run(value),
      onChangeText(text: string) {
        setValue(text);
        // Each keystroke restarts the 300 ms wait, and an emptied field merely cancels it.
        check.runAfter(PAUSE_IN_NAME, text);
      },
    },
  };
}
