import { html, raw } from 'hono/html';
import type { Cart } from './carts';
import type { Site, Ware } from './Site';
import type { Content } from './sitePage';

const decimal = (cents: number) => (cents / 100).toFixed(2);
const addressOf = (site: Site, ware: Ware) => `${site.home}products/${ware.slug}`;

const priceTag = (site: Site, { cents, formerCents }: Ware) =>
  html`${site.price(cents)} ${formerCents ? html`<s>${site.price(formerCents)}</s>` : ''}`;

const shelf = (site: Site, wares: Ware[]) =>
  html`<div class="wares">${wares.map(
    (ware) =>
      html`<a href="${addressOf(site, ware)}"><img src="${ware.picture}" alt=""><b>${ware.name}</b>${priceTag(site, ware)}</a>`,
  )}</div>`;

export const homePage = (site: Site): Content => ({
  title: 'Home',
  main: html`<img class="hero" src="${site.banner}" alt="">
    <section>
      <h1>Chosen with care by ${site.shop.name}</h1>
      <p>Made to last, and sent within two days.</p>
      <h2>New this season</h2>
      ${shelf(site, site.wares)}
    </section>`,
});

export function offersPage(site: Site): Content {
  const reduced = site.wares.filter(({ formerCents }) => formerCents);
  return {
    title: 'Offers',
    main: html`<section>
      <h1>Offers</h1>
      <p class="note">${site.shop.offer?.teaser?.en ?? 'Our best prices, while stocks last.'}</p>
      ${shelf(site, reduced.length > 1 ? reduced : site.wares)}
    </section>`,
  };
}

export const productPage = (site: Site, ware: Ware): Content => ({
  title: ware.name,
  facts: {
    'og:title': ware.name,
    'og:image': ware.picture,
    'product:price:amount': decimal(ware.cents),
    'product:price:currency': site.currency,
  },
  main: html`<img class="photo" src="${ware.picture}" alt="">
    <section>
      <h1>${ware.name}</h1>
      <p class="price">${priceTag(site, ware)}</p>
      <form method="post" action="/cart">
        <input type="hidden" name="ware" value="${ware.slug}">
        ${
          ware.isInStock
            ? html`<button>Add to cart</button><button class="quiet" name="next" value="checkout">Express checkout</button>`
            : html`<button disabled>Sold out</button>`
        }
      </form>
      <h2>You may also like</h2>
      ${shelf(site, site.wares.filter((other) => other !== ware).slice(0, 2))}
    </section>`,
});

/** The only page that tells of the cart. */
export const cartPage = (site: Site, cart: Cart): Content => ({
  title: 'Your cart',
  main: html`<section>
    <h1>Your cart</h1>
    <script type="application/ld+json">${raw(structuredData(site, cart))}</script>
    ${cart.lines.map(
      ({ ware, quantity, cents }) => html`<div class="line">
        <img src="${ware.picture}" alt="">
        <div>
          <b>${ware.name}</b>
          <form method="post" action="/cart">
            <input type="hidden" name="ware" value="${ware.slug}">
            <button class="quiet" name="change" value="less" aria-label="One ${ware.name} less">−</button>
            ${quantity}
            <button class="quiet" aria-label="One ${ware.name} more">+</button>
          </form>
        </div>
        ${site.price(cents)}
      </div>`,
    )}
    ${
      cart.count
        ? html`<p class="sum"><b>Subtotal</b><b>${site.price(cart.cents)}</b></p>
          <p><small>Shipping is added at the checkout.</small></p>
          <a class="button" href="${site.checkout}">Go to checkout</a>`
        : html`<p class="note">Your cart is empty.</p>`
    }
    <a class="button quiet" href="${site.home}">Keep shopping</a>
  </section>`,
});

export const missingPage = (site: Site): Content => ({
  title: 'Not found',
  main: html`<section><h1>We can’t find that page</h1><a class="button" href="${site.home}">Keep shopping</a></section>`,
});

const structuredData = (site: Site, cart: Cart) =>
  JSON.stringify({
    '@context': 'https://schema.org',
    '@type': 'Order',
    price: decimal(cart.cents),
    priceCurrency: site.currency,
    acceptedOffer: cart.lines.map(({ ware, quantity }) => ({
      '@type': 'Offer',
      price: decimal(ware.cents),
      eligibleQuantity: { value: quantity },
      itemOffered: { name: ware.name, url: addressOf(site, ware), image: ware.picture },
    })),
  }).replaceAll('<', '\\u003c');
