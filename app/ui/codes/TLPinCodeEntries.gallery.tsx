import { show } from '../gallery/exhibit';
import { atomNames, calls, number, text, yesNo } from '../gallery/fields';
import { TLPinCodeEntries } from './TLPinCodeEntries';

export const exhibit = show(TLPinCodeEntries, {
  value: text(''),
  onTextChange: calls((value) => ({ value })),
  onPinEntryComplete: calls(),
  onBackspace: calls(),
  codeLength: number(4),
  cellWidth: number(48),
  cellHeight: number(48),
  cellSpacing: number(4),
  masked: yesNo(),
  animated: yesNo(true),
  restrictToNumbers: yesNo(),
  isCodeValid: yesNo(true),
  errorMessage: text('This code is wrong'),
  cellStyle: atomNames(),
  cellStyleError: atomNames('b__accessory5'),
  containerStyle: atomNames(),
  errorMessageStyle: atomNames(),
  autoFocus: yesNo(),
});
