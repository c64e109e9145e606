import dayjs from 'dayjs';
import type { Money } from '../../orders/store/records';
import { now } from '../../platform/clock';
import type { PreApprovalChannelType } from './actions';

interface PreApproval {
  id?: string | number;
  amount?: Money;
}
interface PreApprovalSummary extends PreApproval {
  expiresAt?: string;
}

declare global {
  interface StoreState {
    preApprovals: {
      preApprovalSummary?: PreApprovalSummary | null;
      preApproval?: PreApproval | null;
      channelType?: PreApprovalChannelType;
    };
  }
}

/** What may be spent in shops; nothing until it was asked for. */
export const getAmountToSpend = ({ preApprovals }: StoreState): Money | undefined =>
  preApprovals.preApprovalSummary?.amount ?? preApprovals.preApproval?.amount;

/** Approved for one purchase, once the consumer asked for it. */
export const getCurrentPreApproval = ({ preApprovals }: StoreState) =>
  preApprovals.preApproval ?? null;

/** What a purchase would be approved for. Null once that has expired. */
export function getCurrentPreApprovalSummary({ preApprovals }: StoreState) {
  const summary = preApprovals.preApprovalSummary ?? null;
  const hasExpired = summary?.expiresAt && dayjs(summary.expiresAt).valueOf() < now();
  return hasExpired ? null : summary;
}

/** How the consumer pays in the shop. */
export const getChannelType = ({ preApprovals }: StoreState): PreApprovalChannelType =>
  preApprovals.channelType ?? 'BARCODE';
