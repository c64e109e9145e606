import { getHasFailed } from '../../services/loading/isLoading';
import { GET_ORPHANED_ORDERS_REQUEST } from './orphanedRefundsActions';

export const getOrphanedRefunds = ({ refunds }: StoreState) => refunds.orphaned.refunds;
export const getOrphanedOrders = ({ refunds }: StoreState) => refunds.orphaned.orders;
/** The assignment was refused. Whether the request for the orders failed, `getHaveOrdersFailed` tells. */
export const getOrphanError = ({ refunds }: StoreState) => refunds.orphaned.error;
export const getHaveOrdersFailed = (state: StoreState) =>
  getHasFailed(state, GET_ORPHANED_ORDERS_REQUEST);
/** The next one waits for its end. */
export const getIsAssigningRefund = ({ refunds }: StoreState) =>
  refunds.orphaned.assigningId !== null;
export const getOrphanHasFinalised = ({ refunds }: StoreState) => refunds.orphaned.finalised;
export const getHasSingleRefund = (state: StoreState) => getOrphanedRefunds(state).length === 1;
/** The refund has candidates. The orders' selector of this name is about the consumer's list. */
export const getHasOrders = (state: StoreState) => getOrphanedOrders(state).length > 0;
export const getHasSingleOrder = (state: StoreState) => getOrphanedOrders(state).length === 1;
/** Refunds wait to be matched to an order. */
export const getShouldShowOrphanRefunds = (state: StoreState) =>
  getOrphanedRefunds(state).length > 0;

export const getUpdatedScheduleDueDate = ({ orderReturn }: StoreState) =>
  orderReturn.updatedScheduleDueDate;
export const getReturnNotifyNoUpdatePushDateReason = ({ orderReturn }: StoreState) =>
  orderReturn.returnNotifyNoUpdatePushDateReason;
export const getOrderReturnError = ({ orderReturn }: StoreState) => orderReturn.error;
export const getOrderReturnErrorCode = ({ orderReturn }: StoreState) => orderReturn.errorCode;
export const getOrderReturnErrorMessage = ({ orderReturn }: StoreState) => orderReturn.errorMessage;
export const getOrderReturnFinalised = ({ orderReturn }: StoreState) => orderReturn.finalised;

export const getReason = ({ reportProblem }: StoreState) => reportProblem.reason;
export const getReasonDetail = ({ reportProblem }: StoreState) => reportProblem.reasonDetail;
export const getSubject = ({ reportProblem }: StoreState) => reportProblem.subject;
export const getImageFileList = ({ reportProblem }: StoreState) => reportProblem.photos;
