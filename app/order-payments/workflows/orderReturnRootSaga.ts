import { all, fork, put, select, takeLeading } from 'typed-redux-saga';
import { moveNow } from '../../base/navigation/moveNow';
import { plain } from '../../base/navigation/navigationActions';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { getOwingPayment } from '../../orders/store/orderSchedules';
import { getOrdersState } from '../../orders/store/selectors';
import { doFinaliseOrderReturn } from '../../services/api/orders';
import { request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import { showOutcome } from '../../ui/toast/store/actions';
import {
  FINALISE_ORDER_RETURN_CANCELLED,
  FINALISE_ORDER_RETURN_FAILURE,
  FINALISE_ORDER_RETURN_REQUEST,
  FINALISE_ORDER_RETURN_SUCCESS,
  type finaliseOrderReturn,
  NAVIGATE_RETURN_RESULT,
  navigateToOrderReturnResult,
} from '../store/orderReturnActions';
import { readOrdersAnew } from './reloadOrders';

/** It ends on the result screen, which reads the outcome from the store. Who has left hears of it by a toast. */
function* sendNotice({ type: _, ...notice }: ReturnType<typeof finaliseOrderReturn>) {
  const next = getOwingPayment(yield* select(getOrdersState), notice.orderReturnedId);
  const before = next?.dueDate;
  const dueDate = ({ order }: StoreState) => order.paymentSchedules[next?.id ?? '']?.dueDate;
  const result = navigateToOrderReturnResult(notice.orderReturnedId);
  const { outcome, here } = yield* errand(
    request(
      doFinaliseOrderReturn,
      [FINALISE_ORDER_RETURN_SUCCESS, FINALISE_ORDER_RETURN_FAILURE],
      notice,
    ),
    {
      readAnew: () => readOrdersAnew(notice.orderReturnedId),
      failure: () => t('orders.return.returnError.preConditionFailed.title'),
      isMade: (state) => Boolean(before && dueDate(state)?.isAfter(before)),
      // Once that payment was made, or moved by hand, only the service can tell of an earlier notice.
      sameAs: JSON.stringify([notice, next?.id, before]),
      *onceMade(here) {
        const message = t('orders.return.returnSuccess.dateNotPushed.title');
        yield* put(here.isInFront() ? result : showOutcome(message, 'SUCCESS'));
      },
      reply: (state) => ({ updatedScheduleDueDate: dueDate(state)?.format('YYYY-MM-DD') }),
    },
  );
  if (outcome === 'unknown') {
    // Ends what a second press has begun meanwhile.
    yield* put({ type: FINALISE_ORDER_RETURN_CANCELLED });
  } else if (outcome !== 'done' && here.isInFront()) {
    yield* put(result);
  }
}

function showResult({ orderId }: ReturnType<typeof navigateToOrderReturnResult>): undefined {
  moveNow(plain('returnResult', { orderId }));
}

export function* orderReturnRootSaga(): Generator {
  yield* all([
    fork(guarded(takeLeading, FINALISE_ORDER_RETURN_REQUEST, untilSignOut(sendNotice))),
    fork(guarded(takeLeading, NAVIGATE_RETURN_RESULT, showResult)),
  ]);
}
