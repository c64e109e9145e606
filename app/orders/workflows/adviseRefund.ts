import { put, select, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { doOrderRefundAdviceRequest } from '../../services/api/orders';
import { getOrderRefundAdviceEnabled } from '../../services/flags/store/selectors';
import { type RequestAction, TOLVENAR_REQUEST } from '../../services/requestActions';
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
  function* adviseRefund({ orderId }) {
    if (!(yield* select(getOrderRefundAdviceEnabled))) return;
    yield* put<RequestAction>({
      type: TOLVENAR_REQUEST,
      successType: ORDER_REFUND_ADVICE_SUCCESS,
      failureType: ORDER_REFUND_ADVICE_FAILURE,
      apiFunction: doOrderRefundAdviceRequest,
      apiArgumentsArray: [orderId],
    });
  },
);
