import { show } from '../gallery/exhibit';
import { calls, text, yesNo } from '../gallery/fields';
import { TLValidatedNewDateInput } from './TLValidatedNewDateInput';

export const exhibit = show(TLValidatedNewDateInput, {
  value: text(''),
  onChange: calls((value) => ({ value })),
  onComplete: calls(),
  isMonthFirst: yesNo(),
  hideDay: yesNo(),
  helper: text('Your date of birth'),
  error: text(),
  onBlur: calls(),
  frontendValidation: calls(),
});
