/*
 * Starts the watchers of the orders feature side by side, so that one waiting for its action
 * doesn't hold up the others. The forks are attached to this saga: it stays alive as long as one
 * of them runs, and cancelling it cancels them too.
 */
import { all, fork } from 'typed-redux-saga';
import { watchOrderRefund } from './adviseRefund';
import { watchHideOrderInfoTip, watchShouldShowOrderInfoTip } from './infoTip';
import { watchGetOrder, watchGetOrderPaymentSchedules } from './loadOrder';
import { watchListOrders } from './loadOrders';
import { watchAmountDueSummary, watchListOwingPaymentSchedules } from './loadOwed';
import { watchGetPaymentsPagePreference, watchSetPaymentsPagePreference } from './pagePreference';
import { watchPreloadOrders, watchResetOrdersTab } from './preloadOrders';
import { watchUnreadOrder } from './readOrderAgain';
import { watchHidePaymentRescheduleTooltip } from './rescheduleTooltip';
import { watchHideSliderWiggle } from './sliderWiggle';

export function* ordersRootSaga(): Generator {
  // An error that escapes a watcher aborts the root and cancels its siblings. The array holds the
  // generator functions uncalled; fork starts them.
  yield* all(
    [
      watchListOrders,
      watchGetOrder,
      watchGetOrderPaymentSchedules,
      watchUnreadOrder,
      watchListOwingPaymentSchedules,
      watchAmountDueSummary,
      watchPreloadOrders,
      watchResetOrdersTab,
      watchGetPaymentsPagePreference,
      watchSetPaymentsPagePreference,
      watchShouldShowOrderInfoTip,
      watchHideOrderInfoTip,
      watchHideSliderWiggle,
      watchHidePaymentRescheduleTooltip,
      watchOrderRefund,
    ].map((watch) => fork(watch)),
  );
}
