/*
 * Sets up the gallery page of the Apple Pay explanation, shown as a sheet.
 */
import { show } from '../gallery/exhibit';
import { LearnApplePaySheet } from './LearnApplePaySheet';

export const exhibit = show(LearnApplePaySheet, {}, { place: 'sheet' });
