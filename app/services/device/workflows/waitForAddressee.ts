import { type SagaGenerator, select, take } from 'typed-redux-saga';
import { getState } from '../../../base/workflows/dispatch';
import { isSameEmail } from '../../../login/isSameEmail';
import { getAuth } from '../../../login/store/selectors';
import { getEmail } from '../../../profile/store/consumerSelectors';
import { isCheckingOut } from './isCheckingOut';
import { waitForConsumer } from './waitForConsumer';

/**
 * Goes on once the phone's last consumer sees the tabs; with `afterCheckout`, for what nobody has tapped, once they
 * are done with a purchase too. False when somebody else has signed in meanwhile.
 */
export function* waitForAddressee(
  email = lastEmail(),
  { afterCheckout = false } = {},
): SagaGenerator<boolean> {
  yield* waitForConsumer();
  while (afterCheckout && isCheckingOut()) {
    yield* take(); // a code may also run out where the consumer stands
    yield* waitForConsumer();
  }
  return yield* isFor(email);
}

/** Take it as the message comes. */
export const lastEmail = () => getAuth(getState()).userEmail;

/** What came before anybody had used the phone is for whoever signs in. */
export function* isFor(email?: string | null): SagaGenerator<boolean> {
  return !email || isSameEmail(email, yield* select(getEmail));
}
