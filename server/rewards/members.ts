import type { Account } from '../Account';
import { perAccount } from '../accounts';
import { DAY } from '../durations';
import { type Instalment, isOwed, type Order } from '../orders/ledger';
import { orderBooks } from '../orders/orderBooks';
import { DAYS_TO_USE, type Tier, tiers } from './programme';

/** Times are milliseconds. */
export interface Claim {
  claimedAt: number;
  expiresAt: number;
  /** Set by hand; a purchase uses the offer without it. */
  usedAt?: number;
}

/** What is kept of a consumer. What payments and purchases add to it is worked out by `standingOf`. */
export interface Member {
  isKnown: boolean;
  isEnrolled: boolean;
  paysNothingUpFront: boolean;
  /** Brought from the period before. */
  heldTier: Tier;
  periodStart: number;
  points: number;
  latePayments: number;
  claimsMade: number;
  hasDoneTasks: boolean;
  /** Ids of the instalments that `points` and `latePayments` hold already. */
  counted: Set<string>;
  /** Ids of the seeded orders, which use no offer. */
  formerOrders: Set<string>;
  /** By the offer's id. */
  claims: Map<number, Claim>;
}

/** The offers' dates count from the moment the rewards are first asked for. */
export const opening = () => Date.now();

export const paidIn = (orders: Order[]): Instalment[] =>
  orders.flatMap(({ instalments }) => instalments).filter((instalment) => !isOwed(instalment));

export const claimAt = (claimedAt: number): Claim => ({
  claimedAt,
  expiresAt: claimedAt + DAYS_TO_USE * DAY,
});

const daysAgo = (days: number) => Date.now() - days * DAY;

/** Paid for with the points of the period before: three still to use, one used, one expired. */
const formerClaims = (): [number, Claim][] => [
  [8, claimAt(daysAgo(2))],
  [9, claimAt(daysAgo(6))],
  [10, claimAt(daysAgo(11))],
  [11, { ...claimAt(daysAgo(24)), usedAt: daysAgo(19) }],
  [12, claimAt(daysAgo(40))],
];

export const members = perAccount((account: Account): Member => {
  const { hasHistory } = account;
  // A book of its own: the consumer may have paid or bought before anybody asks for rewards.
  const seededOrders = orderBooks()(account);
  return {
    isKnown: true,
    isEnrolled: hasHistory,
    paysNothingUpFront: false,
    heldTier: tiers[0],
    periodStart: daysAgo(hasHistory ? 60 : 0),
    points: hasHistory ? 250 : 0,
    latePayments: 0,
    claimsMade: 0,
    hasDoneTasks: hasHistory,
    counted: new Set(paidIn(seededOrders).map(({ id }) => id)),
    formerOrders: new Set(seededOrders.map(({ id }) => id)),
    claims: new Map(hasHistory ? formerClaims() : []),
  };
});
