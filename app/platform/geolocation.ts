import Geolocation from '@react-native-community/geolocation';
import { Platform } from 'react-native';
import { check, PERMISSIONS, type PermissionStatus } from 'react-native-permissions';
import { phoneWillAsk } from './ownQuestion';

/** "UNKNOWN": the consumer can still be asked. */
type LocationPermission = 'GRANTED' | 'DENIED' | 'UNKNOWN' | 'UNAVAILABLE';

interface ReadOptions {
  enableHighAccuracy: boolean;
  /** In milliseconds, as is the age of a position that the phone may still give. */
  timeout: number;
  maximumAge: number;
}

/** Where the phone is. */
export interface GeolocationAdapter {
  /** iPhone: brings the system's question, unless it was answered before. */
  requestAuthorization(): void;
  getPermissionStatus(): Promise<LocationPermission>;
  /** Fails without permission, without a fix, and after the time-out. */
  readPosition(options: ReadOptions): Promise<{ latitude: number; longitude: number }>;
}

const permission =
  Platform.OS === 'ios'
    ? PERMISSIONS.IOS.LOCATION_WHEN_IN_USE
    : PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION;

const statuses: Record<PermissionStatus, LocationPermission> = {
  granted: 'GRANTED',
  limited: 'GRANTED',
  denied: 'UNKNOWN',
  blocked: 'DENIED',
  unavailable: 'UNAVAILABLE',
};

export const geolocation: GeolocationAdapter = {
  requestAuthorization() {
    phoneWillAsk();
    Geolocation.requestAuthorization();
  },
  getPermissionStatus: async () => statuses[await check(permission)],
  readPosition: (options) =>
    new Promise((resolve, reject) =>
      Geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
        reject,
        options,
      ),
    ),
};
