import type { Account } from '../Account';
import type { Data } from '../Data';
import type { Call } from '../Family';
import { offerCheckout } from '../rewards/offerCheckout';
import { charge } from '../single-use/charge';
import { cartAt } from './carts';
import { checkoutFormPage } from './checkoutForms';
import { checkoutPage, refusals, thanksPage } from './payingPages';
import type { Site } from './Site';
import { cartPage, homePage, missingPage, offersPage, productPage } from './shoppingPages';
import { type Content, sitePage } from './sitePage';

/** Answers whatever is asked of a shop's site. */
export async function shopSite(c: Call, data: Data, site: Site, visitor?: Account) {
  const form = c.req.method === 'POST' ? await c.req.parseBody() : {};
  const typed = (name: string) => String(form[name] ?? '').trim();
  const cart = cartAt(data, site);
  const withOffer = () => visitor && offerCheckout(data, visitor, site, cart);
  const show = (content: Content, status: 200 | 404 = 200) =>
    c.html(sitePage(site, cart, content), status);

  switch (`${c.req.method} ${c.req.path}`) {
    case 'GET /':
      return show(homePage(site));
    case 'GET /offers':
      return show(offersPage(site));
    case 'GET /cart':
      return show(cartPage(site, cart));
    case 'POST /cart': {
      const ware = site.wares.find(({ slug, isInStock }) => slug === typed('ware') && isInStock);
      if (ware) cart.change(ware.slug, typed('change') === 'less' ? -1 : 1);
      return c.redirect(typed('next') === 'checkout' ? site.checkout : '/cart', 303);
    }
    case 'GET /checkout': {
      const refusal = Object.entries(refusals).find(([name]) => name === c.req.query('refused'));
      return show(checkoutPage(site, cart, refusal?.[1], withOffer()));
    }
    case 'POST /checkout': {
      if (!cart.count) return c.redirect('/checkout?refused=empty', 303);
      const isPaid = charge(data, {
        card: {
          cardNumber: typed('cardNumber'),
          cvc: typed('cvc'),
          expiry: typed('expiry') || `${typed('month')}/${typed('year')}`,
        },
        shop: site.shop,
        cents: cart.dueCents,
        items: cart.lines.map(({ ware, quantity }) => ({ name: ware.name, quantity })),
      });
      if (isPaid) cart.empty();
      return c.redirect(isPaid ? '/thanks' : '/checkout?refused=declined', 303);
    }
    case 'POST /checkout/offer': {
      if (!withOffer()?.pay()) return c.redirect('/checkout?refused=declined', 303);
      cart.empty();
      return c.redirect('/thanks', 303);
    }
    case 'GET /thanks':
      return show(thanksPage(site));
    default: {
      const form = checkoutFormPage(site, c.req.path.replace('/checkout/', ''));
      if (form) return show(form);
      const ware = site.wares.find(({ slug }) => c.req.path === `/products/${slug}`);
      return ware ? show(productPage(site, ware)) : show(missingPage(site), 404);
    }
  }
}
