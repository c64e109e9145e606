import { signal } from '../cell';

/** The hardware back button (Android). */
export const press = signal();
