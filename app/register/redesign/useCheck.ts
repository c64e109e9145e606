import { useEffect, useRef, useState } from 'react';
import type { CheckResult } from '../checks/CheckResult';

/** A field's own check. It says nothing about the text that the field begins with, valid or not. */
export function useCheck(check: (text: string) => CheckResult, initialText: string) {
  const [result, setResult] = useState<CheckResult>(() => ({
    isValid: check(initialText).isValid,
  }));
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  function run(text: string) {
    clearTimeout(pause.current);
    setResult(check(text));
  }

  return {
    isValid: result.isValid,
    error: result.isValid ? undefined : result.description,
    run,
    /** When the typing pauses, unless the field is empty. */
    runAfter(milliseconds: number, text: string) {
      clearTimeout(pause.current);
      if (text) pause.current = setTimeout(() => run(text), milliseconds);
    },
  };
}
