import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { getRegion } from '../../profile/store/consumerSelectors';
import { EventTracker } from '../../services/analytics/EventTracker';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { doDeviceLoginRequest } from '../../services/api/signIn';
import { getNotificationToken } from '../../services/device/workflows/getNotificationToken';
import { untilConnected } from '../../services/device/workflows/untilConnected';
import { startTrace } from '../../services/reporting/traces';
import type { ApiError } from '../../services/request/ApiError';
import { readAccessToken } from '../readAccessToken';
import {
  type AccessTokenReply,
  type CredentialContext,
  deviceLoginFailure,
  deviceLoginSuccess,
} from '../store/actions';
import { failureCode } from './failure';
import { trackDeviceLogin } from './trackDeviceLogin';

const info = 'Refresh token supplied';

/** Buys an access token with the device credential, and tells everybody how that went. Gives nothing when it failed. */
export function* doAccessTokenRequest(
  credential: string | null,
  context: CredentialContext,
): SagaGenerator<AccessTokenReply | undefined> {
  const trace = startTrace({ name: 'device_login_request' });
  try {
    if (!credential) throw missingCredential();
    const pushToken = yield* getNotificationToken();
    const token = readAccessToken(yield* logInWith(credential, pushToken));
    trackDeviceLogin('success');
    ProductAnalytics.logEventWithProps('Auth - Access token request - Success', { info });
    yield* put(deviceLoginSuccess(token));
    return token;
  } catch (error) {
    const code = failureCode(error);
    trace.incrementMetric(code, 1);
    trace.incrementMetric(`${context}__${code}`, 1);
    trackDeviceLogin(`failure_${context}__${code}`);
    ProductAnalytics.logEventWithProps('Auth - Access token request - Failed', {
      error: code,
      info,
    });
    // The last step: the sign-out that it sets going ends this workflow.
    yield* put(deviceLoginFailure(error));
    return undefined;
  } finally {
    trace.stop();
  }
}

/** One that fails ends the session, and neither a tunnel nor a single lost call is a reason for that. */
function* logInWith(
  credential: string,
  pushToken: string | null | undefined,
  isLastTry = false,
): SagaGenerator<unknown> {
  yield* untilConnected();
  const region = yield* select(getRegion);
  try {
    return yield* call(doDeviceLoginRequest, credential, pushToken, region);
  } catch (error) {
    const isAnswered = (error as Partial<ApiError>).error !== undefined;
    if (isAnswered || isLastTry) throw error;
    return yield* logInWith(credential, pushToken, true);
  }
}

function missingCredential() {
  EventTracker.trackEvent('metric_credential', { metric: 'failure_credential_undefined' });
  return Object.assign(new Error('Refresh token undefined'), {
    json: { errorCode: 'token_undefined' },
  });
}
