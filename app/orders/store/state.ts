import type { Money, OrderRecord, PaymentPeriodTotal, PaymentScheduleRecord } from './records';

export interface OrderState {
  /** The orders list as its pages came. */
  fetchedIds: readonly string[];
  /** Every order that any reply held. */
  items: Readonly<Record<string, OrderRecord>>;
  /** Of the orders whose instalments were asked for. */
  paymentSchedules: Readonly<Record<string, PaymentScheduleRecord>>;
  /** All that is owed, as the last reply had it. */
  owingPaymentSchedules: Readonly<Record<string, PaymentScheduleRecord>>;
  paymentSummary: Readonly<Record<string, PaymentPeriodTotal>>;
  /** Null until the first summary. */
  overdue: boolean | null;
  totalOwed: Money | null;
  selectedOrderTab: string;
  /** What the list was asked for last is only a further page. */
  isPaging: boolean;
  hasDoneFirstFetch: boolean;
  hasDoneFirstOwingFetch: boolean;
  /** False once the last page of the list is there. */
  isFetchingEnabled: boolean;
  isPosting: boolean;
  /** What is being paid or changed: an order by its id, an instalment whose date moves by its own. */
  postingIds: readonly string[];
  /** Why the lists could not be read. */
  listsErrorMessage: string | null;
  /** Why the order that a screen was opened for could not be read. */
  orderErrorMessage: string | null;
  /** Why a payment or a change of method failed. */
  errorKey: string | null;
  errorMessage: string | null;
  /** The order that this was about. */
  errorOrderId: string | null;
  showFailureModal: boolean;
  /** The order asked for last, if the service gives none. */
  failedOrderId: string | null;
  /** The order on the screen, once its instalments are there. */
  currentOrderId: string | null;
  /** The order that a screen was opened for last, while it is open. */
  requestedOrderId: string | null;
  /** Its instalments were asked for, and no answer has come yet. */
  isOrderAwaited: boolean;
  /** The order whose payment method is being chosen. From a list it is no current one. */
  orderToPayId: string | null;
  showPaymentRescheduleTooltip: boolean;
  applePayCardAccepted: boolean;
  /** Of the instalment paid last. */
  paidOriginalAmount: Money | null;
  /** 0 for the spending limit, 1 for what is due in 15, 30 and 60 days. */
  paymentsPagePreference: number;
  paymentsPagePreferenceSet: boolean;
  showOrderInfotip: boolean;
  showSliderWiggle: boolean;
}

declare global {
  interface StoreState {
    order: OrderState;
  }
}

const nothing: Money = { amount: 0 };

export const initialState: OrderState = {
  fetchedIds: [],
  items: {},
  paymentSchedules: {},
  owingPaymentSchedules: {},
  paymentSummary: Object.fromEntries(
    [15, 30, 60].map((period) => [period, { period, total: nothing }]),
  ),
  overdue: null,
  totalOwed: nothing,
  selectedOrderTab: 'paymentsDue',
  isPaging: false,
  hasDoneFirstFetch: false,
  hasDoneFirstOwingFetch: false,
  isFetchingEnabled: true,
  isPosting: false,
  postingIds: [],
  listsErrorMessage: null,
  orderErrorMessage: null,
  errorKey: null,
  errorMessage: null,
  errorOrderId: null,
  showFailureModal: false,
  failedOrderId: null,
  currentOrderId: null,
  requestedOrderId: null,
  isOrderAwaited: false,
  orderToPayId: null,
  showPaymentRescheduleTooltip: false,
  applePayCardAccepted: true,
  paidOriginalAmount: null,
  paymentsPagePreference: 0,
  paymentsPagePreferenceSet: false,
  showOrderInfotip: false,
  showSliderWiggle: false,
};
