import type { Action } from 'redux';
import { call, select, takeEvery } from 'typed-redux-saga';
import { fromHere, type Here } from '../../base/navigation/fromHere';
import { guard, guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { getHasBegunTwice } from '../../orders/store/selectors';

/** The first is under way. */
let turns: readonly (() => Generator)[] = [];

/**
 * A watcher of payments or of changes of method. They take turns: Apple Pay's sheet and the bank's check know only one.
 * What is asked for again before it has ended is dropped: a run that was cancelled for it could still have paid.
 */
export const inTurn = <A extends Action<string>>(
  type: A['type'],
  orderIdOf: (action: A) => string,
  handler: (action: A, here: Here) => Generator,
) =>
  guarded<A>(takeEvery, type, function* waitForTurn(action) {
    if (yield* select(getHasBegunTwice(orderIdOf(action)))) return;
    const here = fromHere();
    const isBusy = turns.length > 0;
    turns = [...turns, () => handler(action, here)];
    if (!isBusy) yield* call(untilSignOut(takeTurns), action);
  });

function* takeTurns() {
  try {
    for (let turn = turns[0]; turn; turn = turns[0]) {
      yield* call(guard(turn));
      turns = turns.slice(1);
    }
  } finally {
    turns = [];
  }
}
