import type { Action } from 'redux';
import { race, type SagaGenerator, select, take, takeLeading } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import type { FailureAction } from '../../services/errorHelpers';
import { isRefusal } from '../../services/request/ApiError';
import { readUntilTold } from '../../services/workflows/readAnew';
import * as orders from '../store/actions';
import { getRequestedOrderId } from '../store/selectors';

/** The screen of an open order shows what was true before, or nothing, until a reading comes. */
function* readOpenOrderAgain({
  orderId,
  error,
}: FailureAction & { orderId?: string }): SagaGenerator<void> {
  const isOpen = orderId !== undefined && orderId === (yield* select(getRequestedOrderId));
  if (!isOpen || !error || isRefusal(error.error)) return;
  yield* race({
    told: readUntilTold([orders.reloadOrderPaymentSchedules(orderId)]),
    left: take(orders.CLEAR_CURRENT_ORDER_ID),
    asked: take(isFirstReading),
  });
}

/** Of this order once more, or of the next one. */
const isFirstReading = (action: Action<string> & { isReload?: boolean }) =>
  action.type === orders.ORDER_PAYMENT_SCHEDULES_REQUEST && !action.isReload;

export const watchUnreadOrder = guarded(
  takeLeading,
  orders.ORDER_PAYMENT_SCHEDULES_FAILURE,
  untilSignOut(readOpenOrderAgain),
);
