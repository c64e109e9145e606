/*
 * Draws the shop's screens against a service of its own and checks what stays visible while
 * replies are slow, failed or empty. Tests begin with `openHome`, or with `openMap`, which builds
 * on it. The reply to a coming request is arranged before the step that sends it, since it applies
 * to the next matching request. The results are then read from the screen, the store's state, the
 * dispatched actions or the requests that the service has recorded.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { accessTokenOf } from '../../tests/accessTokenOf';
import { drawApp } from '../../tests/drawApp';
import { goTo } from '../../tests/goTo';
import { layOut } from '../../tests/layOut';
import { startOwnService } from '../../tests/startOwnService';
import { NavigationService } from '../base/navigation/NavigationService';
import { resetToTabRoot } from '../base/navigation/navigationActions';
import { phonePart } from '../platform/phonePart';
import { apiRequestRootSaga } from '../services/workflows/requests';
import { feature } from './feature';
import { screens } from './screens';
import * as stores from './store/actions';
import { SEARCH_REQUEST, searchQueryChanged } from './store/searchActions';

vi.mock('../platform/map/Ground', () => ({ Ground: () => null }));

/**
 * One service is started for the whole file and shared by its tests, so a reply that is held or
 * delayed has to be released by the test that asked for it.
 */
const service = await startOwnService();
// Empties the phone's storage, so that nothing a former test has stored reaches the next one.
beforeEach(() => phonePart('storage').items.set({}));

const open = (route: string, params?: object) => act(() => void goTo(route, params));
const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.click(await screen.findByRole(role, { name }));
/**
 * Counts the recorded requests whose path contains the part, wherever it stands. The count is
 * taken anew at each call, so a test that waits for a request puts it inside `waitFor`.
 */
const asked = async (part: string) =>
  (await service.requests()).filter(({ path }) => path.includes(part)).length;
const shown = (text: string | RegExp) => screen.queryAllByText(text).length;
const FAILURE = "Sorry, we couldn't process your request";

async function openHome() {
  const app = drawApp(screens, [apiRequestRootSaga, ...Object.values(feature.workflows ?? {})]);
  act(() => void NavigationService.dispatch(resetToTabRoot()));
  app.dispatch(await accessTokenOf('au@example.com'));
  app.dispatch(stores.preloadStores());
  return { app, home: await screen.findByTestId('shopHome') };
}

describe('the home stays as it is', () => {
  test.each([
    ['is fetched', { delay: 60_000 }],
    ['fails', { status: 500 }],
  ])('while a category %s', async (_, reply) => {
    const { app, home } = await openHome();
    const category = Object.values(app.getState().categories.items).find(
      ({ slug }) => slug === 'shoes',
    );
    // Has to come before the dispatch below. The delay of a minute keeps the request pending until
    // `release`, so the home is looked at in the middle of the fetch.
    await service.replyNext('GET categories/shoes/stores', reply);
    app.dispatch(stores.listCategoryStores(category ?? { id: '' }));
    await waitFor(async () => expect(await asked('categories/shoes/stores')).toBe(1));
    // Only the failing reply has an end to wait for; the delayed one is still pending here.
    if ('status' in reply) await app.seen(stores.LIST_CATEGORY_STORES_FAILURE);
    // Compares the element itself: a home that was taken away and drawn again would be another
    // element and fail the test.
    expect(screen.queryByTestId('shopHome')).toBe(home);
    await service.release();
  });

  test('while a search is under way', async () => {
    const { app, home } = await openHome();
    // Held before the search is dispatched, so that no result can arrive before the home is looked
    // at.
    await service.hold('GET stores/search');
    app.dispatch({ type: stores.SEARCH_STORES_REQUEST, query: 'boo', autocomplete: true });
    await waitFor(async () => expect(await asked('stores/search')).toBe(1));
    expect(screen.queryByTestId('shopHome')).toBe(home);
    await service.release();
  });
});

test('a category shows neither the spinner nor the failure of another', async () => {
  const { app } = await openHome();
  open('categoryStoresListModal', { categorySlug: 'shoes' });
  await screen.findByTestId('storeGrid');
  const toys = Object.values(app.getState().categories.items).find(({ slug }) => slug === 'toys');
  await service.replyNext('GET categories/toys/stores', { status: 500, delay: 60_000 });
  app.dispatch(stores.listCategoryStores(toys ?? { id: '' }));
  await waitFor(async () => expect(await asked('categories/toys/stores')).toBe(1));
  // The first of two looks at the grid, while the other category is still pending. The second
  // follows once its failure has arrived.
  expect(screen.queryByTestId('storeGrid')).not.toBeNull();
  // Ends the delay, so that the reply with status 500 comes now and the failure action can be
  // awaited.
  await service.release();
  await app.seen(stores.LIST_CATEGORY_STORES_FAILURE);
  expect([shown(FAILURE), screen.queryByTestId('storeGrid') !== null]).toEqual([0, true]);
});

test('a category’s further page that fails says so at the end of its list', async () => {
  const { app } = await openHome();
  open('categoryStoresListModal', { categorySlug: 'shoes' });
  await screen.findByTestId('storeGrid');
  const { items } = app.getState().categories;
  const shoes = Object.values(items).find(({ slug }) => slug === 'shoes') ?? { id: '' };
  // How many store ids are fetched for the category, read afresh at each call; undefined before
  // its first page.
  const count = () => app.getState().store.fetchedIds[shoes.id]?.length;
  await service.failNext('GET categories/shoes/stores', 500);
  app.dispatch(stores.listCategoryStores(shoes, true));
  await screen.findByText(FAILURE);
  // The failed page has added nothing and removed nothing: the 20 ids of the first page are still
  // there, and so is the grid.
  expect([screen.queryByTestId('storeGrid') !== null, count()]).toEqual([true, 20]);
  fireEvent.click(screen.getByText('Try again'));
  // More than 20 means that the second try was added to the first page and did not replace it.
  await waitFor(() => expect(count()).toBeGreaterThan(20));
  expect(shown(FAILURE)).toBe(0);
});

test('an empty category scrolls as far as its "Reset"', async () => {
  await openHome();
  await service.replyNext('GET categories/shoes/stores', { status: 200, body: { data: [] } });
  open('categoryStoresListModal', { categorySlug: 'shoes' });
  await screen.findByText('Reset');
  expect(getComputedStyle(screen.getByTestId('storeGrid')).overflowY).toBe('auto');
});

describe('the search', () => {
  const type = (value: string) =>
    fireEvent.change(screen.getByRole('textbox'), { target: { value } });
  const submit = () => fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' });

  test('that fails has its header, a way back and another try', async () => {
    const { app } = await openHome();
    await press('Search brands, products, stores...');
    type('lamp');
    await service.failNext('GET stores/search', 500);
    submit();
    await screen.findByText(/^Sorry, we had trouble with that search/);
    await service.failNext('GET stores/search', 500);
    fireEvent.click(screen.getByText('Try again'));
    // Waits until the second request is recorded before looking for "Try again" once more.
    // Otherwise the click could land on the button that the first failure left on the screen.
    await waitFor(async () => expect(await asked('stores/search')).toBe(2));
    fireEvent.click(await screen.findByText('Try again'));
    await screen.findByText(/^\d+ results?$/);
    await press('Search');
    expect(app.route().routeName).toBe('searchContainer');
  });

  test('leads from its suggestions to all results', async () => {
    const { app } = await openHome();
    await press('Search brands, products, stores...');
    type('e');
    submit();
    await screen.findByText(/^\d+ results?$/);
    await press('Search');
    const seeMore = await screen.findByText('See more results...');
    // Takes over `setTimeout` only now, as the steps above wait in real time. Whatever the typing
    // below schedules then stays put until it is run by hand.
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    type('ot');
    fireEvent.click(seeMore);
    // Fires what is still scheduled after the click, so a suggestion search that had outlived the
    // click would show up in the list of actions.
    vi.runOnlyPendingTimers();
    vi.useRealTimers();
    expect(app.route().routeName).toBe('searchGridContainerModal');
    // The suggestions that the typing had asked for would take the place of this search.
    const searches = app.actions.filter(({ type }) => type === SEARCH_REQUEST);
    // The last search has to be the one from the click: for the full text "ot", and with the
    // spinner.
    expect(searches.at(-1)).toMatchObject({ query: 'ot', showSpinner: true });
  });

  test('shows no suggestions for another text than the one that was submitted', async () => {
    const { app } = await openHome();
    await press('Search brands, products, stores...');
    type('boo');
    await screen.findAllByText(/^Boo/i);
    // Changes the query in the store without typing, so the suggestions for "boo" are still those
    // at hand when "fash" is submitted.
    app.dispatch(searchQueryChanged('fash'));
    submit();
    await screen.findByText(/^\d+ results?$/);
    await press('Search');
    expect(shown(/^Boo/i)).toBe(0);
    expect((await screen.findAllByText(/^Fash/i)).length).toBeGreaterThan(0);
  });
});

describe('the map', () => {
  // The count matters only as zero or not: with 0 the next reply is an empty list, with another
  // number the service gives its usual one.
  async function openMap(count: number) {
    await openHome();
    if (!count)
      await service.replyNext('GET categories/shoes/locations', {
        status: 200,
        body: { data: [] },
      });
    open('storeLocationsModal', { categorySlug: 'shoes', nearbyCopy: 'Shoes' });
    await screen.findByText(count ? /^[1-9]\d* Shoes in-store/ : /^No stores matching/);
    // Gives the map a size to work with. The wheel event of the last test, at 40 and 40, is meant
    // to fall near a corner of this box and not in its middle.
    layOut(screen.getByTestId('map'), { width: 390, height: 420 });
  }
  const zoomOut = () => press('Zoom out');

  test('without shops offers to search the larger area that it is zoomed out to', async () => {
    await openMap(0);
    expect(screen.queryByText('Search this area')).toBeNull();
    await zoomOut();
    await press('Search this area');
    await screen.findByText(/^[1-9]\d* Shoes in-store/);
    // The path is decoded first, because the bracket before the equals sign may be
    // percent-encoded. Requests without a radius give an empty list, which `flatMap` drops, so
    // index 0 is the first search and index 1 the one after zooming out.
    const radii = (await service.requests()).flatMap(
      ({ path }) => /search_radius\]=([\d.]+)/.exec(decodeURIComponent(path))?.[1] ?? [],
    );
    // In `useMapSearch` an empty map that hasn't moved offers a new search only when its region is
    // more than 1.5 times as high as the searched one.
    expect(Number(radii[1])).toBeGreaterThan(1.5 * Number(radii[0]));
  });

  test('says that a search has failed, and keeps its button', async () => {
    await openMap(1);
    const shops = screen.getAllByTestId('locationRow').length;
    const surface = screen.getByTestId('map').firstElementChild as Element;
    // Zooming about a corner also shifts the centre. That is needed here: with shops on the map,
    // `useMapSearch` ignores a merely wider region and asks for a change in both latitude and
    // longitude.
    fireEvent.wheel(surface, { deltaY: -240, clientX: 40, clientY: 40 }); // round that corner
    await service.failNext('GET categories/shoes/locations', 500);
    await press('Search this area');
    await screen.findByText(FAILURE);
    expect(screen.getAllByTestId('locationRow')).toHaveLength(shops);
    // Matches only the end of the button's name, so other text may stand before it. The button is
    // still there because `useMapSearch` keeps the searched region on offer as long as there is an
    // error message.
    await press(/Search this area$/);
    await waitFor(() => expect(shown(FAILURE)).toBe(0));
  });
});
