import type { Account } from '../Account';
import { DAY } from '../durations';
import { dayAfter } from './days';
import {
  describe,
  type EventType,
  type Instalment,
  type Order,
  type PaymentMethod,
} from './ledger';
import { type StoreName, stores } from './stores';

const INSTALMENTS = 4;
const TWO_WEEKS = 14;

/** An order that was placed before the service started. */
export interface Purchase {
  store: StoreName;
  /** Days ago. */
  placed: number;
  cents: number;
  /** How many instalments are paid. */
  paid?: number;
  /** When each is due, in days after the order; null while it hasn't shipped. */
  due?: readonly (number | null)[];
  /** What else happened: to which instalment, what, with which amount, how many days ago. */
  events?: readonly [number: number, type: EventType, cents: number, daysAgo: number][];
  promotionCents?: number;
  donationCents?: number;
  paymentMethod?: PaymentMethod;
  /** Fields of the app's record beside those of every online order. */
  details?: object;
}

export const visa: PaymentMethod = {
  token: 'card-visa-1234',
  method: 'CREDIT_CARD',
  brand: 'VISA',
  truncatedNumber: '1234',
  expiry: '2027-03',
};

/** The first is paid at once. */
const usualDays = [0, 1, 2, 3].map((nth) => nth * TWO_WEEKS);

export function placeOrder(account: Account, purchase: Purchase, id: string): Order {
  const { cents, promotionCents = 0, donationCents = 0, paymentMethod = visa } = purchase;
  const placedAt = new Date(Date.now() - purchase.placed * DAY);
  return {
    id,
    orderDate: placedAt.toISOString(),
    cents,
    promotionCents,
    donationCents,
    paymentMethod,
    instalments: instalmentsOf(purchase, id, placedAt),
    refundAdvices: [],
    details: {
      channel: 'ONLINE',
      paymentUpFront: true,
      shippingAddress: account.profile?.address,
      ...stores(account.countryCode)[purchase.store],
      ...purchase.details,
    },
  };
}

function instalmentsOf(purchase: Purchase, orderId: string, placedAt: Date): Instalment[] {
  const { paid = 0, due = usualDays, events = [], paymentMethod = visa } = purchase;
  const all = purchase.cents - (purchase.promotionCents ?? 0);
  const part = Math.floor(all / INSTALMENTS);
  return due.map((days, index) => {
    const number = index + 1;
    // The last takes the cents that don't divide, as the app's calculator says.
    const cents = number === INSTALMENTS ? all - part * (INSTALMENTS - 1) : part;
    const payment = {
      type: 'CARD_INSTALMENT_PAYMENT' as const,
      cents,
      created: new Date(placedAt.getTime() + (days ?? 0) * DAY).toISOString(),
      description: describe(paymentMethod),
    };
    const others = events
      .filter(([instalment]) => instalment === number)
      .map(([, type, cents, daysAgo]) => ({
        type,
        cents,
        created: new Date(Date.now() - daysAgo * DAY).toISOString(),
        ...(type === 'CARD_INSTALMENT_PAYMENT' && { description: describe(paymentMethod) }),
      }));
    return {
      id: String(Number(orderId) * INSTALMENTS + index),
      number,
      cents,
      dueDate: days === null ? null : dayAfter(placedAt, days),
      events: number <= paid ? [payment, ...others] : others,
    };
  });
}
