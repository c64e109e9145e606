/*
 * Generates the shops and products of each country and finds them again by id, address or
 * category. Departments yield shops, shops yield products, and both lists are then interleaved so
 * that neighbours come from different departments or shops where possible. Nothing is stored: ids
 * follow from positions in the category table, and the id seeds the dice for the remaining values.
 * Reordering countries, departments or trades therefore changes ids and what hangs on them. The
 * finished catalogues are cached and shared, so callers copy before sorting.
 */
import type { CountryCode } from '../../app/base/settings';
import { countryCodes } from '../countries';
import type { StoreName } from '../orders/stores';
import {
  type Category,
  type Department,
  departments,
  newIn,
  type Trade,
  toSlug,
} from './categories';
import { type Chance, chance, round } from './chance';
import { type Good, goods } from './goods';
import { type Wording, wording } from './language';
import { makeOffer, type Offer } from './offers';
import { type Colours, coloursAt } from './palettes';
import { productWords, shopWords } from './words';

export interface Shop {
  /** Digits; the first tells the country. */
  id: string;
  merchantId: number;
  country: CountryCode;
  name: string;
  /**
   * Ends in a slash. The address lookups rely on it, and product and offer addresses are appended
   * directly.
   */
  url: string;
  trade: Trade;
  /** What it is known for comes first. */
  goods: [Good, ...Good[]];
  colours: Colours;
  /** Chooses among the layouts of pictures and logos; neighbours have different ones. */
  look: number;
  hasLocations: boolean;
  hasBrokenPicture: boolean;
  /**
   * Days since listing, so the smallest number is the newest shop.
   */
  daysListed: number;
  popularity: number;
  offer?: Offer;
  products: Product[];
}

export interface Product {
  id: string;
  shop: Shop;
  name: Wording;
  good: Good;
  url: string;
  /**
   * In hundredths of the currency of the shop's country; lower than formerCents when the product
   * is reduced.
   */
  cents: number;
  /** Null unless the product is reduced. */
  formerCents: number | null;
  isInStock: boolean;
}

interface Catalogue {
  /** In the order of relevance. */
  shops: Shop[];
  /**
   * The first product of every shop, then the second of every shop, and so on.
   */
  products: Product[];
}

/** The app's flags keep this merchant out of the recommendations. */
const EXCLUDED_MERCHANT_ID = 41243;
const PRODUCTS_PER_SHOP = 4;
const NEW_SHOPS = 24;

/**
 * Factors on the price range of a good: 100 in AU becomes 70 in US and 55 in GB.
 */
const priceLevels: Record<CountryCode, number> = { AU: 1, NZ: 1, US: 0.7, CA: 0.9, GB: 0.55 };

/** The shops of the seeded orders trade in every country, each as the first of its trade. */
const knownShops: Record<string, [StoreName, Shop['goods']]> = {
  mens: ['Finch & Sons', ['cap', 'socks', 'jumper']],
  camping: ['Otter & Pine', ['tent', 'kettle', 'mug']],
  books: ['Harbour Books', ['books', 'globe']],
  'lighting-decor': ['Lumen Home', ['lamp', 'vase', 'candle']],
  kidswear: ['Marigold Kids', ['jacket', 'blocks', 'wellington']],
  cycling: ['Velo North', ['bicycle', 'helmet']],
};

const made = new Map<CountryCode, Catalogue>();

/** The same at every start. All services of a process share it: never change it. */
export function catalogueOf(country: CountryCode): Catalogue {
  const catalogue = made.get(country) ?? makeCatalogue(country);
  made.set(country, catalogue);
  return catalogue;
}

/** In whichever country it trades. */
export function findShop(id: string | number) {
  // The first digit counts countries from 1. An empty id, a letter or a 0 gives an index that does
  // not exist, and the result is undefined.
  const country = countryCodes[Number(String(id)[0]) - 1];
  return country && catalogueOf(country).shops.find((shop) => shop.id === String(id));
}

/**
 * The shop's id is the middle part: "product-10400-2" leads to shop 10400. Without a hyphen the
 * search goes on with an empty id and finds nothing.
 */
export const findProduct = (id: string) =>
  findShop(id.split('-')[1] ?? '')?.products.find((product) => product.id === id);

/** The shop on whose site an address lies. */
export const shopAt = (country: CountryCode, url: string) =>
  catalogueOf(country).shops.find((shop) => `${url.split(/[?#]/)[0]}/`.startsWith(shop.url));

/**
 * Query and fragment are dropped, and the rest must equal the product's address exactly.
 */
export const productAt = (country: CountryCode, url: string) =>
  shopAt(country, url)?.products.find((product) => product.url === url.split(/[?#]/)[0]);

export function shopsIn(country: CountryCode, { id }: Category) {
  const { shops } = catalogueOf(country);
  // New In has no trades, so it takes the most recently listed shops of the country. The copy
  // matters because sort works in place and would reorder the shared catalogue. Other ids match a
  // trade itself or the department above it.
  return id === newIn.id
    ? [...shops].sort((a, b) => a.daysListed - b.daysListed).slice(0, NEW_SHOPS)
    : shops.filter(({ trade }) => trade.id === id || trade.parentId === id);
}

/** One of every list in turn, until all are used up. */
export const inTurns = <Item>(lists: Item[][]) =>
  lists
    .flatMap((list) => list.map((item, turn) => ({ item, turn })))
    .sort((a, b) => a.turn - b.turn)
    .map(({ item }) => item);

function makeCatalogue(country: CountryCode): Catalogue {
  // Stable sorting keeps the departments in order within a turn, so the list opens with the first
  // shop of each.
  const shops = inTurns(departments.map((department) => makeShops(country, department)));
  // Place 7 is the first shop of the eighth department, in every country.
  (shops[7] as Shop).merchantId = EXCLUDED_MERCHANT_ID;
  (shops.at(-3) as Shop).hasBrokenPicture = true;
  return { shops, products: inTurns(shops.map((shop) => shop.products)) };
}

function makeShops(country: CountryCode, department: Department) {
  const nation = countryCodes.indexOf(country);
  const seats = department.trades.map((trade) =>
    Array.from({ length: trade.shopCount }, (_, seat) => ({ trade, seat })),
  );
  // Interleaves the trades, so the first shops of a department are the first of each of its
  // trades; the known shops thus come early.
  return inTurns(seats).map(({ trade, seat }, place) => {
    // Country, department and place side by side: 10400 is the first shop of department 4 in the
    // first country. The place has two digits, so a department of more than 100 shops would run
    // into the ids of the next.
    const id = String((nation + 1) * 10_000 + department.position * 100 + place);
    const dice = chance(Number(id));
    const known = seat === 0 ? knownShops[trade.slug] : undefined;
    const name = known?.[0] ?? inventName(trade, seat, nation);
    const url = `https://www.${toSlug(name)}.example/`;
    // Known shops leave the country out and so have the same look everywhere.
    const look = place + department.position * 5 + (known ? 0 : nation * 7 * 19);
    // Spreads locations and offers evenly without using the dice. In department 4, place 1 gives
    // turn 5: 5 % 5 is 0, so no locations, and 5 % 3 is 2, so an offer, number 1 + 4 - 1 = 4.
    const turn = place + department.position;
    const shop: Shop = {
      id,
      merchantId: 100_000 + Number(id),
      country,
      name,
      url,
      trade,
      goods: known?.[1] ?? rangeOf(trade, seat),
      colours: coloursAt(look, dice.between(0, 1)),
      look,
      hasLocations: known !== undefined || turn % 5 === 1 || turn % 5 === 3,
      hasBrokenPicture: false,
      daysListed: dice.below(1500),
      popularity: dice.below(10_000),
      offer:
        turn % 3 === 2
          ? makeOffer(id, url, Math.floor(turn / 3) + department.position - 1)
          : undefined,
      products: [],
    };
    // Filled in afterwards because a product refers to its shop. The same dice go on, so a further
    // draw for the shop would change its products.
    shop.products = Array.from({ length: PRODUCTS_PER_SHOP }, (_, n) => makeProduct(shop, n, dice));
    return shop;
  });
}

/** The countries go on through the words where the one before stopped, so none shares a name. */
function inventName(trade: Trade, seat: number, nation: number) {
  // For a trade of 8 shops the first country uses serials 0 to 7 and the second starts at 9.
  const serial = nation * (trade.shopCount + 1) + seat;
  const word = round(shopWords, Number(trade.id) * 31 + serial * 12);
  return round(trade.signs, seat).replace('_', word);
}

/**
 * Starts at a different good for each seat and goes round. The slice only supplies the number of
 * further goods, at most two and fewer for a short list: seat 1 of camping gets lantern, backpack,
 * tent, while a trade with one good gets just that.
 */
const rangeOf = (trade: Trade, seat: number): Shop['goods'] => [
  round(trade.goods, seat),
  ...trade.goods.slice(1, 3).map((_, step) => round(trade.goods, seat + step + 1)),
];

function makeProduct(shop: Shop, place: number, dice: Chance): Product {
  // A shop has at most three goods and makes four products, so the last place comes back to an
  // earlier good.
  const good = round(shop.goods, place);
  const { name, least, most } = goods[good];
  const line = round(productWords, Number(shop.id) * 5 + place * 7);
  const full = dice.between(least, most) * priceLevels[shop.country];
  // One in four. A full price of 120 then sells for 84, which the price tags turn into 8395 cents,
  // formerly 11900.
  const isReduced = dice.oneIn(4);
  return {
    id: `product-${shop.id}-${place + 1}`,
    shop,
    name: wording(`${line} ${name.en}`, `${name.fr} ${line}`),
    good,
    url: `${shop.url}products/${toSlug(`${line} ${name.en}`)}`,
    cents: priceTag(isReduced ? full * 0.7 : full),
    formerCents: isReduced ? priceTag(full) : null,
    isInStock: place === 0 || !dice.oneIn(10),
  };
}

/** 24.95 and 139.00, as shops write them. */
const priceTag = (amount: number) =>
  amount < 100 ? Math.round(amount) * 100 - 5 : Math.round(amount / 10) * 1000 - 100;
