/*
 * Serves the saved stores and products of the signed-in account and the lists that hold the
 * products. Everything lies on one shelf: a single array of favourites, a default list and the
 * named lists. A product refers to its list object, so lists are changed in place and compared by
 * identity. Both ways of saving go through `add`, which applies the limit.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { Call, Family } from '../Family';
import { remove, save, wish } from '../favourites/changes';
import { controlRoutes, favouritesLimit } from '../favourites/controlRoutes';
import { favouriteReply, listReply } from '../favourites/replies';
import { type Favourite, makeList, productsIn, type Wishlist } from '../favourites/Shelf';
import { shelves } from '../favourites/shelves';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { readerOf } from '../shop/language';
import { signedIn } from '../signedIn';

const FAVOURITES = '/:country/favorite/v1/favorite';
const LISTS = '/:country/favorite/v1/collection';
const LIMIT = 200;

const named = z.object({ name: z.string().min(1) });
/**
 * The routes of a single list take products only, since stores belong to no list.
 */
const productWish = wish.extend({ type: z.literal('PRODUCT') });

/** Saved stores and products, and the lists that products are sorted into. */
export const favourites: Family = (routes, data) => {
  const shelfOf = (c: Call) => data.get(shelves)(signedIn(c));
  const listsOf = (c: Call) => [shelfOf(c).defaultList, ...shelfOf(c).namedLists];
  const listOf = (c: Call) =>
    listsOf(c).find(({ id }) => id === c.req.param('listId')) ?? refuse('not_found', 404);
  // `listOf` runs first, so an unknown id is `not_found`, and only the default list gives
  // `default_collection`.
  const namedListOf = (c: Call) => (listOf(c).isDefault ? refuse('default_collection') : listOf(c));
  // `country` comes last, so the account's own country wins over anything that `readerOf` gives.
  const readerFor = (c: Call, locale?: string) => ({
    ...readerOf(c.req.url, locale),
    country: signedIn(c).countryCode,
  });
  const sendAll = (c: Call, all: Favourite[]) =>
    c.json({ data: all.map((each) => favouriteReply(readerFor(c), each)) });

  function add(c: Call, list: Wishlist, asked: z.output<typeof wish>) {
    const shelf = shelfOf(c);
    // Once the control switch is set, the limit equals what is saved now: with 3 favourites it is
    // 3, and the next new one is refused.
    const limit = data.get(favouritesLimit).isReached ? shelf.favourites.length : LIMIT;
    const favourite = save(signedIn(c), shelf, list, asked, limit);
    if (favourite) return c.json({ data: favouriteReply(readerFor(c, asked.locale), favourite) });
    const message = 'Maximum number of favorites reached.';
    return c.json({ id: 'MAX_NUM_FAVORITES', message, metadata: { limit } }, 409);
  }

  routes.get(FAVOURITES, (c) => sendAll(c, shelfOf(c).favourites));
  routes.post(FAVOURITES, async (c) => add(c, shelfOf(c).defaultList, await readBody(c, wish)));
  routes.delete(FAVOURITES, async (c) => {
    remove(shelfOf(c), shelfOf(c).defaultList, await readBody(c, wish));
    return c.json({});
  });

  routes.get(LISTS, (c) => c.json({ data: listsOf(c).map((list) => listReply(shelfOf(c), list)) }));
  routes.post(LISTS, async (c) => {
    const shelf = shelfOf(c);
    // The name is read before the list is stored, so a bad body leaves no list behind.
    const list = makeList(randomUUID(), (await readBody(c, named)).name);
    shelf.namedLists.push(list);
    return c.json(listReply(shelf, list));
  });
  routes.patch(`${LISTS}/:listId`, async (c) => {
    const list = namedListOf(c);
    // Changes the list in place. A new object would cut off the products that refer to the old
    // one.
    Object.assign(list, await readBody(c, named), { updatedAt: new Date().toISOString() });
    return c.json(listReply(shelfOf(c), list));
  });
  routes.delete(`${LISTS}/:listId`, (c) => {
    const [shelf, list] = [shelfOf(c), namedListOf(c)];
    // Made before the removal below, while the shelf still has the list's products.
    const reply = listReply(shelf, list);
    shelf.namedLists = shelf.namedLists.filter((each) => each !== list);
    // Stores stay. A product saved in another list too has its own entry there, which also stays.
    shelf.favourites = shelf.favourites.filter(
      (each) => each.type === 'SHOP' || each.list !== list,
    );
    return c.json(reply);
  });

  routes.get(`${LISTS}/:listId/favorite`, (c) => sendAll(c, productsIn(shelfOf(c), listOf(c))));
  routes.post(`${LISTS}/:listId/favorite`, async (c) =>
    add(c, listOf(c), await readBody(c, productWish)),
  );
  routes.delete(`${LISTS}/:listId/favorite`, async (c) => {
    remove(shelfOf(c), listOf(c), await readBody(c, productWish));
    return c.json('OK');
  });

  controlRoutes(routes, data);
};
