import type { OrderRecord } from '../../orders/store/records';

/** What each step of a return hands on to the next. */
export interface ReturnParams {
  order: OrderRecord;
  isOrderRedesignEnabled: boolean;
}
