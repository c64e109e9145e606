/*
 * Lets the gallery show the card row with a preferred Visa and a Mastercard that is not, whose
 * second line stays away even while `showPreferred` is on.
 */
import { show } from '../gallery/exhibit';
import { atomNames, oneOf, yesNo } from '../gallery/fields';
import { TLCardInfo } from './TLCardInfo';

export const exhibit = show(TLCardInfo, {
  card: oneOf({
    'preferred Visa': { brand: 'VISA', truncatedNumber: '1234', preferred: true },
    Mastercard: { brand: 'MASTERCARD', truncatedNumber: '5678', preferred: false },
  }),
  showPreferred: yesNo(true),
  style: atomNames(),
});
