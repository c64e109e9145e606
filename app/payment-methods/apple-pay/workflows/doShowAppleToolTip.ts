/*
 * Shows the Apple Pay tooltip for a while to users who prefer a credit card, provided that the
 * phone and the flags allow the standard use.
 */
import { call, delay, put, select, takeLatest } from 'typed-redux-saga';
import { SHOWED_APPLE_PAY_TOOL_TIP } from '../../../base/constants/storageKeys';
import { isIOS } from '../../../base/platformHelpers';
import { guarded } from '../../../base/workflows/guarded';
import { untilSignOut } from '../../../base/workflows/untilSignOut';
import { getItem, setItem } from '../../../platform/storage';
import { getIsCreditCardPreferred } from '../../store/selectors';
import {
  hideApplePayToolTip,
  SHOW_APPLE_PAY_TOOL_TIP,
  TRIGGER_SHOW_APPLE_PAY_TOOL_TIP,
} from '../store/actions';
import { getIsApplePayStandardPossible, isApplePayFeaturedEnabled } from '../store/selectors';

const SHOWN_FOR = 15_000;

/** Once on each phone. */
function* doShowAppleToolTip() {
  // Leaves before storage is read when the master switch is off.
  if (!(yield* select(isApplePayFeaturedEnabled))) return;
  const wasShown = yield* call(getItem, SHOWED_APPLE_PAY_TOOL_TIP);
  const isPossible = isIOS && (yield* select(getIsApplePayStandardPossible));
  if (wasShown || !isPossible || !(yield* select(getIsCreditCardPreferred))) return;

  yield* put({ type: SHOW_APPLE_PAY_TOOL_TIP });
  // The mark is stored before the wait, so an app closed during the 15 seconds does not show the
  // tooltip again at the next start.
  yield* call(setItem, SHOWED_APPLE_PAY_TOOL_TIP, 'true');
  yield* delay(SHOWN_FOR);
  yield* put(hideApplePayToolTip());
}

export const watchShowAppleToolTip = guarded(
  takeLatest,
  TRIGGER_SHOW_APPLE_PAY_TOOL_TIP,
  untilSignOut(doShowAppleToolTip),
);
