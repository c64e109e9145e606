/*
 * Shows four dashes with one, two or none black; the style gives them their size.
 */
import { show } from '../gallery/exhibit';
import { always, number, oneOf } from '../gallery/fields';
import { TLDashLine } from './TLDashLine';

export const exhibit = show(TLDashLine, {
  numberOfDashes: number(4),
  dashState: oneOf({ first: [true], 'first two': [true, true], none: [] }),
  dashStyle: always({ flex: 1, height: 4, marginRight: 4 }),
});
