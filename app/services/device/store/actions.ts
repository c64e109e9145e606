/*
 * Defines the actions by which the phone's news reaches the store and the workflows. The creators
 * neither check nor convert what they are given. `as const` keeps each `type` a literal, from
 * which the reducer builds its union and narrows in its switch. The actions for entering the
 * foreground and for an opened notification leave the device state alone and wake workflows
 * instead.
 */
import type { NetworkState } from '../../../platform/network';

export const APP_DID_ENTER_FOREGROUND = 'device/APP_DID_ENTER_FOREGROUND';
export const APP_DID_ENTER_BACKGROUND = 'device/APP_DID_ENTER_BACKGROUND';
export const APP_STATE_CHANGE_FINISHED = 'device/APP_STATE_CHANGE_FINISHED';
export const LOG_REDUX_TO_CRASH_REPORTER_CHANGED = 'device/LOG_REDUX_TO_CRASH_REPORTER_CHANGED';
export const FIREBASE_NOTIFICATION_TOKEN_RETRIEVED = 'device/FIREBASE_NOTIFICATION_TOKEN_RETRIEVED';
export const THREATMETRIX_SESSION_ID_RECEIVED = 'device/THREATMETRIX_SESSION_ID_RECEIVED';
export const SEON_DEVICE_INFO_RECEIVED = 'device/SEON_DEVICE_INFO_RECEIVED';
export const UPDATE_GOOGLE_PAY_STATUS = 'device/UPDATE_GOOGLE_PAY_STATUS';
export const CONNECTION_STATUS_CHANGE = 'device/CONNECTION_STATUS_CHANGE';
export const UPDATE_DEVICE_CONTACTLESS = 'device/UPDATE_DEVICE_CONTACTLESS';
export const OPEN_WITH_NOTIFICATION = 'device/OPEN_WITH_NOTIFICATION';
export const SET_SPLASH_SCREEN = 'device/SET_SPLASH_SCREEN';

/** The data record of a push message. */
export interface NotificationData {
  /**
   * Matched against the types that features act on. A message without a type, or with another one,
   * only clears the launch notification.
   */
  type?: string;
  /** JSON. */
  payload?: string;
  [field: string]: unknown;
}

/**
 * Undefined means that the phone did not tell, which is not the same as false, though the
 * selectors read both as false.
 */
export interface DeviceContactless {
  isDeviceContactlessCompatible?: boolean;
  /** Android only. */
  isAndroidDeviceContactlessEnabled?: boolean;
}

export const appDidEnterForeground = () => ({ type: APP_DID_ENTER_FOREGROUND }) as const;
export const appDidEnterBackground = () => ({ type: APP_DID_ENTER_BACKGROUND }) as const;
export const appStateChangeFinished = () => ({ type: APP_STATE_CHANGE_FINISHED }) as const;

export const logReduxToCrashReporterChanged = (enabled: boolean) =>
  ({ type: LOG_REDUX_TO_CRASH_REPORTER_CHANGED, enabled }) as const;

/**
 * Null stands for a failed request and undefined for one that took too long. Both are falsy, so
 * the next run of `getNotificationToken` asks the phone again.
 */
export const firebaseNotificationTokenRetrieved = (token?: string | null) =>
  ({ type: FIREBASE_NOTIFICATION_TOKEN_RETRIEVED, token }) as const;

export const threatmetrixSessionIdReceived = (threatmetrixSessionId: string) =>
  ({ type: THREATMETRIX_SESSION_ID_RECEIVED, threatmetrixSessionId }) as const;

export const seonDeviceInfoReceived = (seonDeviceInfo: string) =>
  ({ type: SEON_DEVICE_INFO_RECEIVED, seonDeviceInfo }) as const;

export const updateGooglePayStatus = (status: boolean) =>
  ({ type: UPDATE_GOOGLE_PAY_STATUS, status }) as const;

/**
 * Carries the phone's report unchanged; the reducer turns it into header texts.
 */
export const connectionStatusChange = (state: NetworkState) =>
  ({ type: CONNECTION_STATUS_CHANGE, state }) as const;

/**
 * Both keys are written even if the caller gives one, so the one left out overwrites its stored
 * value with undefined.
 */
export const updateDeviceContactless = ({
  isDeviceContactlessCompatible,
  isAndroidDeviceContactlessEnabled,
}: DeviceContactless) =>
  ({
    type: UPDATE_DEVICE_CONTACTLESS,
    isDeviceContactlessCompatible,
    isAndroidDeviceContactlessEnabled,
  }) as const;

/**
 * The message stays nested because it has a `type` of its own, which would clash with the
 * action's.
 */
export const openWithNotification = (notificationData: NotificationData) =>
  ({ type: OPEN_WITH_NOTIFICATION, notificationData }) as const;

/** Whether the iPhone's privacy cover may show: not while a system prompt lies over the app. */
export const setSplashScreen = (enabled: boolean) =>
  ({ type: SET_SPLASH_SCREEN, enabled }) as const;
