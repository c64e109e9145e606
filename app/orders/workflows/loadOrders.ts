import { delay, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { doListOrdersRequest } from '../../services/api/orders';
import { getOptionsChangePaymentDateEnabled } from '../../services/flags/store/selectors';
import { request } from '../../services/requestActions';
import {
  LIST_ORDERS_FAILURE,
  LIST_ORDERS_REQUEST,
  LIST_ORDERS_SUCCESS,
  type listOrders,
} from '../store/actions';
import { orderUtils } from '../store/orderUtils';
import { getFetchedIds, getOrderItems } from '../store/selectors';
import { doShowPaymentRescheduleTooltip } from './rescheduleTooltip';

type Request = ReturnType<typeof listOrders>;

const PAGE = 10;
const PAUSE = 5000;

function* doListOrders({ pagination, filter }: Request) {
  const ids = yield* select(getFetchedIds);
  // The service knows no filter: a list may have to load many pages until an order shows.
  if (!(yield* hasMatch(ids.slice(-PAGE), filter))) yield* delay(PAUSE);
  if (yield* select(getOptionsChangePaymentDateEnabled)) yield* doShowPaymentRescheduleTooltip();
  const lastOrderId = pagination ? ids.at(-1) : undefined;
  yield* put({
    ...request(doListOrdersRequest, [LIST_ORDERS_SUCCESS, LIST_ORDERS_FAILURE], lastOrderId),
    successArgs: { pagination, lastOrderId },
    givesWay: true,
  });
}

/** True also when there is nothing to go by. */
function* hasMatch(ids: readonly string[], filter: Request['filter']): SagaGenerator<boolean> {
  const items = yield* select(getOrderItems);
  const passes = orderUtils.filter(filter);
  return ids.length === 0 || ids.some((id) => passes(items[id]));
}

export const watchListOrders = guarded<Request>(
  takeLatest,
  LIST_ORDERS_REQUEST,
  untilSignOut(doListOrders),
);
