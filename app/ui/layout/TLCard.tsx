/*
 * Centres its children on a rounded box; `style` comes last, so the caller's values win over the
 * card's.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { atoms } from '../theme/theme';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const TLCard = ({ style, children }: Props) => (
  <View style={[atoms.bg_primary, atoms.br4, atoms.mh2, atoms.aic, atoms.jcc, style]}>
    {children}
  </View>
);
