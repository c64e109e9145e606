import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { device } from './device';

/** Some phones tell their insets only with the first screen, and an owner can change them any time. */
export function HeedInsets({ children }: { children: ReactNode }) {
  Object.assign(device.insets, useSafeAreaInsets()); // at once: what is inside reads them as it is drawn
  return children;
}
