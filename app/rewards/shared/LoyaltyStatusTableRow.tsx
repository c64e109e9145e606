/*
 * Draws one row of a status table, the label filling the space that the value leaves.
 */
import { View } from 'react-native';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

interface Props {
  label: string;
  value: string;
  /**
   * Turns text and border white; otherwise the border has the primary colour.
   */
  tutorialMode?: boolean;
  /**
   * Leaves out the line below, which separates a row from the next.
   */
  isLast?: boolean;
}

export function LoyaltyStatusTableRow({
  label,
  value,
  tutorialMode = false,
  isLast = false,
}: Props) {
  const text = [atoms.f6, tutorialMode && atoms.white];
  return (
    <View
      style={[statusRow, !isLast && atoms.bb, tutorialMode ? atoms.b__white : atoms.b__primary]}
    >
      <TLText style={[text, atoms.flx_i, atoms.b]}>{label}</TLText>
      <TLText style={[text, atoms.ml2]}>{value}</TLText>
    </View>
  );
}

/**
 * Exported so that other rows can share this layout.
 */
export const statusRow = [atoms.flx_row, atoms.aic, atoms.jcsb, atoms.ph3, atoms.pv2];
