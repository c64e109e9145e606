/*
 * Draws a bordered row with a label and a chevron, and passes presses on to its caller.
 */
import { TouchableOpacity } from 'react-native';
import { ChevronIconThin } from '../../icons/IconIndex';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms, palette } from '../../ui/theme/theme';

export const CustomPaymentRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={row} onPress={onPress}>
    <TLText style={[atoms.flx_i, atoms.f5, atoms.b]}>{label}</TLText>
    <ChevronIconThin size={20} color={palette.midGray} />
  </TouchableOpacity>
);

/**
 * A minimum height, not a fixed one, lets a label that wraps make the row taller.
 */
const row = [
  atoms.flx_row,
  atoms.aic,
  atoms.ba,
  atoms.b__gray80,
  atoms.ph3,
  atoms.mv3,
  rounded(12),
  atoms.pv1,
  { minHeight: 64 },
];
