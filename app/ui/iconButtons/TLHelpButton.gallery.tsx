/*
 * Shows the help button in the gallery; the choice "none" passes undefined, which selects the
 * fixed icon.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, colour, number, oneOf } from '../gallery/fields';
import { TLHelpButton } from './TLHelpButton';

export const exhibit = show(TLHelpButton, {
  type: oneOf({ none: undefined, outline: 'outline' }),
  color: colour(),
  size: number(18),
  style: atomNames('asfs'),
  onPress: calls(),
});
