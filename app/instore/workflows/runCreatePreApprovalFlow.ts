import { put, select, takeLeading } from 'typed-redux-saga';
import { fromHere, type Here } from '../../base/navigation/fromHere';
import { isOpen } from '../../base/navigation/isOpen';
import { leave } from '../../base/navigation/leave';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { showWalletToPayInStore, showWatchToast } from '../../instore-card/store/actions';
import { getIsTolvenarCardAddedToWallet } from '../../instore-card/store/selectors';
import { getPreferredPaymentMethod } from '../../payment-methods/store/selectors';
import { getIsProfileConfirmed } from '../../profile/store/consumerSelectors';
import { doCreatePreApprovalRequest } from '../../services/api/inStore';
import {
  getSeonDeviceInfoIf,
  getThreatmetrixSessionId,
} from '../../services/device/store/selectors';
import { defaultError } from '../../services/errorHelpers';
import {
  getSeonManagementPreapprovalsEnabled,
  getTolvenarCardAuEnabled,
} from '../../services/flags/store/selectors';
import { recordError } from '../../services/reporting/errors';
import { request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import * as preApprovals from '../store/actions';
import type { PreApprovalChannelType, PreApprovalSummary } from '../store/records';
import {
  getCurrentPreApproval,
  getIsPreApprovalActive,
  getPreApprovalError,
} from '../store/selectors';
import { tellInTab } from '../tellInTab';
import { cancelOnChannelChange, endGivenUp } from './cancelPreApproval';
import { cardCreationFailureToast, creationFailureToast, latestFailure } from './failureToasts';
import { ensurePreApprovalSummary } from './requestPreApprovalSummary';
import { StepFailure } from './StepFailure';
import { tokenisePaymentSource } from './tokenisePaymentSource';

const failureWith = (errorCode: string, cause?: unknown) =>
  preApprovals.createPreApprovalFailure({
    message: (cause as Partial<Error> | undefined)?.message,
    json: { errorCode },
  });

function* runCreatePreApprovalFlow({
  channelType,
}: ReturnType<typeof preApprovals.createPreApproval>) {
  const here = fromHere();
  const isAuCardOffered = yield* select(getTolvenarCardAuEnabled);
  try {
    yield* checkProfileConfirmed();
    if (!(yield* endGivenUp()) || !(yield* cancelOnChannelChange(channelType)))
      throw new StepFailure('cancel_failure');
    const summary = yield* ensurePreApprovalSummary();
    if (!summary) throw new StepFailure('no_summary');
    const method = yield* select(getPreferredPaymentMethod);
    yield* put(preApprovals.setChannelType(channelType));
    const source = yield* tokenisePaymentSource(method, summary, here);
    if (!source) {
      yield* put(preApprovals.createPreApprovalFlowFailure());
      return;
    }
    const isOnSheet =
      isAuCardOffered && channelType === 'BARCODE' && here.leadOn('tolvenarCardBottomSheet');
    yield* submitPreApproval(summary.id, source, channelType, isOnSheet ? fromHere() : here);
    yield* put(preApprovals.createPreApprovalFlowSuccess());
  } catch (failure) {
    const isExpected = failure instanceof StepFailure;
    if (!isExpected) recordError(failure);
    if (!(yield* select(getPreApprovalError)))
      yield* put(isExpected ? failureWith(failure.key, failure.cause) : failureWith(defaultError));
    if (channelType === 'CARD' || isAuCardOffered || !here.isInFront())
      yield* tellInTab(creationFailureToast(yield* select(getPreApprovalError)));
    yield* put(preApprovals.createPreApprovalFlowFailure());
  }
}

function* checkProfileConfirmed() {
  if (yield* select(getIsProfileConfirmed)) return;
  yield* put(failureWith('profile_not_confirmed'));
  throw new StepFailure('profile_not_confirmed');
}

function* submitPreApproval(
  summaryId: PreApprovalSummary['id'],
  source: { cardToken?: string },
  channelType: PreApprovalChannelType,
  here: Here,
) {
  const isInWallet = yield* select(getIsTolvenarCardAddedToWallet);
  const deviceInfo = yield* select(getSeonDeviceInfoIf(getSeonManagementPreapprovalsEnabled));
  const sessionId = yield* select(getThreatmetrixSessionId);
  yield* put(preApprovals.setChannelType(channelType));
  const { outcome } = yield* errand(
    {
      ...request(
        doCreatePreApprovalRequest,
        [preApprovals.CREATE_PRE_APPROVAL_SUCCESS, preApprovals.CREATE_PRE_APPROVAL_FAILURE],
        sessionId,
        summaryId,
        deviceInfo,
        channelType === 'CARD' ? 'POS_CARD' : 'POS',
      ),
      successArgs: source,
    },
    {
      readAnew: preApprovals.getCurrentPreApproval,
      failure: latestFailure,
      isMade: getIsPreApprovalActive,
      reply: getCurrentPreApproval,
      here,
    },
  );
  if (outcome !== 'done') {
    if (outcome !== 'unknown') yield* tellRefusal(channelType, here);
    leave('tolvenarCardBottomSheet', { keepsErrors: true });
    return;
  }
  const made = yield* select(getCurrentPreApproval);
  if (!made) return;
  yield* put(preApprovals.setChannelType(channelType));
  yield* put(preApprovals.countdownPreApprovalExpiry(made));
  if (channelType !== 'CARD' || !source.cardToken) return;
  if (!isInWallet) yield* put(showWatchToast(true));
  else if (here.isInFront()) yield* put(showWalletToPayInStore());
}

/** On the card's tab and its barcode sheet. Elsewhere the screen shows the slice's error, and who has left has been told. */
function* tellRefusal(channelType: PreApprovalChannelType, here: Here) {
  if (!here.isInFront()) return;
  const error = yield* select(getPreApprovalError);
  if (channelType === 'CARD' && error?.key === 'card_scan_required') here.leadOn('cardScan');
  else if (channelType === 'CARD' || isOpen('tolvenarCardBottomSheet'))
    yield* tellInTab(cardCreationFailureToast(error));
}

export const watchCreatePreApproval = guarded(
  takeLeading,
  preApprovals.CREATE_PRE_APPROVAL_FLOW_REQUEST,
  untilSignOut(runCreatePreApprovalFlow),
);
