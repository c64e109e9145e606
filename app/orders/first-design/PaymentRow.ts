import type { PaymentScheduleRecord } from '../store/records';
import type { ExpandableRow } from './ExpandableRowFrame';

/** What each kind of row gets. */
export interface PaymentRow extends ExpandableRow {
  schedule: PaymentScheduleRecord;
  isDownPayment: boolean;
  paymentUpFront?: boolean;
}
