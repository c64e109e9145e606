import type { OrphanOrderRecord, OrphanRefundRecord } from './records';

export const GET_ORPHANED_REFUNDS_REQUEST = 'GET_ORPHANED_REFUNDS_REQUEST';
export const GET_ORPHANED_REFUNDS_SUCCESS = 'GET_ORPHANED_REFUNDS_SUCCESS';
export const GET_ORPHANED_REFUNDS_FAILURE = 'GET_ORPHANED_REFUNDS_FAILURE';
/** Nothing was asked: it only ends the spinner. */
export const GET_ORPHANED_REFUNDS_CANCELLED = 'GET_ORPHANED_REFUNDS_CANCELLED';
export const GET_ORPHANED_ORDERS_REQUEST = 'GET_ORPHANED_ORDERS_REQUEST';
export const GET_ORPHANED_ORDERS_SUCCESS = 'GET_ORPHANED_ORDERS_SUCCESS';
export const GET_ORPHANED_ORDERS_FAILURE = 'GET_ORPHANED_ORDERS_FAILURE';
export const FINALISE_ORPHANED_ORDERS_REQUEST = 'FINALISE_ORPHANED_ORDERS_REQUEST';
export const FINALISE_ORPHANED_ORDERS_SUCCESS = 'FINALISE_ORPHANED_ORDERS_SUCCESS';
export const FINALISE_ORPHANED_ORDERS_FAILURE = 'FINALISE_ORPHANED_ORDERS_FAILURE';
/** However it ended: the next one can be sent. */
export const FINALISE_ORPHANED_ORDERS_FINISHED = 'FINALISE_ORPHANED_ORDERS_FINISHED';
export const NAVIGATE_ORPHANED_REFUNDS = 'NAVIGATE_ORPHANED_REFUNDS';
export const NAVIGATE_ORPHANED_ORDERS = 'NAVIGATE_ORPHANED_ORDERS';
export const NAVIGATE_ORPHANED_RESULT = 'NAVIGATE_ORPHANED_RESULT';
export const RESET_FLOW_ORPHANED_REFUNDS = 'RESET_FLOW_ORPHANED_REFUNDS';

export const getOrphanedRefunds = () => ({ type: GET_ORPHANED_REFUNDS_REQUEST }) as const;
/** The orders that the refund may belong to. */
export const getOrphanedOrders = (refundId: OrphanRefundRecord['id']) =>
  ({ type: GET_ORPHANED_ORDERS_REQUEST, refundId }) as const;
export const finaliseOrphanedOrder = (
  orderTransactionId: OrphanOrderRecord['id'],
  orphanRefundId: OrphanRefundRecord['id'],
) => ({ type: FINALISE_ORPHANED_ORDERS_REQUEST, orderTransactionId, orphanRefundId }) as const;

/** Starts the flow. */
export const navigateToOrphanedRefund = () => ({ type: NAVIGATE_ORPHANED_REFUNDS }) as const;
export const navigateToOrphanedOrders = (refund: OrphanRefundRecord) =>
  ({ type: NAVIGATE_ORPHANED_ORDERS, refund }) as const;
export const navigateToOrphanedResult = (schemeMerchantName: string) =>
  ({ type: NAVIGATE_ORPHANED_RESULT, schemeMerchantName }) as const;
export const resetFlowOrphanedRefunds = () => ({ type: RESET_FLOW_ORPHANED_REFUNDS }) as const;
