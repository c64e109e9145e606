/*
 * Exhibits the footer with its legal links; only the style varies.
 */
import { show } from '../gallery/exhibit';
import { atomNames } from '../gallery/fields';
import { TLLegalFooter } from './TLLegalFooter';

export const exhibit = show(TLLegalFooter, { style: atomNames() });
