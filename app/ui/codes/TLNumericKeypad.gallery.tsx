import { show } from '../gallery/exhibit';
import { atomNames, calls, number, text } from '../gallery/fields';
import { TLNumericKeypad } from './TLNumericKeypad';

export const exhibit = show(
  TLNumericKeypad,
  {
    value: text(''),
    onValueChange: calls((value) => ({ value })),
    maxLength: number(4),
    containerStyle: atomNames(),
  },
  { place: 'page' },
);
