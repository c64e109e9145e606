/*
 * Gallery entry for the underlined password field; typing feeds `value`, without which there is no
 * button to unmask it.
 */
import { show } from '../gallery/exhibit';
import { calls, text, yesNo } from '../gallery/fields';
import { TLSecuredInput } from './TLSecuredInput';

export const exhibit = show(TLSecuredInput, {
  value: text(''),
  onChangeText: calls((value) => ({ value })),
  placeholder: text('Password'),
  error: text(),
  showPasswordStrengthMeter: yesNo(),
});
