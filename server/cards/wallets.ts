/*
 * Keeps what an account can pay with: its saved cards, the method it prefers and its one-time
 * Apple Pay sources. `walletOf` gives the wallet as a live object, and `prefer` and `takeSource`
 * change it in place, so callers work on shared state and not on copies. `paymentMethodOf` cuts a
 * saved card down to the fields an order carries.
 */
import type { Account } from '../Account';
import { perAccount } from '../accounts';
import type { Data } from '../Data';
import type { PaymentMethod } from '../orders/ledger';
import { visa } from '../orders/placeOrder';
import { refuse } from '../refuse';

/** As it goes out. Its number and its code are never kept. */
export interface SavedCard {
  token: string;
  brand: string;
  truncatedNumber: string;
  /** The last day of a month: "2029-08-31". */
  expiry: string;
  preferred: boolean;
  /**
   * When true, `tokenise` refuses the saved card's token unless a security code comes with it.
   */
  cvvRequired: boolean;
  allowed: boolean;
  issuingBank: string;
  creditCardType: 'CREDIT' | 'DEBIT' | 'PREPAID';
}

/** What a consumer pays with. */
export interface Wallet {
  cards: SavedCard[];
  preferredMethod: 'CREDIT_CARD' | 'APPLE_PAY';
  /** What stands for Apple Pay, by its `paymentSourceId`, until it is used. */
  sources: Map<string, PaymentMethod>;
}

/**
 * Spread first into a card, so that fields written after it win. `as const` keeps "DEBIT" a
 * literal, which `creditCardType` needs.
 */
export const plainCard = {
  preferred: false,
  cvvRequired: false,
  allowed: true,
  issuingBank: 'Harbourlight Bank',
  creditCardType: 'DEBIT',
} as const;

/**
 * `month` counts from 1, but `Date.UTC` counts from 0, so day 0 of that index is the last day of
 * the month meant: (2028, 2) gives "2028-02-29". Working in UTC throughout keeps the time zone
 * from shifting the day.
 */
export const lastDayOf = (year: number, month: number) =>
  new Date(Date.UTC(year, month, 0)).toISOString().slice(0, 10);

/**
 * A function, so that every call makes new objects; `prefer` writes to the cards, and a shared
 * list would carry that over to other accounts.
 */
const seededCards = (): SavedCard[] => [
  {
    ...plainCard,
    token: visa.token,
    brand: 'VISA',
    truncatedNumber: visa.truncatedNumber,
    expiry: `${visa.expiry}-31`,
    preferred: true,
  },
  {
    ...plainCard,
    token: 'card-mastercard-5678',
    brand: 'MASTERCARD',
    truncatedNumber: '5678',
    expiry: '2030-11-30',
    cvvRequired: true,
  },
  {
    ...plainCard,
    token: 'card-visa-9012',
    brand: 'VISA',
    truncatedNumber: '9012',
    expiry: '2028-06-30',
    allowed: false,
    issuingBank: 'Fernhollow Credit',
    creditCardType: 'CREDIT',
  },
  {
    ...plainCard,
    token: 'card-amex-3456',
    brand: 'AMEX',
    truncatedNumber: '3456',
    expiry: '2029-01-31',
    issuingBank: 'Quillmere Trust',
    creditCardType: 'CREDIT',
  },
];

const wallets = perAccount(
  ({ hasHistory, hasNoCard }): Wallet => ({
    cards: hasHistory && !hasNoCard ? seededCards() : [],
    preferredMethod: 'CREDIT_CARD',
    sources: new Map(),
  }),
);

export const walletOf = (data: Data, account: Account) => data.get(wallets)(account);

export const preferredCardOf = ({ cards }: Wallet) => cards.find(({ preferred }) => preferred);

export const cardOf = ({ cards }: Wallet, token: string) =>
  cards.find((card) => card.token === token) ?? refuse('not_found', 404);

/**
 * Compares by identity, so `card` must be the wallet's own object, as `cardOf` returns it; a copy
 * would leave no card preferred. Choosing a card also takes the preference away from Apple Pay.
 */
export function prefer(wallet: Wallet, card: SavedCard) {
  for (const each of wallet.cards) each.preferred = each === card;
  wallet.preferredMethod = 'CREDIT_CARD';
}

/** Gives it once. */
export function takeSource({ sources }: Wallet, paymentSourceId: string) {
  // Read before it is deleted; a second call with the same id gets undefined, which `tokenise`
  // answers with a refusal.
  const source = sources.get(paymentSourceId);
  sources.delete(paymentSourceId);
  return source;
}

/** As an order names it. */
export const paymentMethodOf = ({
  token,
  brand,
  truncatedNumber,
  expiry,
}: SavedCard): PaymentMethod => ({
  token,
  method: 'CREDIT_CARD',
  brand,
  truncatedNumber,
  expiry,
});
