import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

/** The library's `SafeAreaView` goes by what is covered of the nearest provider: of a tab that is less than of the window. */
export const SafeAreaOfTab = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider>{children}</SafeAreaProvider>
);
