import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { atoms, palette } from '../theme/theme';
import { GradientBox, type Point } from './GradientBox';

interface Props {
  colors?: readonly string[];
  /** Without `colors`: nothing is to be seen, or a white that turns greyish at its very end. */
  noGradient?: boolean;
  start?: Point;
  end?: Point;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fills its parent. Fades content out under what floats above it. */
export const TLGradientWhite = ({
  noGradient = true,
  colors = noGradient ? clear : greyish,
  start = { x: 0, y: 0.95 },
  end = { x: 0, y: 1 },
  style,
  children,
}: Props) => (
  <GradientBox colors={colors} start={start} end={end} style={[atoms.flx_i, style]}>
    {children}
  </GradientBox>
);

const clear = [palette.transparent, palette.transparent];
const greyish = ['#FFFFFF', '#F8F7F7'];
