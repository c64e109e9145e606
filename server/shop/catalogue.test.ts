/*
 * Checks the generated shop data as a whole rather than by sample: ids and addresses, lookups,
 * branch positions, covers and search highlighting. Several tests run once per country, because
 * each country has a catalogue of its own. The catalogues are cached, so the lookups can be
 * compared by object identity.
 */
import { expect, test } from 'vitest';
import { countryCodes } from '../countries';
import { stores } from '../orders/stores';
import { branchesOf, kilometresBetween } from './branches';
import { catalogueOf, findProduct, productAt, shopAt, shopsIn } from './catalogue';
import { categories } from './categories';
import { cities } from './cities';
import { drawShop } from './pictures/drawShop';
import { highlight } from './search';

const distinct = (values: unknown[]) => new Set(values).size;

test('the countries share no id, and no shop but those of the seeded orders', () => {
  // Shop addresses end in a slash, so one is added here before the two are compared.
  const known = Object.values(stores('AU')).map(
    ({ merchantInfo }) => `${merchantInfo.contactUrl}/`,
  );
  const shops = countryCodes.flatMap((country) => catalogueOf(country).shops);
  const own = shops.filter(({ url }) => !known.includes(url));
  // Each known shop must turn up once in every country. Their addresses therefore repeat, which is
  // why only the other shops are checked for distinct ones below.
  expect(shops.length - own.length).toBe(known.length * countryCodes.length);
  expect(distinct(own.map(({ url }) => url))).toBe(own.length);
  expect(distinct(shops.map(({ id }) => id))).toBe(shops.length);
});

test.each(countryCodes)('%s: every product is found by its id and by its address', (country) => {
  const { shops, products } = catalogueOf(country);
  expect(shops.length).toBeGreaterThanOrEqual(200);
  expect(products.length).toBeGreaterThanOrEqual(600);
  // One flag per product and a single expectation at the end, instead of several expectations for
  // each of 600 or more products.
  const isSound = products.map(
    (product) =>
      findProduct(product.id) === product &&
      productAt(country, `${product.url}?from=app`) === product &&
      product.cents < (product.formerCents ?? Number.POSITIVE_INFINITY),
  );
  expect(isSound).not.toContain(false);
  expect(shopAt(country, 'https://www.otter-pine.example')?.name).toBe('Otter & Pine');
  // A longer host that merely begins with the shop's host must not match; the slash at the end of
  // the shop's address prevents it.
  expect(shopAt(country, 'https://www.otter-pine.example.org/')).toBeUndefined();
});

test.each(countryCodes)('%s: every shop with locations has one near the accounts', (country) => {
  const branches = branchesOf(country);
  // Distance from the centre of the first city. Inner branches reach about 7.7 km, so the limit
  // leaves some room.
  const near = branches.filter((branch) => kilometresBetween(cities[country][0], branch) < 9.9);
  const ids = (shops: { id: string }[]) => new Set(shops.map(({ id }) => id));
  // The constants in branches.ts give 400 + 4 × 160 = 1040 for five cities.
  expect(ids(branches).size).toBeGreaterThanOrEqual(1000);
  expect(ids(near.map(({ shop }) => shop))).toEqual(
    ids(catalogueOf(country).shops.filter((shop) => shop.hasLocations)),
  );
});

test('no category shows the same cover twice', () => {
  for (const category of categories) {
    const covers = shopsIn('AU', category).map(drawShop.cover);
    // The slug is the message of the expectation, so a failure names the category.
    expect(distinct(covers), category.slug).toBe(covers.length);
  }
});

test.each([
  ['Otter & Pine', 'pi', 'Otter & [Pi]ne'],
  ['Otter & Pine', 'PINE ott', '[Ott]er & [Pine]'],
  ['Otter & Pine', 'camping', 'Otter & Pine'],
  ['Café Été', 'ete', 'Café [Été]'],
])('%s searched as "%s"', (name, text, marked) => {
  // Matches are put in brackets and the parts joined again, so the comparison also shows whether
  // any text was lost or reordered. The rows cover word order, letter case, accents and a search
  // without a match.
  const fragments = highlight(name, text).map(([part, isMatch]) => (isMatch ? `[${part}]` : part));
  expect(fragments.join('')).toBe(marked);
});
