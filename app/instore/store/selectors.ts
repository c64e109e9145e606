import dayjs from 'dayjs';
import { now } from '../../platform/clock';
import type { PreApproval } from './records';

/** What a purchase would be approved for. Null once that has expired. */
export function getCurrentPreApprovalSummary({ preApprovals }: StoreState) {
  const summary = preApprovals.preApprovalSummary;
  const hasExpired = summary?.expiresAt && dayjs(summary.expiresAt).valueOf() < now();
  return hasExpired ? null : summary;
}

/** Approved for one purchase, once the consumer asked for it. */
export const getCurrentPreApproval = ({ preApprovals }: StoreState) => preApprovals.preApproval;
/** Given up, but the service hasn't said yet that it is over. */
export const getUncancelledId = ({ preApprovals }: StoreState) => preApprovals.uncancelledId;
export const getCurrentPreApprovalId = (state: StoreState) => getCurrentPreApproval(state)?.id;

export const isPreApprovalActive = (record?: PreApproval | null) => record?.status === 'ACTIVATED';
export const getIsPreApprovalActive = (state: StoreState) =>
  isPreApprovalActive(getCurrentPreApproval(state));

/** What may be spent in shops; nothing until it was asked for. */
export const getAmountToSpend = ({ preApprovals }: StoreState) =>
  preApprovals.preApprovalSummary?.amount ?? preApprovals.preApproval?.amount;

/** For the purchase to come. `getLastRepaymentContract` is for the one just made. */
export const getPreApprovalRepaymentContract = ({ preApprovals }: StoreState) =>
  preApprovals.preApprovalSummary?.repaymentContract ?? preApprovals.preApproval?.repaymentContract;
/** Outlives its pre-approval, unlike `getPreApprovalRepaymentContract`. */
export const getLastRepaymentContract = ({ preApprovals }: StoreState) =>
  preApprovals.repaymentContract;

/** Changes with what is known of the service's pre-approvals: a reading that began before such a change is outdated. */
export const getStanding = ({ preApprovals }: Pick<StoreState, 'preApprovals'>) =>
  `${preApprovals.preApproval?.id} ${preApprovals.uncancelledId}`;

/** The agreement on the purchase to come, or on the one that is approved. */
export function getAgreement(state: StoreState) {
  const { arrival } = state.preApprovals;
  const id = getCurrentPreApprovalId(state);
  if (id === undefined) return getCurrentPreApprovalSummary(state);
  return arrival?.id === id ? arrival : undefined;
}

/** How the consumer pays in the shop. */
export const getChannelType = ({ preApprovals }: StoreState) => preApprovals.channelType;
export const getIsInScanQrCodeFlow = (state: StoreState) => getChannelType(state) === 'QRCODE';
export const getIsShowingBarCode = (state: StoreState) =>
  getIsPreApprovalActive(state) && getChannelType(state) === 'BARCODE';
export const getIsShowingQrCode = (state: StoreState) =>
  getIsPreApprovalActive(state) && getIsInScanQrCodeFlow(state);

export const getPreApprovalError = ({ preApprovals }: StoreState) => preApprovals.error;
export const getErrorMessage = (state: StoreState) => getPreApprovalError(state)?.message;

/** What events name as `pre_approval_id`. */
export const getPreApprovalIdForEvents = (state: StoreState) =>
  getCurrentPreApprovalSummary(state)?.id ?? getCurrentPreApprovalId(state);
