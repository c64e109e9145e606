import { randomInt } from 'node:crypto';

const MOST_SENT = 5;
const MOST_WRONG = 5;

/** A six-digit code that proves something once: sent at most five times, tried at most five. */
export class OneTimeCode {
  private digits: string | null = null;
  private sent = 0;
  private wrong = 0;

  /** A new code; the one before counts no more. Null after too many. */
  renew() {
    if (this.sent === MOST_SENT) return null;
    this.sent++;
    this.wrong = 0;
    this.digits = String(randomInt(1_000_000)).padStart(6, '0');
    return this.digits;
  }

  /** A right code stays right until it is used up. */
  check(typed: string) {
    if (!this.digits) return 'missing';
    if (typed === this.digits) return 'right';
    this.wrong++;
    if (this.wrong < MOST_WRONG) return 'wrong';
    this.digits = null;
    return 'tooOften';
  }
}
