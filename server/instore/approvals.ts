/*
 * Keeps each account's spending summaries and pre-approvals, and shapes them into replies with a
 * repayment plan. A pre-approval's status is worked out whenever it is asked for, from its stored
 * ending and the clock, so nothing has to run when one expires. Both kinds share the offer's
 * fields, and one function turns those into the common part of a reply.
 */
import type { Account } from '../Account';
import { perAccount } from '../accounts';
import type { Data } from '../Data';
import { dayAfter } from '../orders/days';
import type { PaymentMethod } from '../orders/ledger';
import { money } from '../orders/replies';
import type { ListedPreApproval, ShopSwitches } from './shopControl';

export const FIFTEEN_MINUTES = 900;

interface Offer {
  id: string;
  /** What may be spent. */
  cents: number;
  expiresAt: string;
  paymentUpFront: boolean;
}

interface Summary extends Offer {
  traceId: string;
}

export interface PreApproval extends Offer {
  summaryId: string;
  orderChannel: ListedPreApproval['orderChannel'];
  code?: string;
  source: PaymentMethod;
  /**
   * Unset while the pre-approval can still be used or simply runs out; expiry is never stored
   * here.
   */
  ending?: 'USED' | 'CANCELLED';
}

export const shopSwitches = (): ShopSwitches => ({
  asksForCardScan: false,
  isFirstPaymentLater: false,
  codeSeconds: FIFTEEN_MINUTES,
});

const approvals = perAccount((): { summaries: Summary[]; preApprovals: PreApproval[] } => ({
  summaries: [],
  preApprovals: [],
}));

/** The newest first. */
export const approvalsOf = (data: Data, account: Account) => data.get(approvals)(account);

export const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();
/**
 * The very moment of expiry already counts as expired.
 */
export const hasExpired = ({ expiresAt }: Pick<Offer, 'expiresAt'>) =>
  Date.parse(expiresAt) <= Date.now();

/**
 * A stored ending wins over the clock, so one that was used stays USED after its time has passed.
 */
export const statusOf = (preApproval: PreApproval): ListedPreApproval['status'] =>
  preApproval.ending ?? (hasExpired(preApproval) ? 'EXPIRED' : 'ACTIVATED');

/**
 * Takes the first that is still active, which is the newest as long as new ones are put in front.
 * Undefined when there is none.
 */
export const activePreApprovalOf = (data: Data, account: Account) =>
  approvalsOf(data, account).preApprovals.find((each) => statusOf(each) === 'ACTIVATED');

/** In days from the purchase. */
export const dueDaysOf = (paymentUpFront: boolean) =>
  [0, 14, 28, 42].map((days) => (paymentUpFront ? days : days + 14));

/**
 * Paying up front gives payments after 0, 14, 28 and 42 days, and otherwise after 14, 28, 42 and
 * 56, with nothing due today.
 */
export function contractReply(account: Account, cents: number, paymentUpFront: boolean) {
  // Rounded down to a whole cent, so four parts never exceed the purchase: 10000 gives 2500, and
  // 1999 gives 499.
  const part = Math.floor(cents / 4);
  return {
    paymentDates: dueDaysOf(paymentUpFront).map((days) => dayAfter(Date.now(), days)),
    paymentUpFront,
    amountDueToday: money(account, paymentUpFront ? part : 0),
    amountPerPayment: money(account, part),
  };
}

export const offerReply = (account: Account, { id, cents, expiresAt, paymentUpFront }: Offer) => ({
  id,
  amount: money(account, cents),
  expiresAt,
  repaymentContract: contractReply(account, cents, paymentUpFront),
});

/**
 * The bar code is left out entirely when there is no code, and otherwise expires together with the
 * pre-approval.
 */
export function preApprovalReply(account: Account, preApproval: PreApproval) {
  const { orderChannel, code, expiresAt, source } = preApproval;
  return {
    ...offerReply(account, preApproval),
    status: statusOf(preApproval),
    orderChannel,
    ...(code && { barCode: { code, expiresAt } }),
    paymentDetails: { paymentMethodType: source.method },
  };
}
