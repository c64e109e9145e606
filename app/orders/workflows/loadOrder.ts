import { put, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { doFetchOrderPaymentSchedules, doGetOrderRequest } from '../../services/api/orders';
import { request } from '../../services/requestActions';
import * as orders from '../store/actions';

export const watchGetOrder = guarded<ReturnType<typeof orders.getOrder>>(
  takeLatest,
  orders.GET_ORDER_REQUEST,
  function* doGetOrder({ orderId }) {
    yield* put({
      ...request(doGetOrderRequest, [orders.GET_ORDER_SUCCESS, orders.GET_ORDER_FAILURE], orderId),
      failureArgs: { orderId },
    });
  },
);

export const watchGetOrderPaymentSchedules = guarded<
  ReturnType<typeof orders.getOrderPaymentSchedules>
>(
  takeLatest,
  orders.ORDER_PAYMENT_SCHEDULES_REQUEST,
  function* doGetOrderPaymentSchedules({ orderId }) {
    yield* put(
      request(
        doFetchOrderPaymentSchedules,
        [orders.ORDER_PAYMENT_SCHEDULES_SUCCESS, orders.ORDER_PAYMENT_SCHEDULES_FAILURE],
        orderId,
      ),
    );
  },
);
