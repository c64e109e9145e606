import { createSelector, weakMapMemoize } from 'reselect';
import { getFeatureFlags, getTolvenarCardEnabled } from '../../services/flags/store/selectors';
import { getHasFailed, IsLoading } from '../../services/loading/isLoading';
import {
  AMOUNT_DUE_SUMMARY_REQUEST,
  LIST_ORDERS_REQUEST,
  LIST_OWING_PAYMENT_SCHEDULES_REQUEST,
  ORDER_PAYMENT_SCHEDULES_REQUEST,
} from './actions';
import {
  getCompletionDate as completionDateOf,
  getOwingPaymentSchedule,
  getUnpaidPaymentSchedules,
  listOrderPaymentSchedules,
} from './orderSchedules';
import { orderUtils } from './orderUtils';
import type { OrderRecord, PaymentScheduleRecord } from './records';

export const getOrdersState = ({ order }: StoreState) => order;
export const getOrderItems = ({ order }: StoreState) => order.items;
export const getFetchedIds = ({ order }: StoreState) => order.fetchedIds;
export const getHasOrders = ({ order }: StoreState) => order.fetchedIds.length > 0;
/** The lists, or the sums above them, are being read. Whether that may change what is owed, `getIsFetchingOwed` tells. */
export const getIsFetching = (state: StoreState) =>
  IsLoading(state, LIST_ORDERS_REQUEST) || isReadingOwed(state);
/** Not while a list looks for older orders: that may take many seconds. */
export const getIsFetchingOwed = (state: StoreState) =>
  (IsLoading(state, LIST_ORDERS_REQUEST) && !state.order.isPaging) || isReadingOwed(state);
const isReadingOwed = (state: StoreState) =>
  IsLoading(state, LIST_OWING_PAYMENT_SCHEDULES_REQUEST) ||
  IsLoading(state, AMOUNT_DUE_SUMMARY_REQUEST);
export const getIsFetchingEnabled = ({ order }: StoreState) => order.isFetchingEnabled;
export const getHasDoneFirstFetch = ({ order }: StoreState) => order.hasDoneFirstFetch;
export const getHasDoneFirstOwingFetch = ({ order }: StoreState) => order.hasDoneFirstOwingFetch;
export const getSelectedOrderTab = ({ order }: StoreState) => order.selectedOrderTab;
export const getCurrentOrderId = ({ order }: StoreState) => order.currentOrderId;
/** It becomes the current one when its instalments come. */
export const getRequestedOrderId = ({ order }: StoreState) => order.requestedOrderId;
/** Unlike `getIsFetchingOrder` not while only another order is being read. */
export const getIsOrderAwaited = ({ order }: StoreState) => order.isOrderAwaited;
export const getHasOverdueOrders = ({ order }: StoreState) => order.overdue;
export const getTotalOwed = ({ order }: StoreState) => order.totalOwed;
export const getPaymentSummary = ({ order }: StoreState) => order.paymentSummary;
export const getListOrderPaymentSchedules = ({ order }: StoreState) => order.paymentSchedules;
export const getOwingPaymentSchedules = ({ order }: StoreState) => order.owingPaymentSchedules;
export const getPaymentsPagePreference = ({ order }: StoreState) => order.paymentsPagePreference;
export const getPaymentsPagePreferenceSet = ({ order }: StoreState) =>
  order.paymentsPagePreferenceSet;
export const getShowOrderInfoTip = ({ order }: StoreState) => order.showOrderInfotip;
export const getShouldShowSliderWiggle = ({ order }: StoreState) => order.showSliderWiggle;
export const getShowPaymentRescheduleTooltip = ({ order }: StoreState) =>
  order.showPaymentRescheduleTooltip;
export const getPaidOriginalAmount = ({ order }: StoreState) => order.paidOriginalAmount;
export const getApplePayCardAccepted = ({ order }: StoreState) => order.applePayCardAccepted;
/** Any payment or change is under way. Of one order or instalment, `getIsPostingFor` tells. */
export const getIsPosting = ({ order }: StoreState) => order.isPosting;
export const getShowFailureModal = ({ order }: StoreState) => order.showFailureModal;

/** Why the last reading of a list failed. */
export const getListsErrorMessage = ({ order }: StoreState) => order.listsErrorMessage;
/** In place of the whole tab, as long as nothing of it is there. */
export const getTabErrorMessage = ({ order }: StoreState) =>
  order.hasDoneFirstFetch ? null : order.listsErrorMessage;
/** No instalment is known, and after a failure that doesn't say that none is owed. */
export const getIsOwedUnknown = (state: StoreState) =>
  isEmpty(state.order.owingPaymentSchedules) &&
  (getHasFailed(state, LIST_OWING_PAYMENT_SCHEDULES_REQUEST) ||
    (!state.order.hasDoneFirstOwingFetch && getHasFailed(state, LIST_ORDERS_REQUEST)));
/** The sums could not be read, or not even the list before them, and there are none from before; or they came without a total. */
export const getAreSumsUnknown = (state: StoreState) =>
  state.order.overdue === null
    ? getHasFailed(state, AMOUNT_DUE_SUMMARY_REQUEST) || getHasFailed(state, LIST_ORDERS_REQUEST)
    : !getPaymentSummaryTotalOwed(state);
/** In place of the order that a screen was opened for last. */
export const getOrderErrorMessage = ({ order }: StoreState) => order.orderErrorMessage;
/** The order that was asked for last and could not be loaded. */
export const getFailedOrderId = ({ order }: StoreState) => order.failedOrderId;
/** Why the last payment or change of method failed. Whether that is the order's, `getPaymentFailure` knows. */
export const getOrdersErrorKey = ({ order }: StoreState) => order.errorKey;

// As the service sent them: overrides of this phone don't count here.
const availableToSpend = (state: StoreState) => getFeatureFlags(state)['available-to-spend'];
export const getDisplayAmountToSpend = (state: StoreState) => availableToSpend(state)?.enabled;
export const getLogAmplitudeEvent = (state: StoreState) =>
  availableToSpend(state)?.logAmplitudeEvent;
export const getIsCustomPaymentFeatureEnabled = (state: StoreState) =>
  getFeatureFlags(state)['custom-payment-enable']?.enabled;

/** What is owed in all, or within the longest period when the service gave no total. */
export const getPaymentSummaryTotalOwed = createSelector(
  getTotalOwed,
  getPaymentSummary,
  (total, summary) => total ?? Object.values(summary).at(-1)?.total,
);

// These give one selector for each argument, so a screen may ask for it at every drawing.

/** The orders that pass the filter, the newest first: those of the list, and whatever else is still owed. */
export const getOrdersWithFilter = weakMapMemoize((filter: string) =>
  createSelector(getOrderItems, getFetchedIds, getOwingPaymentSchedules, (items, ids, owing) => {
    // The pages of the list may not have reached what is owed.
    const owed = filter === 'ACTIVE' ? Object.values(owing).map(({ orderId }) => orderId) : [];
    return [...new Set([...ids, ...owed])]
      .flatMap((id): OrderRecord[] => (items[id] ? [items[id]] : []))
      .filter(orderUtils.filter(filter))
      .sort((one, other) => orderTime(other) - orderTime(one));
  }),
);
const orderTime = ({ orderDate }: OrderRecord) => orderDate?.valueOf() ?? 0;

/** An order is being paid or given another method, or an instalment another date. */
export const getIsPostingFor = weakMapMemoize(
  (id: string) =>
    ({ order }: StoreState) =>
      order.postingIds.includes(id),
);

/** The same change was asked for again before it has ended. */
export const getHasBegunTwice =
  (id: string) =>
  ({ order }: StoreState) =>
    order.postingIds.indexOf(id) !== order.postingIds.lastIndexOf(id);

/** What the order's payment screen has to say: why its own payment failed. */
export const getPaymentFailure = weakMapMemoize(
  (orderId: string) =>
    ({ order }: StoreState) =>
      order.showFailureModal && order.errorOrderId === orderId ? order.errorMessage : null,
);

export const getOrderItemById = weakMapMemoize(
  (orderId?: string | null) =>
    ({ order }: StoreState): OrderRecord | undefined =>
      orderId ? order.items[orderId] : undefined,
);

/** One order is being read with its instalments, for its own screen. */
export const getIsFetchingOrder = (state: StoreState) =>
  IsLoading(state, ORDER_PAYMENT_SCHEDULES_REQUEST);

/** True while an order that is known waits for what its screen needs. */
export const getOrderIsLoading = weakMapMemoize(
  (orderId?: string | null) =>
    (state: StoreState): boolean => {
      const item = state.order.items[orderId ?? ''];
      return (
        item !== undefined &&
        getIsFetchingOrder(state) &&
        (isEmpty(state.order.paymentSchedules) || isEmpty(item.orderSummary))
      );
    },
);
const isEmpty = (record: object = {}) => Object.keys(record).length === 0;

interface OrderSchedules {
  /** The earliest first, those without a date last. */
  paymentSchedules: PaymentScheduleRecord[];
  /** The number of the instalment due next: one past the last when there is none. */
  owingPaymentSchedule: number | null;
  unpaidPaymentSchedule: PaymentScheduleRecord[] | null;
}

/** Nothing in it without an order id. */
export const getOrderPaymentSchedulesState = weakMapMemoize((orderId?: string | null) =>
  createSelector(getListOrderPaymentSchedules, (paymentSchedules): Partial<OrderSchedules> => {
    if (!orderId) return {};
    const schedules = { paymentSchedules };
    return {
      paymentSchedules: listOrderPaymentSchedules(schedules, orderId),
      owingPaymentSchedule: getOwingPaymentSchedule(schedules, orderId),
      unpaidPaymentSchedule: getUnpaidPaymentSchedules(schedules, orderId),
    };
  }),
);

/** When an order was paid off. `orderSchedules.ts` has a function of this name for the slice. */
export const getCompletionDate = weakMapMemoize(
  (orderId: string) =>
    ({ order }: StoreState) =>
      completionDateOf(order, { orderId }),
);

/** Null while channel or order aren't known. */
export const getCanReturnPurchaseInStore = weakMapMemoize(
  (channel?: string | null, orderId?: string | null) => (state: StoreState) =>
    channel && orderId
      ? channel === 'IN_STORE_CARD' &&
        getTolvenarCardEnabled(state) &&
        !getCompletionDate(orderId)(state)
      : null,
);
