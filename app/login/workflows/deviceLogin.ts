import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { getRegion } from '../../profile/store/consumerSelectors';
import { EventTracker } from '../../services/analytics/EventTracker';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { doDeviceLoginRequest } from '../../services/api/signIn';
import { getNotificationToken } from '../../services/device/workflows/getNotificationToken';
import { startTrace } from '../../services/reporting/traces';
import { readAccessToken } from '../readAccessToken';
import {
  type AccessTokenReply,
  type CredentialContext,
  deviceLoginFailure,
  deviceLoginSuccess,
  deviceLoginUnanswered,
} from '../store/actions';
import { failureCode } from './failure';
import { isRefused } from './isRefused';
import { sendTwice } from './sendTwice';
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
    const region = yield* select(getRegion);
    const logIn = () => doDeviceLoginRequest(credential, pushToken, region);
    const token = readAccessToken(yield* sendTwice(logIn));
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
    // The last step: the sign-out that a refusal sets going ends this workflow.
    const isOver = !credential || isRefused(error);
    yield* put(isOver ? deviceLoginFailure(error) : deviceLoginUnanswered(error));
    return undefined;
  } finally {
    trace.stop();
  }
}

function missingCredential() {
  EventTracker.trackEvent('metric_credential', { metric: 'failure_credential_undefined' });
  return Object.assign(new Error('Refresh token undefined'), {
    json: { errorCode: 'token_undefined' },
  });
}
