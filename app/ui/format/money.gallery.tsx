/*
 * Tries out `formatMoney` on a typed amount, with a choice of currency and trimming.
 */
import { show } from '../gallery/exhibit';
import { oneOf, text, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { formatMoney, type Money } from './money';

const FormattedMoney = ({ trimWholeNumbers, ...money }: Money & { trimWholeNumbers: boolean }) => (
  <TLText style={atoms.f3}>{formatMoney(money, trimWholeNumbers)}</TLText>
);

/**
 * `text()` without a sample turns an emptied field into undefined, for which `formatMoney` gives
 * null; `text('-12.3')` would pass the empty text, which counts as 0.
 */
export const exhibit = show(FormattedMoney, {
  amount: { ...text(), initial: '-12.3' },
  currency: oneOf(['NZD', 'AUD', 'USD', 'CAD', 'GBP', 'EUR']),
  trimWholeNumbers: yesNo(),
});
