import { type ReactNode, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { device } from './device';
import { HeedInsets } from './HeedInsets';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { width, height } = device;
const frame = { x: 0, y: 0, width, height };
const phone = phonePart('device');
const onChange = (listener: () => void) => untilRestart(phone.navigation.subscribe(listener));

/** The library's own provider asks the browser, which covers nothing. */
export function SafeArea({ children }: { children: ReactNode }) {
  useSyncExternalStore(onChange, phone.navigation.get);
  return (
    <SafeAreaFrameContext.Provider value={frame}>
      <SafeAreaInsetsContext.Provider value={phone.device().insets}>
        <HeedInsets>
          <View style={{ flex: 1 }}>{children}</View>
        </HeedInsets>
      </SafeAreaInsetsContext.Provider>
    </SafeAreaFrameContext.Provider>
  );
}
