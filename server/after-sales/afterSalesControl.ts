import type { Send } from '../controlClient';
import type { StoreName } from '../orders/stores';

export const noPushReasons = [
  'GIFT_OR_TRAVEL_CARD',
  'ORDER_PAID_OFF',
  'OVERDUE_PAYMENT',
  'UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE',
] as const;
export type NoPushReason = (typeof noPushReasons)[number];

export interface ReturnNotice {
  orderId: string;
  orderReturned: boolean;
  returnDate: string;
  returnReason: string;
  updatedScheduleDueDate?: string;
  returnNotifyNoUpdatePushDateReason?: NoPushReason;
}

export interface ProblemReport {
  orderId: string;
  reason: string;
  reasonDetail: string;
  subject: string;
  /** `path` lies below the service's address. */
  files: { name: string; type: string; size: number; path: string }[];
}

export const afterSalesControl = (send: Send) => ({
  /** Of all consumers, the oldest first. */
  returnNotices: () => send<ReturnNotice[]>('after-sales/notices'),
  problemReports: () => send<ProblemReport[]>('after-sales/reports'),

  /** A shop refunds an amount without naming the order. `consumer` is an id or an e-mail address. */
  refundWithoutOrder: (refund: { consumer: string; store: StoreName; cents: number }) =>
    send<{ id: string }>('after-sales/refunds', refund),
  /** The next check offers a single date. */
  offerOneDate: () => send('after-sales/one-date', {}),
  /** The next return notice moves no payment; with null it gives no reason. */
  keepNextDueDate: (reason: NoPushReason | null) => send('after-sales/keep-date', { reason }),
  /** The days on which an order's instalments are due. */
  dueDates: (consumer: string, orderId: string) =>
    send<(string | null)[]>(`after-sales/due-dates?${new URLSearchParams({ consumer, orderId })}`),
});
