/*
 * Tests the shop's sagas through the whole app: actions are dispatched to the real store, a test
 * service answers, and the checks look at the state and at the requests that were made. `start`
 * sets the flags and signs a consumer in, and each test calls it before looking at the shop. Since
 * the answers come in their own time, the tests wait for a count or a state rather than for a
 * delay. Holding a call back and releasing it later lets them put answers in a chosen order.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import type { Permission } from '../../../phone/parts/geolocation';
import { appUnderTest, arrivalAt, route, until } from '../../../tests/appUnderTest';
import { HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT } from '../../base/constants/storageKeys';
import { NavigationService } from '../../base/navigation/NavigationService';
import { RESET_TAB } from '../../base/navigation/navigationActions';
import type { CountryCode } from '../../base/settings';
import {
  addFavoriteRequest,
  fetchFavoritesRequest,
  removeFavoriteRequest,
} from '../../favourites/store/actions';
import { LIST_PROMO_EVENTS_SUCCESS, listPromoEvents } from '../../instore/store/promoEventsActions';
import { signOut } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { requestContext } from '../../services/request/requestContext';
import { apiCache } from '../../services/typed/apiCache';
import { getHomeRows } from '../home/getHomeRows';
import * as stores from '../store/actions';
import { getCategories } from '../store/categorySelectors';
import * as locations from '../store/locationsActions';
import { getCollectionLocationStores, getGlobalLocationStores } from '../store/locationsSelectors';
import { GET_STORE_OFFER_FAILURE, getStoreOffer } from '../store/offerActions';
import * as searches from '../store/searchActions';

const app = appUnderTest();
/**
 * Read anew at each call, as a kept state would not show later actions.
 */
const state = () => app.store.getState();
/**
 * The actions are dispatched one after another in the order given, without waiting in between.
 */
const send = (...actions: { type: string }[]) => actions.map(app.store.dispatch);
const { items: stored } = phonePart('storage');
const phone = phonePart('geolocation');

async function start(flags: Record<string, object> = {}, country: CountryCode = 'AU') {
  // A flag that is named is on: { 'navigation-v-3': {} } becomes { enabled: true }, and further
  // keys are added beside it.
  phonePart('flags').values.set(
    Object.fromEntries(
      Object.entries(flags).map(([key, more]) => [key, { enabled: true, ...more }]),
    ),
  );
  await app.startIn(country);
  await app.logIn(`${country.toLowerCase()}@example.com`);
  // The menu and the featured categories must both have come, or a test could count the answers of
  // the start as its own.
  await until(() =>
    expect(state().categories).toMatchObject({
      hasDoneFirstFetch: true,
      isFetchingFeatured: false,
    }),
  );
}

/** What the store directory was asked below this path, the last one last. */
const asked = async (path: string) =>
  (await app.service.requests()).filter((request) => request.path.startsWith(`/api/v1/${path}?`));
/**
 * The query of the latest request as it went over the wire, decoded again. If nothing was asked it
 * is empty.
 */
const lastQuery = async (path: string) =>
  new URLSearchParams((await asked(path)).at(-1)?.path.split('?')[1]);

/**
 * The count is taken before the actions are sent, so an answer that comes at once is noticed too.
 * Exactly one more is expected: a second answer of that type fails the wait.
 */
async function answered(type: string, ...actions: { type: string }[]) {
  const before = app.count(type);
  send(...actions);
  await until(() => expect(app.count(type)).toBe(before + 1));
}

const searchFor = (searchQuery: string, more = {}) => searches.search({ searchQuery, ...more });
const menu = () => getCategories(state()).map(({ name }) => name);

describe('the preload', () => {
  test('brings the menu, and by default nothing that is recommended', async () => {
    await start();
    expect(getCategories(state())[0]).toMatchObject({
      name: 'Fashion',
      children: expect.arrayContaining([expect.objectContaining({ name: 'Shoes' })]),
    });
    expect(state().categories.featuredCategoryIds).toHaveLength(6);
    // With the flags off, neither the recommended stores nor the collections may be requested.
    expect([
      ...(await asked('stores/personalized')),
      ...(await asked('collections/recommended')),
    ]).toEqual([]);
  });

  test.each([
    ['aws', {}],
    ['random', {}],
    ['aws', { 'navigation-v-3': {} }],
  ])('with recommended stores from %s %o the menu gains that one row', async (source, flags) => {
    await start(flags);
    // The menu without the recommended row is noted first, and the consumer then signs in again
    // with the flag on, so that the two can be compared.
    const usual = menu();
    send(signOut());
    await arrivalAt('launchRoot');
    await start({ ...flags, 'recommended-stores': { source } });
    await answered(LIST_PROMO_EVENTS_SUCCESS, listPromoEvents());
    send(stores.preloadStores()); // now with the banners among the categories
    // The first start makes no such category, as its flag is off. The second start and the preload
    // above make one each, hence 2.
    await until(() => expect(app.count('categories/GET_RECOMMENDED_CATEGORY_SUCCESS')).toBe(2));

    expect(menu()).toEqual(['Recommended', ...usual]);
    const { store, categories } = state();
    // '-1' is the id of the made-up category, and it leads the featured ones as well.
    expect(categories.featuredCategoryIds[0]).toBe('-1');
    expect(getHomeRows(state())[0]?.stores).not.toHaveLength(0);
    const merchants = store.fetchedIds['-1']?.map((id) => store.items[id]?.merchantId);
    // From 'aws' come all the recommended stores but one, since merchant 41243 is left out. The
    // random choice has 10.
    expect(merchants).toHaveLength(source === 'aws' ? store.recommendedStores.length - 1 : 10);
    if (source === 'aws') expect(merchants).not.toContain(41243);
    else expect(await asked('stores/personalized')).toEqual([]);
  });

  test('fetches the collections where the home shows them', async () => {
    await start({ 'product-collection-shop-home': {} });
    // The preloaded collections land in the shared cache and not in the Redux state, so the wait
    // looks for the five of them there.
    await until(() =>
      expect(apiCache.getQueriesData({})[0]?.[1]).toMatchObject({ data: { data: { length: 5 } } }),
    );
    expect((await lastQuery('collections/recommended')).get('include')).toBe('top_products');
    // The cache outlives the test, and its entry would otherwise be found by the next one.
    apiCache.clear();
  });
});

test('a category is paged with the filters and sort, and a slow page of the earlier list is dropped', async () => {
  await start();
  const fashion = state().categories.items[1] ?? { id: '' };
  const list = () => state().store.fetchedIds[1] ?? [];
  await answered(stores.LIST_CATEGORY_STORES_SUCCESS, stores.listCategoryStores(fashion));
  // The second page is held back at the service while the list is begun anew with a filter and
  // another order.
  await app.service.hold('GET categories/fashion/stores');
  send(stores.listCategoryStores(fashion, true));
  // Two requests must have arrived, the first list and its further page, before the filter
  // changes.
  await until(async () => expect(await asked('categories/fashion/stores')).toHaveLength(2));

  await answered(
    stores.LIST_CATEGORY_STORES_SUCCESS,
    stores.toggleFilter('has_offer'),
    stores.setSortOrder('newest'),
    stores.listCategoryStores(fashion),
  );
  await app.service.release();
  // The third success is the late page. It has been answered by now, so the length below shows
  // that it was dropped and is not merely still on its way.
  await until(() => expect(app.count(stores.LIST_CATEGORY_STORES_SUCCESS)).toBe(3));
  expect(list()).toHaveLength(20);

  await answered(stores.LIST_CATEGORY_STORES_SUCCESS, stores.listCategoryStores(fashion, true));
  expect(list().length).toBeGreaterThan(20);
  // Each store of both pages has an offer, so the filter held for the further page too.
  expect(list().filter((id) => !state().store.items[id]?.offerUrl)).toEqual([]);
  expect(Object.fromEntries(await lastQuery('categories/fashion/stores'))).toMatchObject({
    page: '2',
    sort_by: 'newest',
    has_offer: 'true',
  });
});

// Fetching the favourites takes two calls, and the presses are tried during either. The question
// mark closes each path, so that 'stores/search' is not counted as 'stores'.
test.each([
  ['the favourites', 'GET favorite/v1/favorite', '/favorite/v1/favorite?'],
  ['their stores', 'GET stores', '/api/v1/stores?'],
] as const)(
  'a heart pressed while %s are fetched stays as it was pressed',
  async (_, call, path) => {
    await start();
    // The hearts are filled in with this answer, and before it no filled one could be found.
    await app.store.seen(stores.FETCH_STORES_SUCCESS);
    const isFilled = (id: string) => Boolean(state().store.items[id]?.favorite);
    const items = Object.values(state().store.items);
    const filled = items.find(({ id }) => isFilled(id));
    const empty = items.find(({ id }) => !isFilled(id));
    // The test needs one heart of each kind. Without them it fails here instead of passing with
    // nothing checked.
    if (!filled?.favorite || !empty) return expect.unreachable();

    const calls = async () =>
      (await app.service.requests()).filter((request) => request.path.includes(path)).length;
    const earlier = await calls();
    await app.service.hold(call);
    send(fetchFavoritesRequest());
    // The presses must fall between the request and its answer, so the test waits until the held
    // call has reached the service.
    await until(async () => expect(await calls()).toBeGreaterThan(earlier));
    send(removeFavoriteRequest(filled.favorite), addFavoriteRequest(empty, 'SHOP'));
    const answers = app.count(stores.FETCH_STORES_SUCCESS);
    await app.service.release();
    await until(() => expect(app.count(stores.FETCH_STORES_SUCCESS)).toBeGreaterThan(answers));
    // The held answer still describes the hearts as they were before the presses. The emptied one
    // must stay empty and the filled one filled.
    expect([filled.id, empty.id].map(isFilled)).toEqual([false, true]);
    expect(state().favorites.favorites).toHaveProperty(`SHOP-${empty.id}`);
  },
);

test('an offer that is gone leaves its failure', async () => {
  await start();
  // The id '404' makes the service answer that there is no such offer.
  await answered(GET_STORE_OFFER_FAILURE, getStoreOffer('404'));
  expect(state().offers).toMatchObject({ isFetching: false, errorKey: 'not_found' });
});

describe('the search', () => {
  test('sends its text as one value, and filters only where they are wanted', async () => {
    await start({ 'search-bar-version': { version: '3' } });
    // Sent as it is, the '&' in the text would split it into two parameters.
    send(stores.toggleFilter('has_offer'), searches.searchQueryChanged('shoes & boots'));
    const common = {
      q: 'shoes & boots',
      cor_id: state().search.httpCorrelationId,
      search_version: '3',
      sort_by: 'relevance',
      locale: 'en-AU',
    };
    await answered(
      searches.SEARCH_SUCCESS,
      searchFor('shoes & boots', { autocomplete: true, applyFilters: false }),
    );
    // toEqual allows no further key, so this also proves that the active filter was left out. The
    // full search below has the same filter and sends it.
    expect(Object.fromEntries(await lastQuery('stores/search'))).toEqual({
      ...common,
      autocomplete: 'true',
    });
    await answered(searches.SEARCH_SUCCESS, searchFor('shoes & boots'));
    expect(Object.fromEntries(await lastQuery('stores/search'))).toEqual({
      ...common,
      has_offer: 'true',
    });

    // The same text entered again still begins a new search with a correlation id of its own.
    send(searches.searchQueryChanged('shoes & boots'));
    expect(state().search.httpCorrelationId).not.toBe(common.cor_id);
    send({ type: RESET_TAB });
    expect(state().search).toMatchObject({ searchQuery: '', hasDoneSearch: false });
  });

  test('finds categories by their plain names, sub-categories behind their parent, and no banners', async () => {
    await start();
    // Promotional events put banners among the categories, and the search has to pass over them.
    await answered(LIST_PROMO_EVENTS_SUCCESS, listPromoEvents());
    const categoriesFor = async (text: string) => {
      await answered(searches.SEARCH_SUCCESS, searchFor(text));
      // A result is written as a path, so 'fashion/shoes' is a sub-category with its parent and
      // 'fashion' stands alone.
      return state().categories.searchResults.map(({ slug, parent }) =>
        [parent?.slug, slug].filter(Boolean).join('/'),
      );
    };
    // 'FASH' matches the parent in spite of its capitals. The children follow in the menu's order
    // although their own names don't contain the text.
    expect(await categoriesFor('FASH')).toEqual([
      'fashion',
      'fashion/women',
      'fashion/shoes',
      'fashion/mens',
      'fashion/bags',
    ]);
    // Read as a pattern, '(' would throw and '.*' would match every name. Both must simply find
    // nothing.
    for (const text of ['(', '.*', 'Best foot']) expect(await categoriesFor(text)).toEqual([]);
    expect(state().search.searchError).toBeNull();
  });

  test('adds further pages, and tells of a failure', async () => {
    await start();
    await answered(searches.SEARCH_SUCCESS, searchFor('fashion'));
    await answered(stores.SEARCH_STORES_SUCCESS, stores.searchStoresPaginate());
    // The first answer and the further page are joined, at 20 stores each.
    expect(state().store.searchResults).toHaveLength(40);

    await app.service.failNext('GET stores/search', 500);
    await answered(searches.SEARCH_FAILURE, searchFor('lamp', { showSpinner: true }));
    expect(state().search).toMatchObject({
      isFetchingSearch: false,
      searchError: 'Sorry, we had trouble with that search. Please try again',
    });
    // A failed search leaves the earlier results in place.
    expect(state().store.searchResults).toHaveLength(40);

    // A lost connection has a message of its own, other than the one for an error of the service.
    app.connect('offline');
    await answered(searches.SEARCH_FAILURE, searchFor('lamp'));
    expect(state().search.searchError).toBe('The Internet connection has been lost.');
  });

  test('waits for the answer to its own text', async () => {
    await start();
    await app.service.hold('GET stores/search');
    send(searchFor('lamp', { showSpinner: true }));
    await until(async () => expect(await asked('stores/search')).toHaveLength(1));
    // Neither query is 'lamp', so the success must not end the search and the failure must not
    // show an error.
    const earlierAnswers = [
      { type: stores.SEARCH_STORES_SUCCESS, query: 'lam', autocomplete: false },
      { type: stores.SEARCH_STORES_FAILURE, query: 'la', autocomplete: false },
    ];
    send(...earlierAnswers);
    expect(state().search).toMatchObject({ isFetchingSearch: true, searchError: null });

    await answered(searches.SEARCH_SUCCESS, searchFor('toys'));
    const toys = state().store.searchResults;
    await app.service.release();
    // Three successes are counted: the made-up one for 'lam', the one for 'toys' and the late one
    // for 'lamp'.
    await until(() => expect(app.count(stores.SEARCH_STORES_SUCCESS)).toBe(3));
    // toBe asks for the very same list, so the late answer may not even have replaced it with an
    // equal one.
    expect(state().store.searchResults).toBe(toys);
  });

  test('keeps the recent texts of each consumer', async () => {
    const recent = () => state().search.recentSearches;
    async function changeTo(email: string) {
      send(signOut());
      await arrivalAt('launchRoot');
      await app.logIn(email);
    }
    // A list of numbers is put under the other consumer's key, to be refused when it is read.
    stored.set({ ...stored.get(), 'RECENT_SEARCHES:new.au@example.com': '[1, 2]' });
    await start();
    // A repeated text moves to the front instead of appearing twice, and capitals count: 'lamps',
    // 'Hats' and 'hats' remain.
    for (const text of ['hats', 'lamps', 'Hats', 'lamps'])
      send(searches.searchQueryChanged(text), searches.saveRecentSearch());
    // Signing out and in as someone else must bring neither the first consumer's texts nor the
    // unreadable list.
    await changeTo('new.au@example.com');
    expect(recent()).toEqual([]);
    await changeTo('au@example.com');
    await until(() => expect(recent()).toEqual(['lamps', 'Hats', 'hats']));

    send(searches.clearRecentSearchTerms());
    // Clearing removes the entry from the storage, not just the list from the state.
    await until(() => expect(stored.get()).not.toHaveProperty(['RECENT_SEARCHES:au@example.com']));
  });
});

describe('locations', () => {
  const primer = 'tolvenarCardLocationScreen';
  const withPrimer = { 'location-permissions-prompt': {} };
  // Waits for the flow to end and gives the region that the map is to show.
  const region = async () =>
    (await app.store.seen(locations.USER_LOCATION_FLOW_COMPLETED)).location;
  const australia = { latitude: -34.08494912282552 };
  // The phone's settings and the location kept for requests are shared by the tests, so each
  // starts from a phone that allows and finds its position.
  beforeEach(() => {
    phone.permission.set('allowed');
    phone.reception.set('good');
    requestContext.setLocation(null);
  });

  test('are asked for with the phone’s position, or without when there is none', async () => {
    await start();
    await answered(
      locations.LIST_LOCATIONS_SUCCESS,
      locations.listStoreLocationsNearUser({ ...phone.position(), searchRadius: 9.99 }),
    );
    // The area searched and the consumer's own position are separate parameters, and both are
    // sent.
    expect([...(await lastQuery('locations')).keys()].join(' ')).toBe(
      'by_user_location[latitude] by_user_location[longitude] by_user_location[search_radius] current_location[latitude] current_location[longitude] locale',
    );
    expect(getGlobalLocationStores(state())[0]).toMatchObject({
      hasLocations: true,
      location: { fullAddress: expect.any(String) },
    });

    // Permission is still given but no position can be found. The list is requested all the same,
    // with the locale alone.
    phone.reception.set('no fix');
    await answered(
      locations.LIST_LOCATIONS_SUCCESS,
      locations.listStoreLocationsWithFilters([], 'shoes', true),
    );
    expect([...(await lastQuery('categories/shoes/locations')).keys()]).toEqual(['locale']);
    expect(getCollectionLocationStores(state())).not.toEqual([]);
  });

  // The expected region is a function, so that the phone's position is read when the test runs and
  // not when the table is built. The deltas differ between the rows: 0.44 for the one in the US
  // and 0.09 for the one in Australia.
  test.each<[string, CountryCode, Record<string, object>, Permission, boolean, () => object]>([
    [
      'the position',
      'US',
      {},
      'allowed',
      true,
      () => ({ ...phone.position(), latitudeDelta: 0.44 }),
    ],
    [
      'the position when it is allowed already',
      'AU',
      withPrimer,
      'allowed',
      true,
      () => ({ ...phone.position(), latitudeDelta: 0.09 }),
    ],
    ['the country when no position is wanted', 'AU', {}, 'allowed', false, () => australia],
    [
      'the country when it is refused',
      'CA',
      {},
      'refused',
      true,
      () => ({ latitude: 45.4215, longitude: -75.6972 }),
    ],
  ])('the flow ends with %s', async (_, country, flags, permission, locationV1, expected) => {
    // The permission is set before the app starts, so that the flow finds it from the beginning.
    phone.permission.set(permission);
    await start(flags, country);
    send(locations.initialUserLocationFlow(locationV1));
    expect(await region()).toMatchObject(expected());
  });

  test('"Turn on" brings the phone’s question, then the position', async () => {
    phone.permission.set('not asked yet');
    await start(withPrimer);
    send(locations.initialUserLocationFlow());
    await arrivalAt(primer);
    send(locations.grantLocationPermission(true));
    // Agreeing closes the primer at once, before the phone's own question has been answered.
    expect(route()).toBe('storeDirectory');
    const { shown, press } = phonePart('alert');
    await until(() => expect(shown.get()).toHaveLength(1));
    // Pressing 'Allow' in the phone's alert lets the flow go on to the position.
    for (const button of shown.get()[0]?.buttons ?? []) if (button.text === 'Allow') press(button);
    expect(await region()).toMatchObject(phone.position());
  });

  // Each row has its way of declining and the screen where it leads. The back key counts as a
  // refusal, though it dispatches none of the answers by itself.
  test.each([
    ['"Not now"', () => send(locations.denyGrantLocationPermission(true)), 'storeDirectory'],
    [
      '"Not now" on the way to the card',
      () => send(locations.denyGrantLocationPermission(false)),
      'tolvenarCardInStore',
    ],
    ['the back key', NavigationService.goBack, 'storeDirectory'],
  ])('%s ends with the country', async (_, answer, destination) => {
    phone.permission.set('not asked yet');
    await start(withPrimer);
    send(locations.initialUserLocationFlow());
    await arrivalAt(primer);
    answer();
    expect(await region()).toMatchObject(australia);
    expect(route()).toBe(destination);
    // Once the primer was declined, a list for the map may not bring up the phone's question
    // either.
    await answered(
      locations.LIST_LOCATIONS_SUCCESS,
      locations.listStoreLocationsNearUser({ ...australia, longitude: 146.5, searchRadius: 9.99 }),
    );
    expect(phonePart('alert').shown.get()).toEqual([]);
  });

  test('the primer is not offered twice', async () => {
    phone.permission.set('refused');
    // The storage says that the primer was shown before. The flow has to end with the country by
    // itself, as no one answers a primer here.
    stored.set({ ...stored.get(), [HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT]: 'true' });
    await start(withPrimer);
    send(locations.initialUserLocationFlow());
    expect(await region()).toMatchObject(australia);
  });
});
