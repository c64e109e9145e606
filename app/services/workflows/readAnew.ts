import type { Action } from 'redux';
import type { Effect } from 'redux-saga/effects';
import { all, call, delay, put, race, type SagaGenerator, spawn, take } from 'typed-redux-saga';
import { ask } from '../../base/workflows/ask';
import { guard } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { untilConnected } from '../device/workflows/untilConnected';
import type { ApiError } from '../request/ApiError';
import { FETCH_TIMEOUT } from '../request/withTimeout';

// After a change the screens show what was true before it, until a reading has come.

/** Its type ends in "_REQUEST", and it is answered by one in "_SUCCESS" or "_FAILURE". */
export interface Reading extends Action<string> {
  /** No slice hears of the question, only of its answer: what stands on the screen stays there meanwhile. */
  isRepeat?: boolean;
}

export const repeated = (reading: Reading): Reading => ({ ...reading, isRepeat: true });

/** Asks for all of it and goes on. What doesn't come is asked for again, until it has come or the consumer signs out. */
export function* readAnew(readings: Reading[]): SagaGenerator<void> {
  if (!readings.length) return;
  yield* meanwhile(function* readAgainUnlessTold() {
    const lost = yield* lostOf(readings, (reading) => take<Reading>(answersTo(reading)));
    if (lost.length) yield* readUntilTold(lost);
  });
  yield* all(readings.map((reading) => put(reading)));
}

/** Asks, and asks again until it has come or whoever waits for it is given up. */
export function* readUntilThere(reading: Reading): SagaGenerator<void> {
  if (!(yield* lookUp([reading]))) yield* readUntilTold([reading]);
}

/** Asks, and tells whether all of it came. */
export function* lookUp(readings: Reading[]): SagaGenerator<boolean> {
  return !(yield* lostOf(readings, askFor)).length;
}

const LONGEST_PAUSE = 60_000;

/** Asks after a pause, and again for what doesn't come, until all of it has. */
export function* readUntilTold(readings: Reading[], firstPause?: number): SagaGenerator<void> {
  let lost = readings.map(repeated);
  yield* untilTold(function* isAllTold() {
    lost = yield* lostOf(lost, askFor);
    return !lost.length;
  }, firstPause);
}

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

const askFor = (reading: Reading) => call(ask<Reading>, reading, answersTo(reading));

/** Those that don't come in time. */
function* lostOf(
  readings: Reading[],
  answerTo: (reading: Reading) => SagaGenerator<Reading, Effect>,
): SagaGenerator<Reading[]> {
  const late = FETCH_TIMEOUT + 1000;
  const answers = yield* all(
    readings.map((reading) => race({ answer: answerTo(reading), late: delay(late) })),
  );
  return readings.filter((_, place) => !tells(answers[place]?.answer));
}

/** A 404 does, too: there is none. */
const tells = (answer?: Reading & { error?: Partial<ApiError> }) =>
  answer?.type.endsWith('_SUCCESS') || answer?.error?.error === 404;

function answersTo({ type }: Reading) {
  const name = type.replace(/_REQUEST$/, '');
  return [`${name}_SUCCESS`, `${name}_FAILURE`];
}

/** Nobody waits for it, and a sign-out ends it. */
export const meanwhile = (work: () => Generator) => spawn(guard(untilSignOut(work)));
