/*
 * Exhibits the separator with the word "or" in its middle.
 */
import { show } from '../gallery/exhibit';
import { atomNames, text } from '../gallery/fields';
import { TLListSeparator } from './TLListSeparator';

export const exhibit = show(TLListSeparator, {
  text: text('or'),
  textStyle: atomNames(),
  style: atomNames(),
});
