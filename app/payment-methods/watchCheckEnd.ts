import type { Action } from 'redux';
import { takeEvery } from 'typed-redux-saga';
import { guarded } from '../base/workflows/guarded';
import { untilSignOut } from '../base/workflows/untilSignOut';
import type { ThreeDSContinuation } from './store/records';

/**
 * Goes on where a flow stopped for the bank's check. An end that is told twice counts once, but none waits for another
 * check's flow to be through: on a bad line that takes a while.
 */
export function watchCheckEnd<End extends Action<string> & ThreeDSContinuation<unknown>>(
  type: End['type'],
  goOn: (end: End) => Generator,
) {
  const underWay = new Set<string>();
  return guarded<End>(takeEvery, type, function* goOnOnce(end) {
    if (underWay.has(end.traceId)) return;
    underWay.add(end.traceId);
    try {
      yield* untilSignOut(goOn)(end);
    } finally {
      underWay.delete(end.traceId);
    }
  });
}
