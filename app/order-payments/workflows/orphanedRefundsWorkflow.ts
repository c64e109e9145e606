import { all, fork, put, type SagaGenerator, select, takeLeading } from 'typed-redux-saga';
import { moveNow } from '../../base/navigation/moveNow';
import { plain } from '../../base/navigation/navigationActions';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { REFUND_PENDING } from '../../orders/store/orderNotificationTypes';
import {
  doFinaliseOrphanedOrdersRequest,
  doGetOrphanedOrdersRequest,
  doGetOrphanedRefundsRequest,
} from '../../services/api/orders';
import { getOrphanedRefundEnabled } from '../../services/flags/store/selectors';
import { request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import * as refunds from '../store/orphanedRefundsActions';
import { getHasSingleRefund, getOrphanedRefunds } from '../store/selectors';
import { readOrdersAnew } from './reloadOrders';

function* loadRefunds(): SagaGenerator<void> {
  if (!(yield* select(getOrphanedRefundEnabled))) {
    yield* put({ type: refunds.GET_ORPHANED_REFUNDS_CANCELLED });
    return;
  }
  yield* put(
    request(doGetOrphanedRefundsRequest, [
      refunds.GET_ORPHANED_REFUNDS_SUCCESS,
      refunds.GET_ORPHANED_REFUNDS_FAILURE,
    ]),
  );
}

function* loadOrders({ refundId }: ReturnType<typeof refunds.getOrphanedOrders>) {
  yield* put({
    ...request(
      doGetOrphanedOrdersRequest,
      [refunds.GET_ORPHANED_ORDERS_SUCCESS, refunds.GET_ORPHANED_ORDERS_FAILURE],
      { refundId },
    ),
    givesWay: true, // also to the same question about another refund
  });
}

function* assignRefund({
  orderTransactionId,
  orphanRefundId,
}: ReturnType<typeof refunds.finaliseOrphanedOrder>) {
  const assignment = request(
    doFinaliseOrphanedOrdersRequest,
    [refunds.FINALISE_ORPHANED_ORDERS_SUCCESS, refunds.FINALISE_ORPHANED_ORDERS_FAILURE],
    { orderTransactionId, orphanRefundId },
  );
  const { outcome, here } = yield* errand(
    { ...assignment, successArgs: { orphanRefundId } },
    {
      readAnew: () => [refunds.getOrphanedRefunds(), ...readOrdersAnew(String(orderTransactionId))],
      failure: () => t('orders.refunds.orphan.error.title'),
      isMade: (state) => getOrphanedRefunds(state).every(({ id }) => id !== orphanRefundId),
    },
  );
  // The choice beneath the result can be sent again.
  if (outcome === 'unknown') here.goBack();
  yield* put({ type: refunds.FINALISE_ORPHANED_ORDERS_FINISHED });
}

/** A lone refund needs no picker. */
function* startFlow(): SagaGenerator<void> {
  const isAlone = yield* select(getHasSingleRefund);
  const [refund] = yield* select(getOrphanedRefunds);
  yield* put(refunds.resetFlowOrphanedRefunds());
  if (isAlone && refund) yield* put(refunds.navigateToOrphanedOrders(refund));
  else moveNow(plain('refundsOrphanRefund'));
}

function showOrders({ refund }: ReturnType<typeof refunds.navigateToOrphanedOrders>): undefined {
  moveNow(plain('refundsOrphanOrder', { refund }));
}

function showResult(action: ReturnType<typeof refunds.navigateToOrphanedResult>): undefined {
  moveNow(plain('refundsOrphanResult', { orderName: action.schemeMerchantName }));
}

/** The flow starts on the list from before the push; the refund picker shows the new one when it comes. */
function* handleRefundPending(): SagaGenerator<void> {
  yield* put(refunds.getOrphanedRefunds());
  yield* put(refunds.navigateToOrphanedRefund());
}

export function* orphanedRefundsWorkflow(): Generator {
  yield* all(
    [
      guarded(takeLeading, refunds.GET_ORPHANED_REFUNDS_REQUEST, loadRefunds),
      guarded(takeLeading, refunds.GET_ORPHANED_ORDERS_REQUEST, loadOrders),
      guarded(takeLeading, refunds.FINALISE_ORPHANED_ORDERS_REQUEST, untilSignOut(assignRefund)),
      guarded(takeLeading, refunds.NAVIGATE_ORPHANED_REFUNDS, startFlow),
      guarded(takeLeading, refunds.NAVIGATE_ORPHANED_ORDERS, showOrders),
      guarded(takeLeading, refunds.NAVIGATE_ORPHANED_RESULT, showResult),
      guarded(takeLeading, REFUND_PENDING, handleRefundPending),
    ].map((watcher) => fork(watcher)),
  );
}
