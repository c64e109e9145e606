/*
 * Keeps the state and the phone's storage in step about which favourites tooltips have been shown.
 * Loading reads the stored values and turns off the tooltips that are done, and an update of the
 * intro tooltip is written back.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { SHOW_BUDGETING_TOOLTIP_TIMES } from '../../base/constants/limits';
import {
  HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP,
  HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP,
  HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES,
  HAS_SHOWN_FAVORITES_INTRO_TOOLTIP,
} from '../../base/constants/storageKeys';
import { guarded } from '../../base/workflows/guarded';
import { setItem } from '../../platform/storage';
import { recall } from '../../services/deviceMemory';
import * as favorites from '../store/actions';
import { getShowFavoriteIntroTooltip } from '../store/selectors';

/** Any text counts as shown, "false" too. */
function* hideShownTooltips() {
  const browser = yield* call(recall, HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP);
  const intro = yield* call(recall, HAS_SHOWN_FAVORITES_INTRO_TOOLTIP);
  const times = yield* call(recall, HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES);
  const budgeting = yield* call(recall, HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP);
  if (browser) yield* put(favorites.updateShowFavoritesBrowserTooltip(false));
  if (intro) yield* put(favorites.updateShowFavoritesIntroTooltip(false));
  // A count that was never stored becomes 0 or NaN, and neither reaches a positive limit.
  if (budgeting || Number(times) >= SHOW_BUDGETING_TOOLTIP_TIMES) {
    yield* put(favorites.updateShowFavoritesBudgetingTooltip(false));
    // From now on this flag alone keeps the tooltip off, whatever the count says.
    yield* call(setItem, HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP, 'true');
  }
}

export const watchLoadFavoritesNotificationState = guarded(
  takeLatest,
  favorites.LOAD_FAVORITES_NOTIFICATION_STATE,
  hideShownTooltips,
);

export const watchUpdateShowFavoritesIntroTooltip = guarded(
  takeLatest,
  favorites.UPDATE_SHOW_FAVORITES_INTRO_TOOLTIP,
  function* remember() {
    // Reducers run before sagas, so this is the flag after the update: a tooltip just turned off
    // gives false, stored as 'true'.
    const isShown = yield* select(getShowFavoriteIntroTooltip);
    yield* call(setItem, HAS_SHOWN_FAVORITES_INTRO_TOOLTIP, String(!isShown));
  },
);
