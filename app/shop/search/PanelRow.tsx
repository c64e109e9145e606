/*
 * Draws a pressable row with an optional icon before a text that is cut to one line.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

interface Props {
  icon?: ReactNode;
  /** Its text. */
  children: ReactNode;
  onPress: () => void;
}

export const PanelRow = ({ icon, children, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={row} onPress={onPress}>
    {icon}
    <TLText numberOfLines={1} style={[atoms.flx_i, atoms.f5]}>
      {children}
    </TLText>
  </TouchableOpacity>
);

/**
 * May stand below the component, which reads it only when it renders.
 */
const row = [atoms.flx_row, atoms.aic, { paddingVertical: 10 }];
