import { put, select, takeLeading } from 'typed-redux-saga';
import { ask } from '../../base/workflows/ask';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import {
  FINISH_ID_CHECK_WORKFLOW,
  startIdCheckFromFailedPreApproval,
} from '../../id-check/store/actions';
import { EventTracker } from '../../services/analytics/EventTracker';
import { doCreatePreApprovalSummaryRequest } from '../../services/api/inStore';
import { getThreatmetrixSessionId } from '../../services/device/store/selectors';
import { getTolvenarCardEnabled } from '../../services/flags/store/selectors';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { isInShopTab } from '../isInShopTab';
import * as preApprovals from '../store/actions';
import { getCurrentPreApprovalSummary, getPreApprovalError } from '../store/selectors';
import { tellInTab } from '../tellInTab';
import { summaryFailureToast } from './failureToasts';

const answers = [
  preApprovals.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS,
  preApprovals.CREATE_PRE_APPROVAL_SUMMARY_FAILURE,
] as const;

const getStoredSummary = (state: StoreState) => state.preApprovals.preApprovalSummary;

/** The current summary, or a new one. All who wait share one request. */
export function* ensurePreApprovalSummary() {
  const current = yield* select(getCurrentPreApprovalSummary);
  if (current) return current;
  const { type } = yield* ask(preApprovals.initiateCreatePreApprovalSummaryFlow(), [
    ...answers,
    // A run that was refused already, and still waits for the identity check, answers no more.
    preApprovals.CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED,
  ]);
  return type === preApprovals.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS
    ? yield* select(getStoredSummary)
    : null;
}

function* requestPreApprovalSummary() {
  const sessionId = yield* select(getThreatmetrixSessionId);
  const { isSuccess } = yield* answerTo(
    request(doCreatePreApprovalSummaryRequest, answers, sessionId),
  );
  const summary = yield* select(getStoredSummary);
  if (isSuccess && summary) yield* put(preApprovals.countdownPreApprovalSummaryExpiry(summary));
  else yield* handleRefusal();
  yield* put(preApprovals.createPreApprovalSummaryFlowCompleted());
}

function* handleRefusal() {
  EventTracker.trackEvent('metric_create_pre_approval_flow', {
    metric: 'failure_pre_approval_summary_failed',
  });
  const error = yield* select(getPreApprovalError);
  if (yield* select(getTolvenarCardEnabled)) {
    // Elsewhere nobody asked: the app did, on its return to the front.
    if (isInShopTab())
      yield* tellInTab(
        summaryFailureToast(error),
        preApprovals.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS,
      );
  } else if (error?.key === 'id_check_required') {
    yield* ask(startIdCheckFromFailedPreApproval(), [FINISH_ID_CHECK_WORKFLOW]);
  }
}

export const watchSummaryCreation = guarded(
  takeLeading,
  preApprovals.INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
  untilSignOut(requestPreApprovalSummary),
);
