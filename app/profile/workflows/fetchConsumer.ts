import { call, put, takeLatest } from 'typed-redux-saga';
import { LAST_USER_EMAIL } from '../../base/constants/storageKeys';
import { guarded } from '../../base/workflows/guarded';
import { on } from '../../base/workflows/on';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { USER_EMAIL_SET } from '../../login/store/actions';
import { setItem } from '../../platform/storage';
import { doFetchConsumerRequest } from '../../services/api/account';
import { request } from '../../services/requestActions';
import {
  FETCH_CONSUMER_FAILURE,
  FETCH_CONSUMER_REQUEST,
  FETCH_CONSUMER_SUCCESS,
} from '../store/consumerActions';
import type { Consumer } from '../store/consumerReplies';

export const consumerRequest = request(doFetchConsumerRequest, [
  FETCH_CONSUMER_SUCCESS,
  FETCH_CONSUMER_FAILURE,
]);

/** Has the consumer fetched, and waits for nothing. */
export function* fetchConsumerStep() {
  yield* put(consumerRequest);
}

/** The login offers it the next time. */
export function* rememberEmail(userEmail: string) {
  yield* call(setItem, LAST_USER_EMAIL, userEmail);
  yield* put({ type: USER_EMAIL_SET, userEmail });
}

export const watchConsumerFetch = on(FETCH_CONSUMER_REQUEST, () => consumerRequest);

export const watchConsumerFetchSuccess = guarded(
  takeLatest,
  FETCH_CONSUMER_SUCCESS,
  untilSignOut(function* rememberConsumer({ data }: Fetched) {
    if (data?.email) yield* rememberEmail(data.email);
  }),
);

interface Fetched {
  type: typeof FETCH_CONSUMER_SUCCESS;
  data?: Partial<Consumer>;
}
