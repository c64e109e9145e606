/*
 * Exhibits the title text, with its loading form and a choice of styles.
 */
import { show } from '../gallery/exhibit';
import { atomNames, text, yesNo } from '../gallery/fields';
import { TLTitleText } from './TLTitleText';

export const exhibit = show(TLTitleText, {
  children: text('Your orders'),
  style: atomNames(),
  loading: yesNo(),
});
