import { signal } from '../cell';
import { shown as alerts } from './alert';
import { closeApp, state } from './appState';
import * as bankLinking from './bankLinking';
import * as cardScanner from './cardScanner';
import * as cardWallet from './cardWallet';
import * as documentCapture from './documentCapture';
import * as helpDesk from './helpDesk';
import * as keyboard from './keyboard';
import { comeBack, shown as outside } from './links';
import * as photoLibrary from './photoLibrary';
import * as share from './share';

/** What the app hears of the hardware back button (Android). */
export const press = signal();

/** The phone's own windows over the app, the topmost first, and how each is closed. */
const windows = [
  { isOpen: () => share.shown.get(), close: share.cancel },
  { isOpen: () => photoLibrary.limit.get() !== null, close: photoLibrary.cancel },
  { isOpen: () => cardWallet.sheet.get(), close: cardWallet.cancel },
  { isOpen: () => helpDesk.shown.get(), close: () => helpDesk.shown.set(null) },
  { isOpen: () => bankLinking.shown.get(), close: bankLinking.close },
  { isOpen: () => documentCapture.shown.get(), close: documentCapture.cancel },
  { isOpen: () => cardScanner.shown.get(), close: cardScanner.close },
];

/** A press puts the keyboard away. Without one the app decides; it closes when it has nothing to go back to. */
export function pressBack() {
  if (outside.get()) return comeBack();
  if (state.get() !== 'active' || alerts.get().length) return;
  const window = windows.find(({ isOpen }) => isOpen());
  if (window) return window.close();
  if (keyboard.height.get()) keyboard.hide();
  else if (!press.send()) closeApp();
}
