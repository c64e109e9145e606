import type { HostState } from '../../app/platform/host';
import { cell, signal } from '../cell';
import { device } from './device';

/** Whether the app is in front. A covered browser window changes nothing here. */
export const state = cell<HostState>('active');
/** An app that closed itself starts anew when it is opened. */
export const isRunning = cell(true);
/** What the phone's screen runs. */
export const program = cell('/app.html');
/** How often the app was started. The frame loads the app again with each. */
export const starts = cell(1);
/** The app that ran is gone, and what it left behind with it. */
export const ended = signal();

export function leaveApp() {
  if (state.get() === 'background') return;
  if (device().platform === 'ios') state.set('inactive');
  state.set('background');
}

export function openApp() {
  isRunning.set(true);
  state.set('active');
}

export function closeApp() {
  leaveApp();
  isRunning.set(false);
}

export function restartApp() {
  openApp();
  starts.set(starts.get() + 1);
}
