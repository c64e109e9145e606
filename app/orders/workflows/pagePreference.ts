/*
 * Keeps the chosen page of the payments summary both on the phone and in the store. One workflow
 * reads the stored number and dispatches it; the other writes a chosen page, passes it on to the
 * store and logs it if it differs from the stored one.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { PAYMENT_SUMMARY_DISPLAY_PREFERENCE } from '../../base/constants/storageKeys';
import { guarded } from '../../base/workflows/guarded';
import { getItem, setItem } from '../../platform/storage';
import { eventName } from '../../services/analytics/eventName';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import {
  GET_ORDER_PAYMENTS_PAGE_PREFERENCE,
  SET_ORDER_PAYMENTS_PAGE_PREFERENCE,
  SET_ORDER_PAYMENTS_PAGE_PREFERENCE_ASYNC,
  setOrderPagePreference,
} from '../store/actions';

/**
 * Storage holds text. '1' becomes 1, while a missing entry or text that is no number ends as 0,
 * the first page.
 */
const storedPage = async () => Number(await getItem(PAYMENT_SUMMARY_DISPLAY_PREFERENCE)) || 0;

export const watchGetPaymentsPagePreference = guarded(
  takeLatest,
  GET_ORDER_PAYMENTS_PAGE_PREFERENCE,
  function* doGetPaymentsPagePreference() {
    yield* put(setOrderPagePreference(yield* call(storedPage)));
  },
);

export const watchSetPaymentsPagePreference = guarded<ReturnType<typeof setOrderPagePreference>>(
  takeLatest,
  SET_ORDER_PAYMENTS_PAGE_PREFERENCE_ASYNC,
  function* doSetPaymentsPagePreference({ page }) {
    // Must be read before the write below, or the comparison would find the new page and never
    // log. Going from a stored '1' to page 0 logs 'Limit Transparency'; choosing page 0 with
    // nothing stored logs nothing.
    const before = yield* call(storedPage);
    yield* call(setItem, PAYMENT_SUMMARY_DISPLAY_PREFERENCE, String(page));
    yield* put({ type: SET_ORDER_PAYMENTS_PAGE_PREFERENCE, paymentsPagePreference: page });
    if (page === before) return;
    const isRedesign = yield* select(getOrderRedesignV1Enabled);
    const name = page === 0 ? 'Limit Transparency' : '15/30/60 breakdown';
    ProductAnalytics.logEvent(eventName(`Orders - ${name} - toggled`, isRedesign));
  },
);
