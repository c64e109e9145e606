import dayjs from 'dayjs';
import { now } from '../../platform/clock';

interface Ending {
  expiresAt?: string;
}

/**
 * When an offer ends by the phone's clock. One that is just made and past its end tells that this clock runs ahead:
 * it counts 15 minutes from when it first came.
 */
export const endOf = ({ expiresAt }: Ending, known?: Ending) =>
  hasEnded({ expiresAt }) || dayjs(expiresAt).isAfter(inFifteenMinutes())
    ? (known?.expiresAt ?? inFifteenMinutes())
    : expiresAt;

export const hasEnded = ({ expiresAt }: Ending) => !dayjs(expiresAt ?? null).isAfter(now());

const inFifteenMinutes = () =>
  dayjs(now())
    .add(15, 'minute')
    .toISOString()
    .replace(/\.\d+Z$/, 'Z');
