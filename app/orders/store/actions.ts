import { navigate } from '../../base/navigation/navigationActions';
import type { ParamsOf } from '../../base/navigation/routes';
import type { CardParams } from '../../payment-methods/store/records';
import type { Money, PaymentScheduleRecord } from './records';

export const GET_ORDER_REQUEST = 'GET_ORDER_REQUEST';
export const GET_ORDER_SUCCESS = 'GET_ORDER_SUCCESS';
export const GET_ORDER_FAILURE = 'GET_ORDER_FAILURE';
export const LIST_ORDERS_REQUEST = 'LIST_ORDERS_REQUEST';
export const LIST_ORDERS_SUCCESS = 'LIST_ORDERS_SUCCESS';
export const LIST_ORDERS_FAILURE = 'LIST_ORDERS_FAILURE';
export const ORDER_PAYMENT_SCHEDULES_REQUEST = 'ORDER_PAYMENT_SCHEDULES_REQUEST';
export const ORDER_PAYMENT_SCHEDULES_SUCCESS = 'ORDER_PAYMENT_SCHEDULES_SUCCESS';
export const ORDER_PAYMENT_SCHEDULES_FAILURE = 'ORDER_PAYMENT_SCHEDULES_FAILURE';
export const LIST_OWING_PAYMENT_SCHEDULES_REQUEST = 'LIST_OWING_PAYMENT_SCHEDULES_REQUEST';
export const LIST_OWING_PAYMENT_SCHEDULES_SUCCESS = 'LIST_OWING_PAYMENT_SCHEDULES_SUCCESS';
export const LIST_OWING_PAYMENT_SCHEDULES_FAILURE = 'LIST_OWING_PAYMENT_SCHEDULES_FAILURE';
export const AMOUNT_DUE_SUMMARY_REQUEST = 'AMOUNT_DUE_SUMMARY_REQUEST';
export const AMOUNT_DUE_SUMMARY_SUCCESS = 'AMOUNT_DUE_SUMMARY_SUCCESS';
export const AMOUNT_DUE_SUMMARY_FAILURE = 'AMOUNT_DUE_SUMMARY_FAILURE';
export const ORDER_REFUND_ADVICE_REQUEST = 'ORDER_REFUND_ADVICE_REQUEST';
export const ORDER_REFUND_ADVICE_SUCCESS = 'ORDER_REFUND_ADVICE_SUCCESS';
export const ORDER_REFUND_ADVICE_FAILURE = 'ORDER_REFUND_ADVICE_FAILURE';
export const PRELOAD_ORDERS = 'PRELOAD_ORDERS';
export const ENABLE_FETCHING = 'ENABLE_FETCHING';

export const ORDERS_TAB_SELECTED = 'ORDERS_TAB_SELECTED';
export const CLEAR_CURRENT_ORDER_ID = 'CLEAR_CURRENT_ORDER_ID';
export const SET_ORDER_TO_PAY = 'SET_ORDER_TO_PAY';
export const CLEAR_ORDER_ERROR_STATE = 'CLEAR_ORDER_ERROR_STATE';
export const CLOSE_ORDER_ERROR_MODAL = 'CLOSE_ORDER_ERROR_MODAL';
export const CLOSE_REDEMPTION_MODAL = 'CLOSE_REDEMPTION_MODAL';
export const SET_APPLE_PAY_CARD_ACCEPTED = 'SET_APPLE_PAY_CARD_ACCEPTED';

// Some of these are spelled otherwise than their constants, or wrong. They stay as they are: analytics knows them.
export const SET_ORDER_PAYMENTS_PAGE_PREFERENCE_ASYNC = 'SET_PAYMENTS_PAGE_PREFERENCE_ASYNC';
export const SET_ORDER_PAYMENTS_PAGE_PREFERENCE = 'SET_PAYMENTS_PAGE_PREFERENCE';
export const GET_ORDER_PAYMENTS_PAGE_PREFERENCE = 'GET_PAYMENTS_PAGE_PREFERENCE';
export const SHOULD_SHOW_ORDER_INFOTIP = 'SHOULD_SHOW_ORDER_INFOTIP';
export const SET_SHOW_ORDER_INFOTIP = 'SHOW_ORDER_INFOTIP';
export const HIDE_ORDER_INFOTIP = 'HIDE_ORDER_INFOTIP';
export const SHOW_SLIDER_WIGGLE = 'SHOW_SLIDER_WIGGLE';
export const HIDE_SLIDER_WIGGLE = 'HIDE_SLIDER_WIGGLE';
export const SHOW_PAYMENT_RESCEDULE_TOOLTIP = 'SHOW_PAYMENT_RESCEDULE_TOOLTIP';
export const HIDE_PAYMENT_RESCHEDULE_TOOLTIP = 'HIDE_PAYMENT_RESCHEDULE_TOOLTIP';

export const ORDER_PAYMENT_FLOW_REQUESTED = 'ORDER_PAYMENT_FLOW_REQUESTED';
export const ORDER_PAYMENT_FLOW_SUCCESS = 'ORDER_PAYMENT_FLOW_SUCCESS';
export const ORDER_PAYMENT_FLOW_FAILURE = 'ORDER_PAYMENT_FLOW_FAILURE';
export const ORDER_CHANGE_PREFERRED_CARD_REQUEST = 'ORDER_CHANGE_PREFERRED_CARD_REQUEST';
export const ORDER_CHANGE_PREFERRED_CARD_SUCCESS = 'ORDER_CHANGE_PREFERRED_CARD_SUCCESS';
export const ORDER_CHANGE_PREFERRED_CARD_FAILURE = 'ORDER_CHANGE_PREFERRED_CARD_FAILURE';
/** Frees the order. A late reading may tell the success itself, while the order is already being paid. */
export const ORDER_CHANGE_PREFERRED_CARD_FINISHED = 'ORDER_CHANGE_PREFERRED_CARD_FINISHED';
export const ORDER_CARD_VALIDATION_FAILURE = 'ORDER_CARD_VALIDATION_FAILURE';
export const ORDER_CHANGE_PREFERRED_CARD_TOKENIZATION_FAILURE =
  'ORDER_CHANGE_PREFERRED_CARD_TOKENIZATION_FAILURE';
export const ORDER_PAY_NOW_USER_COMPLETE_3DS = 'ORDER_PAY_NOW_USER_COMPLETE_3DS';
export const ORDER_PAY_NOW_USER_CANCEL_3DS = 'ORDER_PAY_NOW_USER_CANCEL_3DS';
export const ORDER_CHANGE_PREFERRED_CARD_USER_COMPLETE_3DS =
  'ORDER_CHANGE_PREFERRED_CARD_USER_COMPLETE_3DS';
export const ORDER_CHANGE_PREFERRED_CARD_USER_CANCEL_3DS =
  'ORDER_CHANGE_PREFERRED_CARD_USER_CANCEL_3DS';
export const PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST = 'PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST';
export const PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_SUCCESS =
  'PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_SUCCESS';
export const PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_FAILURE =
  'PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_FAILURE';
export const PAYMENT_RESCHEDULE_DATE_REQUEST = 'PAYMENT_RESCHEDULE_DATE_REQUEST';
export const PAYMENT_RESCHEDULE_DATE_REQUEST_SUCCESS = 'PAYMENT_RESCHEDULE_DATE_REQUEST_SUCCESS';
export const PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE = 'PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE';
/** However it ended: the instalments are loaded anew, and the picker is closed or can be used again. */
export const PAYMENT_RESCHEDULE_FINISHED = 'PAYMENT_RESCHEDULE_FINISHED';

/** Everything, what is still owed, what is paid off. */
export type OrderFilter = 'ALL' | 'ACTIVE' | 'INACTIVE';

/** The first page, or with `pagination` the one after the last order loaded. */
export const listOrders = (pagination = false, filter: OrderFilter = 'ALL') =>
  ({ type: LIST_ORDERS_REQUEST, pagination, filter }) as const;
export const getOrder = (orderId: string) => ({ type: GET_ORDER_REQUEST, orderId }) as const;
/** For the order's own screen: it becomes the current one. After a change of any order, `reloadOrderPaymentSchedules`. */
export const getOrderPaymentSchedules = (orderId: string) =>
  ({ type: ORDER_PAYMENT_SCHEDULES_REQUEST, orderId }) as const;
export const reloadOrderPaymentSchedules = (orderId: string) =>
  ({ ...getOrderPaymentSchedules(orderId), isReload: true }) as const;
export const listOwingPaymentSchedules = () =>
  ({ type: LIST_OWING_PAYMENT_SCHEDULES_REQUEST }) as const;
export const getAmountDueSummary = () => ({ type: AMOUNT_DUE_SUMMARY_REQUEST }) as const;
/** All that the orders tab shows. */
export const preloadOrders = () => ({ type: PRELOAD_ORDERS }) as const;
export const enableFetching = () => ({ type: ENABLE_FETCHING }) as const;
export const orderRefundAdvice = (orderId: string) =>
  ({ type: ORDER_REFUND_ADVICE_REQUEST, orderId }) as const;

export const clearOrder = () => ({ type: CLEAR_CURRENT_ORDER_ID }) as const;
/** For as long as a screen chooses what pays the order. */
export const setOrderToPay = (orderId: string | null) =>
  ({ type: SET_ORDER_TO_PAY, orderId }) as const;
export const ordersTabSelected = (tab: string) => ({ type: ORDERS_TAB_SELECTED, tab }) as const;
export const closeRedemptionModal = () => ({ type: CLOSE_REDEMPTION_MODAL }) as const;
export const closeOrderErrorModal = () => ({ type: CLOSE_ORDER_ERROR_MODAL }) as const;
export const setApplePayCardAccepted = (accepted: boolean) =>
  ({ type: SET_APPLE_PAY_CARD_ACCEPTED, accepted }) as const;

/** 0 for the spending limit, 1 for what is due in 15, 30 and 60 days. */
export const setOrderPagePreference = (page: number) =>
  ({ type: SET_ORDER_PAYMENTS_PAGE_PREFERENCE_ASYNC, page }) as const;
export const getOrderPagePreference = () => ({ type: GET_ORDER_PAYMENTS_PAGE_PREFERENCE }) as const;
export const getShouldShowOrderInfoTip = () => ({ type: SHOULD_SHOW_ORDER_INFOTIP }) as const;
export const hideOrderInfoTip = () => ({ type: HIDE_ORDER_INFOTIP }) as const;
export const hideSliderWiggle = () => ({ type: HIDE_SLIDER_WIGGLE }) as const;
export const hidePaymentRescheduletooltip = () =>
  ({ type: HIDE_PAYMENT_RESCHEDULE_TOOLTIP }) as const;

/** What is paid: one instalment, chosen ones, or an amount of the consumer's own. */
export type PaidSchedule =
  | PaymentScheduleRecord
  | (Money & { paymentScheduleIds: readonly string[]; orderId: string })
  | Money;

export const doOrderPaymentFlow = (
  cardParams: CardParams,
  isNewCard: boolean,
  isPayingWithApplePay: boolean,
  paymentType: 'INSTALLMENT' | 'PARTIAL' | undefined,
  paymentSchedule: PaidSchedule,
  order: string,
  backRoute?: string,
) =>
  ({
    type: ORDER_PAYMENT_FLOW_REQUESTED,
    cardParams,
    isNewCard,
    isPayingWithApplePay,
    paymentType,
    paymentSchedule,
    order,
    backRoute,
  }) as const;
/**
 * Also ends a change of method. `error` is whatever made it fail: an error, a text, or the failure action of another
 * flow. With `hideError` the order's screen says nothing.
 */
export const orderPaymentFlowFailure = (orderId: string, error: unknown, hideError: boolean) =>
  ({ type: ORDER_PAYMENT_FLOW_FAILURE, orderId, error, hideError }) as const;
export const orderChangePreferredCard = (
  orderId: string,
  cardParams: CardParams,
  isNewCard: boolean,
  isPayingWithApplePay: boolean,
  paymentSchedules: readonly PaymentScheduleRecord[],
) =>
  ({
    type: ORDER_CHANGE_PREFERRED_CARD_REQUEST,
    orderId,
    cardParams,
    isNewCard,
    isPayingWithApplePay,
    paymentSchedules,
  }) as const;
export const doPaymentRescheduleCheck = (nextPayment: PaymentScheduleRecord, orderTitle: string) =>
  ({ type: PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST, nextPayment, orderTitle }) as const;
export const doPaymentRescheduleRequest = (paymentScheduleId: string, newPaymentDate: string) =>
  ({ type: PAYMENT_RESCHEDULE_DATE_REQUEST, paymentScheduleId, newPaymentDate }) as const;

// For `NavigationService.dispatch`.

/** The first design's screen. Whoever just wants to show an order takes `openOrder`. */
export const navigateToOrder = (params: ParamsOf<'order'>) => navigate('order', params);
export const navigateToOrderDetail = (params: ParamsOf<'orderDetail'>) =>
  navigate('orderDetail', params);
/** A payment screen that is still open beneath would keep these of the payment before. */
const noEarlierPayment = { paymentType: undefined, backRoute: undefined };
export const navigateToOrderPayment = (params: ParamsOf<'orderPayment'>) =>
  navigate('orderPayment', { ...noEarlierPayment, ...params });
export const navigateToOrderInstallmentPayment = (params: ParamsOf<'orderInstallmentPayment'>) =>
  navigate('orderInstallmentPayment', params);
export const navigateToOrderPaymentV1 = (params: ParamsOf<'orderPaymentMain'>) =>
  navigate('orderPaymentMain', { ...noEarlierPayment, ...params });
