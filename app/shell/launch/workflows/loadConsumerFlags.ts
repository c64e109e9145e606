/*
 * Loads the feature flags that go by the consumer's profile and address, and reports the result to
 * the store. An error is tracked, sent to the error reporter and not thrown on, so the sign-in
 * continues without these flags.
 */
import { call, put, select } from 'typed-redux-saga';
import { errorReporter } from '../../../platform/errorReporter';
import { errorText } from '../../../platform/errorText';
import { getAddress, getConsumer } from '../../../profile/store/consumerSelectors';
import {
  USER_FEATURE_FLAG_FAILURE,
  USER_FEATURE_FLAG_SUCCESS,
} from '../../../services/analytics/events';
import { loadUserFeatureFlags } from '../../../services/flags/loadFeatureFlags';
import { trackSignIn } from './trackSignIn';

/** Without them the app goes by the flags it has. */
export function* loadConsumerFlags() {
  try {
    // Consumer and address come from the store, so the profile should be loaded before this runs.
    const user = yield* select(getConsumer);
    const address = yield* select(getAddress);
    yield* call(loadUserFeatureFlags, { user, address });
    yield* put({ type: USER_FEATURE_FLAG_SUCCESS });
  } catch (error) {
    yield* put({ type: USER_FEATURE_FLAG_FAILURE });
    trackSignIn(`failure_USER FEATURE FLAGS FAILED ${errorText(error)}`);
    errorReporter.captureException(error);
  }
}
