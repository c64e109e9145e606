import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { device } from './device';

const { width, height, insets } = device;
const frame = { x: 0, y: 0, width, height };

/** The library's own provider asks the browser, which covers nothing. */
export const SafeArea = ({ children }: { children: ReactNode }) => (
  <SafeAreaFrameContext.Provider value={frame}>
    <SafeAreaInsetsContext.Provider value={insets}>
      <View style={{ flex: 1 }}>{children}</View>
    </SafeAreaInsetsContext.Provider>
  </SafeAreaFrameContext.Provider>
);
