import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { HeedInsets } from './HeedInsets';

/** Tells everything inside which edges of the window the phone covers. */
export const SafeArea = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <HeedInsets>{children}</HeedInsets>
  </SafeAreaProvider>
);
