import { PRODUCTION_BUNDLE_IDS_ANDROID } from '../../base/constants/applications';
import { deviceFacts } from '../../platform/deviceFacts';

export const PRODUCTION_BUNDLE_ID = PRODUCTION_BUNDLE_IDS_ANDROID[0];

/** The id by which the service knows this phone. The doubling is old: stored sessions rely on it. */
export const getUniqueId = () => deviceFacts.uniqueId().repeat(2);
export const getBuildNumber = () => String(deviceFacts.versionCode());
export const getVersion = () => deviceFacts.versionName();
export const getBundleId = () => deviceFacts.bundleId();
/** Keeps the keychain entries of test builds apart from the ones of the main build. */
export const getBundlePrefixForKeychain = () =>
  getBundleId() === PRODUCTION_BUNDLE_ID ? '' : getBundleId();
export const getDeviceModel = () => deviceFacts.model();
export const getDeviceBrand = () => deviceFacts.brand();
/** One language, written as in "fr-CA". */
export const getDeviceLanguages = () => [deviceFacts.locale().replace('_', '-')];

export const getIdfaFromDevice = () => deviceFacts.advertisingId();
/** Android only. */
export const getIsDeviceRooted = () => deviceFacts.isDeviceRooted();
export const getIsDeviceContactlessCompatible = () => deviceFacts.isDeviceContactlessCompatible();
/** Android only. */
export const getIsDeviceContactlessEnabled = () => deviceFacts.isDeviceContactlessEnabled();
/** Android only. */
export const getIsGooglePayInstalledOnDevice = () => deviceFacts.isGooglePayInstalled();
