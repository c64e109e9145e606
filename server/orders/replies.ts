/*
 * Turns orders into replies, with amounts as decimal strings in the currency of the account's
 * country. Balances are worked out from the events at each call through `balanceOf` and
 * `summaryOf`, so a reply shows payments and refunds made just before. Nothing here changes an
 * order.
 */
import type { Account } from '../Account';
import { countries } from '../countries';
import { acceptedBrands } from '../families/cardBrands';
import {
  balanceOf,
  type Instalment,
  type InstalmentEvent,
  isOwed,
  type Order,
  owedWithin,
  summaryOf,
} from './ledger';

// Orders and instalments in the form in which the app gets them.

export const money = ({ countryCode }: Account, cents: number) => ({
  amount: (cents / 100).toFixed(2),
  currency: countries[countryCode].currency,
});

/**
 * `details` comes last so that an order can replace the usual fields. One with its own
 * `supportedCardTypes` thereby also decides what `checkBrand` accepts. A promotion or donation of
 * 0 leaves its field out.
 */
export function orderReply(account: Account, order: Order) {
  const inCents = (cents: number) => money(account, cents);
  const { owed, paid, afterRefund } = summaryOf(order);
  const { id, orderDate, cents, promotionCents, donationCents, paymentMethod, details } = order;
  return {
    id,
    orderDate,
    orderAmount: inCents(cents),
    orderSummary: {
      owed: inCents(owed),
      paid: inCents(paid),
      orderAmountAfterRefund: inCents(afterRefund),
      orderAmountAfterPromoDiscount: inCents(cents - promotionCents + donationCents),
      ...(promotionCents && { totalPromoDiscountAmount: inCents(promotionCents) }),
      ...(donationCents && { donation: { amount: inCents(donationCents) } }),
    },
    orderPayment: paymentMethod,
    supportedCardTypes: acceptedBrands[account.countryCode],
    ...details,
  };
}

/**
 * `paid` is before refunds here, but after them in the order's summary: with two instalments of
 * 1000 paid and 500 refunded on the first, that one shows 10.00 paid, the order 15.00. `owed`
 * includes the late fee.
 */
const instalmentReply = (account: Account, order: Order, instalment: Instalment) => {
  const { owed, paid, lateFee, refunded, isOverdue } = balanceOf(instalment);
  return {
    id: instalment.id,
    orderId: order.id,
    installmentOrder: instalment.number,
    dueDate: instalment.dueDate,
    overdue: isOverdue,
    isVimroEligible: 'vimroOrderTabMessage' in order.details,
    originalAmount: money(account, instalment.cents),
    summary: {
      owed: money(account, owed),
      paid: money(account, paid),
      owedLateFee: money(account, lateFee),
      refundedInstallment: money(account, refunded),
    },
  };
};

const historyReply = (account: Account, events: InstalmentEvent[]) =>
  events.map(({ cents, ...event }) => ({ ...event, amount: money(account, cents) }));

export const schedulesReply = (account: Account, order: Order) => ({
  orders: [orderReply(account, order)],
  paymentSchedules: order.instalments.map((instalment) => ({
    ...instalmentReply(account, order, instalment),
    histories: historyReply(account, instalment.events),
  })),
});

/**
 * Leaves out settled orders, and the settled instalments of the others.
 */
export function owingReply(account: Account, orders: Order[]) {
  const owing = orders.filter(({ instalments }) => instalments.some(isOwed));
  return {
    orders: owing.map((order) => orderReply(account, order)),
    paymentSchedules: owing.flatMap((order) =>
      order.instalments.filter(isOwed).map((instalment) => ({
        ...instalmentReply(account, order, instalment),
        events: historyReply(account, instalment.events),
      })),
    ),
  };
}

/**
 * Periods overlap, and each includes what is overdue: the `overdue` purchases give 140.00, 180.00
 * and 190.00 at the start. Instalments without a due date count only in `total`.
 */
export const amountDueReply = (account: Account, orders: Order[]) => ({
  overdue: orders.some(({ instalments }) =>
    instalments.some((instalment) => balanceOf(instalment).isOverdue),
  ),
  total: money(account, owedWithin(orders)),
  paymentPeriods: [15, 30, 60].map((period) => ({
    period,
    total: money(account, owedWithin(orders, period)),
  })),
});
