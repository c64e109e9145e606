import type { Action } from 'redux';
import { put, takeLatest } from 'typed-redux-saga';
import { guarded } from './guarded';

/** A watcher that follows each such action with another one, such as a request, and waits for nothing. */
export const on = <A extends Action>(type: A['type'] | A['type'][], next: (action: A) => Action) =>
  guarded<A>(takeLatest, type, function* follow(action) {
    yield* put(next(action));
  });
