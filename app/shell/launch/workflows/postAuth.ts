/*
 * Takes a signed-in consumer through the preload, the identity check and the prompts to the tabs,
 * or back into an unfinished sign-up. `leadIn` does these steps in turn and reports failure as
 * `false`, which `doPostAuth` turns into an error message and a new login. The end of the session
 * cancels whatever step is running. Work that may fail without harm to the sign-in comes after the
 * tabs are open and handles its own errors.
 */
import { call, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import * as launch from '../../../base/launch/actions';
import { getlaunchNotification, getNotificationAddressee } from '../../../base/launch/selectors';
import { NavigationService } from '../../../base/navigation/NavigationService';
import { resetToTabRoot } from '../../../base/navigation/navigationActions';
import { ask, askBehindSpinner } from '../../../base/workflows/ask';
import { t } from '../../../i18n/translator';
import * as idCheck from '../../../id-check/store/actions';
import { getLastWorkflow } from '../../../id-check/store/selectors';
import { LIST_PROMO_EVENTS_REQUEST } from '../../../instore/store/promoEventsActions';
import { errorText } from '../../../platform/errorText';
import { FETCH_SUBSCRIPTION_STATUS_REQUEST } from '../../../profile/store/consumerActions';
import { showPrompts } from '../../../prompts/showPrompts';
import { registerNextStep } from '../../../register/store/actions';
import type { NotificationData } from '../../../services/device/store/actions';
import { handleNotificationData } from '../../../services/device/workflows/handleNotificationData';
import { isFor } from '../../../services/device/workflows/waitForAddressee';
import {
  getNativePinFlowEnabled,
  getRegistrationRedesignV1Enabled,
} from '../../../services/flags/store/selectors';
import { recordError } from '../../../services/reporting/errors';
import {
  startTrace,
  stopTrace,
  type TraceHandle,
  TraceNames,
} from '../../../services/reporting/traces';
import { doGenerateKeysAndSyncWithServer } from '../device-key/syncDeviceKey';
import { createProfile } from './createProfile';
import { loginFailureRoutingHandler } from './loginFailureRouting';
import { sessionEnds } from './sessionEnds';
import { trackSignIn } from './trackSignIn';

/** Leads a consumer who has just signed in to the tabs, or back to where the login can be tried again. */
export function* doPostAuth() {
  const trace = startTrace({ name: 'doPostAuth' });
  try {
    // When the session ends first, the race cancels `leadIn` and leaves `arrived` undefined.
    const { arrived } = yield* race({ arrived: call(leadIn, trace), ended: take(sessionEnds) });
    // Compares with `false` on purpose: undefined means that the session ended, and then no error
    // is shown and no login started.
    if (arrived === false) {
      yield* put({ type: launch.POST_AUTH_FAILED, errorMessage: t('launch.postAuthFailed') });
      yield* loginFailureRoutingHandler();
    }
  } finally {
    // Runs on success, on failure and when this saga is itself cancelled, so the trace is always
    // stopped.
    trace.stop();
  }
}

/** False when it failed. */
function* leadIn(trace: TraceHandle): SagaGenerator<boolean> {
  try {
    // The consumer's own flags come only with the preload, and may say otherwise.
    const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
    // Gives back whichever of the two actions came, so the profile's state can be read from it
    // below.
    const preloaded = yield* askBehindSpinner({ type: launch.PRELOAD_REQUEST }, [
      launch.PRELOAD_SUCCESS,
      launch.PRELOAD_FAILURE,
    ]);
    if (preloaded.type === launch.PRELOAD_FAILURE) {
      trace.incrementMetric('post_auth_failed', 1);
      trackSignIn('failure_preload_in_doPostAuth_saga');
      return false;
    }
    // A notification meant for somebody else is dropped here and not shown to this consumer.
    const notification = (yield* isFor(yield* select(getNotificationAddressee)))
      ? yield* select(getlaunchNotification)
      : null;
    yield* checkIdentity();
    // Anything but `true`, a missing field included, counts as an unfinished sign-up.
    if (preloaded.profileConfirmed === true) {
      // Uses the flag as read before the preload, while `goBackToSignUp` reads it afresh.
      yield* showPrompts(isRedesigned);
      yield* openTabs(notification);
    } else {
      yield* goBackToSignUp();
    }
    // Also reached when the consumer left the sign-up: that is an end of the flow, not a failure.
    return true;
  } catch (error) {
    // Errors stop here and become `false`, so the consumer gets back to a login instead of being
    // stuck behind the spinner.
    const text = errorText(error);
    trace.incrementMetric('post_auth_error', 1);
    trackSignIn(`failure_post_auth_error_${text}`);
    recordError(new Error(`POST AUTH ERROR: ${text}`, { cause: error }));
    return false;
  }
}

/** Who has just signed up has been checked there. */
function* checkIdentity() {
  if ((yield* select(getLastWorkflow)) === 'POST_REGISTER') {
    // Cleared so that the check is skipped only this once; the next sign-in asks for it again.
    yield* put({ type: idCheck.CLEAR_LAST_ID_CHECK_WORKFLOW });
    return;
  }
  yield* ask(idCheck.startIdCheckWorkflow('POST_LOGIN'), [idCheck.FINISH_ID_CHECK_WORKFLOW]);
}

/** By the flag as it stands now, as the sign-up's own workflows will read it. */
function* goBackToSignUp() {
  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  // The redesigned sign-up is one container with steps, so the step has to be set before it opens.
  if (isRedesigned) yield* put(registerNextStep(3));
  NavigationService.navigate(isRedesigned ? 'registrationContainer' : 'registerName');
  // Keeps the flow waiting until the sign-up is done or left.
  yield* createProfile();
}

/**
 * The order counts: first the tabs, then whatever opens over them, then the requests that nobody
 * waits for, and last the device key.
 */
function* openTabs(notification: NotificationData | null) {
  NavigationService.dispatch(resetToTabRoot());
  // From here on the store says that the tabs are open, so links need not wait for the rest.
  yield* put({ type: launch.TABS_OPENED });
  if (notification) yield* replay(notification);
  yield* request(LIST_PROMO_EVENTS_REQUEST, 'PROMO EVENTS QUERY FAILED');
  yield* request(FETCH_SUBSCRIPTION_STATUS_REQUEST, 'SUBSCRIPTION STATUS FAILED');
  // This can take over 30 seconds when the service keeps failing, and POST_AUTH_FINISHED waits for
  // it. It does not throw for a failed post, so the flow still comes to its end.
  if (yield* select(getNativePinFlowEnabled)) yield* doGenerateKeysAndSyncWithServer();
  yield* put({ type: launch.POST_AUTH_FINISHED });
  stopTrace(TraceNames.APP_LOADING);
  trackSignIn('success');
}

/** The notification that opened the app. One that can't be followed leaves the consumer on the tabs. */
function* replay(notification: NotificationData) {
  try {
    yield* call(handleNotificationData, notification);
  } catch (error) {
    recordError(error);
    // Takes the notification out of the state, so a later sign-in does not stumble over it again.
    yield* put(launch.clearLaunchNotification());
  }
}

/**
 * Sends the action without waiting for its answer. The catch therefore only sees errors thrown
 * during the dispatch itself, and turns them into a non-critical failure, so the next steps still
 * run.
 */
function* request(type: string, failure: string) {
  try {
    yield* put({ type });
  } catch (error) {
    const errorMessage = `${failure} ${errorText(error)}`;
    yield* put({ type: launch.PRELOAD_NON_CRITICAL_FAILED, errorMessage });
  }
}
