import type { Action } from 'redux';
import { put, race, type SagaGenerator, spawn, take } from 'typed-redux-saga';
import { frontTab } from '../base/navigation/frontTab';
import { isNavigation } from '../base/navigation/records';
import {
  CLOSE_TOAST,
  closeToast,
  QUEUE_TOAST,
  type showToastWithMoreOptions,
} from '../ui/toast/store/actions';

/** A toast that stays until it is closed. It goes with the tab it came up in, or it would cover every header. */
export function* tellInTab(
  toast: ReturnType<typeof showToastWithMoreOptions>,
): SagaGenerator<void> {
  const tab = frontTab();
  yield* put(toast);
  yield* spawn(closeWith, tab);
}

function* closeWith(tab: ReturnType<typeof frontTab>) {
  const { left } = yield* race({
    left: take((action: Action<string>) => isNavigation(action) && frontTab() !== tab),
    // Another toast may take its place, and stays.
    gone: take([CLOSE_TOAST, QUEUE_TOAST]),
  });
  if (left) yield* put(closeToast());
}
