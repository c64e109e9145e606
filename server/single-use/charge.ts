/*
 * Takes a payment made with a single-use card in a shop's form. `charge` finds the checkout whose
 * card matches what was typed, checks its state, merchant and amount, marks it used and records
 * the purchase for its account. Expiries are first brought to one form, so that they can be
 * compared as text.
 */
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
  // An unknown card has no checkout, so its state is undefined and it is declined here too.
  if (checkout?.state !== 'live' || checkout.merchant.name !== shop.name) return false;
  if (cents > checkout.cents) return false;
  // Marked before the purchase is recorded, so a second charge finds the card spent.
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

/** Shops ask for the expiry as "04/31", "04 / 2031", "0431", "2031-04" or "April/31". */
function readExpiry(typed: string) {
  // A month's name becomes its number: "April/31" turns into "4/31".
  const text = typed.replace(/^[a-z]+/i, (name) =>
    String(new Date(`${name} 1, 2000`).getMonth() + 1),
  );
  // The month is cut off before the year is sought, or "0431" would read as the year 431.
  const [year, month] = /^\d{4}-/.test(text)
    ? text.split('-')
    : [/(\d{2}|\d{4})$/.exec(text.replace(/^\d{1,2}\D*/, ''))?.[0], /^\d{1,2}/.exec(text)?.[0]];
  // "04/31" ends as "2031-04", the form that the card's own expiry must have.
  return `${(year ?? '').padStart(4, '20')}-${(month ?? '').padStart(2, '0')}`;
}

function isCardOf({ card }: Checkout, typed: Payment['card']) {
  return (
    card.cardNumber === typed.cardNumber.replaceAll(' ', '') &&
    card.cvc === typed.cvc &&
    card.expiry === readExpiry(typed.expiry)
  );
}
