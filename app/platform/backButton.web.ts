/*
 * Hands presses of the simulated phone's back button to a listener.
 */
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

export const onBackButton = (listener: () => boolean) =>
  untilRestart(phonePart('back').press.listen(listener));
