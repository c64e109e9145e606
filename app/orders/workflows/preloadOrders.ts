import type { Action } from 'redux';
import { put, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { RESET_TAB } from '../../base/navigation/navigationActions';
import { ask } from '../../base/workflows/ask';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { getShouldShowOrphanRefunds } from '../../order-payments/store/selectors';
import { getShowInternalHardship } from '../../profile/store/consumerFlagSelectors';
import {
  getOrderRedesignV1Enabled,
  getOtbLimitTransparencyEnabled,
} from '../../services/flags/store/selectors';
import {
  AMOUNT_DUE_SUMMARY_SUCCESS,
  getAmountDueSummary,
  LIST_ORDERS_FAILURE,
  LIST_ORDERS_SUCCESS,
  listOrders,
  listOwingPaymentSchedules,
  PRELOAD_ORDERS,
} from '../store/actions';
import { doShowOrderMessaging } from './accountMessage';
import { showSliderWiggle } from './sliderWiggle';

/** All that the orders tab shows, then a word about the account if there is something to say. */
function* doPreloadOrders(): SagaGenerator<void> {
  if (yield* select(getOrderRedesignV1Enabled)) yield* showSliderWiggle();
  const { type } = yield* ask(listOrders(), [LIST_ORDERS_SUCCESS, LIST_ORDERS_FAILURE]);
  if (type === LIST_ORDERS_FAILURE) return;
  const hasMessage = yield* select(explainsAccount);
  yield* put(listOwingPaymentSchedules());
  yield* put(getAmountDueSummary());
  if (!hasMessage) return;
  yield* take(AMOUNT_DUE_SUMMARY_SUCCESS);
  yield* doShowOrderMessaging();
}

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
  untilSignOut(function* doResetOrdersTab({ tabName }: ResetTab) {
    if (tabName === 'ordersManagement') yield* doPreloadOrders();
  }),
);
