/*
 * Gallery entry for the underlined field with its note: it starts with a helper, which an error
 * replaces.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, oneOf, text } from '../gallery/fields';
import { TLValidatedInput } from './TLValidatedInput';

export const exhibit = show(TLValidatedInput, {
  value: text(''),
  onChangeText: calls((value) => ({ value })),
  placeholder: text('Email'),
  helper: text('We send your receipts there'),
  error: text(),
  theme: oneOf(['default', 'light']),
  fontSize: atomNames('f4'),
  style: atomNames(),
});
