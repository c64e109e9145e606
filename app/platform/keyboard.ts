import { Keyboard, type KeyboardEventName, TextInput } from 'react-native';
import { coveredByKeyboard } from './coveredByKeyboard';

/** Android tells only what did happen. */
export type KeyboardMove = 'willShow' | 'didShow' | 'willHide' | 'didHide';

const names: Record<KeyboardMove, KeyboardEventName> = {
  willShow: 'keyboardWillShow',
  didShow: 'keyboardDidShow',
  willHide: 'keyboardWillHide',
  didHide: 'keyboardDidHide',
};

/** Tells how much of the window the keyboard then covers: 0 once it is gone. */
export function onKeyboard(move: KeyboardMove, listener: (height: number) => void): () => void {
  const isGone = move === 'willHide' || move === 'didHide';
  const subscription = Keyboard.addListener(names[move], ({ endCoordinates }) =>
    listener(isGone ? 0 : coveredByKeyboard(endCoordinates.height)),
  );
  return () => subscription.remove();
}

let covered = 0;
for (const move of Object.keys(names) as KeyboardMove[]) {
  onKeyboard(move, (height) => {
    covered = height;
  });
}

/** How much of the window it covers, or is about to. */
export const keyboardHeight = () => covered;

/** The field that has the focus. */
export const fieldInUse = (): { focus(): void } | null => TextInput.State.currentlyFocusedInput();

/** Ends the typing: the field loses its focus. */
export const dismissKeyboard = () => Keyboard.dismiss();
