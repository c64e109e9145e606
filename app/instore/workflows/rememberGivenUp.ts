import { call, put, select, takeEvery } from 'typed-redux-saga';
import { UNCANCELLED_PRE_APPROVAL } from '../../base/constants/storageKeys';
import { PRELOAD_REQUEST } from '../../base/launch/actions';
import { guarded } from '../../base/workflows/guarded';
import { getIsAuthenticated } from '../../login/store/selectors';
import { recall, remember } from '../../services/deviceMemory';
import * as preApprovals from '../store/actions';
import type { PreApproval } from '../store/records';
import { getUncancelledId } from '../store/selectors';

// What was given up may still pay at a till after a restart or another login, so its id outlives both.

export const watchGivenUp = guarded(
  takeEvery,
  [
    preApprovals.PRE_APPROVAL_GIVEN_UP,
    preApprovals.CANCEL_PRE_APPROVAL_SUCCESS,
    preApprovals.CANCEL_PRE_APPROVAL_FAILURE,
    preApprovals.GET_CURRENT_PRE_APPROVAL_SUCCESS,
  ],
  function* rememberGivenUp() {
    // A sign-out has emptied the store, and tells nothing of the pre-approval.
    if (!(yield* select(getIsAuthenticated))) return;
    remember(UNCANCELLED_PRE_APPROVAL, JSON.stringify(yield* select(getUncancelledId)));
  },
);

/** Before anything asks the service how the pre-approvals stand. */
export const watchSignIn = guarded(takeEvery, PRELOAD_REQUEST, function* recallGivenUp() {
  const id: PreApproval['id'] | null = JSON.parse(
    (yield* call(recall, UNCANCELLED_PRE_APPROVAL)) ?? 'null',
  );
  if (id !== null) yield* put(preApprovals.preApprovalRemembered(id));
});
