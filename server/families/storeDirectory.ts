/*
 * Serves the shop directory: categories, shops, offers, branches, collections and banners, in the
 * reader's language and country. Each route goes through `answer`, which derives the reader from
 * the address and sends the returned object as JSON. Shop lists are narrowed by category or search
 * first and then go to pageOf, which filters, sorts and cuts them, or to `locations`, which turns
 * them into branches. Replies refer to resources by id and carry the full ones in `included`. The
 * routes change nothing in the catalogue.
 */
import type { Call, Family } from '../Family';
import { refuse } from '../refuse';
import { banners } from '../shop/banners';
import { branchesOf, kilometresBetween, type Point } from '../shop/branches';
import { catalogueOf, findShop, inTurns, type Shop, shopsIn } from '../shop/catalogue';
import { type Category, departments, findCategory, trades } from '../shop/categories';
import { cities } from '../shop/cities';
import { collections, productsOf } from '../shop/collections';
import { type Reader, readerOf } from '../shop/language';
import {
  bannerResource,
  branchResource,
  categoryResource,
  collectionResource,
  DIRECTORY,
  joinResource,
  navigationLinkResource,
  navigationResource,
  offerResource,
  productResource,
  referenceTo,
  shopResource,
} from '../shop/resources';
import { highlight, searchShops } from '../shop/search';
import { signedIn } from '../signedIn';

const PAGE = 20;
const LARGEST_PAGE = 100;
const SHOPS_IN_A_ROW = 10;

/**
 * Each key becomes a route below categories/. A slug that findCategory does not know would turn
 * the whole reply into a 404.
 */
const homeRows = {
  featured: ['fashion', 'beauty', 'home', 'sport-outdoors', 'electronics', 'kids'],
  recommended: ['home', 'jewellery-watches', 'books-hobbies', 'garden-pets', 'travel', 'new-in'],
};

export const storeDirectory: Family = (routes) => {
  const answer = (path: string, reply: (reader: Reader, c: Call) => object) =>
    routes.get(`${DIRECTORY}/${path}`, (c) => c.json(reply(readerOf(c.req.url), c)));

  answer('categories', (reader) => ({
    data: departments.map((each) => categoryResource(reader, each)),
    included: trades.map((each) => categoryResource(reader, each)),
  }));

  answer('navigation_items', (reader) => ({
    data: [
      ...departments.map((each) => navigationResource(reader, each)),
      navigationLinkResource(reader),
    ],
    included: trades.map((each) => navigationResource(reader, each)),
  }));

  for (const [choice, slugs] of Object.entries(homeRows)) {
    answer(`categories/${choice}`, (reader, c) => {
      // Stands before the rows are built, so a caller without a session is refused first.
      signedIn(c);
      return featuredCategories(reader, slugs.map(categoryCalled));
    });
  }

  answer('categories/:slug/stores', (reader, c) => pageOf(reader, c, categoryShops(reader, c)));

  // Not the first of the list, which stands right below it.
  answer('categories/:slug/featured_stores', (reader, c) =>
    pageOf(reader, c, categoryShops(reader, c).slice(4, 7)),
  );

  answer('categories/:slug/products', (reader, c) => {
    // Collections share this route with categories and are tried first, so a collection wins over
    // a category with the same slug. If neither is found, categoryShops refuses with 404.
    const collection = collections.find(({ slug }) => slug === c.req.param('slug'));
    const products = collection
      ? productsOf(reader.country, collection)
      : inTurns(categoryShops(reader, c).map((shop) => shop.products)).slice(0, PAGE);
    return { data: products.map((product) => productResource(reader, product)) };
  });

  answer('stores/personalized', (reader, c) => {
    signedIn(c);
    // Takes places 0, 7, 14 and so on; the slice then drops the first and keeps up to twelve,
    // places 7 to 84.
    const shops = catalogueOf(reader.country).shops.filter((_, place) => place % 7 === 0);
    return { data: shops.slice(1, 13).map((shop) => shopResource(reader, shop)) };
  });

  answer('stores/search', (reader, c) => {
    const text = asked(c, 'q') ?? '';
    const page = pageOf(reader, c, searchShops(catalogueOf(reader.country).shops, text));
    // The highlight is added after paging, so only the shops on this page are worked on; total and
    // next link pass through unchanged.
    const data = page.data.map(({ attributes, ...shop }) => ({
      ...shop,
      attributes: { ...attributes, highlight: highlight(attributes.name, text) },
    }));
    return { ...page, data };
  });

  answer('stores', (reader, c) => {
    // A repeated id gives one shop. Unknown ids become empty arrays that flatMap drops, and the
    // rest keep the order in which they were asked for.
    const ids = [...new Set(c.req.queries('id[]'))];
    const shops = ids.length
      ? ids.flatMap((id) => findShop(id) ?? [])
      : catalogueOf(reader.country).shops;
    return { data: shops.slice(0, LARGEST_PAGE).map((shop) => shopResource(reader, shop)) };
  });

  answer('offers/:id', (reader, c) => {
    const id = c.req.param('id') ?? '';
    // An offer's id is one character followed by its shop's id. The comparison with the whole id
    // then refuses a wrong first character and a shop without an offer.
    const shop = findShop(id.slice(1));
    if (shop?.offer?.id !== id) refuse('not_found', 404);
    return {
      data: offerResource(reader, shop, shop.offer),
      included: [shopResource(reader, shop)],
    };
  });

  answer('locations', (reader, c) => locations(reader, c, catalogueOf(reader.country).shops));
  answer('categories/:slug/locations', (reader, c) =>
    locations(reader, c, categoryShops(reader, c)),
  );

  answer('collections/recommended', (reader, c) => {
    signedIn(c);
    // The products are worked out once and used for both parts of the reply, so each reference in
    // `data` has its product in `included`.
    const shelves = collections.map((each) => ({
      each,
      products: productsOf(reader.country, each),
    }));
    return {
      data: shelves.map(({ each, products }, n) =>
        collectionResource(reader, each, n + 1, products),
      ),
      included: shelves.flatMap(({ products }) =>
        products.map((one) => productResource(reader, one)),
      ),
    };
  });

  answer('promotional_events', (reader) => ({
    data: banners.map((banner) => bannerResource(reader, banner)),
  }));
};

/** The app repeats sort and filters behind a link that holds them already: the last one counts. */
const asked = (c: Call, key: string) => new URL(c.req.url).searchParams.getAll(key).at(-1);

function askedNumber(c: Call, key: string) {
  // parseFloat reads a leading number, so "5km" gives 5. A missing key or plain text gives NaN,
  // and that becomes undefined so that callers can use ??.
  const number = Number.parseFloat(asked(c, key) ?? '');
  return Number.isFinite(number) ? number : undefined;
}

function askedPoint(c: Call, key: string): Point | undefined {
  const latitude = askedNumber(c, `${key}[latitude]`);
  const longitude = askedNumber(c, `${key}[longitude]`);
  // Half a point counts as none. The test is for undefined because 0 is a valid latitude and
  // longitude.
  return latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };
}

const categoryCalled = (slug = '') => findCategory(slug) ?? refuse('not_found', 404);

const categoryShops = ({ country }: Reader, c: Call) =>
  shopsIn(country, categoryCalled(c.req.param('slug')));

function featuredCategories(reader: Reader, chosen: Category[]) {
  const rows = chosen.map((category) => {
    const shops = shopsIn(reader.country, category).slice(0, SHOPS_IN_A_ROW);
    return {
      category: categoryResource(reader, category),
      shops: shops.map((shop) => shopResource(reader, shop)),
      joins: shops.map((shop) => joinResource(reader, category, shop)),
    };
  });
  // A shop may stand in several rows but should be included once, so the map keeps one per id. The
  // joins tie a shop to one category and are kept row by row.
  const shopsById = new Map(rows.flatMap(({ shops }) => shops.map((shop) => [shop.id, shop])));
  return {
    data: rows.map(({ category, shops, joins }) => ({
      ...category,
      relationships: {
        ...category.relationships,
        top_stores: { data: shops.map(referenceTo) },
        top_store_categories: { data: joins.map(referenceTo) },
      },
    })),
    included: [...shopsById.values(), ...rows.flatMap(({ joins }) => joins)],
  };
}

function pageOf(reader: Reader, c: Call, all: Shop[]) {
  const needsOffer = asked(c, 'has_offer') === 'true';
  const needsLocations = asked(c, 'has_in_store') === 'true';
  // filter makes a new array, which the sorts below may reorder in place. Sorting `all` itself
  // could reorder the shared catalogue.
  const shops = all.filter(
    (shop) => (!needsOffer || shop.offer) && (!needsLocations || shop.hasLocations),
  );
  // Any other value, such as "relevance", leaves the shops in the order they came in.
  const order = asked(c, 'sort_by');
  if (order === 'newest') shops.sort((a, b) => a.daysListed - b.daysListed);
  if (order === 'most_popular') shops.sort((a, b) => b.popularity - a.popularity);

  // Keeps whole numbers from 1 up: page=0 and page=-3 give 1, 2.7 gives 2, and a missing or
  // unreadable value gives the usual one.
  const count = (key: string, usual: number) =>
    Math.max(1, Math.floor(askedNumber(c, key) ?? usual));
  const size = Math.min(count('per_page', PAGE), LARGEST_PAGE);
  const page = count('page', 1);
  // fromEntries keeps the last value of a repeated key, the same one that `asked` reads, so
  // repeats do not pile up from link to link. `page` comes after the spread to replace the old
  // number.
  const query = new URLSearchParams({
    ...Object.fromEntries(new URL(c.req.url).searchParams),
    page: String(page + 1),
  });
  // With 44 shops at 20 a page, page 2 holds places 20 to 39 and links on, as 40 < 44. Page 3
  // holds the last four and has no next link; a page beyond the end is empty.
  return {
    data: shops.slice((page - 1) * size, page * size).map((shop) => shopResource(reader, shop)),
    meta: { total: shops.length },
    links: page * size < shops.length ? { next: `${reader.origin}${c.req.path}?${query}` } : {},
  };
}

function locations(reader: Reader, c: Call, among: Shop[]) {
  // The app's address has a second question mark, and a query is split off at the first one only,
  // so the key really is "/search?q".
  const text = asked(c, '/search?q');
  const shopId = asked(c, 'by_store[store_id]');
  const found = text === undefined ? among : searchShops(among, text);
  const wanted = new Set(found.filter(({ id }) => shopId === undefined || id === shopId));

  const centre = askedPoint(c, 'by_user_location');
  // Without a radius nothing is too far away; without a centre the radius is not applied at all.
  const radius = askedNumber(c, 'by_user_location[search_radius]') ?? Number.POSITIVE_INFINITY;
  // The distances shown count from the consumer, else from the centre of the search, else from the
  // first city listed for the country.
  const from = askedPoint(c, 'current_location') ?? centre ?? cities[reader.country][0];
  // `wanted` compares shops by identity, so a branch must hold the very object that the catalogue
  // and the search give out.
  const branches = branchesOf(reader.country).filter(
    (branch) => wanted.has(branch.shop) && (!centre || kilometresBetween(centre, branch) <= radius),
  );
  return {
    data: branches.map((branch) => branchResource(reader, branch, from)),
    included: [...new Set(branches.map(({ shop }) => shop))].map((shop) =>
      shopResource(reader, shop),
    ),
  };
}
