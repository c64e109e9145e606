import { DEFAULT_COUNTRY_CODES_BY_REGION } from '../../base/constants/regions';
import { type CountryCode, type Region, settings } from '../../base/settings';
import type { DeviceConnection } from '../device/store/reducer';

export interface Position {
  latitude: number;
  longitude: number;
}

/** What the request headers tell about the phone; a fact that could not be read is absent. */
interface DeviceInfo {
  batteryLevel?: number;
  isBatteryCharging?: boolean;
  deviceName?: string;
  /** Android only. */
  isAndroidDeviceRooted?: boolean;
}

let connection: DeviceConnection | null = null;
let location: Position | null = null;
let countryCode: CountryCode | null = null;
let region: Region | null = null;
let locale: string | null = null;
let token: { accessToken: string } | null = null;
let deviceInfo: DeviceInfo | null = null;

/**
 * What requests need beyond their own arguments. Workflows write here what they learn.
 * Screens and workflows ask the consumer's selectors for region and country; this is for code without a store.
 */
export const requestContext = {
  getConnection: () => connection,
  setConnection(next: DeviceConnection | null) {
    connection = next;
  },
  getLocation: () => location,
  setLocation(next: Position | null) {
    location = next;
  },
  /** Before any is known, the country of the app's own region. */
  getCountryCode: () => countryCode ?? DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion],
  setCountryCode(next: CountryCode | null) {
    countryCode = next;
  },
  getRegion: () => region,
  setRegion(next: Region | null) {
    region = next;
  },
  getCurrentLocale: () => locale,
  setCurrentLocale(next: string | null) {
    locale = next;
  },
  /** The empty text when there is none. */
  getCurrentAccessToken: () => token?.accessToken ?? '',
  setAuthToken(next: { accessToken: string } | null) {
    token = next;
  },
  getDeviceInfo: () => deviceInfo,
  setDeviceInfo(next: DeviceInfo | null) {
    deviceInfo = next;
  },
};
