/*
 * Shows TLGradientSeparator with a choice of line colour and extra styles.
 */
import { show } from '../gallery/exhibit';
import { atomNames, colour } from '../gallery/fields';
import { TLGradientSeparator } from './TLGradientSeparator';

export const exhibit = show(TLGradientSeparator, {
  color: colour(),
  style: atomNames(),
});
