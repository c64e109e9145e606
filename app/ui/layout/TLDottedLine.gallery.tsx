/*
 * Shows TLDottedLine with its default dots, for which `small` passes undefined, or with larger
 * ones.
 */
import { show } from '../gallery/exhibit';
import { atomNames, colour, number, oneOf } from '../gallery/fields';
import { TLDottedLine } from './TLDottedLine';

export const exhibit = show(TLDottedLine, {
  spacing: number(3),
  dotDimensions: oneOf({ small: undefined, large: { width: 6, height: 6 } }),
  dotColor: colour(),
  style: atomNames(),
});
