import { put, takeLatest } from 'typed-redux-saga';
import { doFetchConsumerRequest } from '../../services/api/account';
import { type RequestAction, TOLVENAR_REQUEST } from '../../services/requestActions';
import { guarded } from '../../shell/store/guarded';
import {
  FETCH_CONSUMER_FAILURE,
  FETCH_CONSUMER_REQUEST,
  FETCH_CONSUMER_SUCCESS,
} from '../store/consumerActions';

function* fetchConsumer() {
  yield* put<RequestAction>({
    type: TOLVENAR_REQUEST,
    successType: FETCH_CONSUMER_SUCCESS,
    failureType: FETCH_CONSUMER_FAILURE,
    apiFunction: doFetchConsumerRequest,
  });
}

export const watchConsumerFetch = guarded(takeLatest, FETCH_CONSUMER_REQUEST, fetchConsumer);
