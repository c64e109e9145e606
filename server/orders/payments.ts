import type { Account } from '../Account';
import { refuse } from '../refuse';
import {
  balanceOf,
  type Instalment,
  isOwed,
  type Order,
  type PaymentMethod,
  payInstalment,
  sum,
  summaryOf,
} from './ledger';
import { orderReply } from './replies';

/** What a payment is for: some instalments of the order, or so many cents of it. */
export type Payable = { order: Order } & (
  | { instalments: Instalment[]; cents?: undefined }
  | { instalments?: undefined; cents: number }
);

/** The cents that it would take now. What isn't owed, or no longer, is refused. */
export function amountOf({ order, instalments, cents }: Payable): number {
  const { owed } = summaryOf(order);
  if (!owed || instalments?.some((each) => !isOwed(each))) refuse('no_outstanding_payments');
  if (instalments) return sum(instalments.map((each) => balanceOf(each).owed));
  return cents >= 1 && cents <= owed ? cents : refuse('precondition_failed', 412);
}

export function checkBrand(account: Account, order: Order, { method, brand = '' }: PaymentMethod) {
  const isTaken = orderReply(account, order).supportedCardTypes.includes(brand);
  if (method === 'CREDIT_CARD' && !isTaken) refuse('unsupported_card_type');
}

/** Takes the cents off the instalments, the earliest due first. */
export function settle({ order, instalments }: Payable, cents: number, source: PaymentMethod) {
  let left = cents;
  for (const instalment of (instalments ?? order.instalments).toSorted(byDueDate)) {
    left -= payInstalment(order, instalment, source, left);
  }
}

const dayOf = ({ dueDate }: Instalment) => dueDate ?? '9999';
const byDueDate = (one: Instalment, other: Instalment) => dayOf(one).localeCompare(dayOf(other));
