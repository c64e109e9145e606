/*
 * Exhibits the large amount; the country "none" shows that nothing is drawn then.
 */
import { show } from '../gallery/exhibit';
import { atomNames, number, oneOf, yesNo } from '../gallery/fields';
import { TLLargeAmount } from './TLLargeAmount';

export const exhibit = show(TLLargeAmount, {
  amount: number(1249.5),
  countryCode: oneOf({ AU: 'AU', GB: 'GB', none: null }),
  loading: yesNo(),
  style: atomNames(),
});
