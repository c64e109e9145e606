import type { Action } from 'redux';
import {
  call,
  cancelled,
  type takeEvery,
  type takeLatest,
  type takeLeading,
} from 'typed-redux-saga';
import { recordError } from '../../services/reporting/errors';

type Take = typeof takeEvery | typeof takeLatest | typeof takeLeading;
type Pattern<A extends Action> = A['type'] | A['type'][] | ((action: Action) => boolean);

/** A watcher whose handler may fail: the error is recorded, and the next action is taken as ever. */
export const guarded = <A extends Action>(
  take: Take,
  pattern: Pattern<A>,
  handler: (action: A) => Generator | undefined,
) =>
  function* watcher(): Generator {
    yield* take(pattern as string, guard(handler) as () => Generator);
  };

/** The same workflow, which records its error instead of throwing it. */
export const guard = <Args extends unknown[]>(workflow: (...args: Args) => Generator | undefined) =>
  function* guardedWorkflow(...args: Args): Generator {
    try {
      yield* call(workflow as (...args: unknown[]) => Generator, ...args);
    } catch (error) {
      if (!(yield* cancelled())) recordError(error);
    }
  };
