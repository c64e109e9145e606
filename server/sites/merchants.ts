// The shops that take the single-use card. The simulated phone loads this file: it imports only types.

import type { StoreName } from '../orders/stores';

export interface Merchant {
  name: StoreName;
  /** Its site is "www.<slug>.example". */
  slug: string;
  /** The catalogue's merchant id in Australia, New Zealand, the United States, Canada and Great Britain. */
  ids: readonly number[];
  /** What sets it apart, for the control panel. */
  about: string;
  limits?: { leastCents: number; mostCents: number };
  isSinglePage?: boolean;
  paymentHost?: string;
  sellsGiftCards?: boolean;
  /** The slug of a shop to whose payment form its pages link. */
  advertises?: string;
  hasBrokenLogo?: boolean;
  isForIPhonesOnly?: boolean;
}

const everywhere = (first: number) => [0, 1, 2, 3, 4].map((nation) => first + nation * 10_000);

export const merchants: readonly Merchant[] = [
  {
    name: 'Otter & Pine',
    slug: 'otter-pine',
    ids: everywhere(110_400),
    about: 'links to the payment form of another shop',
    advertises: 'finch-sons',
  },
  {
    name: 'Lumen Home',
    slug: 'lumen-home',
    ids: everywhere(110_301),
    about: 'is a single-page site',
    isSinglePage: true,
  },
  {
    name: 'Harbour Books',
    slug: 'harbour-books',
    ids: Array(5).fill(41_243),
    about: 'sells a gift card, which is restricted',
    sellsGiftCards: true,
  },
  {
    name: 'Velo North',
    slug: 'velo-north',
    ids: everywhere(110_401),
    about: 'takes payments on a host of its own',
    paymentHost: 'pay.velo-checkout.example',
  },
  {
    name: 'Marigold Kids',
    slug: 'marigold-kids',
    ids: everywhere(110_601),
    about: 'takes over 20 and under 300; its logo is broken',
    limits: { leastCents: 2000, mostCents: 30_000 },
    hasBrokenLogo: true,
  },
  {
    name: 'Finch & Sons',
    slug: 'finch-sons',
    ids: everywhere(110_102),
    about: 'is offered on iPhones only',
    isForIPhonesOnly: true,
  },
];

export const SITE_PICTURES = '/site-pictures';

export const merchantIdIn = (country: string, { ids }: Merchant) =>
  ids[Math.max(['AU', 'NZ', 'US', 'CA', 'GB'].indexOf(country), 0)];

/** The lists that two flags carry, for the local service at this address. */
export const merchantListsOfFlags = (country: string, service: string) => ({
  'ghost-card': {
    merchants: merchants.map((merchant, place) => ({
      id: place + 1,
      name: merchant.name,
      url: `https://www.${merchant.slug}.example/`,
      logo: new URL(`${SITE_PICTURES}/merchants/${merchant.slug}`, service).href,
      shopDirectoryMerchantId: merchantIdIn(country, merchant),
      enabledIOS: true,
      enabledAndroid: !merchant.isForIPhonesOnly,
    })),
  },
  'shop-favorites-in-app-browser': {
    SPAList: merchants
      .filter(({ isSinglePage }) => isSinglePage)
      .map((merchant) => String(merchantIdIn(country, merchant))),
  },
});
