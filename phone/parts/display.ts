import type { Orientation } from '../../app/platform/display';
import { cell } from '../cell';
import { ended } from './appState';

/** From 0 to 1; null while the screen is as bright as its owner has set it. */
export const brightnessOfApp = cell<number | null>(null);
export const orientation = cell<Orientation>('PORTRAIT');

ended.listen(() => {
  brightnessOfApp.set(null);
  orientation.set('PORTRAIT');
});
