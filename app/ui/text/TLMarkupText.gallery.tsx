/*
 * Exhibits bold markup beside a lone "<", which is drawn as it stands.
 */
import { show } from '../gallery/exhibit';
import { atomNames, text } from '../gallery/fields';
import { TLMarkupText } from './TLMarkupText';

export const exhibit = show(TLMarkupText, {
  children: text('Pay <b>$25.00</b> today, and < $80 later'),
  style: atomNames('f5'),
});
