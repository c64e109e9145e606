/*
 * Decides whether the in-store tip shows, by a mark in the phone's storage. Asking to show it
 * reads the mark, and asking to hide it writes the mark.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { HAS_SHOWN_INSTORE_TOOL_TIP } from '../../base/constants/storageKeys';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { getItem, setItem } from '../../platform/storage';
import {
  HIDE_INSTORE_TOOL_TIP,
  SHOULD_HIDE_INSTORE_TOOL_TIP,
  SHOULD_SHOW_INSTORE_TOOL_TIP,
  SHOW_INSTORE_TOOL_TIP,
} from '../store/actions';

// It shows until somebody dismisses it on this phone.

function* showUnlessDismissed() {
  const wasDismissed = yield* call(getItem, HAS_SHOWN_INSTORE_TOOL_TIP);
  // Any non-empty stored text counts as dismissed.
  yield* put({ type: SHOW_INSTORE_TOOL_TIP, showInStoreToolTip: !wasDismissed });
}

function* dismiss() {
  yield* put({ type: HIDE_INSTORE_TOOL_TIP });
  // Written after the hiding, which therefore doesn't wait for storage. A lost write brings the
  // tip back when it is next asked for.
  yield* call(setItem, HAS_SHOWN_INSTORE_TOOL_TIP, 'true');
}

export const watchShouldShowInStoreTip = guarded(
  takeLatest,
  SHOULD_SHOW_INSTORE_TOOL_TIP,
  untilSignOut(showUnlessDismissed),
);
export const watchHideInStoreTip = guarded(takeLatest, SHOULD_HIDE_INSTORE_TOOL_TIP, dismiss);
