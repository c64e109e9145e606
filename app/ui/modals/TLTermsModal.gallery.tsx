/*
 * Sets up the gallery page of the terms modal, without props to change.
 */
import { show } from '../gallery/exhibit';
import { TLTermsModal } from './TLTermsModal';

export const exhibit = show(TLTermsModal, {}, { place: 'sheet' });
