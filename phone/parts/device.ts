import { cell } from '../cell';

export interface Device {
  name: string;
  platform: 'ios' | 'android';
  /** Version of the system; on Android the API level. */
  version: number;
  model: string;
  brand: string;
  width: number;
  height: number;
  pixelRatio: number;
  hasNotch: boolean;
  insets: { top: number; right: number; bottom: number; left: number };
}

const iPhone = { platform: 'ios', version: 18, brand: 'Apple' } as const;
const android = { platform: 'android', version: 35, brand: 'Plainphone', hasNotch: false } as const;
const insets = (top: number, bottom: number) => ({ top, right: 0, bottom, left: 0 });

export const devices = {
  iphone: {
    ...iPhone,
    name: 'iPhone with notch',
    model: 'iPhone14,7',
    width: 390,
    height: 844,
    pixelRatio: 3,
    hasNotch: true,
    insets: insets(47, 34),
  },
  iphoneLarge: {
    ...iPhone,
    name: 'iPhone with notch, large',
    model: 'iPhone14,8',
    width: 428,
    height: 926,
    pixelRatio: 3,
    hasNotch: true,
    insets: insets(47, 34),
  },
  iphoneButton: {
    ...iPhone,
    name: 'iPhone with home button',
    model: 'iPhone14,6',
    width: 375,
    height: 667,
    pixelRatio: 2,
    hasNotch: false,
    insets: insets(20, 0),
  },
  iphoneSmall: {
    ...iPhone,
    name: 'iPhone with home button, small',
    model: 'iPhone8,4',
    width: 320,
    height: 568,
    pixelRatio: 2,
    hasNotch: false,
    insets: insets(20, 0),
  },
  ipad: {
    ...iPhone,
    name: 'iPad',
    model: 'iPad7,11',
    width: 768,
    height: 1024,
    pixelRatio: 2,
    hasNotch: false,
    insets: insets(20, 0),
  },
  android: {
    ...android,
    name: 'Android',
    model: 'Plain 7',
    width: 412,
    height: 915,
    pixelRatio: 2.625,
    insets: insets(24, 0),
  },
  androidSmall: {
    ...android,
    name: 'Android, small, density 1.5',
    model: 'Plain 2',
    version: 26,
    width: 360,
    height: 640,
    pixelRatio: 1.5,
    insets: insets(24, 0),
  },
  androidOld: {
    ...android,
    name: 'Android, small, density 1',
    model: 'Plain 1',
    version: 24,
    width: 320,
    height: 533,
    pixelRatio: 1,
    insets: insets(24, 0),
  },
} satisfies Record<string, Device>;

export type DeviceName = keyof typeof devices;

/** What an Android draws over the lower edge of its apps, and how high that is. */
const navigationBars = { gestures: 24, buttons: 48 };
export type Navigation = keyof typeof navigationBars;
export const navigations = Object.keys(navigationBars) as Navigation[];
/** How its owner moves about on an Android. */
export const navigation = cell<Navigation>('buttons', 'device.navigation');

export const textSizes = ['1', '1.3', '2'] as const;
export type TextSize = (typeof textSizes)[number];
/** How many times as large its owner wants all texts. */
export const textSize = cell<TextSize>('1', 'device.textSize');

/** Which phone it is. The app learns of another one when it starts again. */
export const chosen = cell<DeviceName>('iphone', 'device.chosen');
/** Languages of the phone, the preferred one first, as the system writes them. */
export const languages = cell<readonly string[]>(['en_AU'], 'device.languages');

export function device(): Device {
  const phone: Device = devices[chosen.get()];
  if (phone.platform === 'ios') return phone;
  return { ...phone, insets: { ...phone.insets, bottom: navigationBars[navigation.get()] } };
}
