import { put, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';

/** No check is asked for yet: who waits for one goes on at once. */
function* startIdCheck() {
  yield* put({ type: 'idCheck/FINISH_ID_CHECK_WORKFLOW' });
}

export const watchIdCheck = guarded(takeLatest, 'idCheck/START_ID_CHECK_WORKFLOW', startIdCheck);
