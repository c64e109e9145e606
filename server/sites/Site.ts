import type { CountryCode } from '../../app/base/settings';
import { countries, countryCodes } from '../countries';
import { toLocalAddress } from '../pages/localSites';
import { catalogueOf, type Shop } from '../shop/catalogue';
import { formatPrice } from '../shop/language';
import { productPictureUrl, shopPictureUrl } from '../shop/pictureUrls';
import { type Merchant, merchants, SITE_PICTURES } from './merchants';

export const SHIPPING_CENTS = 501;
export const GIFT_CARD = 'Gift card';

/** What a site sells: the catalogue's products, and a few that the directory does not know. */
export interface Ware {
  slug: string;
  name: string;
  cents: number;
  formerCents?: number | null;
  isInStock: boolean;
  picture: string;
}

export type Site = NonNullable<ReturnType<typeof siteAt>>;

/** The shop behind a host, as the service at this port shows it. A shop of several countries trades in the visitor's. */
export function siteAt(host: string, port: string, country: CountryCode) {
  const paidHere = merchants.find(({ paymentHost }) => paymentHost === host);
  const shop = shopOf(paidHere ? `www.${paidHere.slug}.example` : host, country);
  if (!shop) return undefined;
  const merchant: Merchant | undefined = merchants.find(({ name }) => name === shop.name);
  const service = `http://127.0.0.1:${port}`;
  const local = (address: string) => toLocalAddress(address, port);
  const home = local(shop.url);
  return {
    shop,
    merchant,
    local,
    home,
    checkout: `${merchant?.paymentHost ? local(`https://${merchant.paymentHost}/`) : home}checkout`,
    banner: shopPictureUrl(service, shop, 'featured'),
    logo: shopPictureUrl(service, shop, 'logo'),
    wares: waresOf(shop, service, merchant),
    currency: countries[shop.country].currency,
    price: (cents: number) => formatPrice(cents, { country: shop.country, language: 'en' }),
  };
}

export function shopOf(host: string, country: CountryCode) {
  for (const code of [country, ...countryCodes]) {
    const shop = catalogueOf(code).shops.find(({ url }) => url === `https://${host}/`);
    if (shop) return shop;
  }
  return undefined;
}

function waresOf(shop: Shop, service: string, merchant?: Merchant): Ware[] {
  const own = (slug: string, name: string, cents: number) => ({
    slug,
    name,
    cents,
    isInStock: true,
    picture: `${service}${SITE_PICTURES}/${slug}/${shop.id}`,
  });
  return [
    ...shop.products.map((product) => ({
      slug: product.url.replace(/.*\//, ''),
      name: product.name.en,
      cents: product.cents,
      formerCents: product.formerCents,
      isInStock: product.isInStock,
      picture: productPictureUrl(service, product),
    })),
    own('starter-set', 'Starter set', 4999),
    ...(merchant?.sellsGiftCards ? [own('gift-card', GIFT_CARD, 2500)] : []),
  ];
}
