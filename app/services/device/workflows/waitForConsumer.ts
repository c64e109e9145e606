import { type SagaGenerator, select, take } from 'typed-redux-saga';
import { getIsAuthenticated } from '../../../login/store/selectors';
import { POST_AUTH_FINISHED } from '../../../shell/launch/store/actions';
import { getIsOnWayToTabs } from '../../../shell/launch/store/selectors';
import { waitForUncovering } from './privacyCover';

/** Goes on once a consumer is signed in and sees the tabs. What is opened before would be lost. */
export function* waitForConsumer(): SagaGenerator<void> {
  const isSignedIn = yield* select(getIsAuthenticated);
  const isOnWayToTabs = yield* select(getIsOnWayToTabs);
  if (!isSignedIn || isOnWayToTabs) yield* take(POST_AUTH_FINISHED);
  yield* waitForUncovering();
}
