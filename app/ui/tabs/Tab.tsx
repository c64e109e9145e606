/*
 * Draws one pressable half of a segmented control; it keeps no state, so the parent says which
 * half is selected.
 */
import { TouchableOpacity } from 'react-native';
import { TLText } from '../text/TLText';
import { rounded } from '../theme/rounded';
import { atoms } from '../theme/theme';

interface Props {
  I18nId: string;
  selected?: boolean;
  leftTab?: boolean;
  onPress?: () => void;
}

/** For `SegmentedControl`. */
export function Tab({ I18nId, selected = false, leftTab = false, onPress }: Props) {
  // An unselected tab gets a radius of 5 at the bottom corner that faces its neighbour.
  const look = selected
    ? atoms.bg_primary
    : { [leftTab ? 'borderBottomRightRadius' : 'borderBottomLeftRadius']: 5 };
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={selected}
      style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.ph1, rounded(12), look]}
      onPress={onPress}
    >
      <TLText I18nId={I18nId} style={[atoms.f7, atoms.b, atoms.tc]} />
    </TouchableOpacity>
  );
}
