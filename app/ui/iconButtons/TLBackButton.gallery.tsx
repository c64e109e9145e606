/*
 * Shows the back button in the gallery with the text Orders and two separate style fields.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, colour, text } from '../gallery/fields';
import { TLBackButton } from './TLBackButton';

export const exhibit = show(TLBackButton, {
  text: text('Orders'),
  color: colour(),
  style: atomNames(),
  iconStyle: atomNames(),
  onPress: calls(),
});
