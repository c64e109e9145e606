/*
 * Shows TLInput in the gallery. The change handler maps the typed text to `value`, the property
 * that the field draws its text from and that raises the label.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, oneOf, text, yesNo } from '../gallery/fields';
import { TLInput } from './TLInput';

export const exhibit = show(TLInput, {
  value: text(''),
  onChangeText: calls((value) => ({ value })),
  placeholder: text('Email'),
  helper: text('We send your receipts there'),
  theme: oneOf(['default', 'light']),
  standardPlaceholder: yesNo(),
  hideAnimatedLabel: yesNo(),
  borderless: yesNo(),
  editable: yesNo(true),
  style: atomNames(),
  onFocus: calls(),
  onBlur: calls(),
});
