/*
 * Checks the store directory over its HTTP routes: paging, search, personal rows, lookups by id,
 * locations, prices and pictures. Most tests go through ask, which takes a bare path or a link
 * from a reply, and allPages, which follows next links to the end. Expected counts such as 44 shoe
 * shops rest on the invented catalogue, so a change there can break them.
 */
import { expect, test } from 'vitest';
import { collectionsSchema } from '../../app/services/typed/calls/collections';
import { catalogueOf } from '../shop/catalogue';
import { shopPictureUrl } from '../shop/pictureUrls';
import { testClient } from '../testClient';

interface Resource {
  id: string;
  type: string;
  // biome-ignore lint/suspicious/noExplicitAny: the tests read replies as they come
  attributes: any;
  // biome-ignore lint/suspicious/noExplicitAny: likewise
  relationships: any;
}

interface Reply {
  data: Resource[];
  included: Resource[];
  links: { next?: string };
  meta: { total: number };
}

const client = testClient();
/**
 * A full link loses its origin and prefix, while a bare path such as "stores" stays as it is, so
 * both can be asked for alike.
 */
const pathOf = (link: string) => link.replace('http://localhost/api/v1/', '');
const ask = async (path: string): Promise<Reply> =>
  (await client.call(`GET /api/v1/${pathOf(path)}`)).body;
const idsOf = (resources: { id: string }[]) => resources.map(({ id }) => id);

/**
 * Follows next links until a reply has none. `added` goes behind each link, also behind a next
 * link that holds the same parameters already, so from the second page on those keys come twice
 * and the server must cope.
 */
async function allPages(link: string, added = '') {
  const pages: Reply[] = [];
  for (let next: string | undefined = link; next; next = pages.at(-1)?.links.next) {
    pages.push(await ask(next + added));
  }
  return { pages, shops: pages.flatMap(({ data }) => data) };
}

test('a category’s link leads through all its shops, filtered and sorted as asked', async () => {
  const { included } = await ask('categories?locale=fr-CA');
  const shoes = included.find(({ attributes }) => attributes.slug === 'shoes');
  expect(shoes?.attributes.name).toBe('Chaussures');
  const link = shoes?.relationships.stores.links.related;

  const all = await allPages(link, '&sort_by=relevance');
  // 44 shops at the usual 20 a page make 20, 20 and 4.
  expect(all.pages.map(({ data }) => data.length)).toEqual([20, 20, 4]);
  expect(catalogueOf('CA').shops.map(({ id }) => id)).toEqual(
    expect.arrayContaining(idsOf(all.shops)),
  );
  // 44 different ids show that no shop came on two pages.
  expect(new Set(idsOf(all.shops)).size).toBe(44);

  const newest = idsOf((await allPages(link, '&sort_by=newest')).shops);
  expect(newest).not.toEqual(idsOf(all.shops));
  // sort() reorders `newest` in place, so the comparison of the two orders has to come before this
  // line.
  expect(newest.sort()).toEqual(idsOf(all.shops).sort());

  // Two a page forces several pages, so the filters are tested on the next links as well as on the
  // first request.
  const filtered = await allPages(link, '&has_offer=true&has_in_store=true&per_page=2');
  expect(filtered.pages.length).toBeGreaterThan(1);
  expect(filtered.shops).toEqual(
    all.shops.filter(({ attributes }) => attributes.offer_url && attributes.has_locations),
  );
});

test('a search’s next link keeps text and filters', async () => {
  const { pages, shops } = await allPages('stores/search?q=fashion&has_offer=true&locale=en-GB');
  expect(pages.length).toBeGreaterThan(1);
  // The total counts the matches on all pages, so the first page must already name the number
  // gathered at the end.
  expect(shops).toHaveLength(pages[0]?.meta.total ?? 0);
  expect(shops.filter(({ attributes }) => !attributes.offer_url)).toEqual([]);
});

// As a regular expression "(" would be an error and "." would match nearly any name. Finding
// nothing shows that the text is taken literally.
test.each([
  ['fash', 74],
  ['otter & pine', 1],
  ['(', 0],
  ['.', 0],
  ['', 0],
])('"%s" finds %i shops', async (text, total) => {
  expect((await ask(`stores/search?q=${encodeURIComponent(text)}`)).meta.total).toBe(total);
});

test('personal replies need a consumer, and hold all that they refer to', async () => {
  const { call, outcome, signIn } = testClient();
  const paths = [
    'categories/featured',
    'categories/recommended',
    'collections/recommended',
    'stores/personalized',
  ];
  // This must run before signIn, as the same client is used for both halves.
  for (const path of paths) expect(await outcome(`GET /api/v1/${path}`)).toBe('unauthorized');

  await signIn('au@example.com');
  const [featured, recommended, collections, personal] = await Promise.all(
    paths.map(async (path) => (await call(`GET /api/v1/${path}?locale=en-AU`)).body),
  );
  for (const { data, included } of [featured, recommended] as Reply[]) {
    for (const { relationships } of data) {
      const wanted = [...relationships.top_stores.data, ...relationships.top_store_categories.data];
      // Ten shops and ten joins in each row.
      expect(wanted).toHaveLength(20);
      expect(idsOf(included)).toEqual(expect.arrayContaining(idsOf(wanted)));
    }
  }
  expect(idsOf(featured.data)).not.toEqual(idsOf(recommended.data));
  expect((personal as Reply).data.map(({ attributes }) => attributes.merchant_id)).toContain(41243);

  // Parsing with the app's own schema makes the test fail when the reply no longer has the form
  // the app accepts.
  const { data, included = [] } = collectionsSchema.parse(collections);
  const shelves = data.map(({ relationships }) => idsOf(relationships.top_products.data));
  expect(shelves.map((ids) => ids.length)).toEqual([12, 8, 5, 4, 0]);
  // An exact match in shelf order: a missing product, or one that no shelf refers to, would fail
  // here.
  expect(idsOf(included)).toEqual(shelves.flat());
});

test('shops and offers are found by id, also from another country', async () => {
  // A shop of New Zealand is asked for under en-AU, since ids are looked up without regard to the
  // reader's country. The unknown 99999 is left out and does not fail the request.
  const shop = catalogueOf('NZ').shops.find(({ offer }) => offer?.text);
  const asked = await ask(`stores?id%5B%5D=${shop?.id}&id%5B%5D=99999&locale=en-AU`);
  expect(idsOf(asked.data)).toEqual([shop?.id]);
  expect((await ask('stores?per_page=100')).data).toHaveLength(100);
  expect(idsOf((await ask(`offers/${shop?.offer?.id}`)).included)).toEqual([shop?.id]);
  expect(await client.outcome('GET /api/v1/offers/7')).toBe('not_found');
  // "nothing" is neither a collection nor a category, so the lookup of the category refuses it.
  expect(await client.outcome('GET /api/v1/categories/nothing/products')).toBe('not_found');
});

const around = (latitude: number, longitude: number, radius: number) =>
  `by_user_location[latitude]=${latitude}&by_user_location[longitude]=${longitude}&by_user_location[search_radius]=${radius}`;

test('locations lie within the radius; distances count from the consumer, in their unit', async () => {
  const distances = async (query: string) =>
    (await ask(`locations?${around(53.8008, -1.5491, 5)}&locale=en-GB${query}`)).data.map(
      ({ attributes }) => Number(attributes.distance_to_user.replace(/mi$/, '')),
    );
  // The radius is in kilometres, but en-GB distances end in "mi": 5 km is about 3.107 miles, hence
  // the bound of 3.1.
  const fromCentre = await distances('');
  expect(fromCentre.length).toBeGreaterThan(30);
  expect(Math.max(...fromCentre)).toBeLessThanOrEqual(3.1);

  // current_location moves only the point from which distances count. The circle stays around
  // by_user_location, so the number of branches must not change.
  const fromLondon = await distances(
    '&current_location[latitude]=51.5&current_location[longitude]=-0.13',
  );
  expect(fromLondon).toHaveLength(fromCentre.length);
  expect(Math.min(...fromLondon)).toBeGreaterThan(160);
  expect((await ask(`locations?${around(-25.6, 134.4, 10)}`)).data).toEqual([]);
});

// Each path needs a query of its own, because the test appends the position with "&". In
// "locations?/search?q=north" the query starts at the first question mark, which makes "/search?q"
// the name of the key.
test.each([
  ['locations?by_store[store_id]=10400', ['Otter & Pine']],
  ['locations?/search?q=otter%20%26%20pine', ['Otter & Pine']],
  ['categories/cycling/locations?/search?q=north', ['Velo North']],
  ['categories/shoes/locations?by_store[store_id]=10400', []],
])('%s', async (path, names) => {
  const { data, included } = await ask(`${path}&${around(-37.8136, 144.9631, 9.99)}&locale=en-AU`);
  expect(included.map(({ attributes }) => attributes.name)).toEqual(names);
  const owners = data.map(({ relationships }) => relationships.store.data.id);
  // A Set keeps the order of first appearance, so this also checks that shops are included in the
  // order of their branches and once each.
  expect([...new Set(owners)]).toEqual(idsOf(included));
});

test.each([
  ['en-AU', /^\$\d+\.\d\d$/],
  ['en-GB', /^£\d+\.\d\d$/],
  ['fr-CA', /^\d+,\d\d\s\$$/],
])('prices in %s', async (locale, form) => {
  const { data } = await ask(`categories/shoes/products?locale=${locale}`);
  // Only a product with a former price can show both forms, so the first such one is picked.
  const reduced = data.find(({ attributes }) => attributes.original_price_formatted);
  expect(reduced?.attributes).toMatchObject({
    price_formatted: expect.stringMatching(form),
    original_price_formatted: expect.stringMatching(form),
  });
});

test('pictures come from the host that was asked, whole, and are not listed as requests', async () => {
  const { service, call } = testClient();
  const paths = ['categories/travel/stores', 'categories/kids/products', 'promotional_events'];
  // The host differs from the test client's usual localhost, so a picture address with a fixed
  // host would not match below.
  const replies = paths.map(async (path) =>
    (await service.request(`http://127.0.0.1:4001/api/v1/${path}?locale=fr-CA`)).text(),
  );
  const pictures = (await Promise.all(replies))
    .join()
    .match(/http:\/\/127.0.0.1:4001\/[^"]+\.svg/g);
  expect(pictures?.length).toBeGreaterThan(50);
  for (const url of new Set(pictures)) {
    const picture = await (await service.request(url)).text();
    // The dot does not match a line break, so the picture has to be one unbroken line from opening
    // to closing tag.
    expect(picture, url).toMatch(/^<svg.*<\/svg>$/);
    // "& " would be an ampersand left unescaped, as a name like "Otter & Pine" could bring into
    // the drawing.
    expect(picture, url).not.toMatch(/NaN|undefined|& /);
  }
  const broken = catalogueOf('CA').shops.filter((shop) => shop.hasBrokenPicture);
  const covers = broken.map(
    async (shop) => (await service.request(shopPictureUrl('', shop, 'cover'))).status,
  );
  // One shop in the Canadian catalogue is marked as having a broken picture, and its cover must
  // answer 404.
  expect(await Promise.all(covers)).toEqual([404]);
  // Three listed requests: neither the many pictures fetched above nor this control call may
  // count.
  expect((await call('GET /control/requests')).body).toHaveLength(paths.length);
});
