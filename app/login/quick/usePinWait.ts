import { useEffect, useState } from 'react';
import { wrongPins } from '../credentials/wrongPins';

/** The time until the next try as "4:59"; nothing when a PIN may be entered. */
export function usePinWait(): string | undefined {
  const [seconds, setSeconds] = useState(wrongPins.secondsToWait);
  const isWaiting = seconds > 0;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => setSeconds(wrongPins.secondsToWait()), 500);
    return () => clearInterval(timer);
  }, [isWaiting]);
  if (!isWaiting) return undefined;
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}
