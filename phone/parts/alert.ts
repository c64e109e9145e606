import { cell } from '../cell';

export interface ShownAlert {
  title: string;
  message?: string;
  buttons: { text: string; onPress?: () => void }[];
}

/** The box that lies over the app, if any. */
export const shown = cell<ShownAlert | null>(null);
