import type { Action } from 'redux';
import { put, type SagaGenerator, spawn } from 'typed-redux-saga';
import { frontTab } from '../base/navigation/frontTab';
import { isNavigation } from '../base/navigation/records';
import { closeToastOn } from '../ui/toast/closeToastOn';
import type { showToastWithMoreOptions } from '../ui/toast/store/actions';

/**
 * A toast that stays until it is closed. It goes with the tab it came up in, or it would cover every header, and with
 * the action after which it is no longer true.
 */
export function* tellInTab(
  toast: ReturnType<typeof showToastWithMoreOptions>,
  endsOn?: string,
): SagaGenerator<void> {
  const tab = frontTab();
  yield* put(toast);
  yield* spawn(
    closeToastOn,
    (action: Action<string>) =>
      action.type === endsOn || (isNavigation(action) && frontTab() !== tab),
  );
}
