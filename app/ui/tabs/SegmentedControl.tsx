/*
 * Lays its children out in a framed row and announces them as a tab list; selection and presses
 * are the children's own affair.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { each, paddingSides } from '../theme/Atom';
import { rounded } from '../theme/rounded';
import { atoms } from '../theme/theme';

/** A framed box of two tabs, each a `Tab`. */
export const SegmentedControl = ({ children }: { children: ReactNode }) => (
  <View accessibilityRole="tablist" style={frame}>
    {children}
  </View>
);

/**
 * A least height, so taller content can stretch it.
 */
const frame = [
  atoms.flx_row,
  atoms.ba,
  atoms.mh3,
  atoms.mb3,
  rounded(16),
  each(paddingSides, 8),
  { minHeight: 52 },
];
