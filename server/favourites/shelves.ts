/*
 * Makes the shelf an account starts with: empty, or filled with samples for certain seeded
 * accounts. Filling adds two named lists, then ten products, then up to six shops. All their dates
 * come from one counter that steps a day with each use, so the order of the calls is also the
 * order in time.
 */
import type { Account } from '../Account';
import { perAccount } from '../accounts';
import { DAY } from '../durations';
import { catalogueOf, type Product } from '../shop/catalogue';
import type { Good } from '../shop/goods';
import { fromCatalogue, makeList, type SavedProduct, type Shelf, type Wishlist } from './Shelf';

export const shelves = perAccount((account): Shelf => {
  const shelf: Shelf = {
    favourites: [],
    defaultList: makeList(`list-${account.id}-default`, null),
    namedLists: [],
    products: new Map(),
  };
  const name = account.email.split('@')[0];
  // Compares the part of the email before the "@". An Australian account is filled when that part
  // is "au", "overdue" or "regular", and stays empty when it is "nz".
  const isSeeded =
    !account.isSignedUpHere &&
    [account.countryCode.toLowerCase(), 'overdue', 'regular'].includes(name ?? '');
  if (isSeeded) fill(shelf, account);
  return shelf;
});

/** One favourite a day, over the last weeks. */
function fill(shelf: Shelf, { id, countryCode }: Account) {
  const { shops, products } = catalogueOf(countryCode);
  let daysAgo = 30;
  // The counter is read before it drops: the lists are 30 and 29 days old, the products 28 down to
  // 19, and the shops begin at 18.
  const nextDay = () => new Date(Date.now() - daysAgo-- * DAY).toISOString();

  function save(list: Wishlist, good: Good, changes?: Partial<SavedProduct>) {
    // From the catalogue's end, so that the first shops and products that one meets are still free to be saved.
    const found = products.findLast((each) => each.good === good && !each.shop.hasBrokenPicture);
    // The changes come last so that they win over the catalogue's values.
    const product = { ...fromCatalogue(found as Product), ...changes };
    // The map and the favourite hold the same product object.
    shelf.products.set(product.id, product);
    shelf.favourites.push({ type: 'PRODUCT', createdAt: nextDay(), list, product });
  }

  const birthday = makeList(`list-${id}-1`, 'Birthday', nextDay());
  const camping = makeList(`list-${id}-2`, 'Camping trip', nextDay());
  shelf.namedLists.push(birthday, camping);
  // These five cover what a reply must cope with: fixed prices, no price, no name and a currency
  // of its own.
  save(birthday, 'candle', { cents: 1999, formerCents: null });
  save(birthday, 'socks', { cents: 501, formerCents: null });
  save(birthday, 'vase', { cents: null, formerCents: null });
  save(birthday, 'globe', { name: null });
  save(birthday, 'books', { cents: 2400, formerCents: null, currency: 'EUR' });
  for (const good of ['tent', 'kettle'] as const) save(camping, good);
  for (const good of ['lamp', 'jumper', 'bicycle'] as const) save(shelf.defaultList, good);

  const others = shops.slice(100);
  // Five shops without an offer, then one with both an offer text and locations. That last search
  // can find nothing, which the loop below skips without using up a day.
  const chosen = [
    ...others.filter(({ offer }) => !offer).slice(0, 5),
    others.find(({ offer, hasLocations }) => offer?.text && hasLocations),
  ];
  for (const shop of chosen)
    if (shop) shelf.favourites.push({ type: 'SHOP', createdAt: nextDay(), shop });
}
