import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { getIsShowingIdCheckModal } from '../../base/navigation/activeRoute';
import type { fromHere } from '../../base/navigation/fromHere';
import { moveNow } from '../../base/navigation/moveNow';
import type { NavigateRecord } from '../../base/navigation/records';
import { finishIdCheckWorkflow } from '../store/actions';
import { getCurrentWorkflow } from '../store/selectors';

type Here = ReturnType<typeof fromHere>;

/**
 * Whether the consumer still waits where the check began. A login and a sign-up go on from whichever of their steps is
 * in front, and so does the check from its own.
 */
export function* isAwaited(here: Here): SagaGenerator<boolean> {
  const workflow = (yield* select(getCurrentWorkflow)) ?? '';
  return (
    here.isInFront() ||
    getIsShowingIdCheckModal() ||
    ['POST_LOGIN', 'POST_REGISTER'].includes(workflow)
  );
}

/** Opens a screen of the check. For who has gone elsewhere the check ends instead. */
export function* leadToCheck(here: Here, record: NavigateRecord): SagaGenerator<void> {
  if (yield* isAwaited(here)) moveNow(record);
  else yield* put(finishIdCheckWorkflow());
}
