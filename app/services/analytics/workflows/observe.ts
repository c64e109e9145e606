import type { Action } from 'redux';
import { type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../../base/workflows/guarded';

/** A watcher that tells what happened and changes nothing. `describe` is given the state that the action led to. */
export const observe = <Fields>(
  types: string | string[],
  describe: (action: Action<string> & Fields, state: StoreState) => SagaGenerator<unknown>[],
) =>
  guarded(takeEvery, types, function* tell(action: Action<string>) {
    const events = describe(action as Action<string> & Fields, yield* select());
    for (const event of events) yield* event;
  });
