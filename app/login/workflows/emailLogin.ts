import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { postAuthFlow } from '../../base/launch/actions';
import type { Region } from '../../base/settings';
import { guarded } from '../../base/workflows/guarded';
import { initialiseLocale } from '../../i18n/locale';
import { fetchConsumerRegion } from '../../profile/fetchConsumerRegion';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { isSigningUp } from '../../register/signUpSteps';
import { EventTracker } from '../../services/analytics/EventTracker';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { doLoginRequest } from '../../services/api/signIn';
import { getSeonDeviceInfoIf } from '../../services/device/store/selectors';
import { getNotificationToken } from '../../services/device/workflows/getNotificationToken';
import { getSeonManagementLoginEnabled } from '../../services/flags/store/selectors';
import { startTrace } from '../../services/reporting/traces';
import { blockCrossover } from '../credentials/regionHelpers';
import { wrongPins } from '../credentials/wrongPins';
import { forgetOtherConsumer } from '../forgetOtherConsumer';
import { isLoggingIn } from '../isLoggingIn';
import { isSameEmail } from '../isSameEmail';
import { readAccessToken } from '../readAccessToken';
import {
  type AccessTokenReply,
  DO_POST_EMAIL_LOGIN_FLOW,
  LOGIN_ERROR,
  LOGIN_REQUEST,
  LOGIN_SUCCESS,
  type login,
  NO_STORED_CREDENTIAL,
  newAccessTokenReceived,
  USER_EMAIL_SET,
} from '../store/actions';
import { getPinCodeEnabledFor } from '../store/selectors';
import { START_2FA_FLOW, UPDATE_2FA_EMAIL_AVAILABILITY } from '../store/twoFactorActions';
import { failureCode } from './failure';
import { signOutEnded } from './signOut';

type LoginRequest = ReturnType<typeof login>;

export const trackLogin = (metric: string) =>
  EventTracker.trackEvent('metric_login_flow', { metric });

function* doEmailLogin({ email, password }: LoginRequest): SagaGenerator<void> {
  const trace = startTrace({ name: 'login_flow' });
  try {
    if (!password) {
      trackLogin('failure_no_password');
      trace.incrementMetric('no_password', 1);
      yield* put({ type: LOGIN_ERROR, error: { key: 'no_password' } });
      return;
    }
    yield* signOutEnded();
    const region = yield* fetchConsumerRegion(email);
    initialiseLocale(region, yield* select(getCountryCode));
    if (blockCrossover(region)) {
      yield* put({ type: LOGIN_ERROR, error: { key: 'email_exists_in_another_region' } });
      return;
    }
    try {
      const data = yield* sendPassword(email, password, region);
      yield* put({ type: DO_POST_EMAIL_LOGIN_FLOW, data, email });
      logLogin('Success', { email, region });
    } catch (error) {
      const code = failureCode(error).toLowerCase();
      logLogin('Failed', { email, error: code });
      if (code === 'login_2fa_required' || code === 'login_2fa_required_no_email') {
        const is2FAEmailAvailable = code === 'login_2fa_required';
        yield* put({ type: UPDATE_2FA_EMAIL_AVAILABILITY, is2FAEmailAvailable });
        yield* put({ type: START_2FA_FLOW, email, region });
      } else {
        trace.incrementMetric(code, 1);
        trackLogin(`failure_${code}`);
        yield* put({ type: LOGIN_ERROR, error });
      }
    }
  } finally {
    trace.stop();
  }
}

function* sendPassword(email: string, password: string, region: Region) {
  const pushToken = yield* getNotificationToken();
  const deviceInfo = yield* select(getSeonDeviceInfoIf(getSeonManagementLoginEnabled));
  const reply = yield* call(doLoginRequest, email, password, pushToken, region, deviceInfo);
  return readAccessToken(reply);
}

const logLogin = (outcome: 'Success' | 'Failed', properties: object) =>
  ProductAnalytics.logEventWithProps(
    `Auth - Login with email and password - ${outcome}`,
    properties,
  );

interface LoggedIn {
  type: typeof DO_POST_EMAIL_LOGIN_FLOW;
  data: AccessTokenReply;
  email: string;
}

/** After the password, or after the code that was asked for besides. */
function* doPostEmailLoginFlow({ data, email }: LoggedIn): SagaGenerator<void> {
  yield* signOutEnded();
  if (isSigningUp() && !isLoggingIn()) {
    // They have changed their mind since: nobody is signed in.
    yield* put({ type: NO_STORED_CREDENTIAL });
    return;
  }
  yield* forgetOtherConsumer(email);
  yield* put({ type: LOGIN_SUCCESS, data });
  // When the consumer can't be loaded, the login screen opens anew.
  if (isSameEmail(email, yield* select(getPinCodeEnabledFor))) yield* call(wrongPins.forget);
  yield* put({ type: USER_EMAIL_SET, userEmail: email });
  yield* put(newAccessTokenReceived(data, email));
  yield* put(postAuthFlow());
  trackLogin('success');
}

export const watchLogin = guarded<LoginRequest>(takeLatest, LOGIN_REQUEST, doEmailLogin);
export const watchDoPostEmailLoginFlow = guarded<LoggedIn>(
  takeLatest,
  DO_POST_EMAIL_LOGIN_FLOW,
  doPostEmailLoginFlow,
);
