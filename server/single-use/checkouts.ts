import { randomInt, randomUUID } from 'node:crypto';
import type { Account } from '../Account';
import { numberEndingIn } from '../cards/cardNumbers';
import type { Data } from '../Data';
import type { Merchant } from '../sites/merchants';

export interface Checkout {
  /** Names the portal's page. The three tokens stand in no address of the service. */
  id: string;
  token: string;
  singleUseCardToken: string;
  ppaConfirmToken: string;
  account: Account;
  merchant: Merchant;
  cents: number;
  openedAt: number;
  redirectConfirmUrl: string;
  redirectCancelUrl: string;
  state: 'open' | 'approved' | 'live' | 'used' | 'cancelled';
  /** `expiry` is year and month: "2027-04". */
  card: { cardType: string; cardNumber: string; cvc: string; expiry: string };
}

export const checkouts = (): Checkout[] => [];

type Wish = Pick<
  Checkout,
  'account' | 'merchant' | 'cents' | 'redirectConfirmUrl' | 'redirectCancelUrl'
>;

export function openCheckout(data: Data, wish: Wish) {
  const all = data.get(checkouts);
  const today = new Date();
  const checkout: Checkout = {
    ...wish,
    id: randomUUID(),
    token: randomUUID(),
    singleUseCardToken: randomUUID(),
    ppaConfirmToken: randomUUID(),
    openedAt: today.getTime(),
    state: 'open',
    card: {
      cardType: 'VISA',
      cardNumber: numberEndingIn(String(7001 + all.length), 'VISA'),
      cvc: String(randomInt(100, 1000)),
      expiry: `${today.getFullYear() + 1}-${String(today.getMonth() + 1).padStart(2, '0')}`,
    },
  };
  all.push(checkout);
  return checkout;
}
