/**
 * Names the actions by which the app asks for analytics or learns how such work ended, and builds
 * those that carry an event. A builder only returns a plain record: nothing is sent until it is
 * dispatched and a workflow acts on its type. The payload is called `eventProperties` in one kind
 * of action and `properties` in the other, so a watcher must read the field that belongs to its
 * type.
 */
type Properties = Readonly<Record<string, unknown>>;

// For code that only dispatches: the analytics workflows send what these actions carry.

export const POST_ANALYTICS_EVENT = 'POST_ANALYTICS_EVENT';
export const LOG_TOLVENAR_CARD_EVENT = 'LOG_TOLVENAR_CARD_EVENT';
export const PRELOAD_PROFILE_ANALYTICS = 'PRELOAD_PROFILE_ANALYTICS';
export const PRELOAD_USER_REGISTRATION_ANALYTICS = 'PRELOAD_USER_REGISTRATION_ANALYTICS';
export const TEALIUM_COMPLETE_REGISTRATION = 'TEALIUM_COMPLETE_REGISTRATION';
export const POST_AUTH_USER_LOGIN_ANALYTICS = 'POST_AUTH_USER_LOGIN_ANALYTICS';
export const PROFILE_ANALYTICS_SUCCESS = 'PROFILE_ANALYTICS_SUCCESS';
export const PROFILE_ANALYTICS_FAILURE = 'PROFILE_ANALYTICS_FAILURE';
export const RECORD_USER_REGISTRATION_ANALYTICS_SUCCESS =
  'RECORD_USER_REGISTRATION_ANALYTICS_SUCCESS';
export const RECORD_USER_REGISTRATION_ANALYTICS_FAILURE =
  'RECORD_USER_REGISTRATION_ANALYTICS_FAILURE';
export const USER_LOGIN_SUCCESS = 'USER_LOGIN_SUCCESS';
export const USER_LOGIN_FAILURE = 'USER_LOGIN_FAILURE';
export const USER_FEATURE_FLAG_SUCCESS = 'USER_FEATURE_FLAG_SUCCESS';
export const USER_FEATURE_FLAG_FAILURE = 'USER_FEATURE_FLAG_FAILURE';

export const postAnalyticsEvent = (eventName: string, eventProperties: Properties = {}) =>
  ({ type: POST_ANALYTICS_EVENT, eventName, eventProperties }) as const;

/**
 * A press on 'orders' gives the event 'Bottom Navigation Tab Click' with { tabName: 'orders' }.
 */
export const postBottomTabPressedEvent = (tabName: string) =>
  postAnalyticsEvent('Bottom Navigation Tab Click', { tabName });

/** Sent only while the flags of the in-store card ask for events. */
export const logCardAmplitudeEvent = (eventName: string, properties: Properties = {}) =>
  ({ type: LOG_TOLVENAR_CARD_EVENT, eventName, properties }) as const;
