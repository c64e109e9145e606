/*
 * Centres its children in a white, rounded frame whose border takes the caller's colour; it has no
 * size of its own and stretches within its parent.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';

interface Props {
  color: string;
  children?: ReactNode;
}

export const BorderedFrame = ({ color, children }: Props) => (
  <View style={[frame, { borderColor: color }]}>{children}</View>
);

const frame = [atoms.flx_i, atoms.aic, atoms.jcc, atoms.bg_white, atoms.bw6, rounded(8)];
