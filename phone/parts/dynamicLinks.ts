import { deepLinkTargets } from '../../app/devtools/deepLinkTargets';
import { cell, signal } from '../cell';
import { ended, restartApp } from './appState';
import { comeBack, shown as outside } from './links';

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

/** Long enough to see the phone's browser. */
const DETOUR = 600;

// A short link of the testing menu leads from the browser back to the app.
outside.subscribe(() => {
  const shortLink = outside.get();
  const target = shortLink && deepLinkTargets.find(({ external }) => external === shortLink);
  if (!target) return;
  setTimeout(() => {
    if (outside.get() !== shortLink) return;
    comeBack();
    arrived.send(target.internal);
  }, DETOUR);
});

ended.listen(() => {
  launching.set(next);
  next = null;
});
