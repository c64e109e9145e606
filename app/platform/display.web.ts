/*
 * Keeps brightness and orientation in the simulated phone's `display` part.
 */
import type { Display } from './display';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

export const display: Display = {
  setBrightness: (level) => phonePart('display').brightnessOfApp.set(level),
  // Null, not a number, means that the app sets no brightness.
  restoreBrightness: () => phonePart('display').brightnessOfApp.set(null),
  setOrientation: (orientation) => phonePart('display').orientation.set(orientation),
  onOrientation(listener) {
    const { orientation } = phonePart('display');
    // The listener gets the orientation as it stands when the change is told.
    return untilRestart(orientation.subscribe(() => listener(orientation.get())));
  },
};
