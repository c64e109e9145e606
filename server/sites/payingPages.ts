import { html } from 'hono/html';
import { brandIn } from '../countries';
import type { OfferCheckout } from '../rewards/offerCheckout';
import type { Cart } from './carts';
import { otherFormsList } from './checkoutForms';
import { SHIPPING_CENTS, type Site } from './Site';
import type { Content } from './sitePage';

export const refusals = {
  empty: 'Your cart is empty.',
  declined: 'Your card was declined.',
};

type Field = [label: string, name: string, autocomplete: string, isHalf?: boolean];

const addressFields = (kind: string, prefix: string): Field[] => [
  [`${prefix} address`, `${kind}Street`, `${kind} address-line1`],
  [`${prefix} city`, `${kind}City`, `${kind} address-level2`],
  [`${prefix} state`, `${kind}State`, `${kind} address-level1`, true],
  [`${prefix} postcode`, `${kind}Postcode`, `${kind} postal-code`, true],
];

const groups: Record<string, Field[]> = {
  Payment: [
    ['Card number', 'cardNumber', 'cc-number'],
    ['Name on card', 'cardHolder', 'cc-name'],
    ['Expiry date', 'expiry', 'cc-exp', true],
    // As on many sites, only its label says what it is.
    ['Security code', 'cvc', 'off', true],
  ],
  Billing: addressFields('billing', 'Billing'),
  Delivery: [
    ['Email', 'email', 'email'],
    ['Mobile', 'mobile', 'tel'],
    ...addressFields('shipping', 'Delivery'),
  ],
};

const input = ([label, name, autocomplete, isHalf]: Field) =>
  html`<label class="${isHalf ? 'half' : ''}">${label}<input name="${name}" autocomplete="${autocomplete}"></label>`;

const offerForm = (site: Site, cents: number) =>
  html`<form class="note" method="post" action="/checkout/offer">
    Your Vimro Rewards offer takes <b>${site.price(cents)}</b> off.
    <button>Check out with ${brandIn(site.shop.country)}</button>
  </form>`;

export const checkoutPage = (
  site: Site,
  cart: Cart,
  refusal?: string,
  offer?: OfferCheckout,
): Content => ({
  title: 'Checkout',
  main: html`<section>
    <h1>Checkout</h1>
    ${refusal && html`<p class="note refusal" role="alert">${refusal}</p>`}
    <p class="sum"><span>Items (${cart.count})</span>${site.price(cart.cents)}</p>
    <p class="sum"><span>Shipping</span>${site.price(cart.count && SHIPPING_CENTS)}</p>
    <p class="sum"><b>Total</b><b>${site.price(cart.dueCents)}</b></p>
    ${offer && offerForm(site, offer.promotionCents)}
    <form method="post" action="/checkout">
      ${Object.entries(groups).map(
        ([title, fields]) => html`<h2>${title}</h2><div class="fields">${fields.map(input)}</div>`,
      )}
      <br><button>Pay ${site.price(cart.dueCents)}</button>
    </form>
    ${otherFormsList()}
  </section>`,
});

export const thanksPage = (site: Site): Content => ({
  title: 'Thank you',
  main: html`<img class="hero" src="${site.banner}" alt="">
    <section>
      <h1>Thank you for your order</h1>
      <p>It is paid, and will be on its way within two days.</p>
      <a class="button" href="${site.home}">Keep shopping</a>
    </section>`,
});
