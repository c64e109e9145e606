import { cell, signal } from '../cell';
import { ended, restartApp } from './appState';

/** The link that launched the running app. */
export const launching = cell<string | null>(null);
/** Links that come while the app runs. */
export const arrived = signal<string>();

let next: string | null = null;

/** Presses the link while the app is closed. */
export function launchWith(url: string) {
  next = url;
  restartApp();
}

ended.listen(() => {
  launching.set(next);
  next = null;
});
