/*
 * Passes each call on to the analytics services that need it. An event goes to app analytics and
 * to the native helper, a screen also leaves a breadcrumb for the error reporter, and the id of a
 * consumer may reach the location service too. The ready-made events are built by `trackNamed` and
 * come back to `trackEvent`, so they take the same path as an event named by the caller. No state
 * is kept here.
 */
import { appAnalytics } from '../../platform/appAnalytics';
import { errorReporter } from '../../platform/errorReporter';
import { nativeAnalyticsHelper } from '../../platform/eventTracker';
import { locationService } from '../../platform/locationService';
import { socialEvents } from '../../platform/socialEvents';

type Properties = Readonly<Record<string, unknown>>;

/** By route. Two of them differ from the tracker's own events for the same screens; both spellings are in use. */
const REGISTRATION_SCREEN_EVENTS: Readonly<Record<string, string>> = {
  register: 'screen_view_reg_create',
  verify: 'screen_view_reg_enter_sms',
  registerName: 'screen_view_your_details',
  registerAddressSearch: 'screen_view_address',
  termsModal: 'screen_view_reg_terms',
};

/**
 * `EventTracker` is looked up when the returned function runs, not when it is built, so the object
 * below can use this helper while it is still being put together.
 */
const trackNamed = (name: string) => (properties?: Properties) =>
  EventTracker.trackEvent(name, properties);

/** Events named by lower-case words, such as "pre_approval_created". Product analytics has a sender of its own. */
export const EventTracker = {
  init: () => appAnalytics.setCollectionEnabled(true),

  trackEvent(name: string, properties: Properties = {}) {
    appAnalytics.logEvent(name, properties);
    nativeAnalyticsHelper.trackEvent(name, properties);
  },

  setPeopleProperties(properties: Properties) {
    nativeAnalyticsHelper.setUserAttributes(properties);
    // App analytics takes one property at a time and as text, while the native helper gets the
    // whole record with its values unchanged.
    for (const [name, value] of Object.entries(properties)) {
      appAnalytics.setUserProperty(name, propertyText(value));
    }
  },

  identifyUser({ userId, shouldSetForRadar }: { userId: string; shouldSetForRadar?: boolean }) {
    nativeAnalyticsHelper.setUserId(userId);
    appAnalytics.setUserId(userId);
    // Without the flag the location service is not told the id, yet `logoutUser` clears it there
    // in either case.
    if (shouldSetForRadar) locationService.setUserId(userId);
  },

  trackScreen(screen: string) {
    errorReporter.addBreadcrumb({ category: 'navigation', message: `Screen: ${screen}` });
    appAnalytics.setCurrentScreen(screen, screen);
    nativeAnalyticsHelper.advanceTo(screen, {});
    // A route that is not in the table gives undefined and no further event: 'registerName' adds
    // 'screen_view_your_details', 'orders' adds nothing.
    const event = REGISTRATION_SCREEN_EVENTS[screen];
    if (event) appAnalytics.logEvent(event, {});
  },

  /** Later events belong to nobody. */
  logoutUser() {
    nativeAnalyticsHelper.setUserId(null);
    appAnalytics.setUserId(null);
    locationService.setUserId(null);
  },

  fbEventCompleteRegistration: () => socialEvents.logEvent('fb_mobile_complete_registration'),
  setDeviceId: (id: string) => nativeAnalyticsHelper.setDeviceId(id),

  preApprovalStarted: trackNamed('pre_approval_started'),
  preApprovalCreated: trackNamed('pre_approval_created'),
  preApprovalCreatedPostIdCheck: trackNamed('pre_approval_created_post_id_check'),
  preApprovalCancelled: trackNamed('pre_approval_cancelled'),
  preApprovalRedeemed: trackNamed('pre_approval_redeemed'),
  tutorialOpened: trackNamed('hiw_opened'),
  tutorialClosePressed: trackNamed('hiw_close_pressed'),
  tutorialEndReached: trackNamed('hiw_end_reached'),
  registrationScreenCreate: trackNamed('screen_view_reg_create'),
  registrationScreenEnterSms: trackNamed('screen_view_reg_enter_sms'),
  registrationScreenYourDetails: trackNamed('screen_view_reg_your_details'),
  registrationScreenAddress: trackNamed('screen_view_reg_address'),
  registrationScreenTerms: trackNamed('screen_view_reg_terms'),
};

/**
 * Null and undefined become an empty text, false becomes 'false' and { a: 1 } becomes '{"a":1}'.
 * The check of `value` keeps null, which is an 'object' too, from being written as 'null'.
 */
const propertyText = (value: unknown) =>
  typeof value === 'object' && value ? JSON.stringify(value) : String(value ?? '');
