import { select } from 'typed-redux-saga';
import { NavigationService } from '../../base/navigation/NavigationService';
import { ask } from '../../base/workflows/ask';
import { FINISH_ID_CHECK_WORKFLOW, startIdCheckWorkflow } from '../../id-check/store/actions';
import {
  getIsIdNotRequired,
  getIsIdVerified,
  getShouldShowIdCheck,
} from '../../id-check/store/selectors';

/** Runs the identity check for a consumer who needs one. True when none was needed. */
export function* checkIdentity() {
  if ((yield* select(getIsIdVerified)) || (yield* select(getIsIdNotRequired))) return true;
  const before = NavigationService.state();
  yield* ask(startIdCheckWorkflow('PRE_BARCODE_CREATION'), [FINISH_ID_CHECK_WORKFLOW]);
  // The check's screens lead back to the tab, which asks again. If none opened, the status was only not known yet.
  return NavigationService.state() === before && !(yield* select(getShouldShowIdCheck));
}
