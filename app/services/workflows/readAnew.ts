import type { Action } from 'redux';
import type { Effect } from 'redux-saga/effects';
import { all, call, delay, put, race, type SagaGenerator, spawn, take } from 'typed-redux-saga';
import { ask } from '../../base/workflows/ask';
import { guard } from '../../base/workflows/guarded';
import { SIGNED_OUT } from '../../login/store/actions';
import { untilConnected } from '../device/workflows/untilConnected';
import type { ApiError } from '../request/ApiError';
import { FETCH_TIMEOUT } from '../request/withTimeout';

// After a change the screens show what was true before it, until a reading has come.

/** Its type ends in "_REQUEST", and it is answered by one in "_SUCCESS" or "_FAILURE". */
export type Reading = Action<string>;

/** Asks for all of it and goes on. What doesn't come is asked for again, until it has come or the consumer signs out. */
export function* readAnew(readings: Reading[]): SagaGenerator<void> {
  if (!readings.length) return;
  yield* meanwhile(function* readAgainUnlessTold() {
    const answers = readings.map((reading) => take<Reading>(answersTo(reading)));
    if (!(yield* haveCome(all(answers)))) yield* readUntilTold(readings);
  });
  yield* all(readings.map((reading) => put(reading)));
}

/** Asks after a pause, also until it has come. */
export const readLater = (readings: Reading[]) => meanwhile(() => readUntilTold(readings));

/** Asks, and tells whether all of it came. */
export const lookUp = (readings: Reading[]) =>
  haveCome(all(readings.map((reading) => call(ask<Reading>, reading, answersTo(reading)))));

const LONGEST_PAUSE = 60_000;

export const readUntilTold = (readings: Reading[], firstPause?: number) =>
  untilTold(() => lookUp(readings), firstPause);

/** Looks after a pause, and again whenever the phone is connected, until that tells. */
export function* untilTold(
  look: () => SagaGenerator<boolean>,
  firstPause = 3000,
): SagaGenerator<void> {
  let pause = firstPause;
  for (let isTold = false; !isTold; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    yield* delay(pause);
    yield* untilConnected();
    isTold = yield* look();
  }
}

function* haveCome(answering: SagaGenerator<Reading[], Effect>): SagaGenerator<boolean> {
  const { answers } = yield* race({ answers: answering, late: delay(FETCH_TIMEOUT + 1000) });
  return answers?.every(tells) ?? false;
}

/** A 404 does, too: there is none. */
const tells = ({ type, error }: Reading & { error?: Partial<ApiError> }) =>
  type.endsWith('_SUCCESS') || error?.error === 404;

function answersTo({ type }: Reading) {
  const name = type.replace(/_REQUEST$/, '');
  return [`${name}_SUCCESS`, `${name}_FAILURE`];
}

/** Nobody waits for it, and a sign-out ends it. */
export const meanwhile = (work: () => Generator) =>
  spawn(
    guard(function* workOfSession() {
      yield* race({ done: call(work), signedOut: take(SIGNED_OUT) });
    }),
  );
