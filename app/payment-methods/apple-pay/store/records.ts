import type { Money, PaymentScheduleRecord } from '../../../orders/store/records';

/** What is paid, as GET_APPLE_PAY_TOKEN_REQUEST names it. Without a type it is a pre-approval. */
export type ApplePayPurpose =
  | {
      paymentType: 'ORDER';
      /** The instalment, or the amount of several. */
      paymentSchedules: Partial<Money> & { summary?: { owed?: Partial<Money> } };
    }
  | {
      paymentType: 'ORDER_PAYMENT_CHANGE';
      /** The unpaid ones. */
      paymentSchedules: readonly Pick<PaymentScheduleRecord, 'dueDate' | 'originalAmount'>[];
    }
  | { paymentType?: undefined; paymentSchedules?: undefined };
