import type { Action } from 'redux';
import { all, call, fork, put, select, takeEvery, takeLeading } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { on } from '../../base/workflows/on';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { AMOUNT_DUE_SUMMARY_SUCCESS } from '../../orders/store/actions';
import { getHasOverdueOrders } from '../../orders/store/selectors';
import { EventTracker } from '../../services/analytics/EventTracker';
import { doGetCreditLimit } from '../../services/api/account';
import type { FailureAction } from '../../services/errorHelpers';
import { isRefusal } from '../../services/request/ApiError';
import { request } from '../../services/requestActions';
import { readUntilTold } from '../../services/workflows/readAnew';
import { getHasRestrictedAccount, getHasSuspendedAccount } from '../store/consumerSelectors';
import {
  GET_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  GET_CREDIT_LIMIT_SUCCESS,
  getCreditLimit,
  setCreditLimitAmount,
} from '../store/creditLimitActions';
import { getIsCreditLimitFetched, getCreditLimit as getLimit } from '../store/creditLimitSelectors';

const mayNotSpend = (state: StoreState) =>
  getHasOverdueOrders(state) || getHasRestrictedAccount(state) || getHasSuspendedAccount(state);

const watchGetCreditLimit = on(GET_CREDIT_LIMIT_REQUEST, () =>
  request(doGetCreditLimit, [GET_CREDIT_LIMIT_SUCCESS, GET_CREDIT_LIMIT_FAILURE]),
);

/** The service gives the limit of the account, whether it may be used or not. What is overdue may be known only later. */
const watchFetched = guarded(
  takeEvery,
  [GET_CREDIT_LIMIT_SUCCESS, AMOUNT_DUE_SUMMARY_SUCCESS],
  function* applyRestrictions({ type }: Action<string>) {
    if (!(yield* select(getIsCreditLimitFetched))) return;
    if (yield* select(mayNotSpend)) {
      yield* put(setCreditLimitAmount(0));
    } else if (type === AMOUNT_DUE_SUMMARY_SUCCESS && !(yield* select(getLimit)).amount) {
      // It may be nothing only for what was overdue until now.
      yield* put(getCreditLimit());
    }
  },
);

function* trackFailure({ error }: FailureAction) {
  if (!error) return; // nothing was sent
  const metric = `failure_${error.json?.errorCode ?? ''}`;
  yield* call(EventTracker.trackEvent, 'metric_consumer_get_credit_limit', { metric });
}
const watchFailed = guarded(takeEvery, GET_CREDIT_LIMIT_FAILURE, trackFailure);

/** It stands beside what is owed, and comes by itself as that does. */
const watchUnread = guarded(
  takeLeading,
  GET_CREDIT_LIMIT_FAILURE,
  untilSignOut(function* readAgain({ error }: FailureAction) {
    if (error && !isRefusal(error.error)) yield* readUntilTold([getCreditLimit()]);
  }),
);

export function* creditLimitRootSaga(): Generator {
  yield* all(
    [watchGetCreditLimit, watchFetched, watchFailed, watchUnread].map((watch) => fork(watch)),
  );
}
