import { useEffect, useRef, useState } from 'react';
import type { CheckResult } from '../checks/CheckResult';

/**
 * A field's own check. Whether the text is valid is known at once, also of one that the phone fills in without a visit
 * to the field; what is wrong with it is said only when `run` asks.
 */
export function useCheck(check: (text: string) => CheckResult, text: string) {
  const [fault, setFault] = useState<string>();
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);
  const { isValid } = check(text);

  function run(judged: string) {
    clearTimeout(pause.current);
    const result = check(judged);
    setFault(result.isValid ? undefined : result.description);
  }

  return {
    isValid,
    error: isValid ? undefined : fault,
    run,
    /** When the typing pauses, unless the field is empty. */
    runAfter(milliseconds: number, judged: string) {
      clearTimeout(pause.current);
      if (judged) pause.current = setTimeout(() => run(judged), milliseconds);
    },
  };
}
