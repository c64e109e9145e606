import { on } from '../../base/workflows/on';
import { doFetchAmountDueSummary, doFetchOwingPaymentSchedules } from '../../services/api/orders';
import { request } from '../../services/requestActions';
import * as orders from '../store/actions';

const doListOwingPaymentSchedules = () => ({
  ...request(doFetchOwingPaymentSchedules, [
    orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS,
    orders.LIST_OWING_PAYMENT_SCHEDULES_FAILURE,
  ]),
  givesWay: true,
});

const doGetAmountDueSummary = () => ({
  ...request(doFetchAmountDueSummary, [
    orders.AMOUNT_DUE_SUMMARY_SUCCESS,
    orders.AMOUNT_DUE_SUMMARY_FAILURE,
  ]),
  givesWay: true,
});

export const watchListOwingPaymentSchedules = on(
  orders.LIST_OWING_PAYMENT_SCHEDULES_REQUEST,
  doListOwingPaymentSchedules,
);
export const watchAmountDueSummary = on(orders.AMOUNT_DUE_SUMMARY_REQUEST, doGetAmountDueSummary);
