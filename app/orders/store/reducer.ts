import { NAVIGATE, RESET } from '../../base/navigation/records';
import { t } from '../../i18n/translator';
import { PRE_APPROVAL_REDEMPTION_SUCCESSFUL } from '../../instore/store/actions';
import { GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE } from '../../payment-methods/apple-pay/store/actions';
import {
  CLOSE_FAILURE_MODAL,
  COMPLETE_CARD_ADD_FAILURE,
} from '../../payment-methods/store/actions';
import { CardErrorMap } from '../../payment-methods/store/errorMaps';
import {
  THREEDS_FINALISE_REQUEST_FAILURE,
  THREEDS_INIT_REQUEST,
  THREEDS_INIT_REQUEST_FAILURE,
} from '../../payment-methods/store/threeDSActions';
import { getTolvenarError } from '../../services/errorHelpers';
import * as orders from './actions';
import {
  EXCHANGE_FAILURE,
  paymentError,
  requestError,
  walletTokenError,
  wasSent,
} from './failures';
import type { OrderAction } from './OrderAction';
import {
  listed,
  merged,
  owingReceived,
  redeemed,
  schedulesReceived,
  summaryReceived,
} from './replies';
import { initialState, type OrderState } from './state';

const noError = { errorKey: null, errorMessage: null };
const fetching = { ...noError, isFetching: true, isPaging: false };

export function orderReducer(state = initialState, action: OrderAction): OrderState {
  const change = changeOf(state, action);
  return change ? { ...state, ...change } : state;
}

function changeOf(state: OrderState, action: OrderAction): Partial<OrderState> | undefined {
  switch (action.type) {
    case orders.LIST_ORDERS_REQUEST:
      return { ...fetching, isPaging: action.pagination === true, showFailureModal: false };
    case orders.LIST_ORDERS_SUCCESS:
      return { ...listed(state, action), isFetching: false, hasDoneFirstFetch: true };
    case orders.GET_ORDER_REQUEST:
      return { ...fetching, showFailureModal: false, failedOrderId: null };
    // The list stays as it is: an order opened by a link need not be in it.
    case orders.GET_ORDER_SUCCESS:
      return { ...merged(state, action.data), isFetching: false };
    case orders.GET_ORDER_FAILURE:
      return {
        ...requestError(action),
        isFetching: false,
        failedOrderId: (wasSent(action) && action.orderId) || null,
      };
    case orders.ORDER_PAYMENT_SCHEDULES_REQUEST:
      if (action.isReload) return fetching;
      return { ...fetching, currentOrderId: null, requestedOrderId: action.orderId ?? null };
    case orders.ORDER_PAYMENT_SCHEDULES_SUCCESS:
      return { ...schedulesReceived(state, action), isFetching: false };
    case orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS:
      return { ...owingReceived(state, action), isFetching: false, hasDoneFirstOwingFetch: true };
    case orders.AMOUNT_DUE_SUMMARY_SUCCESS:
      return { ...summaryReceived(action), isFetching: false };
    case orders.LIST_OWING_PAYMENT_SCHEDULES_REQUEST:
    case orders.AMOUNT_DUE_SUMMARY_REQUEST:
      return fetching;
    case orders.LIST_ORDERS_FAILURE:
    case orders.ORDER_PAYMENT_SCHEDULES_FAILURE:
    case orders.LIST_OWING_PAYMENT_SCHEDULES_FAILURE:
    case orders.AMOUNT_DUE_SUMMARY_FAILURE:
      return { ...requestError(action), isFetching: false };
    case orders.ENABLE_FETCHING:
      return { isFetchingEnabled: true };
    case PRE_APPROVAL_REDEMPTION_SUCCESSFUL:
      return action.message?.order ? redeemed(state, action.message.order) : undefined;

    case orders.ORDER_CHANGE_PREFERRED_CARD_REQUEST:
    case orders.ORDER_PAYMENT_FLOW_REQUESTED:
      return { ...noError, isPosting: true };
    case orders.PAYMENT_RESCHEDULE_DATE_REQUEST:
      return { isPosting: true };
    case orders.ORDER_PAYMENT_FLOW_SUCCESS:
      return {
        isPosting: false,
        paidOriginalAmount: action.paymentSchedule?.originalAmount ?? null,
      };
    case orders.ORDER_CHANGE_PREFERRED_CARD_SUCCESS:
    case orders.ORDER_CARD_VALIDATION_FAILURE:
    case orders.PAYMENT_RESCHEDULE_FINISHED:
      return { isPosting: false };
    case orders.ORDER_PAYMENT_FLOW_FAILURE:
      return paymentError(action);
    case orders.ORDER_CHANGE_PREFERRED_CARD_TOKENIZATION_FAILURE:
      return failureModal(t('orders.problemWithPaymentDetails'));
    case THREEDS_INIT_REQUEST_FAILURE:
      return failureModal(t('cards.threeDS.initFailed'));
    case THREEDS_FINALISE_REQUEST_FAILURE:
      return failureModal(t('cards.threeDS.authenticationFailed'));
    case orders.ORDER_PAY_NOW_USER_CANCEL_3DS:
    case orders.ORDER_CHANGE_PREFERRED_CARD_USER_CANCEL_3DS:
      return failureModal(t('cards.threeDS.authenticationCancelled'));
    case COMPLETE_CARD_ADD_FAILURE:
      return failureModal(getTolvenarError(CardErrorMap, action)?.message);
    case GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE:
      return { isPosting: false, applePayCardAccepted: false };
    case EXCHANGE_FAILURE:
      return { errorMessage: walletTokenError(action) };
    case orders.SET_APPLE_PAY_CARD_ACCEPTED:
      return { applePayCardAccepted: action.accepted };

    case THREEDS_INIT_REQUEST:
    case orders.CLEAR_ORDER_ERROR_STATE:
      return { errorMessage: null, showFailureModal: false };
    case CLOSE_FAILURE_MODAL:
      return { errorMessage: null, showFailureModal: false, isPosting: false };
    case orders.CLOSE_REDEMPTION_MODAL:
    case orders.CLOSE_ORDER_ERROR_MODAL:
      return { ...noError, showFailureModal: false };

    case orders.ORDERS_TAB_SELECTED:
      return { selectedOrderTab: action.tab, errorMessage: null };
    case NAVIGATE:
      return action.routeName === 'ordersManagement' ? noError : undefined;
    case RESET:
      return { selectedOrderTab: initialState.selectedOrderTab };
    case orders.CLEAR_CURRENT_ORDER_ID:
      return { currentOrderId: null, requestedOrderId: null };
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

const failureModal = (errorMessage?: string): Partial<OrderState> => ({
  isPosting: false,
  showFailureModal: true,
  errorMessage,
});
