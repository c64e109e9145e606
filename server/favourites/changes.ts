/*
 * Adds favourites to a consumer's shelf and takes them off. `wish` checks the request body, `save`
 * turns it into a shop or product and adds it if it is new and there is room, and `remove` filters
 * it out.
 */
import { z } from 'zod';
import type { Account } from '../Account';
import { refuse } from '../refuse';
import { findProduct, findShop } from '../shop/catalogue';
import { productOfPage } from './productOfPage';
import { type Favourite, fromCatalogue, type Shelf, type Wishlist } from './Shelf';

/**
 * Ids may come as numbers or strings; 41243 becomes "41243", as the strict comparisons and the map
 * below need strings.
 */
const id = z.union([z.string(), z.number()]).transform(String);

/** What an add or a removal names. */
export const wish = z.object({
  type: z.enum(['SHOP', 'PRODUCT']),
  locale: z.string().optional(),
  attributes: z.object({
    id: id.optional(),
    shopId: id.optional(),
    url: z.url({ protocol: /^https?$/ }).optional(),
    /** The lists take the bare text. */
    html: z
      .union([z.string(), z.object({ content: z.string() }).transform(({ content }) => content)])
      .optional(),
  }),
});
type Wish = z.output<typeof wish>;

/**
 * A shop matches by id alone, whatever the list. A product must also be in this very list object,
 * so the same product can stand in two lists.
 */
const isNamedBy =
  (type: Wish['type'], id: string | undefined, list: Wishlist) => (each: Favourite) =>
    each.type === type &&
    (each.type === 'SHOP' ? each.shop.id === id : each.product.id === id && each.list === list);

/** A product joins `list`. Gives the favourite, also one that was there before; nothing when there is no room. */
export function save(
  account: Account,
  shelf: Shelf,
  list: Wishlist,
  { type, attributes }: Wish,
  limit: number,
) {
  const createdAt = new Date().toISOString();
  const favourite: Favourite =
    type === 'SHOP'
      ? { type, createdAt, shop: findShop(attributes.id ?? '') ?? refuse('not_found', 404) }
      : { type, createdAt, list, product: productOf(account, shelf, attributes) };
  // Taken from what was found, since a product named by its page has no id in the request.
  const { id } = favourite.type === 'SHOP' ? favourite.shop : favourite.product;
  const earlier = shelf.favourites.find(isNamedBy(type, id, list));
  // Comes before the limit, so a full shelf still gives back what it already holds.
  if (earlier) return earlier;
  if (shelf.favourites.length >= limit) return undefined;
  shelf.favourites.push(favourite);
  if (favourite.type === 'PRODUCT') shelf.products.set(id, favourite.product);
  return favourite;
}

/** A product leaves `list`, and no other. */
export function remove(shelf: Shelf, list: Wishlist, { type, attributes }: Wish) {
  const isMeant = isNamedBy(type, attributes.id, list);
  shelf.favourites = shelf.favourites.filter((each) => !isMeant(each));
}

function productOf(
  { countryCode }: Account,
  shelf: Shelf,
  { id, url, shopId, html }: Wish['attributes'],
) {
  if (id)
    return shelf.products.get(id) ?? fromCatalogue(findProduct(id) ?? refuse('not_found', 404));
  if (!url) refuse('invalid_object');
  const product = productOfPage(countryCode, { url, shopId, packed: html });
  // The id is known only once the page has been read; a product saved earlier under it is used
  // again.
  return shelf.products.get(product.id) ?? product;
}
