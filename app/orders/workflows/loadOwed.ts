import { put, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { doFetchAmountDueSummary, doFetchOwingPaymentSchedules } from '../../services/api/orders';
import { type RequestAction, TOLVENAR_REQUEST } from '../../services/requestActions';
import * as orders from '../store/actions';

export const watchListOwingPaymentSchedules = guarded(
  takeLatest,
  orders.LIST_OWING_PAYMENT_SCHEDULES_REQUEST,
  function* loadOwingSchedules() {
    yield* put<RequestAction>({
      type: TOLVENAR_REQUEST,
      successType: orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS,
      failureType: orders.LIST_OWING_PAYMENT_SCHEDULES_FAILURE,
      apiFunction: doFetchOwingPaymentSchedules,
    });
  },
);

export const watchAmountDueSummary = guarded(
  takeLatest,
  orders.AMOUNT_DUE_SUMMARY_REQUEST,
  function* loadAmountDue() {
    yield* put<RequestAction>({
      type: TOLVENAR_REQUEST,
      successType: orders.AMOUNT_DUE_SUMMARY_SUCCESS,
      failureType: orders.AMOUNT_DUE_SUMMARY_FAILURE,
      apiFunction: doFetchAmountDueSummary,
    });
  },
);
