/*
 * Lets the gallery try the checkbox with a fixed label and adjustable sizes and colours; a press
 * flips `selected` there, because the checkbox itself keeps no choice.
 */
import { show } from '../gallery/exhibit';
import { always, atomNames, colour, number, toggles, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLCheckbox } from './TLCheckbox';

export const exhibit = show(TLCheckbox, {
  selected: yesNo(true),
  onPress: toggles('selected'),
  children: always(<TLText style={atoms.f5}>Remember this card</TLText>),
  iconSize: number(16),
  checkboxBorderWidth: number(2),
  checkboxBorderColor: colour('secondary'),
  checkboxSelectedBorderColor: colour('secondary'),
  checkboxSelectedColor: colour('secondary'),
  checkboxUnselectedColor: colour('white'),
  style: atomNames(),
  containerStyle: atomNames(),
});
