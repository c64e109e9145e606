import type { Dayjs } from 'dayjs';
import type { ByPosition } from '../../base/responseNormalizers';

// What the service tells about orders, as the store keeps it.

export interface Money {
  amount: number;
  currency?: string;
}

/** The payment method of the instalments to come: a card, Apple Pay or a bank account. */
export interface OrderPayment {
  token?: string;
  method?: 'CREDIT_CARD' | 'APPLE_PAY' | 'ACH_BANK_ACCOUNT';
  brand?: string;
  truncatedNumber?: string;
  /** Begins with year and month: "2027-03". */
  expiry?: string;
}

export interface OrderRecord {
  id: string;
  orderDate?: Dayjs;
  /** "ONLINE", "IN_STORE_CARD"; any other is an in-store order too. */
  channel?: string;
  /** "SINGLE_USE_CARD", or none. */
  source?: string;
  merchantInfo?: { name?: string; email?: string; contactNumber?: string; contactUrl?: string };
  orderAmount?: Money;
  orderSummary?: {
    owed: Money;
    paid?: Money;
    orderAmountAfterRefund?: Money;
    orderAmountAfterPromoDiscount?: Money;
    totalPromoDiscountAmount?: Money;
    donation?: { amount?: Money };
  };
  /** Rate and amount of a purchase in the merchant's own currency. */
  exchangeRate?: number | string;
  merchantOrderAmount?: Money;
  preorder?: boolean;
  paymentUpFront?: boolean;
  orderPayment?: OrderPayment;
  supportedCardTypes?: ByPosition<string>;
  canReturnInStore?: boolean;
  /** Of the rewards programme; "unavailable" when there is none. */
  vimroOrderTabMessage?: string;
  shippingAddress?: {
    line1?: string;
    line2?: string;
    suburb?: string;
    state?: string;
    postcode?: string;
  };
  orderItems?: ByPosition<{ name: string; quantity: number }>;
}

export interface PaymentHistoryEvent {
  created: Dayjs;
  /** "CARD_INSTALMENT_PAYMENT", "MERCHANT_REFUND" … */
  type: string;
  amount: Money;
  /** Of a card payment: brand and masked number. */
  description?: string;
}

/** One of an order's four instalments. */
export interface PaymentScheduleRecord {
  id: string;
  orderId: string;
  installmentOrder: number;
  /** Null while the order hasn't shipped. */
  dueDate: Dayjs | null;
  overdue: boolean;
  isVimroEligible?: boolean;
  summary: { owed: Money; paid?: Money; owedLateFee?: Money; refundedInstallment?: Money };
  /** As first scheduled. */
  originalAmount?: Money;
  /** The history, oldest first. `histories` holds the same. */
  events: ByPosition<PaymentHistoryEvent>;
  histories: ByPosition<PaymentHistoryEvent>;
  paid: boolean;
  /** The order's next payment. Two that are due on the same day both are. */
  nextDue: boolean;
  hasHistory: boolean;
}

export interface PaymentPeriodTotal {
  /** In days: 15, 30 or 60. */
  period: number;
  total: Money;
}
