import type { SagaGenerator } from 'typed-redux-saga';
import { lookUp, type Reading, readUntilTold } from '../../services/workflows/readAnew';

/** Asks, and asks again until it has come or whoever waits for it is given up. */
export function* readUntilThere(reading: Reading): SagaGenerator<void> {
  const repeated = { ...reading, isRepeat: true };
  if (!(yield* lookUp([reading]))) yield* readUntilTold([repeated]);
}
