/*
 * Exhibits the basic text with its typeface switches, its loading form and a line limit. A
 * translation key can be filled in beside the children.
 */
import { show } from '../gallery/exhibit';
import { atomNames, number, oneOf, text, yesNo } from '../gallery/fields';
import { TLText } from './TLText';

export const exhibit = show(TLText, {
  children: text('Your next payment is on Friday'),
  I18nId: text(),
  interpolationValues: oneOf({ none: undefined, 'amount $25.00': { amount: '$25.00' } }),
  style: atomNames('f5'),
  semibold: yesNo(),
  italic: yesNo(),
  letterSpaced: yesNo(),
  loading: yesNo(),
  numberOfLines: number(),
});
