import { useState } from 'react';
import { useCardEvents } from '../useCardEvents';

/** The event waits for the screen's first answer, which brings the id. Gives back what logs further events. */
export function useViewedPreApproval(isAnswered: boolean, pre_approval_id?: string | number) {
  const [wasAnswered, setWasAnswered] = useState(isAnswered);
  if (isAnswered && !wasAnswered) setWasAnswered(true);
  return useCardEvents(wasAnswered ? 'Viewed Pre-approval' : undefined, { pre_approval_id });
}
