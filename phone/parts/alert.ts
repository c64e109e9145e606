import { cell } from '../cell';
import { ask, ended } from './appState';

interface AlertButton {
  text: string;
  style?: 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface ShownAlert {
  title: string;
  message?: string;
  buttons: readonly AlertButton[];
  /** The phone asks, not the app. */
  isOfSystem?: boolean;
}

/** The boxes that lie over the app, the newest on top. */
export const shown = cell<readonly ShownAlert[]>([]);

export const show = (alert: ShownAlert) => shown.set([...shown.get(), alert]);

export const close = (alert: ShownAlert) =>
  shown.set(shown.get().filter((other) => other !== alert));

/** Presses a button of the box on top. */
export function press(button: AlertButton) {
  shown.set(shown.get().slice(0, -1));
  button.onPress?.();
}

shown.subscribe(() =>
  ask(
    'alert',
    shown.get().some(({ isOfSystem }) => isOfSystem),
  ),
);
ended.listen(() => shown.set([]));
