/*
 * Tests the favourites by sending actions through the app's real `rootReducer` and reading the
 * result with the selectors. `sent` builds a favourite in the form of the service, `fetched` wraps
 * several into the answer to a fetch, and `after` applies actions in turn to a fresh initial
 * state, so the tests don't depend on each other. The helpers for matching addresses, filling in
 * products and sorting are tested with the same data.
 */
import { expect, test } from 'vitest';
import { rootReducer } from '../../shell/store/rootReducer';
import * as actions from './actions';
import { populateFavorites, sortByFavoriteCreatedAt } from './favoritesHelpers';
import { getFavoriteByUrl } from './getFavoriteByUrl';
import { getFavorites } from './selectors';

const sent = (type: string, id: string, entity: object = {}) => ({
  type,
  createdAt: '2024-03-01T10:00:00Z',
  entity: { id, ...entity },
});
const fetched = (...data: object[]) => ({ type: actions.FETCH_FAVORITES_SUCCESS, data: { data } });
/**
 * Called with `undefined`, a Redux reducer gives its initial state; the name of that first action
 * has no meaning.
 */
const after = (...all: ({ type: string } & Record<string, unknown>)[]) =>
  all.reduce<StoreState>(rootReducer, rootReducer(undefined, { type: 'start' }));
/**
 * JavaScript lists text keys in the order of insertion but whole numbers by size, so the order can
 * be trusted only because the type stands in front of the id.
 */
const keys = (state: StoreState) => Object.keys(getFavorites(state));

test('the map keeps the order of saving: a replacement its place, a return goes last', () => {
  // The second `SHOP-9` replaces the content of the first without moving it, and the brand is
  // absent from the keys expected below.
  const loaded = fetched(
    sent('SHOP', '9'),
    sent('BRAND', '5'),
    sent('SHOP', '2'),
    sent('SHOP', '9', { name: 'Later' }),
  );
  const nine = getFavorites(after(loaded))['SHOP-9'] ?? expect.unreachable();
  expect(nine.entity.name).toBe('Later');
  expect(keys(after(loaded, actions.addFavoriteRequest({ id: '9' }, 'SHOP')))).toEqual([
    'SHOP-9',
    'SHOP-2',
  ]);
  // The removal leaves `SHOP-2` alone; the refusal then inserts `SHOP-9` anew, which puts it last.
  const refused = { type: actions.REMOVE_FAVORITE_FAILURE, error: {}, favorite: nine };
  expect(keys(after(loaded, actions.removeFavoriteRequest(nine), refused))).toEqual([
    'SHOP-2',
    'SHOP-9',
  ]);
});

test.each([
  actions.FETCH_FAVORITES_SUCCESS,
  actions.ADD_FAVORITE_FROM_URL_SUCCESS,
  actions.ADD_FAVORITE_FAILURE,
  actions.REMOVE_FAVORITE_FAILURE,
])('%s without what it should carry leaves the map', (type) =>
  expect(keys(after(fetched(sent('SHOP', '1')), { type, data: {}, error: {} }))).toEqual([
    'SHOP-1',
  ]),
);

test('a product keeps its shop and its price when a reading takes it over from the phone', () => {
  const price = { amount: 59.95, currencyCode: 'AUD', formattedPrice: '$59.95' };
  const boots = sent('PRODUCT', 'boots', { shopName: 'Otter', price, originalPrice: price });
  const read = (favorite: object) => Object.values(getFavorites(after(fetched(favorite))))[0];
  const known = read(boots) ?? expect.unreachable();
  expect(known.entity).toMatchObject({ merchantName: 'Otter', price: { currency: 'AUD' } });
  // Feeds the stored form back in as if it were fetched. `shopName` has become `merchantName` and
  // `currencyCode` has become `currency` by then, so the reading must accept the new names as well
  // as the old.
  expect(read(known)).toEqual(known);
});

test('the text of a failed add goes with the next add', () => {
  const failure = {
    type: actions.ADD_FAVORITE_FAILURE,
    error: { json: { id: 'MAX_NUM_FAVORITES' } },
  };
  expect(after(failure).favorites.addFavoriteRequestError?.message).toMatch(/maximum number/);
  // Another kind of add than the one that failed, which shows that both clear the same text.
  const again = actions.addFavoriteFromUrlRequest(1, 'PRODUCT', 'https://boots.example/');
  expect(after(failure, again).favorites.addFavoriteRequestError).toBeNull();
});

// The first address differs from the saved ones in scheme, `m.` host, query and fragment and still
// fits both `earlier` and `later`; the one further back in the map wins. The third has the right
// path on another domain and finds nothing.
test.each([
  ['http://m.boots.co.uk/rain?size=4#top', 'later'],
  ['https://www.boots.co.uk/snow', 'snow'],
  ['https://www.shoes.co.uk/rain', undefined],
  ['', undefined],
])('the favourite of "%s" is %s', (url, id) => {
  // The shop added at the end has no `url`, so the search has to get past such an entity.
  const state = after(
    fetched(
      sent('PRODUCT', 'earlier', { url: 'https://www.boots.co.uk/rain?size=2' }),
      sent('PRODUCT', 'later', { url: 'https://boots.co.uk/rain' }),
      sent('PRODUCT', 'snow', { url: 'https://boots.co.uk/snow' }),
    ),
    actions.addFavoriteRequest({ id: '1' }, 'SHOP'),
  );
  expect(getFavoriteByUrl(url)(state)?.entity.id).toBe(id);
});

test('a product that is not loaded is made of its favourite, if its store is', () => {
  const entity = { name: null, imageUrl: '//cdn.example/a.png', price: { amount: 0 }, shopId: '7' };
  const favorites = getFavorites(
    after(
      fetched(
        sent('PRODUCT', 'a', entity),
        sent('PRODUCT', 'b', { shopId: '8' }),
        sent('SHOP', '8'),
      ),
    ),
  );
  // Store 7 is loaded, so `a` takes its name from there, gets `https:` in front of its image and
  // shows an amount of 0 as no price. Store 8 is not, which leaves out both the product `b` and
  // the shop itself.
  expect(populateFavorites(favorites, { 7: { id: '7', name: 'Boots' } }, {})).toMatchObject({
    stores: [],
    products: [
      {
        id: 'a',
        name: 'Boots Product',
        mainImage: 'https://cdn.example/a.png',
        price: '',
        merchantId: 0,
        storeId: 7,
      },
    ],
  });
});

test('the newest come first, those without a time last', () => {
  // 12:00 at +10:00 is 02:00 UTC, an hour before 03:00 UTC, although its text sorts after it: the
  // times must be compared as moments, not as strings.
  const [none, older, newer] = [
    {},
    { favorite: { createdAt: '2024-03-01T12:00:00+10:00' } },
    { favorite: { createdAt: '2024-03-01T03:00:00Z' } },
  ];
  expect(sortByFavoriteCreatedAt([none, older, newer])).toEqual([newer, older, none]);
});
