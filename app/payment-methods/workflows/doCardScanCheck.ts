import { put, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { getCurrentPreApprovalSummary } from '../../instore/store/selectors';
import { doCardScanCheckRequest } from '../../services/api/paymentMethods';
import { request } from '../../services/requestActions';
import {
  CARD_SCAN_FAILURE,
  CARD_SCAN_REQUEST,
  CARD_SCAN_SUCCESS,
  type checkScannedCard,
} from '../store/actions';

function* doCardScanCheck({
  payload: { number = '', isCardValid },
}: ReturnType<typeof checkScannedCard>) {
  const summary = yield* select(getCurrentPreApprovalSummary);
  if (!summary) {
    // It has expired while the consumer scanned.
    yield* put({ type: CARD_SCAN_FAILURE });
    return;
  }
  yield* put(
    request(doCardScanCheckRequest, [CARD_SCAN_SUCCESS, CARD_SCAN_FAILURE], {
      traceId: summary.cardSetup?.traceId,
      externalId: summary.id,
      checkpoint: 'OTB_CONFIRM',
      physicalCard: { maskedPan: masked(number), verified: isCardValid === true },
    }),
  );
}

const masked = (number: string) =>
  number.length < 10
    ? number
    : `${number.slice(0, 6)}${'*'.repeat(number.length - 10)}${number.slice(-4)}`;

export const watchCardScanCheck = guarded(takeLatest, CARD_SCAN_REQUEST, doCardScanCheck);
