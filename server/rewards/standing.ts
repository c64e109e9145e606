/*
 * Works out where a consumer stands in the programme, afresh on each call, by adding what the
 * orders' ledger shows to what the member record holds. Payments become points and late payments,
 * points become a tier and a number of claims, and claims are matched with orders to tell each
 * offer's status. No result is written back, so a new payment, a purchase or the mere passing of
 * time shows at the next call.
 */
import type { Account } from '../Account';
import type { Data } from '../Data';
import { DAY } from '../durations';
import { dayAfter } from '../orders/days';
import { type Instalment, type Order, shopOf } from '../orders/ledger';
import { orderBooks } from '../orders/orderBooks';
import { type Member, members, opening, paidIn } from './members';
import { offersIn, type RewardsOffer } from './offers';
import {
  LATE_PAYMENTS_ALLOWED,
  PERIOD_DAYS,
  POINTS_PER_OFFER,
  POINTS_PER_PAYMENT,
  tiers,
} from './programme';

export type Standing = ReturnType<typeof standingOf>;

/** All of a consumer's figures, from what is kept and from the orders' ledger. */
export function standingOf(data: Data, account: Account) {
  const member = data.get(members)(account);
  const orders = data.get(orderBooks)(account);
  // Instalments in `counted` are in the member's own figures already and would otherwise count
  // twice. An empty day of payment is falsy, which drops those settled by a refund.
  const paymentsOf = (some: Order[]) =>
    paidIn(some).filter((each) => !member.counted.has(each.id) && dayOfPayment(each));
  // Points come only from orders whose details have this key, whatever its value; late payments
  // count on all orders.
  const rewarded = paymentsOf(orders.filter(({ details }) => 'vimroOrderTabMessage' in details));
  const points =
    member.points + POINTS_PER_PAYMENT * rewarded.filter((each) => !isLate(each)).length;
  const latePayments = member.latePayments + paymentsOf(orders).filter(isLate).length;
  // Relies on `tiers` being sorted lowest first: 299 points give Gold, 300 give Platinum.
  const earnedTier = tiers.findLast(({ eligiblePoints }) => eligiblePoints <= points) ?? tiers[0];
  const { heldTier } = member;
  // Claiming takes no points away, so claims made are subtracted instead: 250 points unlock two
  // offers, and after one claim one is left. A held Platinum stays the tier at 250 points, while
  // the earned one is Gold.
  return {
    member,
    points,
    latePayments,
    isLocked: latePayments > LATE_PAYMENTS_ALLOWED,
    earnedTier,
    tier: heldTier.eligiblePoints > points ? heldTier : earnedTier,
    firstDay: dayAfter(member.periodStart, 0),
    lastDay: dayAfter(member.periodStart, PERIOD_DAYS),
    claimsLeft: Math.max(Math.floor(points / POINTS_PER_OFFER) - member.claimsMade, 0),
    offers: offersIn(account.countryCode).map((offer) => ({
      ...offer,
      endsAt: data.get(opening) + offer.daysLeft * DAY,
      ...fateOf(offer, member, orders),
    })),
  };
}

/** None for an instalment that a refund settled. */
function dayOfPayment({ events }: Instalment) {
  const payment = events.findLast(({ type }) => type === 'CARD_INSTALMENT_PAYMENT');
  return payment ? dayAfter(new Date(payment.created), 0) : '';
}

/**
 * Days are compared as text, which works because the year comes first. Paying on the due date
 * itself is on time.
 */
const isLate = (instalment: Instalment) =>
  instalment.dueDate !== null && dayOfPayment(instalment) > instalment.dueDate;

function fateOf({ offerId, shop }: RewardsOffer, member: Member, orders: Order[]) {
  const claim = member.claims.get(offerId);
  if (!claim) return { status: 'AVAILABLE' as const };
  // A time set by hand wins. Otherwise an order at this shop within the claim's span, both ends
  // included, marks it as used.
  const usedAt =
    claim.usedAt ??
    orders
      .filter((order) => !member.formerOrders.has(order.id) && shopOf(order) === shop.name)
      .map(({ orderDate }) => Date.parse(orderDate))
      .findLast((time) => claim.claimedAt <= time && time <= claim.expiresAt);
  // Matters only while unused: a redeemed claim stays redeemed after its expiry.
  const unused = claim.expiresAt <= Date.now() ? 'EXPIRED' : 'ACTIVATED';
  return { ...claim, usedAt, status: usedAt ? 'REDEEMED' : unused } as const;
}
