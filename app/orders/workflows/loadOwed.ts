import { put, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { doFetchAmountDueSummary, doFetchOwingPaymentSchedules } from '../../services/api/orders';
import { request } from '../../services/requestActions';
import * as orders from '../store/actions';

export const watchListOwingPaymentSchedules = guarded(
  takeLatest,
  orders.LIST_OWING_PAYMENT_SCHEDULES_REQUEST,
  function* doListOwingPaymentSchedules() {
    yield* put(
      request(doFetchOwingPaymentSchedules, [
        orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS,
        orders.LIST_OWING_PAYMENT_SCHEDULES_FAILURE,
      ]),
    );
  },
);

export const watchAmountDueSummary = guarded(
  takeLatest,
  orders.AMOUNT_DUE_SUMMARY_REQUEST,
  function* doGetAmountDueSummary() {
    yield* put(
      request(doFetchAmountDueSummary, [
        orders.AMOUNT_DUE_SUMMARY_SUCCESS,
        orders.AMOUNT_DUE_SUMMARY_FAILURE,
      ]),
    );
  },
);
