import { cell } from '../cell';

/** Colour of the clock and the signs beside it. What lies behind them is the app's. */
export const content = cell<'dark-content' | 'light-content'>('dark-content');
