import { Dimensions, PixelRatio, Platform } from 'react-native';
import { getDeviceId, hasDynamicIsland, hasNotch } from 'react-native-device-info';
import { initialWindowMetrics } from 'react-native-safe-area-context';

export interface DeviceFacts {
  platform: 'ios' | 'android';
  /** On Android the API level. */
  version: number;
  model: string;
  width: number;
  height: number;
  pixelRatio: number;
  hasNotch: boolean;
  /** What the phone itself covers of the window. `top` is the height of the status bar. */
  insets: { top: number; right: number; bottom: number; left: number };
}

// Up to version 14, Android's dimensions leave out the navigation bar, behind which the app draws.
const area = initialWindowMetrics?.frame ?? Dimensions.get('window');

/** What stays the same while the app runs. */
export const device: DeviceFacts = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  version: Number.parseInt(String(Platform.Version), 10),
  model: getDeviceId(),
  width: area.width,
  height: area.height,
  pixelRatio: PixelRatio.get(),
  hasNotch: hasNotch() || hasDynamicIsland(),
  insets: initialWindowMetrics?.insets ?? { top: 0, right: 0, bottom: 0, left: 0 },
};
