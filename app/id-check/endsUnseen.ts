import type { Action } from 'redux';
import { call, race, type SagaGenerator, take } from 'typed-redux-saga';
import { isNavigation } from '../base/navigation/records';
import { ask } from '../base/workflows/ask';
import { isOfCover } from '../services/device/workflows/privacyCover';
import { FINISH_ID_CHECK_WORKFLOW, startIdCheckWorkflow } from './store/actions';
import type { IdCheckWorkflow } from './store/records';

/** Runs a check to its end. True when the consumer is still where it began, and has seen nothing of it. */
export function* endsUnseen(workflow: IdCheckWorkflow): SagaGenerator<boolean> {
  const { moved } = yield* race({
    moved: take((action: Action<string>) => isNavigation(action) && !isOfCover(action)),
    ended: call(ask, startIdCheckWorkflow(workflow), [FINISH_ID_CHECK_WORKFLOW]),
  });
  if (moved) yield* take(FINISH_ID_CHECK_WORKFLOW);
  return !moved;
}
