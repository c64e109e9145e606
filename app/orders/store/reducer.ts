import { NAVIGATE, RESET } from '../../base/navigation/records';
import { PRE_APPROVAL_REDEMPTION_SUCCESSFUL } from '../../instore/store/actions';
import { GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE } from '../../payment-methods/apple-pay/store/actions';
import { isRefusal } from '../../services/request/ApiError';
import * as orders from './actions';
import { paymentError, readingError } from './failures';
import type { OrderAction } from './OrderAction';
import { listOrderPaymentSchedules } from './orderSchedules';
import {
  listed,
  merged,
  owingReceived,
  redeemed,
  schedulesReceived,
  summaryReceived,
} from './replies';
import { initialState, type OrderState } from './state';

const noError = {
  errorKey: null,
  errorMessage: null,
  errorOrderId: null,
  showFailureModal: false,
};

export function orderReducer(state = initialState, action: OrderAction): OrderState {
  const change = changeOf(state, action);
  return change ? { ...state, ...change } : state;
}

function changeOf(state: OrderState, action: OrderAction): Partial<OrderState> | undefined {
  switch (action.type) {
    case orders.LIST_ORDERS_REQUEST:
      return { listsErrorMessage: null, isPaging: action.pagination === true };
    case orders.LIST_ORDERS_SUCCESS:
      return { ...listed(state, action), hasDoneFirstFetch: true, listsErrorMessage: null };
    case orders.LIST_OWING_PAYMENT_SCHEDULES_REQUEST:
      return { listsErrorMessage: null };
    case orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS:
      return {
        ...owingReceived(state, action),
        hasDoneFirstOwingFetch: true,
        listsErrorMessage: null,
      };
    case orders.AMOUNT_DUE_SUMMARY_SUCCESS:
      return summaryReceived(action);
    case orders.LIST_ORDERS_FAILURE:
    case orders.LIST_OWING_PAYMENT_SCHEDULES_FAILURE:
      return { listsErrorMessage: readingError(action) };

    case orders.GET_ORDER_REQUEST:
      return { orderErrorMessage: null, failedOrderId: null };
    // The list stays as it is: an order opened by a link need not be in it.
    case orders.GET_ORDER_SUCCESS:
      return merged(state, action.data);
    case orders.GET_ORDER_FAILURE:
      return {
        ...unreadOrder(state, action),
        failedOrderId: (isRefusal(action.error?.error) && action.orderId) || null,
      };
    case orders.ORDER_PAYMENT_SCHEDULES_REQUEST:
      if (action.isReload) return undefined;
      return {
        orderErrorMessage: null,
        isOrderAwaited: true,
        currentOrderId: isRead(state, action.orderId) ? action.orderId : null,
        requestedOrderId: action.orderId ?? null,
      };
    case orders.ORDER_PAYMENT_SCHEDULES_SUCCESS:
      return { ...schedulesReceived(state, action), ...answered(state, action) };
    case orders.ORDER_PAYMENT_SCHEDULES_FAILURE:
      return { ...unreadOrder(state, action), ...answered(state, action) };
    case orders.ENABLE_FETCHING:
      return { isFetchingEnabled: true };
    case PRE_APPROVAL_REDEMPTION_SUCCESSFUL:
      return action.message?.order ? redeemed(state, action.message.order) : undefined;

    case orders.ORDER_PAYMENT_FLOW_REQUESTED:
      return { ...noError, ...begun(state, action.order) };
    case orders.ORDER_CHANGE_PREFERRED_CARD_REQUEST:
      return { ...noError, ...begun(state, action.orderId) };
    case orders.PAYMENT_RESCHEDULE_DATE_REQUEST:
      return begun(state, action.paymentScheduleId);
    case orders.ORDER_PAYMENT_FLOW_SUCCESS:
      return {
        ...ended(state, action.orderId),
        paidOriginalAmount: action.paymentSchedule?.originalAmount ?? null,
      };
    case orders.ORDER_PAYMENT_FLOW_FAILURE:
      return { ...ended(state, action.orderId), ...(!action.hideError && failed(action)) };
    case orders.ORDER_CHANGE_PREFERRED_CARD_FINISHED:
      return ended(state, action.orderId);
    case orders.PAYMENT_RESCHEDULE_FINISHED:
      return ended(state, action.paymentScheduleId);
    case GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE:
      return { applePayCardAccepted: false };
    case orders.SET_APPLE_PAY_CARD_ACCEPTED:
      return { applePayCardAccepted: action.accepted };
    case orders.CLEAR_ORDER_ERROR_STATE:
      return { ...noError, listsErrorMessage: null };
    case orders.CLOSE_REDEMPTION_MODAL:
    case orders.CLOSE_ORDER_ERROR_MODAL:
      return noError;

    case orders.ORDERS_TAB_SELECTED:
      return { selectedOrderTab: action.tab, listsErrorMessage: null };
    case NAVIGATE:
      return action.routeName === 'ordersManagement' ? { listsErrorMessage: null } : undefined;
    case RESET:
      return { selectedOrderTab: initialState.selectedOrderTab };
    case orders.CLEAR_CURRENT_ORDER_ID:
      return { currentOrderId: null, requestedOrderId: null };
    case orders.SET_ORDER_TO_PAY:
      return { orderToPayId: action.orderId ?? null };
    case orders.SHOW_PAYMENT_RESCEDULE_TOOLTIP:
      return { showPaymentRescheduleTooltip: true };
    case orders.HIDE_PAYMENT_RESCHEDULE_TOOLTIP:
      return { showPaymentRescheduleTooltip: false };
    case orders.SET_ORDER_PAYMENTS_PAGE_PREFERENCE:
      return {
        paymentsPagePreference: action.paymentsPagePreference,
        paymentsPagePreferenceSet: true,
      };
    case orders.SET_SHOW_ORDER_INFOTIP:
      return { showOrderInfotip: action.showOrderInfotip };
    case orders.SHOW_SLIDER_WIGGLE:
      return { showSliderWiggle: true };
    case orders.HIDE_SLIDER_WIGGLE:
      return { showSliderWiggle: false };
  }
}

const isRead = (state: OrderState, orderId = ''): orderId is string =>
  listOrderPaymentSchedules(state, orderId).length > 0;

/** Another order's answer may come while the one on the screen still loads. */
const answered = (state: OrderState, { orderId }: OrderAction) =>
  orderId === state.requestedOrderId ? { isOrderAwaited: false } : undefined;

/** Only the order on the screen has a place for it. */
const unreadOrder = (state: OrderState, action: OrderAction) =>
  action.orderId === state.requestedOrderId
    ? { orderErrorMessage: readingError(action) }
    : undefined;

const begun = (state: OrderState, id = '') => posting([...state.postingIds, id]);
const ended = (state: OrderState, id = '') =>
  posting(state.postingIds.filter((other) => other !== id));
const posting = (postingIds: readonly string[]) => ({
  postingIds,
  isPosting: postingIds.length > 0,
});

const failed = (action: OrderAction): Partial<OrderState> => ({
  ...paymentError(action),
  errorOrderId: action.orderId ?? null,
  showFailureModal: true,
});
