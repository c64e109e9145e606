import type { ReactNode } from 'react';
import { View } from 'react-native';
import { rounded } from '../theme/rounded';
import { atoms } from '../theme/theme';

/** A framed box of two tabs, each a `Tab`. */
export const SegmentedControl = ({ children }: { children: ReactNode }) => (
  <View accessibilityRole="tablist" style={[atoms.flx_row, atoms.ba, atoms.mh3, atoms.mb3, frame]}>
    {children}
  </View>
);

const frame = {
  ...rounded(16),
  height: 52,
  paddingTop: 8,
  paddingRight: 8,
  paddingBottom: 8,
  paddingLeft: 8,
};
