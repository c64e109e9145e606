import { cell, signal } from '../cell';

export type AppStateName = 'active' | 'inactive' | 'background';

/** Whether the app is in front. A covered browser window changes nothing here. */
export const state = cell<AppStateName>('active');
/** The app closed itself. */
export const closed = signal();
