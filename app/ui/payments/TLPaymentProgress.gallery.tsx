import { show } from '../gallery/exhibit';
import { atomNames, number, oneOf } from '../gallery/fields';
import { TLPaymentProgress } from './TLPaymentProgress';

export const exhibit = show(TLPaymentProgress, {
  size: oneOf(['xl', 'lg', 'md', 'sm', 'xs', 'sm-checked', 'xs-checked']),
  index: number(1),
  style: atomNames(),
});
