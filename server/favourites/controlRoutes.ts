/*
 * Lets a control client see what an account has saved, turn the favourites limit on or off, and
 * get the id of an offer. Saved things are read from the account's shelf, offers from a country's
 * catalogue. The limit is a single object in the shared data, so setting it touches every account.
 */
import { z } from 'zod';
import { accountNamed } from '../accounts';
import { countryCodes } from '../countries';
import type { Family } from '../Family';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { catalogueOf } from '../shop/catalogue';
import type { SavedFavourites } from './favouritesControl';
import { productsIn } from './Shelf';
import { shelves } from './shelves';

export const favouritesLimit = () => ({ isReached: false });

export const controlRoutes: Family = (routes, data) => {
  routes.get('/control/favourites', (c) => {
    const account = accountNamed(data, c.req.query('email'));
    const shelf = data.get(shelves)(account);
    // The default list has null for a name, hence the "default" key.
    const lists = [shelf.defaultList, ...shelf.namedLists].map((list) => [
      list.name ?? 'default',
      productsIn(shelf, list).map(({ product }) => product.id),
    ]);
    return c.json<SavedFavourites>({
      stores: shelf.favourites.flatMap((each) => (each.type === 'SHOP' ? each.shop.name : [])),
      lists: Object.fromEntries(lists),
    });
  });

  routes.post('/control/favourites/limit', async (c) => {
    const asked = await readBody(c, z.object({ isReached: z.boolean() }));
    // Changes the stored object in place and answers with it, so later readers of the limit see
    // the new value.
    return c.json(Object.assign(data.get(favouritesLimit), asked));
  });

  routes.get('/control/favourites/offer', (c) => {
    // The code has to match exactly; a missing or unknown country gives a 404.
    const country =
      countryCodes.find((code) => code === c.req.query('country')) ?? refuse('not_found', 404);
    return c.json(catalogueOf(country).shops.find(({ offer }) => offer?.text)?.offer?.id ?? '');
  });
};
