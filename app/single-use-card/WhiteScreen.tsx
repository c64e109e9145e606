import type { ReactNode } from 'react';
import { SafeAreaView } from '../platform/SafeAreaView';
import { atoms } from '../ui/theme/theme';

/** The ground of a screen without a navigation header, clear of the phone's edges. */
export const WhiteScreen = ({ children }: { children?: ReactNode }) => (
  <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
    {children}
  </SafeAreaView>
);
