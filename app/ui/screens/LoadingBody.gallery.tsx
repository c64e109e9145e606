/*
 * Exhibits the loading body, placed as a page.
 */
import { show } from '../gallery/exhibit';
import { atomNames } from '../gallery/fields';
import { LoadingBody } from './LoadingBody';

export const exhibit = show(LoadingBody, { style: atomNames() }, { place: 'page' });
