/*
 * Shows the information button in the gallery, with 18 given to the size field.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, colour, number } from '../gallery/fields';
import { TLInfoButton } from './TLInfoButton';

export const exhibit = show(TLInfoButton, {
  color: colour(),
  size: number(18),
  style: atomNames('asfs'),
  onPress: calls(),
});
