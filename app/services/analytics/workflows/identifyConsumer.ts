/*
 * Passes the identity of the loaded consumer on to product analytics, attribution, the tracker,
 * the help centre and error reporting. The synchronous calls come first, in introduce; the saga
 * then waits for error reporting and the push check before it sets the people properties. A
 * missing required field throws in present, and the one catch turns it into
 * PROFILE_ANALYTICS_FAILURE.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { settings } from '../../../base/settings';
import { guarded } from '../../../base/workflows/guarded';
import { untilSignOut } from '../../../base/workflows/untilSignOut';
import { getTouchIDEnabledForUser } from '../../../login/store/selectors';
import { setAttributionMetadata } from '../../../platform/attribution';
import { errorText } from '../../../platform/errorText';
import { isRegisteredForRemoteMessages } from '../../../platform/pushMessaging';
import { getConsumer, getCountryCode, getNames } from '../../../profile/store/consumerSelectors';
import { dateUtils } from '../../../ui/format/dateUtils';
import { getIsDeviceContactlessCompatible } from '../../device/store/selectors';
import { getRadarIntegrationEnabled } from '../../flags/store/selectors';
import { HelpCenterNative } from '../../helpdesk/HelpCenterNative';
import { identifyDeviceForErrors, identifyUserForErrors } from '../../reporting/errors';
import { EventTracker } from '../EventTracker';
import {
  PRELOAD_PROFILE_ANALYTICS,
  PROFILE_ANALYTICS_FAILURE,
  PROFILE_ANALYTICS_SUCCESS,
} from '../events';
import { ProductAnalytics } from '../ProductAnalytics';

interface PreloadAction {
  type: typeof PRELOAD_PROFILE_ANALYTICS;
  /** The consumer has just signed up in the app. */
  onRegister?: boolean;
}

/** Tells every service who the consumer is, once the consumer is loaded. */
export const preloadProfileAnalyticsSetup = guarded(
  takeLatest,
  PRELOAD_PROFILE_ANALYTICS,
  untilSignOut(function* identifyConsumer({ onRegister }: PreloadAction) {
    try {
      // Consumer, country and traits are read from this one snapshot, so they belong together even
      // if the store changes while a call below is waiting.
      const state: StoreState = yield* select();
      const { id, email } = introduce(state);
      yield* call(identifyUserForErrors, email, id);
      yield* call(identifyDeviceForErrors);
      const profile = {
        ...traitsOf(state),
        pushEnabled: yield* call(isRegisteredForRemoteMessages),
        registeredOnMobile: onRegister === true,
      };
      // A failure in any step above keeps these properties from being set.
      EventTracker.setPeopleProperties(profile);
      yield* put({ type: PROFILE_ANALYTICS_SUCCESS, profile });
    } catch (error) {
      const errorMessage = `PROFILE ANALYTICS FAILED ${errorText(error)}`;
      yield* put({ type: PROFILE_ANALYTICS_FAILURE, errorMessage });
    }
  }),
);

/**
 * The order decides who is told when data is missing. Id and country are checked before the first
 * service hears anything, but name and email only after three calls, so a consumer without an
 * email is known to product analytics, attribution and the tracker and not to the help centre.
 */
function introduce(state: StoreState) {
  const consumer = getConsumer(state);
  const id = present('user.id', consumer.id);
  const countryCode = present('countryCode', getCountryCode(state));
  ProductAnalytics.setUserId(id);
  setAttributionMetadata('$amplitude_user_id', id);
  EventTracker.identifyUser({ userId: id, shouldSetForRadar: getRadarIntegrationEnabled(state) });

  // Checked for presence only; the names passed on come from getNames.
  present('profile', consumer.profile?.name);
  const email = present('email', consumer.email);
  const { givenNames, surname } = getNames(state);
  // Outside the US the country is part of the identity: id 42 in AU becomes 42-country-AU, while
  // in the US it stays 42.
  HelpCenterNative.setIdentity(
    countryCode === 'US' ? id : `${id}-country-${countryCode}`,
    settings.zendesk,
    { customerEmail: email, customerName: `${givenNames} ${surname}` },
  );
  return { id, email };
}

/**
 * Any falsy value counts as missing, an empty string as much as null.
 */
function present<T>(name: string, value: T): NonNullable<T> {
  if (!value) throw new Error(`${name} is ${value}`);
  return value;
}

/** Neither name nor address nor full birth date: these go to services that need none of them. */
const traitsOf = (state: StoreState) => ({
  dobYear: dateUtils.formatAs(getConsumer(state).profile?.dob, 'YYYY'),
  touchIDEnabled: getTouchIDEnabledForUser(state),
  countryCode: getCountryCode(state),
  isDeviceContactlessCompatible: getIsDeviceContactlessCompatible(state),
});
