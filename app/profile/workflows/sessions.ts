import { on } from '../../base/workflows/on';
import {
  doDeleteConsumerSessionRequest,
  doFetchConsumerSessionsRequest,
} from '../../services/api/account';
import { request } from '../../services/requestActions';
import * as consumer from '../store/consumerActions';

// Where else the consumer is signed in.

export const watchConsumerFetchSessions = on(consumer.FETCH_CONSUMER_SESSIONS_REQUEST, () =>
  request(doFetchConsumerSessionsRequest, [
    consumer.FETCH_CONSUMER_SESSIONS_SUCCESS,
    consumer.FETCH_CONSUMER_SESSIONS_FAILURE,
  ]),
);

export const watchLogOutConsumerSession = on(
  consumer.LOG_OUT_CONSUMER_SESSIONS_REQUEST,
  ({ sessionType, id }: ReturnType<typeof consumer.logoutConsumerSession>) =>
    request(
      doDeleteConsumerSessionRequest,
      [consumer.LOG_OUT_CONSUMER_SESSIONS_SUCCESS, consumer.LOG_OUT_CONSUMER_SESSIONS_FAILURE],
      sessionType,
      id,
    ),
);

export const watchSessionLoggedOut = on(
  consumer.LOG_OUT_CONSUMER_SESSIONS_SUCCESS,
  consumer.fetchConsumerSession,
);
