import { put, select, takeLeading } from 'typed-redux-saga';
import { leave } from '../../base/navigation/leave';
import { NavigationService } from '../../base/navigation/NavigationService';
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
import { answerTo } from '../../services/workflows/answerTo';
import * as preApprovals from '../store/actions';
import type {
  PaymentMethodType,
  PreApprovalChannelType,
  PreApprovalSummary,
} from '../store/records';
import { getPreApprovalError } from '../store/selectors';
import { cancelOnChannelChange } from './cancelPreApproval';
import { cardCreationFailureToast, creationFailureToast } from './failureToasts';
import { ensurePreApprovalSummary } from './requestPreApprovalSummary';
import { StepFailure } from './StepFailure';
import { tokenisePaymentSource } from './tokenisePaymentSource';

const failureWith = (errorCode: string) =>
  preApprovals.createPreApprovalFailure({ json: { errorCode } });

function* runCreatePreApprovalFlow({
  channelType,
}: ReturnType<typeof preApprovals.createPreApproval>) {
  const isAuCardOffered = yield* select(getTolvenarCardAuEnabled);
  try {
    yield* checkProfileConfirmed();
    if (!(yield* cancelOnChannelChange(channelType))) throw new StepFailure('cancel_failure');
    const summary = yield* ensurePreApprovalSummary();
    if (!summary) throw new StepFailure('no_summary');
    const method = yield* select(getPreferredPaymentMethod);
    yield* put(preApprovals.setChannelType(channelType));
    if (!(yield* tokenisePaymentSource(method, summary))) {
      yield* put(preApprovals.createPreApprovalFlowFailure());
      return;
    }
    const hasSheet = isAuCardOffered && channelType === 'BARCODE';
    if (hasSheet) NavigationService.navigate('tolvenarCardBottomSheet');
    if (!(yield* submitPreApproval(summary.id, method, channelType)))
      yield* tellRefusal(channelType, hasSheet);
    yield* put(preApprovals.createPreApprovalFlowSuccess());
  } catch (failure) {
    const isExpected = failure instanceof StepFailure;
    if (!isExpected) recordError(failure);
    if (!(yield* select(getPreApprovalError)))
      yield* put(failureWith(isExpected ? failure.key : defaultError));
    if (channelType === 'CARD' || isAuCardOffered)
      yield* put(creationFailureToast(yield* select(getPreApprovalError)));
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
  method: PaymentMethodType,
  channelType: PreApprovalChannelType,
) {
  const isInWallet = yield* select(getIsTolvenarCardAddedToWallet);
  const deviceInfo = yield* select(getSeonDeviceInfoIf(getSeonManagementPreapprovalsEnabled));
  const sessionId = yield* select(getThreatmetrixSessionId);
  yield* put(preApprovals.setChannelType(channelType));
  const { isSuccess, data } = yield* answerTo(
    request(
      doCreatePreApprovalRequest,
      [preApprovals.CREATE_PRE_APPROVAL_SUCCESS, preApprovals.CREATE_PRE_APPROVAL_FAILURE],
      sessionId,
      summaryId,
      deviceInfo,
      channelType === 'CARD' ? 'POS_CARD' : 'POS',
    ),
  );
  if (!isSuccess) return false;
  yield* put(preApprovals.countdownPreApprovalExpiry(data));
  if (channelType === 'CARD' && method === 'CREDIT_CARD') {
    yield* put(isInWallet ? showWalletToPayInStore() : showWatchToast(true));
  }
  return true;
}

/** Where neither the card nor its barcode sheet is at hand, the screen shows the slice's error. */
function* tellRefusal(channelType: PreApprovalChannelType, hasSheet: boolean) {
  const error = yield* select(getPreApprovalError);
  if (channelType === 'CARD' && error?.key === 'card_scan_required') {
    NavigationService.navigate('cardScan');
  } else if (channelType === 'CARD' || hasSheet) {
    leave('tolvenarCardBottomSheet', { keepsErrors: true });
    yield* put(cardCreationFailureToast(error));
  }
}

export const watchCreatePreApproval = guarded(
  takeLeading,
  preApprovals.CREATE_PRE_APPROVAL_FLOW_REQUEST,
  untilSignOut(runCreatePreApprovalFlow),
);
