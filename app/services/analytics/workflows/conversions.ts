/*
 * Reports sign-ups and logins to the advertising service and puts the outcome back into the store
 * as an action. Both sagas hand their own ping and event name to report, which looks up the
 * country's code, pings, tells the tracker and returns the code. An error thrown on the way
 * becomes a metric and a failure action.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../../base/workflows/guarded';
import { errorText } from '../../../platform/errorText';
import { getCountryCode } from '../../../profile/store/consumerSelectors';
import * as api from '../../api/conversions';
import { getIdfaFromDevice } from '../../device/deviceFacts';
import { EventTracker } from '../EventTracker';
import * as events from '../events';
import { metricEvent, trackerEvent } from './funnelEvents';

// The advertising service learns of sign-ups and logins in the countries that it has a code for.

export const preloadUserRegistrationSetup = guarded(
  takeLatest,
  events.PRELOAD_USER_REGISTRATION_ANALYTICS,
  function* reportSignUp() {
    try {
      EventTracker.fbEventCompleteRegistration();
      // A country without a code gets no ping, yet the success action still goes out with an
      // undefined code; only a throw leads to the failure action.
      const floodlightCountryCode = yield* report(api.floodlightAppSignUp, 'gtag_signup_success');
      yield* put({
        type: events.RECORD_USER_REGISTRATION_ANALYTICS_SUCCESS,
        floodlightCountryCode,
      });
    } catch (error) {
      const text = errorText(error);
      yield* metricEvent('metric_launch_saga', `floodlight_app_install_${text}`);
      yield* put({
        type: events.RECORD_USER_REGISTRATION_ANALYTICS_FAILURE,
        errorMessage: `FLOODLIGHT PRELOAD FAILED ${text}`,
      });
    }
  },
);

export const postAuthUserLoginAnalytics = guarded(
  takeLatest,
  events.POST_AUTH_USER_LOGIN_ANALYTICS,
  function* reportLogin() {
    try {
      const floodlightCountryCode = yield* report(api.floodlightAppLogin, 'gtag_login_success');
      // Unlike at sign-up, a country without a code ends as a failure here. Nothing was thrown, so
      // the metric in the catch is not sent.
      yield* put(
        floodlightCountryCode
          ? { type: events.USER_LOGIN_SUCCESS, floodlightCountryCode }
          : { type: events.USER_LOGIN_FAILURE, errorMessage: 'floodlight failed' },
      );
    } catch (error) {
      const text = errorText(error);
      yield* metricEvent('metric_launch_saga', `floodlight_app_login_${text}`);
      yield* put({
        type: events.USER_LOGIN_FAILURE,
        errorMessage: `POST AUTH FLOODLIGHT FAILED ${text}`,
      });
    }
  },
);

/** Gives the country's code, and nothing where there is none. */
function* report(ping: typeof api.floodlightAppLogin, eventName: string) {
  const countryCode = yield* select(getCountryCode);
  const floodlightCountryCode = api.floodlightAppSignUpCountryCode[countryCode];
  if (floodlightCountryCode) {
    const advertisingId = yield* call(getIdfaFromDevice);
    yield* call(ping, countryCode, advertisingId);
    // A ping that throws skips this event, and the caller's catch takes over.
    yield* trackerEvent(eventName);
  }
  return floodlightCountryCode;
}
