import { type SagaGenerator, select, take } from 'typed-redux-saga';
import { CONNECTION_STATUS_CHANGE } from '../store/actions';
import { getIsOffline } from '../store/selectors';

/** Goes on at once unless the phone says that it has no connection. */
export function* untilConnected(): SagaGenerator<void> {
  while (yield* select(getIsOffline)) yield* take(CONNECTION_STATUS_CHANGE);
}
