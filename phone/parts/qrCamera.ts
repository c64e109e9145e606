import { cell } from '../cell';
import { ended } from './appState';

/** The app looks for a QR code. */
export const isOpen = cell(false);
/** The text of the code before the camera. It is put away when the camera closes. */
export const heldUp = cell<string | null>(null);

isOpen.subscribe(() => {
  if (!isOpen.get()) heldUp.set(null);
});
ended.listen(() => isOpen.set(false));
