// Push messages about orders. Each arrives as an action of its type, with its payload.

/** An in-store order was approved: the payload is the order. */
export const ORDER_APPROVED = 'ORDER_APPROVED';
/** An in-store order was declined: the payload names the reason. */
export const ORDER_DECLINED = 'ORDER_DECLINED';
/** A refund waits to be matched to an order. */
export const REFUND_PENDING = 'REFUND_PENDING';
