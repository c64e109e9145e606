import { cell } from '../cell';
import { ended } from './appState';

/** While it is, presses wait. Then they reach the app together, before it draws again. */
export const isAppBusy = cell(false);

ended.listen(() => isAppBusy.set(false));
