import { put, select, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { doOrderRefundAdviceRequest } from '../../services/api/orders';
import { getOrderRefundAdviceEnabled } from '../../services/flags/store/selectors';
import { request } from '../../services/requestActions';
import {
  ORDER_REFUND_ADVICE_FAILURE,
  ORDER_REFUND_ADVICE_REQUEST,
  ORDER_REFUND_ADVICE_SUCCESS,
  type orderRefundAdvice,
} from '../store/actions';

/** Tells the service that a refund is to be expected. Nobody waits for its answer. */
export const watchOrderRefund = guarded<ReturnType<typeof orderRefundAdvice>>(
  takeEvery,
  ORDER_REFUND_ADVICE_REQUEST,
  function* doOrderRefundAdvice({ orderId }) {
    if (!(yield* select(getOrderRefundAdviceEnabled))) return;
    yield* put(
      request(
        doOrderRefundAdviceRequest,
        [ORDER_REFUND_ADVICE_SUCCESS, ORDER_REFUND_ADVICE_FAILURE],
        orderId,
      ),
    );
  },
);
