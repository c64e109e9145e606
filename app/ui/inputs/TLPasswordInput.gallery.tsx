/*
 * Gallery entry for the boxed password field: typed text comes back as `value`, and the meter
 * starts switched on.
 */
import { show } from '../gallery/exhibit';
import { calls, text, yesNo } from '../gallery/fields';
import { TLPasswordInput } from './TLPasswordInput';

export const exhibit = show(TLPasswordInput, {
  value: text(''),
  onChangeText: calls((value) => ({ value })),
  placeholder: text('Password'),
  error: text(),
  showPasswordStrengthMeter: yesNo(true),
  registrationRedesignV1Enabled: yesNo(),
});
