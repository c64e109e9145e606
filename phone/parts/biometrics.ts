import { cell, signal } from '../cell';
import { ended } from './appState';

export type Touch = 'known' | 'unknown' | 'cancel' | 'error';

/** A finger on the sensor or a face before the phone; or the question for it is cancelled, or breaks. */
export const touched = signal<Touch>();
/** The app waits for one. */
export const isAwaited = cell(false);
/** The phone knows its owner's finger or face. */
export const isEnrolled = cell(true, 'biometrics.isEnrolled');

ended.listen(() => isAwaited.set(false));
