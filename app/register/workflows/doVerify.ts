/*
 * Sends the typed code to the service and makes a signed-in consumer of the reply. The stored
 * registration id goes as soon as the code is accepted, but the token reaches the store only if
 * the check of the sign-up still holds after the wait. VERIFY_SUCCESS and VERIFY_ERROR are what
 * doVerifyFlow waits for.
 */
import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { CredentialStore } from '../../login/credentials/CredentialStore';
import { readAccessToken } from '../../login/readAccessToken';
import { newAccessTokenReceived } from '../../login/store/actions';
import { errorText } from '../../platform/errorText';
import { getRegion } from '../../profile/store/consumerSelectors';
import { EventTracker } from '../../services/analytics/EventTracker';
import { doVerifyRequest } from '../../services/api/signIn';
import { startTrace } from '../../services/reporting/traces';
import { isBackAtSignUp } from '../signUpSteps';
import { VERIFY_ERROR, VERIFY_REQUEST, type verify, verifySuccess } from '../store/actions';

/** The right code signs the new consumer in. */
function* doVerify({ registrationId, code }: ReturnType<typeof verify>): SagaGenerator<void> {
  const trace = startTrace({ name: 'verify' });
  try {
    const region = yield* select(getRegion);
    const token = readAccessToken(yield* call(doVerifyRequest, registrationId, code, region));
    // The code is used up, so a later start must not find an id that would open its step again.
    yield* call(CredentialStore.clearRegistrationId);
    if (!(yield* isBackAtSignUp())) {
      // Somebody else may be signed in by now: the newcomer can log in.
      yield* put({ type: VERIFY_ERROR });
      return;
    }
    // The token goes first, because verifySuccess wakes doVerifyFlow, which asks for the preload
    // of the new consumer.
    yield* put(newAccessTokenReceived(token));
    yield* put(verifySuccess(token));
    track('success');
  } catch (error) {
    trace.incrementMetric('error_exception', 1);
    track(`failure_exception_error_${errorText(error)}`);
    yield* put({ type: VERIFY_ERROR, error });
  } finally {
    // This also runs when takeLatest cancels the saga for a newer request.
    trace.stop();
  }
}

const track = (metric: string) => EventTracker.trackEvent('metric_verify', { metric });

export const watchVerify = guarded(takeLatest, VERIFY_REQUEST, doVerify);
