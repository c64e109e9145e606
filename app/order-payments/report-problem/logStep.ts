import { orderUtils } from '../../orders/store/orderUtils';
import type { OrderRecord } from '../../orders/store/records';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';

/** The event goes by the kind of order, whatever reason the report gives. */
export function logStep(order: OrderRecord, step: string) {
  const kind = orderUtils.isGhostCardOrder(order) ? 'SINGLE_USE_CARD' : 'ORDER_REFUND_RETURN';
  ProductAnalytics.logEvent(`Order - Report Problem ${kind} ${step}`);
}
