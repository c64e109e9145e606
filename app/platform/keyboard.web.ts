import { Keyboard } from 'react-native';
import type { KeyboardMove } from './keyboard';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { height, moved } = phonePart('keyboard');

export const onKeyboard = (move: KeyboardMove, listener: (height: number) => void) =>
  untilRestart(
    moved.listen((event) => {
      if (event.move === move) listener(event.height);
    }),
  );

export const keyboardHeight = () => height.get();

export const dismissKeyboard = () => Keyboard.dismiss();
