import type { Action } from 'redux';
import { put, race, type SagaGenerator, take } from 'typed-redux-saga';
import { CLOSE_TOAST, closeToast, QUEUE_TOAST } from './store/actions';

/** For the toast that was just shown. Another may take its place before that, and stays. */
export function* closeToastOn(isItsEnd: (action: Action<string>) => boolean): SagaGenerator<void> {
  const { ended } = yield* race({
    ended: take(isItsEnd),
    gone: take([CLOSE_TOAST, QUEUE_TOAST]),
  });
  if (ended) yield* put(closeToast());
}
