import { type SagaGenerator, select, take } from 'typed-redux-saga';
import { POST_AUTH_FINISHED, TABS_OPENED } from '../../../base/launch/actions';
import { getAreTabsOpen } from '../../../base/launch/selectors';
import { waitForUncovering } from './privacyCover';

/** Goes on once a consumer is signed in and sees the tabs. What is opened before would be lost. */
export function* waitForConsumer(): SagaGenerator<void> {
  if (!(yield* select(getAreTabsOpen))) yield* take([TABS_OPENED, POST_AUTH_FINISHED]);
  yield* waitForUncovering();
}
