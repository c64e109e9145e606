/*
 * Exhibits the error text with a sample message and a choice of styles.
 */
import { show } from '../gallery/exhibit';
import { atomNames, text } from '../gallery/fields';
import { TLErrorText } from './TLErrorText';

export const exhibit = show(TLErrorText, {
  children: text('This card has expired. Please use another one.'),
  style: atomNames(),
});
