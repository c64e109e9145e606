import { show } from '../gallery/exhibit';
import { atomNames, calls, number, text, yesNo } from '../gallery/fields';
import { TLCodeInput } from './TLCodeInput';

export const exhibit = show(TLCodeInput, {
  value: text('12'),
  handleChange: calls((value) => ({ value })),
  codeLength: number(6),
  isSmall: yesNo(),
  style: atomNames(),
});
