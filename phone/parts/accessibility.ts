import { cell } from '../cell';

// What a person sets for all apps of the phone.

export const isTransparencyReduced = cell(false, 'accessibility.isTransparencyReduced');
