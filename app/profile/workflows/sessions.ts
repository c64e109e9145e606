import { takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { on } from '../../base/workflows/on';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import {
  doDeleteConsumerSessionRequest,
  doFetchConsumerSessionsRequest,
} from '../../services/api/account';
import { request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import * as consumer from '../store/consumerActions';
import { refusalText } from '../store/consumerErrorFields';
import { getSessions } from '../store/consumerSelectors';

// Where else the consumer is signed in.

export const watchConsumerFetchSessions = on(consumer.FETCH_CONSUMER_SESSIONS_REQUEST, () => ({
  ...request(doFetchConsumerSessionsRequest, [
    consumer.FETCH_CONSUMER_SESSIONS_SUCCESS,
    consumer.FETCH_CONSUMER_SESSIONS_FAILURE,
  ]),
  givesWay: true,
}));

const logOut = ({ sessionType, id }: ReturnType<typeof consumer.logoutConsumerSession>) =>
  errand(
    request(
      doDeleteConsumerSessionRequest,
      [consumer.LOG_OUT_CONSUMER_SESSIONS_SUCCESS, consumer.LOG_OUT_CONSUMER_SESSIONS_FAILURE],
      sessionType,
      id,
    ),
    {
      readAnew: consumer.fetchConsumerSession,
      failure: refusalText('session'),
      isToldHere: true,
      isMade: (state) => !getSessions(state).some((session) => session.id === id),
    },
  );

export const watchLogOutConsumerSession = guarded(
  takeEvery,
  consumer.LOG_OUT_CONSUMER_SESSIONS_REQUEST,
  untilSignOut(logOut),
);
