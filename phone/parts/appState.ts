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
  if (device().platform === 'ios') become('inactive');
  state.set('background');
}

export function openApp() {
  isRunning.set(true);
  become(inFront());
}

/** What the system asks over the app. */
const questions = new Set<string>();

/** An iPhone's app is inactive as long as the system asks something over it. */
export function ask(question: string, isOpen: boolean) {
  if (isOpen) questions.add(question);
  else questions.delete(question);
  if (state.get() !== 'background') become(inFront());
}

const inFront = () => (questions.size && device().platform === 'ios' ? 'inactive' : 'active');

function become(next: HostState) {
  if (state.get() !== next) state.set(next);
}

export function closeApp() {
  leaveApp();
  isRunning.set(false);
}

export function restartApp() {
  openApp();
  starts.set(starts.get() + 1);
}
