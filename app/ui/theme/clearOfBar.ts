import type { ViewStyle } from 'react-native';
import { device } from '../../platform/device';

/** Room below a content, clear of the phone's lower edge. What the phone covers there can change: it is read as it is drawn. */
export const clearOfBar = (room = 0): ViewStyle => ({
  get paddingBottom() {
    return room + device.insets.bottom;
  },
});
