export const getCurrentFirebaseToken = ({ device }: StoreState) => device.firebaseNotificationToken;
export const getDeviceConnection = ({ device }: StoreState) => device.connection;
export const getIsDeviceContactlessCompatible = ({ device }: StoreState) =>
  Boolean(device.isDeviceContactlessCompatible);
export const getIsAndroidDeviceContactlessEnabled = ({ device }: StoreState) =>
  Boolean(device.isAndroidDeviceContactlessEnabled);
export const getIsSplashScreenEnabled = ({ device }: StoreState) => device.splashScreenEnabled;
export const getThreatmetrixSessionId = ({ device }: StoreState) => device.threatmetrixSessionId;
export const getSeonDeviceInfo = ({ device }: StoreState) => device.seonDeviceInfo;
