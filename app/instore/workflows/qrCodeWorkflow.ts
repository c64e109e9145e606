import { all, fork, put, select, take, takeLatest, takeLeading } from 'typed-redux-saga';
import { isOpen } from '../../base/navigation/isOpen';
import { leave } from '../../base/navigation/leave';
import { NavigationService } from '../../base/navigation/NavigationService';
import {
  navigateToPaymentAuthorization,
  showScanModal,
} from '../../base/navigation/navigationActions';
import { BACK, NAVIGATE, RESET } from '../../base/navigation/records';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { preloadOrders } from '../../orders/store/actions';
import { getPreferredPaymentMethod } from '../../payment-methods/store/selectors';
import { showAlert } from '../../platform/alert';
import { vibrate } from '../../platform/vibration';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { doAcquireQrCode, doAuthoriseQrCode, doCancelQrCode } from '../../services/api/inStore';
import { type FailureAction, getErrorCodeFromAction } from '../../services/errorHelpers';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { clearPreApproval, createPreApproval } from '../store/actions';
import * as qr from '../store/qrCodeActions';
import { wasLeftUnanswered } from '../store/qrCodeReducer';
import { getErrorMessage, getQrCodeOrderToken } from '../store/qrCodeSelectors';
import { getCurrentPreApprovalId, getIsPreApprovalActive } from '../store/selectors';
import { checkIdentity } from './checkIdentity';

const DECLINED = 'declined';

function* scanQrCode() {
  if ((yield* select(getCountryCode)) === 'NZ') yield* checkIdentity();
  if (!(yield* select(getIsPreApprovalActive))) {
    // The screen then shows its QR tile, whose press opens the camera.
    yield* put(createPreApproval(yield* select(getPreferredPaymentMethod), 'QRCODE'));
    return;
  }

  NavigationService.dispatch(showScanModal());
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
  if (!isSuccess) return alertOf(yield* select(getErrorMessage));

  NavigationService.dispatch(navigateToPaymentAuthorization());
  if (yield* isLeftUndecided()) {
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
  const answer = yield* answerTo(
    request(
      doAuthoriseQrCode,
      [qr.AUTHORISE_QR_CODE_SUCCESS, qr.AUTHORISE_QR_CODE_FAILURE],
      yield* orderToken(),
    ),
  );
  if (answer.isSuccess) {
    leave('paymentAuthorization');
  } else if (answer.error?.json?.errorCode === DECLINED) {
    const message = yield* select(getErrorMessage);
    leave('paymentAuthorization');
    alertOf(message);
  } else if (wasLeftUnanswered(answer)) {
    // It may have paid: the screen beneath asks anew when it shows again.
    yield* put(clearPreApproval());
    yield* put(preloadOrders());
  }
}

function* orderToken() {
  return (yield* select(getQrCodeOrderToken)) ?? '';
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
