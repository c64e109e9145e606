/*
 * Shows TLActivityIndicator with a choice of colour and extra styles.
 */
import { show } from '../gallery/exhibit';
import { atomNames, colour } from '../gallery/fields';
import { TLActivityIndicator } from './TLActivityIndicator';

export const exhibit = show(TLActivityIndicator, {
  color: colour(),
  style: atomNames(),
});
