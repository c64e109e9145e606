/*
 * Draws Apple Pay as one radio option. It holds no state: `selected` sets both the mark and what a
 * screen reader announces, and a press is passed to the parent.
 */
import { TouchableOpacity } from 'react-native';
import { ApplePayIcon } from '../../icons/brands/ApplePayIcon';
import { TLRadioButton } from '../../ui/choice/TLRadioButton';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

interface Props {
  selected: boolean;
  /**
   * Decides only whether the radio mark is drawn; the row answers a press either way.
   */
  selectable: boolean;
  onPress: () => void;
}

export const TolvenarCardApplePayRow = ({ selected, selectable, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    style={[atoms.w_100, atoms.flx_row, atoms.aic, atoms.ph3, { minHeight: 54 }]}
    onPress={onPress}
  >
    <ApplePayIcon size={40} />
    <TLText
      I18nId="cards.applePayListItem.applePay"
      style={[atoms.flx_i, atoms.f5, atoms.b, atoms.ml3]}
    />
    {selectable && <TLRadioButton selected={selected} checked={selected} />}
  </TouchableOpacity>
);
