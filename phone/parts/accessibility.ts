import { cell, signal } from '../cell';

// What a person sets for all apps of the phone.

export const isTransparencyReduced = cell(false, 'accessibility.isTransparencyReduced');

/** A screen reader's double tap with two fingers. */
export const magicTap = signal();
