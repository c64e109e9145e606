import { on } from '../../base/workflows/on';
import { doFetchOrderPaymentSchedules, doGetOrderRequest } from '../../services/api/orders';
import { request } from '../../services/requestActions';
import * as orders from '../store/actions';

const doGetOrder = ({ orderId }: ReturnType<typeof orders.getOrder>) => ({
  ...request(doGetOrderRequest, [orders.GET_ORDER_SUCCESS, orders.GET_ORDER_FAILURE], orderId),
  failureArgs: { orderId },
  givesWay: true,
});

const doGetOrderPaymentSchedules = ({
  orderId,
}: ReturnType<typeof orders.getOrderPaymentSchedules>) => ({
  ...request(
    doFetchOrderPaymentSchedules,
    [orders.ORDER_PAYMENT_SCHEDULES_SUCCESS, orders.ORDER_PAYMENT_SCHEDULES_FAILURE],
    orderId,
  ),
  successArgs: { orderId },
  failureArgs: { orderId },
  givesWay: true,
});

export const watchGetOrder = on(orders.GET_ORDER_REQUEST, doGetOrder);
export const watchGetOrderPaymentSchedules = on(
  orders.ORDER_PAYMENT_SCHEDULES_REQUEST,
  doGetOrderPaymentSchedules,
);
