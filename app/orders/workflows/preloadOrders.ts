/*
 * Loads what the orders tab needs when a preload is asked for, and asks for one when that tab is
 * reset. The orders come first, then the owing schedules and the sums at the same time. A new
 * preload request cancels the one under way, since the watcher uses takeLatest.
 */
import type { Action } from 'redux';
import { all, call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { fromHere } from '../../base/navigation/fromHere';
import { RESET_TAB } from '../../base/navigation/navigationActions';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { getShouldShowOrphanRefunds } from '../../order-payments/store/selectors';
import { getShowInternalHardship } from '../../profile/store/consumerFlagSelectors';
import {
  getOrderRedesignV1Enabled,
  getOtbLimitTransparencyEnabled,
} from '../../services/flags/store/selectors';
import { readUntilThere } from '../../services/workflows/readAnew';
import {
  getAmountDueSummary,
  listOrders,
  listOwingPaymentSchedules,
  PRELOAD_ORDERS,
  preloadOrders,
} from '../store/actions';
import { doShowOrderMessaging } from './accountMessage';
import { showSliderWiggle } from './sliderWiggle';

/** All that the orders tab shows, then a word about the account if there is something to say. */
function* doPreloadOrders(): SagaGenerator<void> {
  if (yield* select(getOrderRedesignV1Enabled)) yield* showSliderWiggle();
  yield* readUntilThere(listOrders());
  // Starts once the orders have been read. The two run together, so a slow schedule doesn't delay
  // the message that follows the sums.
  yield* all([call(readUntilThere, listOwingPaymentSchedules()), call(readSums)]);
}

function* readSums(): SagaGenerator<void> {
  // Place and flags are both taken before the wait. The reading may last long, and the message
  // must not appear over a screen opened in the meantime.
  const here = fromHere();
  const hasMessage = yield* select(explainsAccount);
  yield* readUntilThere(getAmountDueSummary());
  if (hasMessage && here.isInFront()) yield* doShowOrderMessaging();
}

/**
 * With the transparency flag on, either orphan refunds or the internal hardship flag is enough to
 * hold the message back.
 */
const explainsAccount = (state: StoreState) =>
  getOtbLimitTransparencyEnabled(state) &&
  !getShouldShowOrphanRefunds(state) &&
  !getShowInternalHardship(state);

export const watchPreloadOrders = guarded(
  takeLatest,
  PRELOAD_ORDERS,
  untilSignOut(doPreloadOrders),
);

interface ResetTab extends Action {
  tabName?: string;
}

/** A press on the orders tab while it is open. */
export const watchResetOrdersTab = guarded<ResetTab>(
  takeLatest,
  RESET_TAB,
  function* doResetOrdersTab({ tabName }) {
    // A reset of another tab, or one without a name, is ignored. This goes through the preload
    // watcher, so it restarts a running preload.
    if (tabName === 'ordersManagement') yield* put(preloadOrders());
  },
);
