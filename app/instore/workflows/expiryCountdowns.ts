import dayjs from 'dayjs';
import { delay, put, race, select, take, takeLatest } from 'typed-redux-saga';
import { getCurrentRouteName } from '../../base/navigation/activeRoute';
import { moveNow } from '../../base/navigation/moveNow';
import { plain } from '../../base/navigation/navigationActions';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { preloadOrders } from '../../orders/store/actions';
import { now } from '../../platform/clock';
import { APP_DID_ENTER_FOREGROUND } from '../../services/device/store/actions';
import * as preApprovals from '../store/actions';
import { getCurrentPreApprovalId } from '../store/selectors';
import { closeCode } from './closeCode';

/** True at the end. False at once if there is none or it has passed: cleared on arrival, it would be fetched forever. */
function* runsOut(expiresAt?: string) {
  const left = () => (expiresAt ? dayjs(expiresAt).valueOf() - now() : 0);
  const isAhead = left() > 0;
  while (left() > 0) {
    // The timers of a phone that sleeps stand still.
    yield* race({ timer: delay(left()), returned: take(APP_DID_ENTER_FOREGROUND) });
  }
  return isAhead;
}

function* runPreApprovalExpiryCountdown({
  preApproval,
}: ReturnType<typeof preApprovals.countdownPreApprovalExpiry>) {
  if (!(yield* runsOut(preApproval.expiresAt))) return;
  // It was used or given up before.
  if ((yield* select(getCurrentPreApprovalId)) !== preApproval.id) return;
  yield* put(preApprovals.preApprovalExpired());
  // It may have paid, and the message of that be lost.
  yield* put(preloadOrders());
  if (getCurrentRouteName() === 'tolvenarCardBottomSheet') moveNow(plain('walletTab'));
  yield* closeCode();
}

function* runSummaryExpiryCountdown({
  preApprovalSummary,
}: ReturnType<typeof preApprovals.countdownPreApprovalSummaryExpiry>) {
  if (yield* runsOut(preApprovalSummary.expiresAt))
    yield* put(preApprovals.preApprovalSummaryExpired());
}

export const watchPreApprovalExpiry = guarded(
  takeLatest,
  preApprovals.COUNTDOWN_PRE_APPROVAL_EXPIRY,
  untilSignOut(runPreApprovalExpiryCountdown),
);
export const watchSummaryExpiry = guarded(
  takeLatest,
  preApprovals.COUNTDOWN_PRE_APPROVAL_SUMMARY_EXPIRY,
  untilSignOut(runSummaryExpiryCountdown),
);
