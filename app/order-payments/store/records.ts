import type { Photo } from '../../platform/photoLibrary';
import type { Money } from '../../ui/format/money';

/** A refund that reached the service without its order. */
export interface OrphanRefundRecord {
  id: string | number;
  schemeMerchantName: string;
  refundAmount: Money;
  refundDate: string;
}

/** An order that such a refund may belong to. */
export interface OrphanOrderRecord {
  id: string | number;
  merchantName: string;
  originalAmount: Money;
  orderDate: string;
}

export type ReceiptPhoto = Photo;

export type ReturnReason =
  | 'PRODUCT_NOT_AS_DESCRIBED'
  | 'PRODUCT_NEVER_ARRIVED'
  | 'PRODUCT_WAS_FAULTY'
  | 'CHANGE_OF_MIND'
  | 'OTHER';

// Why the service leaves the next payment's date as it is after a return.
export const GIFT_OR_TRAVEL_CARD = 'GIFT_OR_TRAVEL_CARD';
export const ORDER_PAID_OFF = 'ORDER_PAID_OFF';
export const OVERDUE_PAYMENT = 'OVERDUE_PAYMENT';
export const UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE = 'UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE';
