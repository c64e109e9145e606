/*
 * Gallery entry for the boxed field with its error; `isNewDateInput` leaves the red border but
 * drops the text.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, text, yesNo } from '../gallery/fields';
import { TLValidatedTextInput } from './TLValidatedTextInput';

export const exhibit = show(TLValidatedTextInput, {
  value: text(''),
  onChangeText: calls((value) => ({ value })),
  placeholder: text('Email'),
  error: text(),
  isNewDateInput: yesNo(),
  style: atomNames(),
});
