import { paymentMethodOf, preferredCardOf, walletOf } from '../cards/wallets';
import type { Data } from '../Data';
import { purchaseNow } from '../orders/purchaseNow';
import type { Shop } from '../shop/catalogue';
import { type Checkout, checkouts } from './checkouts';

interface Payment {
  /** As it stands in the shop's form. */
  card: { cardNumber: string; cvc: string; expiry: string };
  shop: Shop;
  cents: number;
  items: { name: string; quantity: number }[];
}

/** A live card pays once, at its own merchant and up to its amount. False when it is declined. */
export function charge(data: Data, { card, shop, cents, items }: Payment) {
  const checkout = data.get(checkouts).find((each) => isCardOf(each, card));
  if (checkout?.state !== 'live' || checkout.merchant.name !== shop.name) return false;
  if (cents > checkout.cents) return false;
  checkout.state = 'used';
  const { account, merchant } = checkout;
  const preferred = preferredCardOf(walletOf(data, account));
  purchaseNow(data, account, {
    store: merchant.name,
    cents,
    paymentMethod: preferred && paymentMethodOf(preferred),
    details: { source: 'SINGLE_USE_CARD', orderItems: items },
  });
  return true;
}

function isCardOf({ card }: Checkout, typed: Payment['card']) {
  const [month, year = ''] = typed.expiry.split(/\D+/);
  return (
    card.cardNumber === typed.cardNumber.replaceAll(' ', '') &&
    card.cvc === typed.cvc &&
    card.expiry === `${year.padStart(4, '20')}-${month}`
  );
}
