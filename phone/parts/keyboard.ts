import type { KeyboardMove } from '../../app/platform/keyboard';
import { cell, signal } from '../cell';
import { ended } from './appState';
import { device } from './device';

/** Off, the phone behaves as one with a keyboard of its own. */
export const isOn = cell(true, 'keyboard.isOn');
/** What the keyboard covers of the screen: 0 while it is down. */
export const height = cell(0);
export type Keys = 'letters' | 'digits' | 'decimals';
export const keys = cell<Keys>('letters');
export const moved = signal<{ move: KeyboardMove; height: number }>();

export const slideTime = 250;
let arrival: ReturnType<typeof setTimeout> | undefined;

export function show(wanted: Keys) {
  keys.set(wanted);
  if (isOn.get() && !height.get()) slide(fullHeight(), 'willShow', 'didShow');
}

export function hide() {
  if (height.get()) slide(0, 'willHide', 'didHide');
}

function slide(to: number, first: KeyboardMove, last: KeyboardMove) {
  clearTimeout(arrival);
  height.set(to);
  // Android tells only the end. A screen that opens with a focused field listens a moment after that.
  if (device().platform === 'ios') setTimeout(() => moved.send({ move: first, height: to }));
  arrival = setTimeout(() => moved.send({ move: last, height: to }), slideTime);
}

function fullHeight() {
  const phone = device();
  if (phone.platform === 'android') return Math.round(phone.height * 0.35);
  return phone.hasNotch ? 302 + phone.insets.bottom : 216;
}

isOn.subscribe(() => {
  if (!isOn.get()) hide();
});
ended.listen(() => {
  clearTimeout(arrival);
  height.set(0);
});
