/*
 * Drives the shop's home, search, collections and maps as a consumer would, by pressing, typing
 * and following links. Each test draws the app with its own flags, then checks the screen, the
 * state, the logged events or the requests that reached the test service. The service, the event
 * log, the storage and the request cache are shared by all tests, so what must not carry over is
 * reset before each one. Replies that differ from the usual are queued before the step that sends
 * the request.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { accessTokenOf } from '../../tests/accessTokenOf';
import { drawApp } from '../../tests/drawApp';
import { goTo } from '../../tests/goTo';
import { layOut } from '../../tests/layOut';
import { startOwnService } from '../../tests/startOwnService';
import { HAS_SHOWN_CARD_CTA_PROMPT } from '../base/constants/storageKeys';
import { NavigationService } from '../base/navigation/NavigationService';
import { resetToTabRoot } from '../base/navigation/navigationActions';
import { addFavoriteRequest } from '../favourites/store/actions';
import { setLocale } from '../i18n/translator';
import {
  CHECK_ACTIVE_PROMOTIONS_SUCCESS,
  SHOW_PROMO_TOOLTIP,
} from '../instore/store/promoEventsActions';
import { phonePart } from '../platform/phonePart';
import { openDeepLink } from '../services/links/deepLinks';
import { apiCache, cacheEntry } from '../services/typed/apiCache';
import {
  getRecommendedCollection,
  withTopProducts,
} from '../services/typed/recommendedCollectionsClient';
import { apiRequestRootSaga } from '../services/workflows/requests';
import { feature } from './feature';
import { getHomeRows } from './home/getHomeRows';
import { screens } from './screens';
import { FETCH_STORES_SUCCESS, preloadStores } from './store/actions';
import { LIST_LOCATIONS_FAILURE } from './store/locationsActions';
import { clearSearchResults, recentSearchesLoaded, SEARCH_SUCCESS } from './store/searchActions';

// Vitest hoists this above the imports, so the screens already load the empty ground. The tests
// read the lists and banners around it.
vi.mock('../platform/map/Ground', () => ({ Ground: () => null }));

/**
 * One service is started for the whole file, and the top-level await finishes before any test is
 * registered.
 */
const service = await startOwnService();
const { events } = phonePart('reports');
const stored = phonePart('storage').items;
// These live outside the app that a test draws, so leftovers would reach the next test. The locale
// is among them because one test switches to French.
beforeEach(() => {
  events.set([]);
  stored.set({});
  apiCache.clear();
  setLocale('en-AU');
});
// Covers a test that fails while its timers are still faked; otherwise the tests after it would
// wait on a clock that stands still.
afterEach(() => void vi.useRealTimers());

/**
 * Keeps the order of logging, so `[0]` is the first event of that name.
 */
const eventsNamed = (name: string) =>
  events
    .get()
    .filter((event) => event.name === name)
    .map(({ properties }) => properties);
/**
 * `findByRole` waits for the element, so a press can directly follow a step whose result is drawn
 * later. A string must match the whole accessible name; a pattern may match part of it.
 */
const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.click(await screen.findByRole(role, { name }));
/**
 * `act` applies the updates before it returns, so the next line can already read the new screen.
 * `void` keeps the callback from returning anything that `act` might wait for.
 */
const open = (route: string, params?: object) => act(() => void goTo(route, params));
const pass = (milliseconds: number) => act(() => void vi.advanceTimersByTime(milliseconds));
/**
 * The paths that contain `part`, in the order in which the service lists them.
 */
const asked = async (part: string) =>
  (await service.requests()).map(({ path }) => path).filter((path) => path.includes(part));

/**
 * The flags are turned on before the reset to the tab's root, so what the reset opens finds them
 * set.
 */
function openShop(flags: Record<string, object> = {}) {
  const app = drawApp(screens, [apiRequestRootSaga, ...Object.values(feature.workflows ?? {})]);
  app.turnOn(flags);
  act(() => void NavigationService.dispatch(resetToTabRoot()));
  return app;
}
const openHome = (flags?: Record<string, object>) => loadHome(openShop(flags));
/**
 * Signs in before it asks for the stores, and returns only once the home is on screen. It is
 * separate from `openHome` so that a test can fill the cache between opening the app and loading
 * the home.
 */
async function loadHome(app: ReturnType<typeof openShop>) {
  app.dispatch(await accessTokenOf('au@example.com'));
  app.dispatch(preloadStores());
  await screen.findByTestId('shopHome');
  return app;
}

describe('the home', () => {
  test('a heart makes a new row and tile, and leaves the others as they are', async () => {
    const app = await openHome();
    const before = getHomeRows(app.getState());
    const [store, neighbour] = before[0]?.stores ?? [];
    if (!store) throw new Error('The first row is empty.');
    app.dispatch(addFavoriteRequest(store, 'SHOP'));
    const after = getHomeRows(app.getState());
    expect(after[0]?.stores[0]?.favorite).toBeTruthy();
    // `toBe` compares identity: an equal copy would fail here. `getHomeRows` has to reuse the
    // objects of tiles and rows that the heart did not touch.
    expect(after[0]?.stores[1]).toBe(neighbour);
    expect(after.at(-1)).toBe(before.at(-1));
  });

  test('waits for no categories where the service features none, and says so', async () => {
    // Queued before the home opens, so its first request for the categories gets the empty list.
    // The retry below gets the usual reply, and the message goes away.
    await service.replyNext('GET categories/featured', { status: 200, body: { data: [] } });
    const app = await openHome();
    expect(getHomeRows(app.getState())).toEqual([]);
    screen.getByText('No results found.');
    fireEvent.click(screen.getByText('Try again'));
    await waitFor(() => expect(screen.queryByText('No results found.')).toBeNull());
  });

  test('introduces the card first, and the promotion once that is closed', async () => {
    const app = await openHome({
      'tolvenar-card': {},
      'in-store-promo': { logAmplitudeEvent: true },
    });
    const latestAssignedPromotion = { promoType: 'in-store', promoDiscount: 10, title: 'Ten off' };
    app.dispatch({ type: CHECK_ACTIVE_PROMOTIONS_SUCCESS, data: { latestAssignedPromotion } });
    app.dispatch({ type: SHOW_PROMO_TOOLTIP });
    await screen.findByText('Start shopping in-store with Tolvenar');
    // The promotion is known and its tooltip already asked for, yet it has to wait while the
    // card's introduction is open.
    expect(screen.queryByText('Ten off')).toBeNull();

    await press('Close button');
    await press('Get it now');
    expect(stored.get()[HAS_SHOWN_CARD_CTA_PROMPT]).toBe('true');
    expect(app.route().routeName).toMatch(/^tolvenarCard/);
    // Matching against an array also checks its length, so the promotion was displayed exactly
    // once.
    expect(eventsNamed('Display Promo Tooltip')).toMatchObject([{ title: 'Ten off' }]);
  });

  test('does not introduce the card a second time', async () => {
    // Stored before the app is drawn, as if the introduction had been shown in an earlier session.
    stored.set({ [HAS_SHOWN_CARD_CTA_PROMPT]: 'true' });
    await openHome({ 'tolvenar-card': {} });
    // A check for absence proves something only because `openHome` has waited for the home to be
    // there.
    expect(screen.queryByText('Learn more')).toBeNull();
  });
});

describe('the search', () => {
  // Replaces the whole text instead of adding to it: `type('boots')` after `type('bo')` leaves
  // "boots".
  const type = (value: string) =>
    fireEvent.change(screen.getByRole('textbox'), { target: { value } });
  async function openSearch(flags?: Record<string, object>) {
    const app = openShop(flags);
    await press('Search brands, products, stores...');
    return app;
  }

  test('asks once, 350 ms after the last key, and never for a text that was cleared', async () => {
    const app = await openSearch();
    const isSearching = () => app.getState().store.isFetchingSearch;
    // Only the two timeout functions are faked; promises and the date keep running as usual.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    type('la');
    fireEvent.click(screen.getByRole('button', { name: 'Clear search' }));
    // The full wait passes after "la" was cleared, so a timer left running would show up as a
    // second request at the end.
    pass(350);
    type('bo');
    pass(349);
    // Starts the wait afresh. After the next 349 ms, 698 have passed since "bo" but only 349 since
    // "boots", so nothing is asked yet; one more makes 350.
    type('boots');
    pass(349);
    expect(isSearching()).toBe(false);
    pass(1);
    expect(isSearching()).toBe(true);
    // Must come before `findAllByText`, whose waiting itself runs on timeouts.
    vi.useRealTimers();
    await screen.findAllByText('Boots');
    expect(await asked('stores/search')).toEqual([expect.stringContaining('=boots')]);
  });

  test('an answer that comes after its text was cleared leaves the history in place', async () => {
    const app = await openSearch();
    type('boots');
    app.dispatch(clearSearchResults());
    // Sent by hand, so that the answer is certain to come after the clearing whatever the
    // service's speed.
    app.dispatch({ type: SEARCH_SUCCESS });
    expect(screen.queryByText('Recent searches')).not.toBeNull();
  });

  test.each([
    [500, 'Sorry, we had trouble with that search. Please try again'],
    [200, 'No results found. Check the spelling or try another word.'],
  ])('nothing to show after a %d reads "%s"', async (status, text) => {
    await openSearch();
    // Both cases have the same empty body, so only the status can decide between the two messages.
    await service.replyNext('GET stores/search', { status, body: { data: [] } });
    type('qqq');
    expect(await screen.findByText(text)).toBeTruthy();
  });

  test.each([
    [{}, 'a b c d e f'],
    [{ 'shop-trending-searches': { trendingSearches: ['lamp'] } }, 'a b c d lamp'],
  ])('with the flags %o it suggests %s', async (flags, terms) => {
    const app = await openSearch(flags);
    // Six terms against the default limit of four: with the flag, "e" and "f" give way to the
    // trending "lamp"; without it all six are shown.
    app.dispatch(recentSearchesLoaded([...'abcdef']));
    // The clear button comes first in the panel, and the buttons after it are the suggestions.
    const [clear, ...rows] = within(screen.getByTestId('searchPanel')).getAllByRole('button');
    expect(rows.map((row) => row.textContent).join(' ')).toBe(terms);
    if (clear) fireEvent.click(clear);
    // Clearing empties the whole history, including the terms that the limit kept off the screen.
    expect(app.getState().search.recentSearches).toEqual([]);
  });

  test('a submitted text reaches the map intact, and the events carry the flag’s version', async () => {
    const app = await openSearch({
      'shop-directory-in-store': {},
      'search-bar-version': { version: '3' },
    });
    const submit = () => fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' });
    // Submitting with nothing typed already opens the results page; the text is typed there and
    // submitted again.
    submit();
    expect(app.route().routeName).toBe('searchContainer');
    type('shoes & boots');
    submit();
    await screen.findByText(/^\d+ results?$/);
    expect(eventsNamed('ShopDirectory - Search Results - View')[0]).toMatchObject({
      searchTerm: 'shoes & boots',
      searchVersion: 'SearchV3',
    });
    await press('In-Store Map');
    await screen.findByText(/^\d+ "shoes & boots" in-store locations? nearby$/);
    // The ampersand has to arrive as `%26`. A bare one would end the value after "shoes " and
    // start another parameter.
    expect(await asked('/locations')).toEqual([expect.stringContaining('q=shoes%20%26%20boots&')]);
  });
});

describe('the collections', () => {
  // Makes one collection per size, each taking the first products of the same twelve, so every
  // collection starts with `p0`.
  async function openWith(...sizes: number[]) {
    const included = Array.from({ length: 12 }, (_, at) => ({
      id: `p${at}`,
      attributes: { id: `p${at}` },
    }));
    const data = sizes.map((size, position) => ({
      id: String(position),
      attributes: { meta_title: 'Same title', position },
      relationships: { top_products: { data: included.slice(0, size) } },
    }));
    const app = openShop({ 'product-collection-shop-home': {} });
    const { queryKey } = cacheEntry(getRecommendedCollection, [], withTopProducts);
    // Set before the data, so that the collections count as fresh and the home takes them from the
    // cache instead of asking the service.
    apiCache.setQueryDefaults(queryKey, { staleTime: Number.POSITIVE_INFINITY });
    apiCache.setQueryData(queryKey, { data: { data, included } });
    return loadHome(app);
  }
  const tilesOf = (strip: HTMLElement) =>
    within(strip)
      .getAllByTestId(/^tile-/)
      .map((tile) => tile.dataset.testid);

  test('small ones have no card, large ones ten tiles, and only the first card moves', async () => {
    await openWith(12, 4, 6);
    const strips = screen.getAllByTestId('movingStrip');
    // Of the sizes 12, 4 and 6, the first is cut to ten tiles, the second gets no card and the
    // third keeps all six, which leaves two strips.
    expect(strips.map((strip) => tilesOf(strip).length)).toEqual([10, 6]);
    // The strips are given a width by hand. The first then moves on by one tile, from `p0` to
    // `p1`, while the second stays where it was.
    for (const strip of strips) layOut(strip, { width: 300 });
    await waitFor(() =>
      expect(strips.map((strip) => tilesOf(strip)[0])).toEqual(['tile-p1', 'tile-p0']),
    );
  });

  test.each([
    [[8], 'productCollectionModal'],
    [[8, 4], 'productCollectionListModal'],
  ])('the arrow over %j opens %s', async (sizes, route) => {
    // A single collection opens directly and two open the list. The one of size 4 counts here
    // although it is too small for a card.
    const app = await openWith(...sizes);
    await press('Shop our collections');
    expect(app.route().routeName).toBe(route);
  });
});

describe('the maps', () => {
  const inStore = { 'shop-directory-in-store': {} };
  // Reads the rows anew on each call, so the order before and after a press can be compared.
  const names = () => screen.getAllByTestId('locationRow').map((row) => row.textContent);

  test('a link selects the in-store tab each time, and only where there is one', async () => {
    const app = openShop();
    // The new date makes the parameters differ each time, even when the same link is followed
    // again.
    const follow = () => open('storeDirectory', { inStore: 'true', timestamp: new Date() });
    follow();
    expect(app.getState().store.selectedStoreTab).toBe('featuredStores');
    app.turnOn(inStore);
    // Leaves the in-store tab, so that the second link has something to change.
    await press('All Stores', 'tab');
    follow();
    await screen.findByText(/in-store locations nearby/);
    expect(eventsNamed('In-Store - Shop - Click')).toHaveLength(2);
    expect(eventsNamed('requested')).toHaveLength(1);
  });

  test('a row goes to the top when it is pressed, but not by its button', async () => {
    const app = openShop({ ...inStore, 'in-store-enabled': {} });
    open('storeDirectory', { inStore: true });
    const rows = await screen.findAllByTestId('locationRow');
    // The names are taken before the first press and serve as the reference for both checks below.
    const [first, second, third] = names();
    const buttonsOf = (place: number) => within(rows[place] as HTMLElement).getAllByRole('button');
    fireEvent.click(buttonsOf(2)[0] as HTMLElement);
    // The pressed row moves up from third place, and the two it passes keep their order.
    expect(names().slice(0, 3)).toEqual([third, first, second]);

    // The second row's last button is the one for paying. The top row has to stay, so this press
    // must not also count as a press on the row around it.
    fireEvent.click(buttonsOf(1).at(-1) as HTMLElement);
    expect(names()[0]).toBe(third);
    expect(app.route().routeName).toMatch(/^preApproval/);
    expect(eventsNamed('Pay In-Store - Shop - Click')).toMatchObject([
      { merchantID: expect.any(Number) },
    ]);
  });

  test.each([
    [200, /^No stores matching your search nearby/, '0 stores in-store locations nearby'],
    [500, "Sorry, we couldn't process your request", 'Search this area'],
  ])('an empty list after a %d reads %s, and its map %s', async (status, text, banner) => {
    openShop();
    // Both lists are empty, but only the successful one may claim "0 stores"; after the failure
    // the map offers to search again.
    await service.replyNext('GET locations', { status, body: { data: [] } });
    open('storeLocationsModal', { filters: '' });
    await screen.findByText(text);
    screen.getByText(banner);
  });

  test('a link puts its store onto the open map of a category', async () => {
    const app = openShop();
    const otter = { id: '7', type: 'stores', attributes: { name: 'Otter', shop_url: '' } };
    // The link carries only the id 7, so the name "Otter" in the banner has to come from the
    // state.
    app.dispatch({ type: FETCH_STORES_SUCCESS, data: { data: [otter] } });
    open('storeLocationsModal', { categorySlug: 'shoes', nearbyCopy: 'Shoes' });
    // Waiting for the category's map first makes sure that the link meets a map that is already
    // open.
    await screen.findByText(/ Shoes in-store locations nearby$/);
    act(() => openDeepLink('https://www.tolvenar.example/en-AU/stores/7/locations'));
    await screen.findByText(/ Otter in-store locations? nearby$/);
    expect((await asked('/locations')).at(-1)).toContain('v1/locations?by_store[store_id]=7');
  });

  test('a map of all shops counts them in the consumer’s language', async () => {
    openShop();
    // Switched before the map opens, so its banner is drawn in French from the start.
    setLocale('fr-CA');
    open('storeLocationsModal');
    await screen.findByText(/^\d+ magasins à proximité$/);
  });

  test('the tab loads though the consumer looked elsewhere until the phone knew where it is', async () => {
    const { permission } = phonePart('geolocation');
    // The first visit to the tab cannot know the position yet. The consumer leaves, the permission
    // arrives meanwhile, and the second visit still has to load.
    permission.set('not asked yet');
    openShop(inStore);
    await press('In-Store', 'tab');
    await press('All Stores', 'tab');
    act(() => permission.set('allowed'));
    await press('In-Store', 'tab');
    await screen.findByText(/in-store locations nearby/);
  });

  test('the failure of another map says nothing about a list that is there', async () => {
    const app = openShop(inStore);
    // The long delay holds the failure back until `release` below lets it go.
    await service.replyNext('GET locations', { status: 500, delay: 60_000 });
    await press('In-Store', 'tab');
    // The tab's request must have taken the queued failure before the second map opens, or that
    // map's request would get it instead.
    await waitFor(async () => expect(await asked('/locations')).toHaveLength(1));
    open('storeLocationsModal', { categorySlug: 'shoes', nearbyCopy: 'Shoes' });
    await screen.findByText(/^[1-9]\d* Shoes in-store locations nearby$/);
    await service.release();
    // Without this wait the check below could run before the failure has reached the state, and
    // would pass for no reason.
    await app.seen(LIST_LOCATIONS_FAILURE);
    expect(screen.queryByText(/^[1-9]\d* Shoes in-store locations nearby$/)).not.toBeNull();
  });

  test('the tab does not cancel the request of a map that lies over it', async () => {
    openShop(inStore);
    await press('In-Store', 'tab');
    await screen.findByText(/in-store locations nearby/);
    open('storeLocationsModal', { categorySlug: 'shoes', nearbyCopy: 'Shoes' });
    await screen.findByText(/^[1-9]\d* Shoes in-store locations nearby$/);
    // Exactly these two requests, in this order: the list of the upper map has arrived, and the
    // tab below has not asked again.
    expect(await asked('/locations')).toEqual([
      expect.stringContaining('v1/locations'),
      expect.stringContaining('categories/shoes/locations'),
    ]);
  });
});
