import { dayAfter } from './days';

// What was bought, and what happened to each instalment. Everything that is owed or paid follows from the events.
// Amounts are cents.

export type EventType =
  | 'CARD_INSTALMENT_PAYMENT'
  | 'CARD_LATE_FEE_PAYMENT'
  | 'LATE_FEE_CHARGED'
  /** Of a payment that was made: it goes back to the card. */
  | 'TOLVENAR_INSTALMENT_REFUND'
  /** Of a payment still to come: there is that much less to pay. */
  | 'MERCHANT_REFUND'
  | 'DONATION_COLLECTED';

export interface InstalmentEvent {
  type: EventType;
  cents: number;
  created: string;
  /** Brand and masked number of the card. */
  description?: string;
}

export interface Instalment {
  id: string;
  /** 1 to 4. */
  number: number;
  cents: number;
  /** Null until the order ships. */
  dueDate: string | null;
  events: InstalmentEvent[];
}

export interface PaymentMethod {
  token: string;
  method: 'CREDIT_CARD' | 'APPLE_PAY' | 'ACH_BANK_ACCOUNT';
  brand?: string;
  truncatedNumber: string;
  expiry?: string;
}

export interface Order {
  id: string;
  orderDate: string;
  cents: number;
  promotionCents: number;
  donationCents: number;
  paymentMethod: PaymentMethod;
  instalments: Instalment[];
  /** When the consumer said that a refund is to come. */
  refundAdvices: string[];
  /** Fields that go out as they are. */
  details: object;
}

export const sum = (amounts: number[]) => amounts.reduce((total, cents) => total + cents, 0);

const total = ({ events }: Instalment, type: EventType) =>
  sum(events.filter((event) => event.type === type).map(({ cents }) => cents));

export function balanceOf(instalment: Instalment) {
  const paid = total(instalment, 'CARD_INSTALMENT_PAYMENT');
  const refunded = total(instalment, 'TOLVENAR_INSTALMENT_REFUND');
  const cancelled = total(instalment, 'MERCHANT_REFUND');
  const lateFee =
    total(instalment, 'LATE_FEE_CHARGED') - total(instalment, 'CARD_LATE_FEE_PAYMENT');
  const owed = Math.max(instalment.cents - paid - cancelled, 0) + lateFee;
  const isOverdue =
    owed > 0 && instalment.dueDate !== null && instalment.dueDate < dayAfter(Date.now(), 0);
  return { paid, refunded, cancelled, lateFee, owed, isOverdue };
}

export function summaryOf({ instalments }: Order) {
  const balances = instalments.map(balanceOf);
  return {
    owed: sum(balances.map(({ owed }) => owed)),
    paid: sum(balances.map(({ paid, refunded }) => paid - refunded)),
    afterRefund:
      sum(instalments.map(({ cents }) => cents)) -
      sum(balances.map(({ refunded, cancelled }) => refunded + cancelled)),
  };
}

export const shopOf = ({ details }: Order) =>
  (details as { merchantInfo?: { name?: string } }).merchantInfo?.name;

export const isOwed = (instalment: Instalment) => balanceOf(instalment).owed > 0;

/** What is owed within so many days from now, or at all. */
export function owedWithin(orders: Order[], days = Number.POSITIVE_INFINITY): number {
  const lastDay = Number.isFinite(days) ? dayAfter(Date.now(), days) : null;
  return sum(
    orders
      .flatMap(({ instalments }) => instalments)
      .filter(({ dueDate }) => !lastDay || (dueDate && dueDate <= lastDay))
      .map((instalment) => balanceOf(instalment).owed),
  );
}

/** Pays what is owed of an instalment, the late fee first, up to `most` cents. Gives the cents that it took. */
export function payInstalment(
  order: Order,
  instalment: Instalment,
  source = order.paymentMethod,
  most = Number.POSITIVE_INFINITY,
) {
  const { owed, lateFee } = balanceOf(instalment);
  const taken = Math.min(owed, most);
  const fee = Math.min(lateFee, taken);
  const paid = { created: new Date().toISOString(), description: describe(source) };
  if (fee) instalment.events.push({ type: 'CARD_LATE_FEE_PAYMENT', cents: fee, ...paid });
  const cents = taken - fee;
  if (cents) instalment.events.push({ type: 'CARD_INSTALMENT_PAYMENT', cents, ...paid });
  return taken;
}

export const describe = ({ brand = 'ACCOUNT', truncatedNumber }: PaymentMethod) =>
  `${brand} ************${truncatedNumber}`;
