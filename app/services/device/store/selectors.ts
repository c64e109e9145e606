/**
 * Reads single fields of the `device` slice, as they were stored, for workflows and requests. A
 * value not yet told can therefore come back undefined, null or empty, depending on the field.
 */
export const getCurrentFirebaseToken = ({ device }: StoreState) => device.firebaseNotificationToken;
export const getDeviceConnection = ({ device }: StoreState) => device.connection;
export const getIsOffline = ({ device }: StoreState) => device.isOffline;
/**
 * Turns an answer that is still missing into false, so callers get a plain boolean.
 */
export const getIsDeviceContactlessCompatible = ({ device }: StoreState) =>
  Boolean(device.isDeviceContactlessCompatible);
export const getIsAndroidDeviceContactlessEnabled = ({ device }: StoreState) =>
  Boolean(device.isAndroidDeviceContactlessEnabled);
export const getIsSplashScreenEnabled = ({ device }: StoreState) => device.splashScreenEnabled;
export const getThreatmetrixSessionId = ({ device }: StoreState) => device.threatmetrixSessionId;
export const getSeonDeviceInfo = ({ device }: StoreState) => device.seonDeviceInfo;
/** For the header of a call, which goes out empty while the call's flag is off. */
export const getSeonDeviceInfoIf = (isOn: (state: StoreState) => unknown) => (state: StoreState) =>
  isOn(state) ? getSeonDeviceInfo(state) : '';
