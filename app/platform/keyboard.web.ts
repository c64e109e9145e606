import { Keyboard } from 'react-native';
import type { KeyboardMove } from './keyboard';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { moved } = phonePart('keyboard');

export const onKeyboard = (move: KeyboardMove, listener: (height: number) => void) =>
  untilRestart(
    moved.listen((event) => {
      if (event.move === move) listener(event.height);
    }),
  );

export const dismissKeyboard = () => Keyboard.dismiss();
