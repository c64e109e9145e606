import { isClaimed } from '../../app/services/links/serviceSites';
import { cell, log } from '../cell';
import { ended, leaveApp, openApp } from './appState';
import { device } from './device';
import { send } from './hostUrls';

/** Addresses that the app gave to the phone to open outside. */
export const opened = log<string>();
/** The one that lies over the app now. */
export const shown = cell<string | null>(null);

export function openOutside(url: string) {
  opened.add(url);
  if (device().platform === 'android' && isClaimed(url)) return send(url);
  shown.set(url);
  leaveApp();
}

export function comeBack() {
  shown.set(null);
  openApp();
}

/** The home button: whatever is in front goes away. */
export function goHome() {
  shown.set(null);
  leaveApp();
}

ended.listen(() => shown.set(null));
