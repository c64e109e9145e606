/*
 * Defines what a row of the V2 profile consists of and draws it as a pressable line with icon,
 * label and chevron.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { ChevronIconThin } from '../../icons/IconIndex';
import { TLListSeparator } from '../../ui/screens/TLListSeparator';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

export interface Row {
  /**
   * Already translated. The container also uses it as the React key, so it must be unique among
   * the rows.
   */
  label: string;
  icon: ReactNode;
  action: () => void;
  /**
   * Adds a separator below the row and a margin above it; left out, the row gets neither.
   */
  showDividerLine?: boolean;
}

interface Props {
  item: Row;
  appIAV2Enabled: boolean;
}

/**
 * The press handler calls `action` without arguments, so the press event never reaches it.
 */
export const ProfileRow = ({
  item: { label, icon, action, showDividerLine },
  appIAV2Enabled,
}: Props) => (
  <View style={showDividerLine && atoms.mt2}>
    <TouchableOpacity
      accessibilityRole="button"
      style={[atoms.flx_row, atoms.aic, atoms.pv3]}
      onPress={() => action()}
    >
      <View style={[atoms.w2, atoms.aic, atoms.mr2]}>{icon}</View>
      <TLText style={[atoms.flx_i, appIAV2Enabled ? [atoms.f6, atoms.b] : atoms.f5]}>
        {label}
      </TLText>
      <ChevronIconThin size={18} />
    </TouchableOpacity>
    {showDividerLine && <TLListSeparator style={atoms.mh0} />}
  </View>
);
