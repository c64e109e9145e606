import { show } from '../gallery/exhibit';
import { oneOf } from '../gallery/fields';
import { instalmentDays } from '../gallery/instalmentDays';
import { TLPaymentDateListVertical } from './TLPaymentDateListVertical';

const amount = { amount: '12.50', currency: 'AUD' };

export const exhibit = show(TLPaymentDateListVertical, {
  paymentDates: oneOf({ four: instalmentDays, none: [] }),
  paymentAmounts: oneOf({ all: [amount, amount, amount, amount], none: [] }),
});
