import type { Dayjs } from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { isTest } from '../../base/buildSwitches';
import { now } from '../../platform/clock';

/** The time left as "04:59", for a text of the caller's. It stays at "00:00" and tells nobody. */
export function TLCountdownTimer({ endTime }: { endTime: Dayjs }) {
  const [seconds, setSeconds] = useState(() => secondsUntil(endTime));
  const tick = useEffectEvent(() => setSeconds(secondsUntil(endTime)));
  useEffect(() => {
    const timer = setInterval(() => tick(), 500);
    return () => clearInterval(timer);
  }, []);

  if (isTest) return null;
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
}

const secondsUntil = (time: Dayjs) => Math.max(Math.floor((time.valueOf() - now()) / 1000), 0) || 0;
const twoDigits = (number: number) => String(number).padStart(2, '0');
