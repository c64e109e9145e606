import { useRef } from 'react';

/** Ignores a press while the one before is unanswered: it may come before the button is drawn anew. */
export function useOneAtATime(answer: () => Promise<void>) {
  const isAnswering = useRef(false);
  return async () => {
    if (isAnswering.current) return;
    isAnswering.current = true;
    try {
      await answer();
    } finally {
      isAnswering.current = false;
    }
  };
}
