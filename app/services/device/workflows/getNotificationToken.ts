import { call, delay, put, race, type SagaGenerator, select } from 'typed-redux-saga';
import { pushToken } from '../../../platform/pushMessaging';
import { recordError } from '../../reporting/errors';
import { firebaseNotificationTokenRetrieved } from '../store/actions';
import { getCurrentFirebaseToken } from '../store/selectors';
import { ifTold } from './ifTold';

const LONGEST_WAIT = 10_000;

/** The token by which the service sends this phone its push messages; null when there is none. Never fails. */
export function* getNotificationToken(): SagaGenerator<string | null> {
  try {
    const known = yield* select(getCurrentFirebaseToken);
    if (known) return known;
    const { token } = yield* race({
      token: call(ifTold<string>, pushToken),
      late: delay(LONGEST_WAIT),
    });
    yield* put(firebaseNotificationTokenRetrieved(token));
    return token ?? null;
  } catch (cause) {
    recordError(new Error('Error getting notification token.', { cause }));
    return null;
  }
}
