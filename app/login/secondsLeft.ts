import { now, steadyNow } from '../platform/clock';
import type { AccessToken } from './store/reducer';

/** How long the token still counts, whatever was done to the phone's clock since it came. */
export function secondsLeft({ expiresInSeconds, expiryDate, steadyExpiry }: AccessToken) {
  const byClock = (expiryDate.getTime() - now()) / 1000;
  // No token lasts longer than when it came: the clock was put back, perhaps while the phone slept.
  if (byClock > expiresInSeconds) return 0;
  return Math.trunc(Math.min(byClock, (steadyExpiry - steadyNow()) / 1000));
}
