/*
 * Holds the sample purchases and picks the list that an account starts with. Ages are in days
 * before now, so an order is as fresh or as overdue whenever the service starts. `orderBooks`
 * sorts the picked list by age, numbers it from the oldest and hands each purchase to
 * `placeOrder`, which works out instalments, due dates and events. A purchase names only what
 * differs from the defaults there: due after 0, 14, 28 and 42 days, nothing paid, the Visa card.
 * Adding a purchase shifts the ids of the newer ones in that list.
 */
import type { Account } from '../Account';
import type { PaymentMethod } from './ledger';
import type { Purchase } from './placeOrder';
import { storeNames } from './stores';

// Who has bought what when the service starts.

const MINUTE = 1 / 1440;
/**
 * Four entries, because `instalmentsOf` makes one instalment for each and the fourth takes the
 * cents that don't divide. A null day gives a null `dueDate`: the instalment counts towards the
 * whole debt, but is never overdue and falls in no period of days.
 */
const unshipped = [null, null, null, null];

/**
 * `checkBrand` tests only credit cards, so this one passes whatever brands the order takes. Its
 * brand still shows in the history, as "VISA ************4821".
 */
const applePay: PaymentMethod = {
  token: 'apple-pay-4821',
  method: 'APPLE_PAY',
  brand: 'VISA',
  truncatedNumber: '4821',
};
/**
 * Having no brand, it is described as "ACCOUNT ************6789" in the history.
 */
const bankAccount: PaymentMethod = {
  token: 'bank-account-6789',
  method: 'ACH_BANK_ACCOUNT',
  truncatedNumber: '6789',
};

/**
 * Orders eight days apart, the latest `newest` days old. Shops take turns, and the amounts start
 * again after seven: `paidOff(3)` gives 2400, 3500 and 4600 cents, placed 60, 68 and 76 days ago.
 * Payments are dated on their due days, the last 42 days after the order, so a `newest` below 42
 * would date payments in the future.
 */
const paidOff = (count: number, newest = 60): Purchase[] =>
  Array.from({ length: count }, (_, index) => ({
    store: storeNames[index % storeNames.length] ?? 'Harbour Books',
    placed: newest + 8 * index,
    cents: 2400 + 1100 * (index % 7),
    paid: 4,
  }));

/** One order of each kind there is. */
const everyKind = ({ countryCode }: Account): Purchase[] => [
  // Its final amount is known only hours later.
  {
    store: 'Finch & Sons',
    placed: MINUTE,
    cents: 3600,
    paid: 1,
    details: { source: 'SINGLE_USE_CARD' },
  },
  // Nothing is paid yet.
  {
    store: 'Harbour Books',
    placed: 60 * MINUTE,
    cents: 8000,
    due: [14, 28, 42, 56],
    details: { paymentUpFront: false },
  },
  { store: 'Otter & Pine', placed: 5, cents: 10_000, paid: 1 },
  // Charged as it ships.
  { store: 'Velo North', placed: 6, cents: 6000, due: unshipped },
  {
    store: 'Lumen Home',
    placed: 7,
    cents: 4000,
    due: unshipped,
    details: { paymentUpFront: false },
  },
  { store: 'Marigold Kids', placed: 8, cents: 5600, paid: 1, details: { preorder: true } },
  {
    store: 'Finch & Sons',
    placed: 9,
    cents: 5200,
    paid: 1,
    details: { channel: 'IN_STORE_CARD', canReturnInStore: true, shippingAddress: undefined },
  },
  // In the merchant's own currency.
  {
    store: 'Harbour Books',
    placed: 10,
    cents: 6400,
    paid: 1,
    details: {
      exchangeRate: '1.28',
      merchantOrderAmount: { amount: '50.00', currency: countryCode === 'US' ? 'CAD' : 'USD' },
    },
  },
  { store: 'Lumen Home', placed: 11, cents: 5000, promotionCents: 1000, paid: 1 },
  {
    store: 'Otter & Pine',
    placed: 12,
    cents: 2400,
    donationCents: 200,
    paid: 1,
    events: [[1, 'DONATION_COLLECTED', 200, 12]],
  },
  {
    store: 'Velo North',
    placed: 13,
    cents: 2000,
    paid: 1,
    details: {
      channel: 'IN_STORE',
      shippingAddress: undefined,
      vimroOrderTabMessage: 'Pay on time to earn 20 points with this order.',
    },
  },
  // An amount of the consumer's own went towards the second instalment.
  {
    store: 'Marigold Kids',
    placed: 13.5,
    cents: 4000,
    paid: 1,
    events: [[2, 'CARD_INSTALMENT_PAYMENT', 500, 1]],
  },
  { store: 'Harbour Books', placed: 17, cents: 6000, paid: 1 }, // overdue
  {
    store: 'Lumen Home',
    placed: 24,
    cents: 4800,
    paid: 1,
    events: [[2, 'LATE_FEE_CHARGED', 1000, 3]],
  },
  // Refunded: in part, whole, and before anything was paid.
  {
    store: 'Otter & Pine',
    placed: 20,
    cents: 4000,
    paid: 2,
    events: [[1, 'TOLVENAR_INSTALMENT_REFUND', 500, 4]],
  },
  {
    store: 'Finch & Sons',
    placed: 25,
    cents: 6000,
    paid: 2,
    events: [
      [1, 'TOLVENAR_INSTALMENT_REFUND', 1500, 5],
      [2, 'TOLVENAR_INSTALMENT_REFUND', 1500, 5],
      [3, 'MERCHANT_REFUND', 1500, 5],
      [4, 'MERCHANT_REFUND', 1500, 5],
    ],
  },
  {
    store: 'Velo North',
    placed: 26,
    cents: 3200,
    due: [14, 28, 42, 56],
    events: [1, 2, 3, 4].map((number) => [number, 'MERCHANT_REFUND', 800, 25]),
    details: { paymentUpFront: false },
  },
  {
    store: 'Marigold Kids',
    placed: 30,
    cents: 4400,
    paid: 3,
    details: { source: 'SINGLE_USE_CARD' },
  },
  { store: 'Otter & Pine', placed: 32, cents: 3200, paid: 3, paymentMethod: applePay },
  ...(countryCode === 'US'
    ? [
        {
          store: 'Velo North',
          placed: 33,
          cents: 2800,
          paid: 3,
          paymentMethod: bankAccount,
        } as const,
      ]
    : []),
  {
    store: 'Lumen Home',
    placed: 34,
    cents: 3000,
    paid: 3,
    details: { merchantInfo: { name: 'Lumen Home', contactUrl: 'https://www.lumen-home.example' } },
  },
  ...paidOff(10),
];

/**
 * Also the list of accounts with a `status` and no list of their own. The first order has two
 * instalments of 2000 overdue, by 17 and 3 days; the second has one of 3000, overdue by 4 days,
 * with a late fee of 1000. That makes 8000 cents overdue out of 19,000 owed. The third order isn't
 * late yet.
 */
const overdue: Purchase[] = [
  { store: 'Lumen Home', placed: 31, cents: 8000, paid: 1 },
  {
    store: 'Velo North',
    placed: 18,
    cents: 12_000,
    paid: 1,
    events: [[2, 'LATE_FEE_CHARGED', 1000, 1]],
  },
  { store: 'Harbour Books', placed: 3, cents: 4000, paid: 1 },
  ...paidOff(2),
];

/** Accounts that are good for one thing. */
const special: Record<string, Purchase[]> = {
  'regular@example.com': [
    { store: 'Otter & Pine', placed: 2, cents: 10_000, paid: 1 },
    { store: 'Finch & Sons', placed: 16, cents: 6000, paid: 2 },
    { store: 'Velo North', placed: 30, cents: 8000, paid: 3 },
    ...paidOff(12),
  ],
  'overdue@example.com': overdue,
  'paid-off@example.com': paidOff(3),
  'early-payer@example.com': [
    // Overdue, due today, two to come.
    { store: 'Lumen Home', placed: 14, cents: 10_040 },
    {
      store: 'Velo North',
      placed: 3,
      cents: 6000,
      paid: 1,
      details: { supportedCardTypes: ['MASTERCARD', 'VISA'] },
    },
  ],
  'returns@example.com': [
    { store: 'Otter & Pine', placed: 2, cents: 10_000, paid: 1 },
    {
      store: 'Harbour Books',
      placed: 3,
      cents: 5000,
      paid: 1,
      details: { isGiftCard: true, orderItems: [{ name: 'Gift card', quantity: 1 }] },
    },
    {
      store: 'Finch & Sons',
      placed: 4,
      cents: 3600,
      paid: 1,
      details: { source: 'SINGLE_USE_CARD' },
    },
    { store: 'Velo North', placed: 13, cents: 6000, paid: 1 }, // due tomorrow
    { store: 'Lumen Home', placed: 17, cents: 4800, paid: 1 }, // overdue
    { store: 'Marigold Kids', placed: 60, cents: 2400, paid: 4 },
  ],
  'stray-refunds@example.com': [
    { store: 'Otter & Pine', placed: 4, cents: 10_000, paid: 1 },
    { store: 'Velo North', placed: 6, cents: 6000, paid: 1 },
    { store: 'Otter & Pine', placed: 8, cents: 2400, paid: 1 }, // less than the shop refunds
    { store: 'Otter & Pine', placed: 30, cents: 4800, paid: 3 },
  ],
  'odd-dates@example.com': [
    {
      store: 'Finch & Sons',
      placed: MINUTE,
      cents: 3600,
      paid: 1,
      details: { source: 'SINGLE_USE_CARD' },
    },
    { store: 'Velo North', placed: 4, cents: 6000, due: unshipped },
    { store: 'Harbour Books', placed: 10, cents: 8000, paid: 1, due: [0, 28, 28, 42] },
  ],
  'long-history@example.com': [
    { store: 'Otter & Pine', placed: 2, cents: 10_000, paid: 1 },
    ...paidOff(25),
    { store: 'Lumen Home', placed: 300, cents: 4000, paid: 3, due: [0, 14, 28, 310] },
  ],
};

export function purchasesOf(account: Account): Purchase[] {
  // With an empty book, the account's first purchase gets the id that ends in 001.
  if (!account.hasHistory) return [];
  // A list under the account's e-mail address wins over its `status`. The copy matters because
  // `orderBooks` sorts in place, which would otherwise reorder lists that accounts share. The
  // purchases themselves are not copied, so callers must not change them.
  return [...(special[account.email] ?? (account.status ? overdue : everyKind(account)))];
}
