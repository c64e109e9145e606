import { isDev } from '../../base/buildSwitches';
import { getState } from '../../base/workflows/dispatch';
import { showAlert } from '../../platform/alert';
import { getGhostCardPellixDebugModeEnabled } from '../../services/flags/store/selectors';

/** For those who try out a merchant's site. Never give it the card. */
export function showDebugNotice(text: string) {
  if (!getGhostCardPellixDebugModeEnabled(getState())) return;
  if (isDev) console.warn(text);
  else showAlert(text);
}
