/*
 * Gallery entry for the boxed field: theme, kind of placeholder, multiline and editable can be
 * switched, and typing comes back as `value`.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, oneOf, text, yesNo } from '../gallery/fields';
import { TLTextInput } from './TLTextInput';

export const exhibit = show(TLTextInput, {
  value: text(''),
  onChangeText: calls((value) => ({ value })),
  placeholder: text('Email'),
  theme: oneOf(['default', 'error']),
  standardPlaceholder: yesNo(),
  multiline: yesNo(),
  editable: yesNo(true),
  style: atomNames(),
  frontendValidation: calls(),
  onFocus: calls(),
  onBlur: calls(),
});
