import { call, put, select, takeEvery } from 'typed-redux-saga';
import { UNCANCELLED_PRE_APPROVAL } from '../../base/constants/storageKeys';
import { PRELOAD_SUCCESS } from '../../base/launch/actions';
import { guarded } from '../../base/workflows/guarded';
import { getIsAuthenticated } from '../../login/store/selectors';
import { getConsumerId } from '../../profile/store/consumerSelectors';
import { recall, remember } from '../../services/deviceMemory';
import * as preApprovals from '../store/actions';
import type { PreApproval } from '../store/records';
import { getUncancelledId } from '../store/selectors';
import { endForGood } from './cancelPreApproval';

/** What was given up may still pay at a till after a restart or another's login, so each consumer's id outlives both. */
const keyOf = (state: StoreState) => `${UNCANCELLED_PRE_APPROVAL}/${getConsumerId(state)}`;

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
    remember(yield* select(keyOf), JSON.stringify(yield* select(getUncancelledId)));
  },
);

/** Before anything asks the service how the pre-approvals stand. */
export const watchSignIn = guarded(takeEvery, PRELOAD_SUCCESS, function* recallGivenUp() {
  const id: PreApproval['id'] | null = JSON.parse(
    (yield* call(recall, yield* select(keyOf))) ?? 'null',
  );
  if (id === null) return;
  yield* put(preApprovals.preApprovalRemembered(id));
  yield* endForGood(id);
});
