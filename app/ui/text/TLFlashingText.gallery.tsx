/*
 * Exhibits the flashing text, with its words and style open to change.
 */
import { show } from '../gallery/exhibit';
import { atomNames, text } from '../gallery/fields';
import { TLFlashingText } from './TLFlashingText';

export const exhibit = show(TLFlashingText, {
  children: text('Waiting for the shop'),
  style: atomNames('f5'),
});
