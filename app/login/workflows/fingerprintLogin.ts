import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { postAuthFlow } from '../../base/launch/actions';
import { moveNow } from '../../base/navigation/moveNow';
import { resetToAppLoad, resetToLaunch } from '../../base/navigation/navigationActions';
import { screenInFront } from '../../base/navigation/screenInFront';
import { guarded } from '../../base/workflows/guarded';
import { errorReporter } from '../../platform/errorReporter';
import { takeRegionOver } from '../../profile/takeRegionOver';
import { EventTracker } from '../../services/analytics/EventTracker';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { setSplashScreen } from '../../services/device/store/actions';
import { getIsOffline } from '../../services/device/store/selectors';
import { startTrace, type TraceHandle } from '../../services/reporting/traces';
import { BiometricAuth, isUserCancel } from '../credentials/BiometricAuth';
import { getTouchIdCreds } from '../credentials/loginCreds';
import { forgetOtherConsumer } from '../forgetOtherConsumer';
import * as auth from '../store/actions';
import { getTouchIDEnabledFor } from '../store/selectors';
import { failureMessage } from './failure';
import { askForPinAgain } from './pinLogin';
import { isSigningOut, signOutEnded } from './signOut';
import { startSession } from './startSession';
import { trackDeviceLogin } from './trackDeviceLogin';

function* doTouchIDLogin(): SagaGenerator<void> {
  yield* signOutEnded();
  // Either screen says why.
  if (yield* select(getIsOffline)) {
    if (screenInFront() === 'pinCodeLogin') yield* askForPinAgain();
    else yield* put(auth.touchIDFailure());
    return;
  }
  const trace = startTrace({ name: 'touch_id_login' });
  yield* put(setSplashScreen(false));
  log('Start');
  moveNow(resetToAppLoad());
  try {
    yield* call(BiometricAuth.authenticate);
    const { refreshToken, region, countryCode } = yield* call(getTouchIdCreds);
    if (!refreshToken) {
      yield* fail(trace, 'hard_failure_no_credential', 'Token not retrieved');
      return;
    }
    log('Token retrieved');
    yield* forgetOtherConsumer(yield* select(getTouchIDEnabledFor));
    yield* takeRegionOver(region, countryCode);
    const { type } = yield* startSession(refreshToken, 'touch_id');
    if (type === auth.DEVICE_LOGIN_SUCCESS) {
      log('Success');
      yield* put(postAuthFlow());
      yield* put({ type: auth.TOUCH_ID_LOGIN_SUCCESS });
      trackDeviceLogin('success');
    } else if (type === auth.NO_STORED_CREDENTIAL) {
      const isOffline = yield* select(getIsOffline);
      yield* put(isOffline ? auth.touchIDFailure() : auth.touchIDUnanswered());
    } else if (type === auth.DEVICE_LOGIN_ERROR) {
      yield* fail(trace, 'hard_failure', 'Could not authenticate');
    }
  } catch (error) {
    if (isUserCancel(error)) {
      log('Cancelled');
      count(trace, 'hard_failure_exception');
      yield* put(auth.touchIdCancelByUser());
    } else {
      errorReporter.captureException(error);
      yield* fail(trace, 'hard_failure_exception', failureMessage(error));
    }
  } finally {
    trace.stop();
    yield* put(setSplashScreen(true));
  }
}

function* fail(trace: TraceHandle, metric: string, error?: string) {
  log('Failed', { error });
  count(trace, metric);
  yield* put(auth.touchIdHardFailure());
}

function count(trace: TraceHandle, metric: string) {
  trace.incrementMetric(metric, 1);
  EventTracker.trackEvent('metric_touch_id_login', { metric: `failure_${metric}` });
}

const log = (what: string, properties?: object) =>
  ProductAnalytics.logEventWithProps(`Biometrics - Login - ${what}`, properties);

/** A sign-out that runs leads there by itself, and not before the next login can begin. */
function returnToLaunch(): undefined {
  if (!isSigningOut()) moveNow(resetToLaunch());
}

export const watchTouchIDLogin = guarded(takeLatest, auth.TOUCH_ID_LOGIN, doTouchIDLogin);
export const watchTouchIDLoginFailure = guarded(
  takeLatest,
  auth.TOUCH_ID_LOGIN_FAILURE,
  returnToLaunch,
);
export const watchTouchIDLoginCancel = guarded(
  takeLatest,
  auth.TOUCH_ID_LOGIN_CANCEL,
  returnToLaunch,
);
