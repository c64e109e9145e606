import { signal } from '../cell';
import { shown as alerts } from './alert';
import { closeApp, state } from './appState';
import * as documentCapture from './documentCapture';
import * as keyboard from './keyboard';
import { comeBack, shown as outside } from './links';
import * as share from './share';

/** What the app hears of the hardware back button (Android). */
export const press = signal();

/** A press puts the keyboard away. Without one the app decides; it closes when it has nothing to go back to. */
export function pressBack() {
  if (outside.get()) return comeBack();
  if (state.get() !== 'active' || alerts.get().length) return;
  if (share.shown.get()) return share.cancel();
  if (documentCapture.shown.get()) return documentCapture.cancel();
  if (keyboard.height.get()) keyboard.hide();
  else if (!press.send()) closeApp();
}
