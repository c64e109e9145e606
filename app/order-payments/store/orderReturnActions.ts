/*
 * Defines the actions of an order return: a request with its possible ends, a reset, and the move
 * to the result screen. The creators only build plain objects, and `as const` keeps each type a
 * literal so that TypeScript can tell the actions apart.
 */
import type { ReturnReason } from './records';

/**
 * ReturnDetails also passes this type to useIsLoading, to disable its button while the notice is
 * being sent.
 */
export const FINALISE_ORDER_RETURN_REQUEST = 'FINALISE_ORDER_RETURN_REQUEST';
export const FINALISE_ORDER_RETURN_SUCCESS = 'FINALISE_ORDER_RETURN_SUCCESS';
export const FINALISE_ORDER_RETURN_FAILURE = 'FINALISE_ORDER_RETURN_FAILURE';
/** Nobody knows how it ended. */
export const FINALISE_ORDER_RETURN_CANCELLED = 'FINALISE_ORDER_RETURN_CANCELLED';
export const RESET_ORDER_RETURN_REQUEST = 'RESET_ORDER_RETURN_REQUEST';
export const NAVIGATE_RETURN_RESULT = 'NAVIGATE_RETURN_RESULT';

/** `orderReturned` says that the goods are sent; `returnDate` is "YYYY-MM-DD" or empty. */
export const finaliseOrderReturn = (
  orderReturnedId: string,
  orderReturned: boolean,
  returnDate: string,
  returnReason: ReturnReason,
) =>
  ({
    type: FINALISE_ORDER_RETURN_REQUEST,
    orderReturnedId,
    orderReturned,
    returnDate,
    returnReason,
  }) as const;
/**
 * ReturnResult dispatches this as the consumer goes back to the order.
 */
export const resetOrderReturnRequest = () => ({ type: RESET_ORDER_RETURN_REQUEST }) as const;
export const navigateToOrderReturnResult = (orderId: string) =>
  ({ type: NAVIGATE_RETURN_RESULT, orderId }) as const;
