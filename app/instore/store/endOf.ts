import dayjs from 'dayjs';
import { now } from '../../platform/clock';

interface Ending {
  expiresAt?: string;
}

/**
 * When an offer ends by the phone's clock, which may run ahead or behind: an end that is past on its arrival, or more
 * than 15 minutes away, tells that it does. Then the offer lasts 15 minutes from when it first came.
 */
export function endOf({ expiresAt }: Ending, known?: Ending) {
  const atMost = inFifteenMinutes();
  const latest = dayjs(known?.expiresAt ?? null).isBefore(atMost) ? known?.expiresAt : atMost;
  return hasEnded({ expiresAt }) || dayjs(expiresAt).isAfter(latest) ? latest : expiresAt;
}

export const hasEnded = ({ expiresAt }: Ending) => !dayjs(expiresAt ?? null).isAfter(now());

const inFifteenMinutes = () =>
  dayjs(now())
    .add(15, 'minute')
    .toISOString()
    .replace(/\.\d+Z$/, 'Z');
