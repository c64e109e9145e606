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
/** What the system tells the app, with the height that it names. */
export const moved = signal<{ move: KeyboardMove; height: number }>();
/** The height that it named last. */
export const told = cell(0);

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
  // Android lays the app out for the end before anything moves, and tells of nothing else.
  const isAndroid = device().platform === 'android';
  // A screen that opens with a focused field listens a moment after that.
  if (!isAndroid) setTimeout(() => tell(first, to));
  arrival = setTimeout(() => tell(last, to), isAndroid ? 0 : slideTime);
}

/** Android leaves out its navigation bar, although the keyboard reaches under that. */
function tell(move: KeyboardMove, covered: number) {
  const { platform, insets } = device();
  told.set(platform === 'android' && covered ? covered - insets.bottom : covered);
  moved.send({ move, height: told.get() });
}

function fullHeight() {
  const phone = device();
  const keysAlone = phone.insets.bottom + 216;
  if (phone.platform === 'android') return Math.max(Math.round(phone.height * 0.35), keysAlone);
  return phone.hasNotch ? 302 + phone.insets.bottom : 216;
}

isOn.subscribe(() => {
  if (!isOn.get()) hide();
});
ended.listen(() => {
  clearTimeout(arrival);
  height.set(0);
  told.set(0);
});
