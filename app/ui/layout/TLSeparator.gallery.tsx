/*
 * Shows TLSeparator with a height of 1 and no width given.
 */
import { show } from '../gallery/exhibit';
import { atomNames, colour, number } from '../gallery/fields';
import { TLSeparator } from './TLSeparator';

export const exhibit = show(TLSeparator, {
  width: number(),
  height: number(1),
  color: colour(),
  style: atomNames(),
});
