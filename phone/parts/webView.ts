import { cell, signal } from '../cell';

/** What happens to the next page that a web view of the app loads. */
export const nextLoad = cell<'usual' | 'slow' | 'fails'>('usual');
/** Milliseconds that a slow page takes. */
export const slowLoad = 4000;

export function takeNextLoad() {
  const next = nextLoad.get();
  nextLoad.set('usual');
  return next;
}

/** The system ends the process that draws the newest web view's page. */
export const processEnded = signal();
