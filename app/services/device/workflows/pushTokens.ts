import { put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import { guard } from '../../../base/workflows/guarded';
import { deviceLoginRequest } from '../../../login/store/actions';
import { getIsAuthenticated } from '../../../login/store/selectors';
import { onNewPushToken } from '../../../platform/pushMessaging';
import { firebaseNotificationTokenRetrieved } from '../store/actions';
import { getCurrentFirebaseToken } from '../store/selectors';
import { channelOf } from './channelOf';

/** The push service renews this phone's token now and then. */
export function* watchNewPushTokens(): SagaGenerator<void> {
  yield* takeEvery(channelOf<string>(onNewPushToken), guard(keepToken));
}

function* keepToken(token: string) {
  if (token !== (yield* select(getCurrentFirebaseToken))) {
    yield* put(firebaseNotificationTokenRetrieved(token));
  }
  // A device login tells the service where its messages go now.
  if (yield* select(getIsAuthenticated)) {
    yield* put(deviceLoginRequest('firebase_token_received'));
  }
}
