import { nativeModule, onNativeEvent } from './nativeModule';

export type Orientation = 'PORTRAIT' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';

export interface Display {
  /** From 0 to 1, until `restoreBrightness`. */
  setBrightness(level: number): void;
  /** Back to what the consumer has set. */
  restoreBrightness(): void;
  /** Which way up a screen should draw its content. The app itself never turns. */
  setOrientation(orientation: Orientation): void;
  /** When it was set, or the phone was turned. Gives back the function that stops listening. */
  onOrientation(listener: (orientation: Orientation) => void): () => void;
}

const host = nativeModule<Omit<Display, 'onOrientation'>>('DisplayHelper');

export const display: Display = {
  setBrightness: (level) => host.setBrightness(level),
  restoreBrightness: () => host.restoreBrightness(),
  setOrientation: (orientation) => host.setOrientation(orientation),
  onOrientation: (listener) => onNativeEvent('DisplayHelper', 'OrientationChanged', listener),
};
