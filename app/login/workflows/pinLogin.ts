import { call, delay, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { postAuthFlow } from '../../base/launch/actions';
import { moveNow } from '../../base/navigation/moveNow';
import {
  resetToAppLoad,
  resetToLaunch,
  resetToPinLogin,
} from '../../base/navigation/navigationActions';
import { guarded } from '../../base/workflows/guarded';
import { t } from '../../i18n/translator';
import { getCountryCode, getRegion } from '../../profile/store/consumerSelectors';
import { takeRegionOver } from '../../profile/takeRegionOver';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getIsOffline } from '../../services/device/store/selectors';
import { startTrace, type TraceHandle } from '../../services/reporting/traces';
import type { ApiError } from '../../services/request/ApiError';
import { getPinCreds, saveLoginCreds } from '../credentials/loginCreds';
import { wrongPins } from '../credentials/wrongPins';
import { forgetOtherConsumer } from '../forgetOtherConsumer';
import * as auth from '../store/actions';
import { getPinCodeEnabledFor } from '../store/selectors';
import { failureMessage } from './failure';
import { signOutEnded } from './signOut';
import { startSession } from './startSession';
import { trackDeviceLogin } from './trackDeviceLogin';

interface PinLogin {
  type: typeof auth.PIN_CODE_LOGIN;
  /** Left out when the PIN was right, but what follows the login failed. */
  pinCode?: string;
}

function* doPinCodeLogin({ pinCode }: PinLogin): SagaGenerator<void> {
  if (pinCode && wrongPins.secondsToWait()) return; // the screen says how long
  yield* signOutEnded();
  const trace = startTrace({ name: 'device_login_request' });
  trace.putMetric('incorrect_pin', 0);
  ProductAnalytics.logEvent('Pin code login - Login - Start');
  moveNow(resetToAppLoad());
  try {
    const { refreshToken, region, countryCode, ...stored } = yield* call(getPinCreds);
    if (pinCode && pinCode !== stored.pinCode) {
      yield* call(wrongPins.add);
      count(trace, 'incorrect_pin');
      yield* delay(500);
      yield* askForPinAgain({ heading: t('login.pinCodeLoginContainer.incorrectPin') });
      logFailure('Incorrect PIN');
    } else if (!refreshToken) {
      count(trace, 'missing_credential');
      yield* giveUp();
      logFailure('Token not retrieved');
    } else if (!pinCode) {
      yield* askForPinAgain({ heading: t('launch.postAuthFailed') });
    } else if (yield* select(getIsOffline)) {
      yield* askForPinAgain();
    } else {
      yield* call(wrongPins.forget);
      yield* forgetOtherConsumer(yield* select(getPinCodeEnabledFor));
      yield* takeRegionOver(region, countryCode);
      yield* logIn(refreshToken, trace);
    }
  } catch (error) {
    count(trace, 'pin_exception');
    yield* giveUp();
    logFailure(failureMessage(error));
  } finally {
    trace.stop();
  }
}

function* logIn(credential: string, trace: TraceHandle) {
  const region = yield* select(getRegion);
  const countryCode = yield* select(getCountryCode);
  const { type, error } = yield* startSession(credential, 'pin_code');
  if (type === auth.DEVICE_LOGIN_SUCCESS) {
    yield* call(saveLoginCreds, credential, null, region, countryCode);
    yield* put(postAuthFlow());
    yield* put({ type: auth.PIN_CODE_LOGIN_SUCCESS });
    trackDeviceLogin('success');
    ProductAnalytics.logEvent('Pin code login - Login - Success');
  } else if (type === auth.NO_STORED_CREDENTIAL) {
    const isOffline = yield* select(getIsOffline);
    const subHeading = isOffline ? undefined : t('auth.actions.PIN_CODE_LOGIN_FAILURE');
    yield* askForPinAgain({ subHeading });
  } else if (type === auth.DEVICE_LOGIN_ERROR) {
    // The sign-out that follows leads to the launch screen.
    const { json, error: status } = (error ?? {}) as Partial<ApiError>;
    const code = json?.errorCode ?? status ?? 'unknown';
    count(trace, `device_login_error_${code}`);
    yield* put(auth.pinCodeHardFailure());
    logFailure(code);
  }
}

/** With what was wrong over the cells. That there is no connection the screen knows by itself. */
export function* askForPinAgain(texts?: RouteParameters['pinCodeLogin']): SagaGenerator<void> {
  yield* put(auth.pinCodeFailure());
  moveNow(resetToPinLogin(texts));
}

function* giveUp() {
  yield* put(auth.pinCodeHardFailure());
  moveNow(resetToLaunch());
}

function count(trace: TraceHandle, metric: string) {
  trace.incrementMetric(metric, 1);
  trackDeviceLogin(`failure_${metric}`);
}

const logFailure = (error?: string | number) =>
  ProductAnalytics.logEventWithProps('Pin code login - Login - Failed', { error });

export const watchPinCodeLogin = guarded<PinLogin>(takeLatest, auth.PIN_CODE_LOGIN, doPinCodeLogin);
