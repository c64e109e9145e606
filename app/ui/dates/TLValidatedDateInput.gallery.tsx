import { show } from '../gallery/exhibit';
import { calls, text, yesNo } from '../gallery/fields';
import { TLValidatedDateInput } from './TLValidatedDateInput';

export const exhibit = show(TLValidatedDateInput, {
  value: text(''),
  onChange: calls((value) => ({ value })),
  onComplete: calls(),
  isMonthFirst: yesNo(),
  hideDay: yesNo(),
  helper: text('Your date of birth'),
  error: text(),
});
