import { cell } from '../cell';

export const facts = cell(
  {
    /** Of this installation. */
    uniqueId: '5f0c1a7e93b24d68',
    versionName: '12.4.0',
    versionCode: 1240,
    bundleId: 'com.example.tolvenar',
    deviceName: 'Kim’s phone',
    batteryLevel: 0.82,
    isBatteryCharging: false,
    isDeviceRooted: false,
    isDeviceContactlessCompatible: true,
    isDeviceContactlessEnabled: true,
    isGooglePayInstalled: true,
    /** The empty text: the consumer does not want to be followed. */
    advertisingId: '3f1d9c52-7a44-4b0e-9c1b-2d6a5e8f7b10',
  },
  'deviceFacts.facts',
);

export type Facts = ReturnType<typeof facts.get>;

/** Facts that the phone fails to tell. */
export const failing = cell<readonly (keyof Facts)[]>([], 'deviceFacts.failing');
