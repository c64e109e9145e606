/*
 * Lets the gallery show the radio button in its different looks, with presses flipping `selected`.
 */
import { show } from '../gallery/exhibit';
import { toggles, yesNo } from '../gallery/fields';
import { TLRadioButton } from './TLRadioButton';

export const exhibit = show(TLRadioButton, {
  selected: yesNo(true),
  checked: yesNo(),
  disabled: yesNo(),
  onPress: toggles('selected'),
});
