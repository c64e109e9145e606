/*
 * Runs lists of actions through the whole root reducer and checks the state that comes out, so the
 * slices are tested together with the selectors that read them. Small builders make the replies,
 * and `stateAfter` folds them over a fresh state in the order given. That order is often the point
 * of a test: a late reply, a refusal after a heart, a reset after a choice. The tables run one
 * check over several rows, each from its own new state.
 */
import { describe, expect, test } from 'vitest';
import { sentStore, sentStores } from '../../../tests/sentShops';
import { RESET_TAB, resetToTabRoot } from '../../base/navigation/navigationActions';
import * as favourites from '../../favourites/store/actions';
import type { FavoriteRecord } from '../../favourites/store/records';
import { setFlags } from '../../services/flags/store/actions';
import { unsentCall } from '../../services/request/ApiError';
import { rootReducer } from '../../shell/store/rootReducer';
import * as stores from './actions';
import { getRecommendedCategory, LIST_FEATURED_CATEGORIES_SUCCESS } from './categoryActions';
import * as locations from './locationsActions';
import { getCollectionLocationStores, getGlobalLocationStores } from './locationsSelectors';
import { GET_STORE_OFFER_SUCCESS } from './offerActions';
import { LIST_CATEGORY_PRODUCTS_SUCCESS, updateProductFavorite } from './productActions';
import { FULL_SEARCH, listOfCategory } from './requestNumbers';
import { getListRequest, getRandomStoresWithLocations, getStores } from './selectors';

type Action = { type: string } & Record<string, unknown>;
/**
 * The `start` action meets an undefined state, so each slice begins with its own initial value.
 * The actions then run from left to right.
 */
const stateAfter = (...actions: Action[]) =>
  actions.reduce<StoreState>(rootReducer, rootReducer(undefined, { type: 'start' }));
/**
 * A missing record leaves an empty place in the text, so a gap in a list shows up as a stray space
 * and fails the comparison.
 */
const idsOf = (records: readonly ({ id?: string } | undefined)[]) =>
  records.map((each) => each?.id).join(' ');

const category = { id: '7' };
/**
 * `more` is spread last and can replace the type or the data as well as add fields such as
 * `pagination`.
 */
const page = (ids: string, more: object = {}) => ({
  type: stores.LIST_CATEGORY_STORES_SUCCESS,
  category,
  data: sentStores(ids),
  ...more,
});
const found = (ids: string, more: object = {}) => ({
  type: stores.SEARCH_STORES_SUCCESS,
  data: sentStores(ids),
  ...more,
});
/**
 * Here the type comes after `more`, so a caller can add fields but the action stays a reply for
 * suggestions.
 */
const suggested = (ids: string, more: object = {}) =>
  found(ids, { ...more, type: stores.SEARCH_STORES_AUTOCOMPLETE_SUCCESS });
const featured = (ids: string) => page(ids, { type: stores.LIST_CATEGORY_FEATURED_STORES_SUCCESS });
/**
 * Tests file these under type and id, as in `SHOP-1`, so a shop and a product with one id stay
 * apart.
 */
const favorite = (id: string, type: FavoriteRecord['type'] = 'SHOP'): FavoriteRecord => ({
  type,
  createdAt: '2024-05-01T00:00:00.000Z',
  entity: { id },
});
const error = { error: 500, json: {} };

describe('lists of stores', () => {
  test('further pages are added with each store once, and a first page begins the list anew', () => {
    // Store 1 is on both pages and keeps its place from the first, giving 3, 1, 2. The later
    // `page('2')` has no `pagination` and so leaves 2 alone in the list.
    const pages = [page('3 1'), page('1 2', { pagination: true })];
    expect(stateAfter(...pages).store.fetchedIds[7]).toEqual(['3', '1', '2']);
    const { fetchedIds, items } = stateAfter(...pages, page('2')).store;
    expect(fetchedIds[7]).toEqual(['2']);
    // Store 3 is in no list any more, yet its record stays, because a new first page cuts the ids
    // and not `items`.
    expect(items[3]).toMatchObject({
      name: 'Store 3',
      mainImage: 'https://images.example/3.png',
      merchantId: 1003,
    });
  });

  test('a search keeps count and link, and its further pages repeat no store', () => {
    const first = found('', {
      data: sentStores('2 1', { meta: { total: 3 }, links: { next: 'more' } }),
    });
    expect(stateAfter(first).store).toMatchObject({
      searchResultsCount: 3,
      searchLinksNext: 'more',
    });
    // The further page is given no total and no next link, so the count becomes 0 and the link
    // null instead of keeping the values of the first page. Store 1 comes again and is not
    // repeated.
    const { store } = stateAfter(first, found('1 3', { pagination: true }));
    expect([idsOf(store.searchResults), store.searchResultsCount, store.searchLinksNext]).toEqual([
      '2 1 3',
      0,
      null,
    ]);
  });

  // Each row pairs a builder of replies with a reader of the list they fill, so the same three
  // checks hold for all three lists.
  test.each([
    ['a category', page, ({ store }: StoreState) => store.fetchedIds[7]?.join(' ')],
    ['the search', found, ({ store }: StoreState) => idsOf(store.searchResults)],
    [
      'the suggestions',
      suggested,
      ({ store }: StoreState) => idsOf(store.searchAutocompleteResults),
    ],
  ])('a slow answer does not replace a newer one of %s', (_, answer, read) => {
    // Number 2 is on show. Number 1 was asked for earlier and is dropped, number 3 is later and
    // replaces it, and a reply without a number is taken as it comes.
    const newer = answer('2', { requestNumber: 2 });
    expect(read(stateAfter(newer, answer('1', { requestNumber: 1 })))).toBe('2');
    expect(read(stateAfter(newer, answer('3', { requestNumber: 3 })))).toBe('3');
    expect(read(stateAfter(newer, answer('4')))).toBe('4');
  });

  test.each([
    ['a category', listOfCategory('7'), stores.listCategoryStores(category), page],
    ['the search', FULL_SEARCH, { type: stores.SEARCH_STORES_REQUEST }, found],
  ])(
    'a late further page of %s does not pass for the filtered list',
    (_, list, request, answer) => {
      const further = { pagination: true };
      // A further page is asked for, then the list anew, and only then does the further page
      // arrive. The order matters: that reply belongs to the first of the two requests.
      const state = stateAfter(
        answer('1'),
        { ...request, ...further },
        request,
        answer('2', further),
      );
      // The late page must not end the newer request, or the list would count as loaded while its
      // first page is still on the way.
      expect(getListRequest(list)(state)).toMatchObject({ isFetching: true, isFurtherPage: false });
      // A first page does answer the open request, and its entry goes away.
      expect(getListRequest(list)(rootReducer(state, answer('3')))).toBeUndefined();
    },
  );

  test('a list remembers the filters that were sent, not those chosen since', () => {
    const sent = { filters: [], sort: 'relevance' };
    // The toggles put `has_offer` on, `has_in_store` on and `has_offer` off again, which leaves
    // `has_in_store`. The page brings its own empty filters, and those are what the list is noted
    // under.
    const { store } = stateAfter(
      ...['has_offer', 'has_in_store', 'has_offer'].map(stores.toggleFilter),
      page('1', sent),
    );
    expect(store.activeFilters).toEqual(['has_in_store']);
    expect(store.hasDoneFirstFetch[7]).toEqual(sent);
  });

  test('a join does not overwrite the store that has its id', () => {
    // The join has both a store id and a category id, which is what marks it as one, and its own
    // id is that of store 1. The resource with id 9 has no attributes and so doesn't count as a
    // join.
    const join = { id: '1', attributes: { store_id: 2, category_id: 7 } };
    const data = { data: [], included: [sentStore('1'), join, { id: '9' }] };
    const state = stateAfter({ type: LIST_FEATURED_CATEGORIES_SUCCESS, data });
    // Had the join been shaped as a store, it would have replaced this record and the name would
    // be gone.
    expect(state.store.items[1]?.name).toBe('Store 1');
    expect(Object.values(state.categories.categoriesStoresJoining)).toMatchObject([
      { storeId: '2', categoryId: '7' },
    ]);
  });

  test('previews come from the featured stores, or with the new navigation from the list', () => {
    // The two sources hold different stores, so the ids alone tell which one was read.
    const lists = [page('5 4 6'), featured('3 1 2')];
    // The featured stores were sent as 3, 1, 2 but are kept under their ids, and number-like keys
    // are listed in rising order, so the first two are 1 and 2. The list of ids below keeps the
    // order sent.
    expect(idsOf(getStores('7', 2)(stateAfter(...lists)))).toBe('1 2');
    expect(
      idsOf(
        getStores('7', 2)(stateAfter(...lists, setFlags({ 'navigation-v-3': { enabled: true } }))),
      ),
    ).toBe('5 4');
    // A category that was never fetched gives an empty list, not an error.
    expect(getStores('8', 2)(stateAfter(...lists))).toEqual([]);
  });

  test('the lot falls only on stores with locations, on each once', () => {
    // Store 2 is the one without locations.
    const data = {
      data: ['1', '2', '3', '4'].map((id) => sentStore(id, { has_locations: id !== '2' })),
    };
    const state = stateAfter(page('', { data }));
    // Six are asked for but three qualify, so all three come, each once. Their order is random,
    // hence the sort before comparing.
    expect(
      getRandomStoresWithLocations(6)(state)
        .map(({ id }) => id)
        .sort(),
    ).toEqual(['1', '3', '4']);
    // Which two are drawn is left to chance, so only the number can be checked.
    expect(getRandomStoresWithLocations(2)(state)).toHaveLength(2);
  });

  // Each row starts with the `inStore` tab chosen. A reset or a press on the directory's own tab
  // goes back to `featuredStores`, while a press on another tab leaves the choice alone.
  test.each([
    ['featuredStores', 'a reset', resetToTabRoot()],
    ['featuredStores', 'a press on its tab', { type: RESET_TAB, tabName: 'storeDirectory' }],
    ['inStore', 'a press on the orders', { type: RESET_TAB, tabName: 'ordersManagement' }],
  ])('after the map the shop shows %s upon %s', (tab, _, action) => {
    const state = stateAfter(stores.storeTabSelected('inStore'), action);
    expect(state.store.selectedStoreTab).toBe(tab);
  });
});

describe('failures', () => {
  const listFailed = { type: stores.LIST_CATEGORY_STORES_FAILURE, error };
  const featuredFailed = { type: stores.LIST_CATEGORY_FEATURED_STORES_FAILURE, error };
  const notProcessed = "Sorry, we couldn't process your request";

  // When both fail, the list's message stays although the featured stores failed after it. A
  // failure without an `error` sets no message, and a preload or a new request clears the one that
  // is there.
  test.each<[string, Action[], string | null]>([
    ['the list', [listFailed], notProcessed],
    ['the featured stores', [featuredFailed], 'Sorry, we encountered a problem'],
    ['both', [listFailed, featuredFailed], notProcessed],
    [
      'a list without a connection',
      [{ ...listFailed, error: unsentCall() }],
      'The Internet connection has been lost.',
    ],
    ['a list that was let go at a sign-out', [{ type: listFailed.type }], null],
    ['a list before a preload', [listFailed, stores.preloadStores()], null],
    ['a list that is asked for again', [listFailed, stores.listCategoryStores(category)], null],
  ])('of %s', (_, actions, text) => expect(stateAfter(...actions).store.errorMessage).toBe(text));
});

describe('hearts of stores', () => {
  // Puts store 1 in the five places that `hearts` reads, so that each row can show which copies an
  // action reaches. Store 2 is there for the check on untouched records.
  const everywhere = [
    page('1 2'),
    found('1'),
    suggested('1'),
    featured('1'),
    found('1', { type: stores.LIST_RECOMMENDED_STORES_SUCCESS }),
  ];
  const add = favourites.addFavoriteRequest({ id: '1' }, 'SHOP');
  // One sign for each copy, in this order: record, search result, featured, recommended,
  // suggestion. `♥♥♥♥-` thus means that all but the suggestion carry the favourite.
  const hearts = ({ store }: StoreState) =>
    [
      store.items[1],
      store.searchResults[0],
      store.featuredCategoryStores[7]?.[1],
      store.recommendedStores[0],
      store.searchAutocompleteResults[0],
    ]
      .map((each) => (each?.favorite ? '♥' : '-'))
      .join('');

  // A category page merges into the old record and keeps the heart. A search replaces the record
  // and its results, so `found('1')` without favourites gives `--♥♥-`: the first two copies lose
  // it and the featured and recommended ones keep it.
  test.each<[string, Action[], string]>([
    ['added', [add], '♥♥♥♥-'],
    [
      'refused',
      [
        add,
        { type: favourites.ADD_FAVORITE_FAILURE, error, addFavoriteRequestPayload: add.payload },
      ],
      '-----',
    ],
    ['removed', [add, favourites.removeFavoriteRequest(add.favorite)], '-----'],
    [
      'not removed after all',
      [{ type: favourites.REMOVE_FAVORITE_FAILURE, error, favorite: add.favorite }],
      '♥♥♥♥-',
    ],
    [
      'given to a product of the same id',
      [favourites.addFavoriteRequest({ id: '1' }, 'PRODUCT')],
      '-----',
    ],
    [
      'fetched with a number for its id',
      [
        {
          type: favourites.FETCH_FAVORITES_SUCCESS,
          data: { data: [{ type: 'SHOP', entity: { id: 1 } }] },
        },
      ],
      '♥♥♥♥-',
    ],
    [
      'gone from the service',
      [add, { type: favourites.FETCH_FAVORITES_SUCCESS, data: { data: [] } }],
      '-----',
    ],
    ['on a category page again', [add, page('1')], '♥♥♥♥-'],
    [
      'among the recommended again',
      [add, getRecommendedCategory({ id: '-1', topStores: [{ id: '1' }] }, false)],
      '♥♥♥♥-',
    ],
    ['found again by a search that did not know', [add, found('1')], '--♥♥-'],
    ['saved before', [found('1', { favorites: { 'SHOP-1': favorite('1') } })], '♥♥---'],
  ])('%s', (_, actions, expected) =>
    expect(hearts(stateAfter(...everywhere, ...actions))).toBe(expected),
  );

  test('leave the other stores the same objects', () => {
    const before = stateAfter(...everywhere);
    // `toBe` compares identity. A heart on store 1 must not rebuild the record of store 2, or code
    // that compares by reference would take it for changed.
    expect(rootReducer(before, add).store.items[2]).toBe(before.store.items[2]);
  });
});

describe('products and offers', () => {
  // Product `q` comes without attributes and must still be listed.
  const listed = (favorites = {}) => ({
    type: LIST_CATEGORY_PRODUCTS_SUCCESS,
    category,
    favorites,
    data: { data: [{ id: 'p', attributes: { name: 'Boot' } }, { id: 'q' }] },
  });
  const heart = favorite('p', 'PRODUCT');
  const add = favourites.addFavoriteRequest({ id: 'p', name: 'Boot' }, 'PRODUCT');

  // Each row acts on a list that was fetched without favourites, so a filled heart can come only
  // from the row's own actions.
  test.each<[string, Action[], boolean]>([
    ['saved before', [listed({ 'PRODUCT-p': heart })], true],
    ['of a store with its id', [listed({ 'SHOP-p': favorite('p') })], false],
    ['fetched', [{ type: favourites.FETCH_FAVORITES_SUCCESS, data: { data: [heart] } }], true],
    ['added', [add], true],
    [
      'refused',
      [
        add,
        { type: favourites.ADD_FAVORITE_FAILURE, error, addFavoriteRequestPayload: add.payload },
      ],
      false,
    ],
    ['taken from a list', [add, favourites.removeFavoriteCache(heart)], false],
    ['put back into it', [favourites.addProductFavoriteCache(heart)], true],
    [
      'not removed after all',
      [{ type: favourites.REMOVE_FAVORITE_FAILURE, error, favorite: heart }],
      true,
    ],
  ])('a product’s heart: %s', (_, actions, isFilled) => {
    const { products } = stateAfter(listed(), ...actions);
    expect(Boolean(products.items.p?.favorite)).toBe(isFilled);
    // Hearts change records, never the list: both ids stay in their order whatever the row does.
    expect(products.fetchedIds[7]).toEqual(['p', 'q']);
  });

  test('a product that was never listed is made by a move into a list, not by a failed removal', () => {
    // The move brings the product itself, enough to make a record. The failed removal below knows
    // just the favourite, and for a product without a record it adds nothing.
    expect(
      stateAfter(updateProductFavorite({ id: 'p', name: 'Boot' }, 'list-1')).products.items.p,
    ).toMatchObject({ name: 'Boot', favorite: { collectionId: 'list-1' } });
    expect(
      stateAfter({ type: favourites.REMOVE_FAVORITE_FAILURE, favorite: heart }).products.items,
    ).toEqual({});
  });

  test('an offer has its amount as a number, and does without its store', () => {
    const offer = (included?: object[]) => ({
      type: GET_STORE_OFFER_SUCCESS,
      data: { data: { id: '5', attributes: { amount: '15.50' } }, included },
    });
    // The amount is sent as the text `15.50` and kept as the number 15.5. The store's name comes
    // from the included store.
    expect(stateAfter(offer([sentStore('1')])).offers.items[5]).toMatchObject({
      amount: 15.5,
      storeName: 'Store 1',
    });
    // Without an included store the offer is still listed and kept, with no name for its store.
    expect(stateAfter(offer()).offers).toMatchObject({
      fetchedIds: ['5'],
      items: { 5: { storeName: undefined } },
    });
  });
});

describe('locations', () => {
  // Each location points to a store whose id is its place in `distances`, and only store 0 is sent
  // along. The location's own id is built from its distance.
  const answer = (distances: (string | null)[], more: object = {}) => ({
    type: locations.LIST_LOCATIONS_SUCCESS,
    data: {
      data: distances.map((distance, at) => ({
        id: `at ${distance}`,
        attributes: { distance_to_user: distance },
        relationships: { store: { data: { id: String(at) } } },
      })),
      included: [sentStore('0')],
    },
    ...more,
  });

  test('are listed nearest first with their stores, those without a distance last', () => {
    const records = getGlobalLocationStores(
      stateAfter(answer(['10km', 'far', '2.5mi', null, '0.4km'])),
    );
    // 0.4, 2.5 and 10 come in rising order. `far` and null give no distance to sort by and follow
    // in the order they were sent.
    expect(records.map(({ location }) => location.distanceToUser)).toEqual([
      '0.4km',
      '2.5mi',
      '10km',
      'far',
      null,
    ]);
    // `10km` was sent first and so belongs to store 0, which now stands third. The others have no
    // store record but are listed all the same.
    expect(records.map(({ name }) => name)).toEqual([
      undefined,
      undefined,
      'Store 0',
      undefined,
      undefined,
    ]);
  });

  // `lengths` gives the global list first and the collection second, so `both` alone would give 1
  // and 2.
  test('the two lists are reset, overtaken and failed each by itself', () => {
    const lengths = (state: StoreState) => [
      getGlobalLocationStores(state).length,
      getCollectionLocationStores(state).length,
    ];
    const both = [
      answer(['1km', '2km'], { collection: true, requestNumber: 3 }),
      answer(['3km'], { requestNumber: 1 }),
    ];
    // Number 2 is older than the collection's 3 and is dropped, though it is newer than the global
    // list's 1: each list keeps its own count.
    expect(
      lengths(stateAfter(...both, answer([], { collection: true, requestNumber: 2 }))),
    ).toEqual([1, 2]);
    // The last argument picks the collection, so the new request empties that list and leaves the
    // global one.
    expect(
      lengths(stateAfter(...both, locations.listStoreLocationsWithFilters([], '', true))),
    ).toEqual([1, 0]);
    // A failure also ends the collection's first fetch, and its message is filed under that list
    // alone.
    expect(
      stateAfter({ type: locations.LIST_LOCATIONS_FAILURE, error, collection: true }).locations,
    ).toMatchObject({
      isFetching: false,
      hasDoneFirstCollectionFetch: true,
      hasDoneFirstGlobalFetch: false,
      errorMessages: { fetchedCollectionIds: "Sorry, we couldn't process your request" },
    });
  });
});
