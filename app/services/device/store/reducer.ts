/*
 * Keeps what is known of the phone under `device` in the store. Workflows dispatch what they
 * learn, the reducer copies the state with the changed fields, and selectors read it back.
 * Connection reports are translated once, here, so the stored record can be passed on to requests
 * as it is.
 */
import type { Action } from 'redux';
import type { NetworkState } from '../../../platform/network';
import * as device from './actions';

/** As the request headers write it: what is not known is the empty text. */
export interface DeviceConnection {
  /** Offline is the empty text too, not false. */
  isConnected?: true | '';
  type?: string;
  /**
   * The texts 'true' and 'false', or empty when not reported. As 'false' is truthy, compare the
   * text.
   */
  isConnectionExpensive?: string;
  ssid?: string;
  ipAddress?: string;
  carrier?: string;
  /**
   * The cellular generation, such as '4g', or else a number such as 88.
   */
  strength?: string | number;
}

interface DeviceState extends device.DeviceContactless {
  /** Push-messaging token of this installation. */
  firebaseNotificationToken?: string | null;
  connection: DeviceConnection;
  /** The phone itself says that it has no connection. Before it has said anything nobody knows. */
  isOffline: boolean;
  threatmetrixSessionId: string;
  seonDeviceInfo: string;
  isGooglePayEnabled: boolean;
  splashScreenEnabled: boolean;
  logReduxToCrashReporter: boolean;
}

/**
 * Merges the slice into the global `StoreState`, which selectors can then name without an import.
 */
declare global {
  interface StoreState {
    device: DeviceState;
  }
}

/**
 * The contactless fields are absent and so read as undefined until the phone tells. `connection`
 * starts without any keys, whereas after the first report each one is filled, if only with the
 * empty text.
 */
export const initialState: DeviceState = {
  firebaseNotificationToken: undefined,
  connection: {},
  isOffline: false,
  threatmetrixSessionId: '',
  seonDeviceInfo: '',
  isGooglePayEnabled: false,
  splashScreenEnabled: true,
  logReduxToCrashReporter: false,
};

/**
 * Lists the creators whose actions change this state. A new case in the switch needs its creator
 * here, or it won't type-check.
 */
type DeviceAction = ReturnType<
  | typeof device.firebaseNotificationTokenRetrieved
  | typeof device.connectionStatusChange
  | typeof device.threatmetrixSessionIdReceived
  | typeof device.seonDeviceInfoReceived
  | typeof device.updateGooglePayStatus
  | typeof device.updateDeviceContactless
  | typeof device.setSplashScreen
  | typeof device.logReduxToCrashReporterChanged
>;

export function deviceReducer(state: DeviceState = initialState, anyAction: Action): DeviceState {
  // Any action of the app arrives here. The cast serves only the narrowing; at run time the
  // default branch catches the others.
  const action = anyAction as DeviceAction;
  switch (action.type) {
    case device.FIREBASE_NOTIFICATION_TOKEN_RETRIEVED:
      return { ...state, firebaseNotificationToken: action.token };
    // `isOffline` needs a strict false, so a report of null or undefined does not count as
    // offline. The record can't tell these apart, since it writes the empty text for all three.
    case device.CONNECTION_STATUS_CHANGE:
      return {
        ...state,
        connection: connectionRecord(action.state),
        isOffline: action.state.isConnected === false,
      };
    case device.THREATMETRIX_SESSION_ID_RECEIVED:
      return { ...state, threatmetrixSessionId: action.threatmetrixSessionId };
    case device.SEON_DEVICE_INFO_RECEIVED:
      return { ...state, seonDeviceInfo: action.seonDeviceInfo };
    case device.UPDATE_GOOGLE_PAY_STATUS:
      return { ...state, isGooglePayEnabled: action.status };
    case device.UPDATE_DEVICE_CONTACTLESS: {
      const { isDeviceContactlessCompatible, isAndroidDeviceContactlessEnabled } = action;
      // Both are replaced together, so an answer that is now missing erases the old one.
      return { ...state, isDeviceContactlessCompatible, isAndroidDeviceContactlessEnabled };
    }
    case device.SET_SPLASH_SCREEN:
      return { ...state, splashScreenEnabled: action.enabled };
    case device.LOG_REDUX_TO_CRASH_REPORTER_CHANGED:
      return { ...state, logReduxToCrashReporter: action.enabled };
    default:
      return state;
  }
}

/**
 * `??` keeps a false, which becomes 'false'; `||` would have made it empty. The other fields use
 * `||`, so a strength of 0 counts as unknown. Missing details give empty texts throughout.
 */
function connectionRecord({ isConnected, type, details }: NetworkState): DeviceConnection {
  return {
    isConnected: isConnected || '',
    type: type || '',
    isConnectionExpensive: String(details?.isConnectionExpensive ?? ''),
    ssid: details?.ssid || '',
    ipAddress: details?.ipAddress || '',
    carrier: details?.carrier || '',
    strength: details?.cellularGeneration || details?.strength || '',
  };
}
