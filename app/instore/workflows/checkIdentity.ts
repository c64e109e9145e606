import { select } from 'typed-redux-saga';
import { ask } from '../../base/workflows/ask';
import { FINISH_ID_CHECK_WORKFLOW, startIdCheckWorkflow } from '../../id-check/store/actions';
import { getIsIdNotRequired, getIsIdVerified } from '../../id-check/store/selectors';

/** Runs the identity check for a consumer who needs one. True when none was needed. */
export function* checkIdentity() {
  if ((yield* select(getIsIdVerified)) || (yield* select(getIsIdNotRequired))) return true;
  yield* ask(startIdCheckWorkflow('PRE_BARCODE_CREATION'), [FINISH_ID_CHECK_WORKFLOW]);
  return false;
}
