/*
 * Sets up the gallery page of the Apple Pay mark.
 */
import { show } from '../gallery/exhibit';
import { TLApplePayImage } from './TLApplePayImage';

export const exhibit = show(TLApplePayImage, {});
