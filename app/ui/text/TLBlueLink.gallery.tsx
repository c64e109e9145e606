/*
 * Exhibits the link with a control for each listed property, so that its nested, elevated and
 * disabled forms can be compared.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, oneOf, text, yesNo } from '../gallery/fields';
import { TLBlueLink } from './TLBlueLink';

export const exhibit = show(TLBlueLink, {
  children: text('Send a new code'),
  I18nId: text(),
  interpolationValues: oneOf({ none: undefined, 'amount $25.00': { amount: '$25.00' } }),
  nested: yesNo(),
  elevated: yesNo(),
  disabled: yesNo(),
  style: atomNames(),
  onPress: calls(),
});
