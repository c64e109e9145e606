/*
 * Draws Apple Pay as a row in a list of payment methods. It keeps no state: the parent says
 * whether it is selected and handles the press. The whole row is announced as a radio, even when
 * no radio button is drawn.
 */
import { TouchableOpacity, View } from 'react-native';
import { TLRadioButton } from '../ui/choice/TLRadioButton';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';
import { ApplePayMark } from './rows/marks';
import { row } from './rows/rowStyles';

export interface ApplePayListItemProps {
  selected?: boolean;
  onPress?: () => void;
  /** Shows the radio. */
  selectable?: boolean;
  /**
   * Has an effect on a selected row only; without selection the label stays away.
   */
  showPreferredLabel?: boolean;
  /**
   * Left out, it counts as true; a parent that spaces its rows itself passes false.
   */
  marginVertical?: boolean;
}

export const ApplePayListItem = ({
  selected = false,
  onPress,
  selectable = false,
  showPreferredLabel = false,
  marginVertical = true,
}: ApplePayListItemProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    style={[row, marginVertical && atoms.mv1]}
    onPress={onPress}
  >
    <ApplePayMark />
    <View style={[atoms.flx_i, atoms.ml2]}>
      <TLText I18nId="cards.applePayListItem.applePay" style={[atoms.f5, atoms.b]} />
      {showPreferredLabel && selected && (
        <TLText I18nId="cards.applePayListItem.preferredLabel" style={atoms.f7} />
      )}
    </View>
    {selectable && <TLRadioButton selected={selected} />}
  </TouchableOpacity>
);
