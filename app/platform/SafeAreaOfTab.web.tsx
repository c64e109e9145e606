import type { ReactNode } from 'react';

/** The simulated phone's `SafeAreaView` measures what is covered of itself. */
export const SafeAreaOfTab = ({ children }: { children: ReactNode }) => children;
