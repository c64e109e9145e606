import type { FailureAction } from '../../services/errorHelpers';
import type { Money } from './records';

/** What the actions that the slice takes may carry. */
export interface OrderAction extends FailureAction {
  data?: unknown;
  pagination?: boolean;
  /** After which order the page was to begin. */
  lastOrderId?: string;
  orderId?: string;
  /** Of a payment's request. */
  order?: string;
  paymentScheduleId?: string;
  /** The order on the screen stays the current one. */
  isReload?: boolean;
  hideError?: boolean;
  paymentSchedule?: { originalAmount?: Money };
  accepted?: boolean;
  tab?: string;
  routeName?: string;
  message?: { order?: unknown };
  paymentsPagePreference?: number;
  showOrderInfotip?: boolean;
}
