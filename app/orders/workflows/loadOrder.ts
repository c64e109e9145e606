import { put, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { doFetchOrderPaymentSchedules, doGetOrderRequest } from '../../services/api/orders';
import { type RequestAction, TOLVENAR_REQUEST } from '../../services/requestActions';
import * as orders from '../store/actions';

export const watchGetOrder = guarded<ReturnType<typeof orders.getOrder>>(
  takeLatest,
  orders.GET_ORDER_REQUEST,
  function* loadOrder({ orderId }) {
    yield* put<RequestAction>({
      type: TOLVENAR_REQUEST,
      successType: orders.GET_ORDER_SUCCESS,
      failureType: orders.GET_ORDER_FAILURE,
      failureArgs: { orderId },
      apiFunction: doGetOrderRequest,
      apiArgumentsArray: [orderId],
    });
  },
);

export const watchGetOrderPaymentSchedules = guarded<
  ReturnType<typeof orders.getOrderPaymentSchedules>
>(takeLatest, orders.ORDER_PAYMENT_SCHEDULES_REQUEST, function* loadPaymentSchedules({ orderId }) {
  yield* put<RequestAction>({
    type: TOLVENAR_REQUEST,
    successType: orders.ORDER_PAYMENT_SCHEDULES_SUCCESS,
    failureType: orders.ORDER_PAYMENT_SCHEDULES_FAILURE,
    apiFunction: doFetchOrderPaymentSchedules,
    apiArgumentsArray: [orderId],
  });
});
