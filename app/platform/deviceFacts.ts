/*
 * Gathers facts about the phone from the app's native modules, react-native-device-info, React
 * Native and `device`. Facts at hand come back directly, the others as promises. Nothing is kept
 * here: each call asks its source again.
 */
import { I18nManager, Platform, Settings } from 'react-native';
import DeviceInfo from 'react-native-device-info';
import { device } from './device';
import { nativeModule, neededModule } from './nativeModule';

/** Facts for the service. Those that the phone looks up are pending, and may fail. For drawing there is `device`. */
export interface PhoneFacts {
  /** Of this installation. */
  uniqueId(): string;
  versionName(): string;
  versionCode(): number;
  bundleId(): string;
  brand(): string;
  /**
   * The system's id for the model, such as "iPhone7,2", not the name it is sold under.
   */
  model(): string;
  /** On Android the API level. */
  systemVersion(): string;
  /** As the system writes it: "fr_CA". */
  locale(): string;
  deviceName(): Promise<string>;
  /** From 0 to 1. */
  batteryLevel(): Promise<number>;
  isBatteryCharging(): Promise<boolean>;
  isDeviceRooted(): Promise<boolean>;
  isDeviceContactlessCompatible(): Promise<boolean>;
  isDeviceContactlessEnabled(): Promise<boolean>;
  isGooglePayInstalled(): Promise<boolean>;
  advertisingId(): Promise<string>;
}

/**
 * The first three are plain values that the module holds; the rest are calls that the phone has to
 * answer.
 */
interface Host {
  uniqueId: string;
  versionName: string;
  versionCode: number;
  isDeviceRooted(): Promise<boolean>;
  isDeviceContactlessCompatible(): Promise<boolean>;
  isDeviceContactlessEnabled(): Promise<boolean>;
  isGooglePayInstalledOnDevice(): Promise<boolean>;
}
const host = neededModule<Host>('DeviceInfoHelper');
/**
 * The advertising id comes from a native module of its own, apart from the other facts.
 */
const advertising = nativeModule<{ getAdvertisingId(): Promise<string> }>('AdvertisingIdHelper');

export const deviceFacts: PhoneFacts = {
  uniqueId: () => host.uniqueId,
  versionName: () => host.versionName,
  versionCode: () => host.versionCode,
  bundleId: () => DeviceInfo.getBundleId(),
  brand: () => DeviceInfo.getBrand(),
  // Read from `device`, so that the service and the drawing code see the same model.
  model: () => device.model,
  // `Platform.Version` is a number on Android and a text on iOS; this makes both a text.
  systemVersion: () => String(Platform.Version),
  // React Native may name no locale; then the `AppleLocale` setting is read, which only iPhones
  // have.
  locale: () => I18nManager.getConstants().localeIdentifier ?? Settings.get('AppleLocale'),
  deviceName: () => DeviceInfo.getDeviceName(),
  batteryLevel: () => DeviceInfo.getBatteryLevel(),
  isBatteryCharging: () => DeviceInfo.isBatteryCharging(),
  isDeviceRooted: () => host.isDeviceRooted(),
  isDeviceContactlessCompatible: () => host.isDeviceContactlessCompatible(),
  isDeviceContactlessEnabled: () => host.isDeviceContactlessEnabled(),
  isGooglePayInstalled: () => host.isGooglePayInstalledOnDevice(),
  advertisingId: () => advertising.getAdvertisingId(),
};
