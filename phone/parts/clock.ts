import { cell } from '../cell';

/** How far the phone's clock is ahead of the computer's, in milliseconds. */
export const ahead = cell(0, 'clock.ahead');

export const now = () => Date.now() + ahead.get();
