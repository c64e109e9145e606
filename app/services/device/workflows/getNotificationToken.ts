import { call, delay, put, race, type SagaGenerator, select } from 'typed-redux-saga';
import { pushToken } from '../../../platform/pushMessaging';
import { recordError } from '../../reporting/errors';
import { firebaseNotificationTokenRetrieved } from '../store/actions';
import { getCurrentFirebaseToken } from '../store/selectors';

const LONGEST_WAIT = 10_000;

const tokenOrNone = () => pushToken().catch(() => null);

/**
 * The token by which the service sends this phone its push messages. Never fails: without a token it
 * gives null, and nothing when the phone did not answer in time.
 */
export function* getNotificationToken(): SagaGenerator<string | null | undefined> {
  try {
    const known = yield* select(getCurrentFirebaseToken);
    if (known) return known;
    const { token } = yield* race({
      token: call(tokenOrNone),
      late: delay(LONGEST_WAIT),
    });
    yield* put(firebaseNotificationTokenRetrieved(token));
    return token;
  } catch (cause) {
    recordError(new Error('Error getting notification token.', { cause }));
    return null;
  }
}
