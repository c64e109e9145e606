/*
 * Takes the keyboard's moves and height from the simulated phone and converts each height to the
 * part of the window it covers. The focus is that of the page itself.
 */
import { Keyboard } from 'react-native';
import { coveredByKeyboard } from './coveredByKeyboard';
import type { KeyboardMove } from './keyboard';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { told, moved } = phonePart('keyboard');

export const onKeyboard = (move: KeyboardMove, listener: (height: number) => void) =>
  untilRestart(
    moved.listen((event) => {
      // One channel carries all the moves, so each listener picks out its own.
      if (event.move === move) listener(coveredByKeyboard(event.height));
    }),
  );

export const keyboardHeight = () => coveredByKeyboard(told.get());

export function fieldInUse() {
  const field = globalThis.document?.activeElement; // a test may have no page
  // A focused button, or the page's body, is no field and gives null.
  return field?.matches('input, textarea') ? (field as HTMLElement) : null;
}

export const dismissKeyboard = () => Keyboard.dismiss();
