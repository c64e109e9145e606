/*
 * Exhibits the heading with a subheading, with switches for its error form and the line below, and
 * separate styles for each text.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, text, yesNo } from '../gallery/fields';
import { TLHeader } from './TLHeader';

export const exhibit = show(TLHeader, {
  children: text('Confirm your mobile number'),
  subheader: text('We sent a code to 0400 000 001'),
  isError: yesNo(),
  split: yesNo(),
  style: atomNames(),
  headerStyle: atomNames(),
  subheaderStyle: atomNames(),
  onTextLayout: calls(),
});
