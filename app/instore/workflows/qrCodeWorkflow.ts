import { all, fork, put, select, take, takeLatest, takeLeading } from 'typed-redux-saga';
import { fromHere, type Here } from '../../base/navigation/fromHere';
import { isOpen } from '../../base/navigation/isOpen';
import { leave } from '../../base/navigation/leave';
import {
  navigateToPaymentAuthorization,
  showScanModal,
} from '../../base/navigation/navigationActions';
import { BACK, NAVIGATE, RESET } from '../../base/navigation/records';
import { getState } from '../../base/workflows/dispatch';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { getPreferredPaymentMethod } from '../../payment-methods/store/selectors';
import { showAlert } from '../../platform/alert';
import { vibrate } from '../../platform/vibration';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { doAcquireQrCode, doAuthoriseQrCode, doCancelQrCode } from '../../services/api/inStore';
import { type FailureAction, getErrorCodeFromAction } from '../../services/errorHelpers';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { errand } from '../../services/workflows/errand';
import { showOutcome } from '../../ui/toast/store/actions';
import { createPreApproval, getCurrentPreApproval } from '../store/actions';
import { hasEnded } from '../store/endOf';
import * as qr from '../store/qrCodeActions';
import { getErrorMessage, getQrCodeOrderToken } from '../store/qrCodeSelectors';
import { getCurrentPreApprovalId, getIsPreApprovalActive } from '../store/selectors';
import { checkIdentity } from './checkIdentity';

const DECLINED = 'declined';

function* scanQrCode() {
  const here = fromHere();
  if ((yield* select(getCountryCode)) === 'NZ') yield* checkIdentity();
  if (!(yield* select(getIsPreApprovalActive))) {
    // The screen then shows its QR tile, whose press opens the camera.
    yield* put(createPreApproval(yield* select(getPreferredPaymentMethod), 'QRCODE'));
    return;
  }

  if (!here.move(showScanModal())) return;
  const { qrCode } = yield* take<ReturnType<typeof qr.qrCodeScanned>>(qr.QR_CODE_SCANNED);
  vibrate();
  leave('qrCodeScanModal');

  const preApprovalId = (yield* select(getCurrentPreApprovalId)) ?? '';
  yield* put({ type: qr.ACQUIRE_QR_CODE_REQUEST });
  const { isSuccess } = yield* answerTo(
    request(doAcquireQrCode, [qr.ACQUIRE_QR_CODE_SUCCESS, qr.ACQUIRE_QR_CODE_FAILURE], {
      qrCode,
      preApprovalId,
    }),
  );
  if (!isSuccess) return yield* tellFailure(here, yield* select(getErrorMessage));

  if (!here.move(navigateToPaymentAuthorization()) || (yield* isLeftUndecided())) {
    yield* put(
      request(
        doCancelQrCode,
        [qr.CANCEL_QR_CODE_SUCCESS, qr.CANCEL_QR_CODE_FAILURE],
        yield* orderToken(),
      ),
    );
  }
}

/** Waits until the payment request is approved, declined or left. The back key and a swipe name no route. */
function* isLeftUndecided() {
  while (isOpen('paymentAuthorization')) {
    const action = yield* take<FailureAction>([
      qr.AUTHORISE_QR_CODE_SUCCESS,
      qr.AUTHORISE_QR_CODE_FAILURE,
      BACK,
      NAVIGATE,
      RESET,
    ]);
    if (action.type === qr.AUTHORISE_QR_CODE_SUCCESS) return false;
    if (action.type === qr.AUTHORISE_QR_CODE_FAILURE && getErrorCodeFromAction(action) === DECLINED)
      return false;
  }
  return true;
}

function* authoriseQrCode() {
  const { error, here } = yield* errand(
    request(
      doAuthoriseQrCode,
      [qr.AUTHORISE_QR_CODE_SUCCESS, qr.AUTHORISE_QR_CODE_FAILURE],
      yield* orderToken(),
    ),
    {
      readAnew: getCurrentPreApproval,
      failure: () => getErrorMessage(getState()) ?? t('errors.default'),
      // A purchase uses it up, and so does its time, if that is limited.
      isMade(state) {
        const { expiresAt } = state.preApprovals.arrival ?? {};
        return !getIsPreApprovalActive(state) && !(expiresAt && hasEnded({ expiresAt }));
      },
      onceMade: (here) => here.goBack(),
    },
  );
  if (error?.json?.errorCode === DECLINED && here.isInFront()) {
    const message = yield* select(getErrorMessage);
    leave('paymentAuthorization');
    alertOf(message);
  }
}

function* orderToken() {
  return (yield* select(getQrCodeOrderToken)) ?? '';
}

function* tellFailure(here: Here, message: string | null) {
  if (here.isInFront()) alertOf(message);
  else if (message) yield* put(showOutcome(message, 'FAILURE'));
}

function alertOf(message: string | null) {
  if (message) showAlert(t('qrCode.errorTitle'), message);
}

const watchScanQrCodeFlow = guarded(takeLatest, qr.SCAN_QR_CODE_FLOW, untilSignOut(scanQrCode));
const watchAuthoriseQrCode = guarded(
  takeLeading,
  qr.AUTHORISE_QR_CODE_REQUEST,
  untilSignOut(authoriseQrCode),
);

export function* qrCodeWorkflow(): Generator {
  yield* all([fork(watchScanQrCodeFlow), fork(watchAuthoriseQrCode)]);
}
