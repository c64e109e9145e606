import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';

interface Props {
  name: string;
  /** At the right end. */
  icon?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const PlainProfileRow = ({ name, icon, onPress, style }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={[row, style]} onPress={onPress}>
    <TLText style={[atoms.flx_i, atoms.f5, atoms.offBlack]}>{name}</TLText>
    {icon}
  </TouchableOpacity>
);

const row = [atoms.w_100, atoms.flx_row, atoms.aic, atoms.ph4, atoms.pv3, { minHeight: 64 }];
