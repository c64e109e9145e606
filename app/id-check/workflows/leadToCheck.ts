import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { getIsShowingIdCheckModal } from '../../base/navigation/activeRoute';
import type { Here } from '../../base/navigation/fromHere';
import { moveNow } from '../../base/navigation/moveNow';
import type { NavigateRecord } from '../../base/navigation/records';
import { finishIdCheckWorkflow } from '../store/actions';
import { getLastWorkflow } from '../store/selectors';

/**
 * Whether the consumer still waits where the check began. A login and a sign-up go on from whichever of their steps is
 * in front, and so does the check from its own. `here` is missing when the consumer had left before.
 */
export function* isAwaited(here?: Here): SagaGenerator<boolean> {
  if (getIsShowingIdCheckModal()) return true;
  if (!here) return false;
  // Corrected details close the check as they are sent: by then it is no longer the current one.
  const workflow = (yield* select(getLastWorkflow)) ?? '';
  return here.isInFront() || ['POST_LOGIN', 'POST_REGISTER'].includes(workflow);
}

/** Opens a screen of the check. For who has gone elsewhere the check ends instead. */
export function* leadToCheck(here: Here | undefined, record: NavigateRecord): SagaGenerator<void> {
  if (yield* isAwaited(here)) moveNow(record);
  else yield* put(finishIdCheckWorkflow());
}
