import { Dimensions, PixelRatio, Platform } from 'react-native';
import { getDeviceId } from 'react-native-device-info';
import { initialWindowMetrics } from 'react-native-safe-area-context';

export interface DeviceFacts {
  platform: 'ios' | 'android';
  /** On Android the API level. */
  version: number;
  model: string;
  width: number;
  height: number;
  pixelRatio: number;
  /** An iPhone without a home button: it knows its owner by the face. */
  hasNotch: boolean;
  /** What the phone itself covers of the window, as far as it has told by now. `top` is the height of the status bar. */
  insets: { top: number; right: number; bottom: number; left: number };
}

// Up to version 14, Android's dimensions leave out the navigation bar, behind which the app draws.
const area = initialWindowMetrics?.frame ?? Dimensions.get('window');
const insets = initialWindowMetrics?.insets ?? { top: 0, right: 0, bottom: 0, left: 0 };

/** What stays the same while the app runs. */
export const device: DeviceFacts = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  version: Number.parseInt(String(Platform.Version), 10),
  model: getDeviceId(),
  width: area.width,
  height: area.height,
  pixelRatio: PixelRatio.get(),
  hasNotch: Platform.OS === 'ios' && !Platform.isPad && insets.bottom > 0,
  insets: { ...insets },
};
