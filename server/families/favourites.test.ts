/*
 * Calls the favourites routes through a test client and reads the replies with the app's own
 * schemas, so a reply that the app could not parse fails here. `signedInAs` signs a client in and
 * adds helpers that fetch the lists anew at each call. The tests lean on seeded accounts: those
 * named after a country have stores and lists, while `new.au` starts with nothing saved.
 */
import { gzipSync } from 'node:zlib';
import { expect, test } from 'vitest';
import * as z from 'zod';
import {
  favoriteProductSchema,
  productWishlistSchema,
} from '../../app/services/typed/calls/wishlists';
import { catalogueOf, type Product, type Shop } from '../shop/catalogue';
import { testClient } from '../testClient';

const FAVOURITES = '/au/favorite/v1/favorite';
const LISTS = '/au/favorite/v1/collection';
const shop = catalogueOf('AU').shops[0] as Shop;
const product = shop.products[0] as Product;
const byId = { type: 'PRODUCT', attributes: { id: product.id } };

async function signedInAs(email: string) {
  const client = testClient();
  await client.signIn(email);
  const lists = async () =>
    z.array(productWishlistSchema).parse((await client.call(`GET ${LISTS}`)).body.data);
  // One count for each list, with the default list first, as the route sends them.
  return { ...client, lists, counts: async () => (await lists()).map(({ count }) => count) };
}

test.each(['au', 'nz', 'us', 'ca', 'gb'])(
  '%s@ has stores and three lists that the app can read',
  async (country) => {
    const { call, lists } = await signedInAs(`${country}@example.com`);
    const all = (await call(`GET ${FAVOURITES}`)).body.data as {
      type: string;
      entity: { offer?: object };
    }[];
    const stores = all.filter(({ type }) => type === 'SHOP');
    // Six stores, of which exactly one has an offer.
    expect([stores.length, stores.filter(({ entity }) => entity.offer).length]).toEqual([6, 1]);

    const [first, birthday] = await lists();
    expect(first).toMatchObject({ name: null, isDefault: true, count: 3 });
    const saved = z
      .array(favoriteProductSchema)
      .parse((await call(`GET ${LISTS}/${birthday?.id}/favorite`)).body.data);
    const amounts = saved.map(({ entity }) => entity.price.amount);
    expect(amounts.slice(0, 3)).toEqual([19.99, 5.01, null]);
    // The fourth amount is taken from the reply. Sums of decimals need not be exact in floating
    // point, hence `toBeCloseTo`.
    expect(birthday?.totalPrice).toBeCloseTo(49 + (amounts[3] ?? 0));
    expect(saved.filter(({ entity }) => entity.name === null)).toHaveLength(1);
  },
);

test('a product is in each list on its own, and goes with a list that is deleted', async () => {
  const { call, counts } = await signedInAs('new.au@example.com');
  const list = `${LISTS}/${(await call(`POST ${LISTS}`, { name: 'Winter' })).body.id}`;
  // Three posts: twice to the default list and once to "Winter". The counts are still 1 and 1,
  // because saving a product again in the same list adds nothing.
  for (const path of [FAVOURITES, FAVOURITES, `${list}/favorite`]) await call(`POST ${path}`, byId);
  expect(await counts()).toEqual([1, 1]);
  await call(`DELETE ${FAVOURITES}`, byId);
  // Deleting what is already gone still succeeds.
  expect((await call(`DELETE ${FAVOURITES}`, byId)).status).toBe(200);
  expect(await counts()).toEqual([0, 1]);
  await call(`DELETE ${list}`);
  // The product was left only in "Winter", so deleting that list empties the favourites as a
  // whole.
  expect((await call(`GET ${FAVOURITES}`)).body.data).toEqual([]);
});

test('the default list stays, and nobody reaches another’s lists', async () => {
  const { outcome, lists, signIn } = await signedInAs('au@example.com');
  const [first, birthday] = await lists();
  expect(await outcome(`DELETE ${LISTS}/${first?.id}`)).toBe('default_collection');
  expect(await outcome(`PATCH ${LISTS}/${first?.id}`, { name: 'Mine' })).toBe('default_collection');
  // The same client goes on as another account, for which the first account's list ids do not
  // exist.
  await signIn('new.au@example.com');
  expect(await outcome(`GET ${LISTS}/${birthday?.id}/favorite`)).toBe('not_found');
  expect(await outcome(`DELETE ${LISTS}/${birthday?.id}`)).toBe('not_found');
});

test('the 201st favourite is refused, a repeated one is not', async () => {
  const { call } = await signedInAs('new.au@example.com');
  const add = ({ id }: Product) =>
    call(`POST ${FAVOURITES}`, { type: 'PRODUCT', attributes: { id } });
  const { products } = catalogueOf('AU');
  // Fills the shelf exactly to the limit, so that `products[200]` is the 201st. The catalogue
  // needs more than 200 products for this.
  for (const each of products.slice(0, 200)) expect((await add(each)).status).toBe(200);
  expect(await add(products[200] as Product)).toMatchObject({
    status: 409,
    body: { id: 'MAX_NUM_FAVORITES' },
  });
  // The shelf is still full, but this product is on it already and takes no new place.
  expect((await add(products[0] as Product)).status).toBe(200);
});

/**
 * Has `property` before and after `content`, an escaped ampersand and an image path without a
 * host. The second case below expects all of these resolved.
 */
const markup = `<title>Shop</title><meta property="og:title" content="Salt &amp; pepper">
<meta content="/mill.png" property="og:image"><meta property="product:price:amount" content="12.70">`;

// The first page is known from the catalogue by its address, in spite of the query and without
// markup. The second is read from its packed markup. The third has content that cannot be unpacked
// and is saved without name or price, not refused.
test.each([
  [`${product.url}?from=home`, undefined, { id: product.id, name: product.name.en }],
  [
    `${shop.url}mill`,
    gzipSync(markup).toString('base64'),
    {
      name: 'Salt & pepper',
      imageUrl: `${shop.url}mill.png`,
      price: { amount: 12.7 },
      shopName: shop.name,
    },
  ],
  [`${shop.url}about`, 'not packed', { name: null, price: { amount: null } }],
])('the page %s is one product, however it is sent', async (url, content, entity) => {
  const { call, lists } = await signedInAs('new.au@example.com');
  const add = async (path: string, html: unknown) =>
    (await call(`POST ${path}`, { type: 'PRODUCT', attributes: { shopId: shop.id, url, html } }))
      .body.data;
  const saved = favoriteProductSchema.parse(
    await add(FAVOURITES, content && { content, compression: 'gzip' }),
  );
  expect(saved.entity).toMatchObject(entity);
  // The second time the markup goes as a bare string, and to the default list by its id. The same
  // favourite must come back, and the count below stays 1.
  expect(await add(`${LISTS}/${saved.collectionId}/favorite`, content)).toEqual(saved);
  expect(await lists()).toMatchObject([{ count: 1 }]);
});
