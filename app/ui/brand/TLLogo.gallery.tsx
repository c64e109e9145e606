/*
 * Puts the logo into the gallery with fields for colour and style.
 */
import { show } from '../gallery/exhibit';
import { atomNames, colour } from '../gallery/fields';
import { TLLogo } from './TLLogo';

export const exhibit = show(TLLogo, {
  color: colour(),
  style: atomNames('h2'),
});
