import { Dimensions, UIManager } from 'react-native';
import { phonePart } from '../../app/platform/phonePart';

type Measure = (
  element: unknown,
  tell: (x: number, y: number, width: number, height: number) => void,
) => void;

/** Has the toolkit tell what it tells on phones, where the browser would know better or nothing. */
export function tellWindowAsPhone() {
  const { device, textSize } = phonePart('device');
  const { platform, version, height, insets } = device();
  const window = Dimensions.get('window');
  window.fontScale = Number(textSize.get());
  document.documentElement.style.setProperty('--text-size', textSize.get());
  if (platform === 'ios') return;

  // Up to version 14 Android leaves its navigation bar out of the height.
  if (version < 35) window.height = height - insets.bottom;
  // It counts places from below its status bar.
  const toolkit = UIManager as unknown as { measureInWindow: Measure };
  const { measureInWindow } = toolkit;
  toolkit.measureInWindow = (element, tell) =>
    measureInWindow(element, (x, y, ...size) => tell(x, y - insets.top, ...size));
}
