/*
 * Shows the close button in the gallery; "none" is not in the table of crosses, so that choice
 * draws the button without one.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, colour, oneOf, yesNo } from '../gallery/fields';
import { TLCloseButton } from './TLCloseButton';

export const exhibit = show(TLCloseButton, {
  type: oneOf(['default', 'alternate', 'thicker', 'none']),
  relative: yesNo(),
  small: yesNo(),
  color: colour(),
  style: atomNames(),
  buttonStyle: atomNames(),
  onPress: calls(),
});
