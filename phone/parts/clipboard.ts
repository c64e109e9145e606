import { cell } from '../cell';

/** What the app copied last. */
export const copied = cell('');
