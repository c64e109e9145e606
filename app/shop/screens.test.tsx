/*
 * Drives the shop's screens and tiles through a running app and checks what a consumer would meet:
 * texts, routes, dispatched action types and recorded events. A test draws an app, brings in flags
 * or data by dispatching, opens a route and then presses or waits. The service and the two
 * recorders, of events and of opened links, are shared by the whole run, so the recorders are
 * emptied before each test. Where scrolling is counted, timers are faked before drawing and the
 * element is watched before time moves on.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { drawApp } from '../../tests/drawApp';
import { goTo } from '../../tests/goTo';
import { layOut } from '../../tests/layOut';
import { sentStore, sentStores } from '../../tests/sentShops';
import { startOwnService } from '../../tests/startOwnService';
import { LIST_PROMO_EVENTS_SUCCESS } from '../instore/store/promoEventsActions';
import { device } from '../platform/device';
import { phonePart } from '../platform/phonePart';
import { apiRequestRootSaga } from '../services/workflows/requests';
import { QUEUE_SNACK_BAR } from '../ui/snackBar/store/actions';
import { PromoBannerCarousel } from './banners/PromoBannerCarousel';
import { CategoriesMenuScreen } from './categories/CategoriesMenuScreen';
import { CategoryStoresListScreen } from './categories/CategoryStoresListScreen';
import { feature } from './feature';
import { OfferBottomSheet } from './offer-sheet/OfferBottomSheet';
import { ProductCard } from './ProductCard';
import { StoreCard } from './StoreCard';
import { StoresScrollView } from './StoresScrollView';
import { FETCH_STORES_SUCCESS, LIST_CATEGORY_STORES_REQUEST } from './store/actions';
import { getRecommendedCategory, LIST_CATEGORIES_REQUEST } from './store/categoryActions';
import type { ProductRecord, StoreRecord } from './store/records';

/**
 * Awaited at the top level, so the service is up before the first test is run. A reply queued on
 * it is used by the next matching request, hence each is queued just before the step that asks.
 */
const service = await startOwnService();
const { events } = phonePart('reports');
const { opened } = phonePart('links');
// Without this, `eventNamed` could find an event of an earlier test, and the exact lists expected
// of `opened` would grow from test to test.
beforeEach(() => {
  events.set([]);
  opened.set([]);
});
// Undoes the fake timers of a test even when it fails halfway; the tests that wait for the service
// need real ones.
afterEach(() => void vi.useRealTimers());

/**
 * Takes the newest event of that name, and gives undefined when there is none, which is how a test
 * shows that nothing was reported.
 */
const eventNamed = (name: string) =>
  events.get().findLast((event) => event.name === name)?.properties;
/**
 * Waits for the element to appear before clicking, so a press may directly follow a step whose
 * result comes later.
 */
const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.click(await screen.findByRole(role, { name }));
const open = (route: string, params?: object) => act(() => void goTo(route, params));

/** The shop's screens, and `content` on a route of its own. */
function start(content?: ReactNode) {
  return drawApp(
    {
      categoriesMenuRoot: CategoriesMenuScreen,
      categoryStoresList: CategoryStoresListScreen,
      offerBottomSheet: OfferBottomSheet,
      // Borrows the name of an existing route for the bare content, so that `draw` can open it
      // like a screen.
      onboarding: () => content,
    },
    [apiRequestRootSaga, ...Object.values(feature.workflows ?? {})],
  );
}
/**
 * `prepare` runs before the route is opened, so the content has its flags and stores at its first
 * render. What a test dispatches after `draw` reaches content that is already mounted.
 */
function draw(content: ReactNode, prepare?: (app: ReturnType<typeof start>) => void) {
  const app = start(content);
  prepare?.(app);
  open('onboarding');
  return app;
}

/** Where the element was scrolled to, each time. */
function watchScrolling(testID: string) {
  const offsets: number[] = [];
  // Replaces the element's own `scroll` with a recorder. The element must therefore be on the
  // screen already, and scrolls made before this call are not in the list.
  Object.assign(screen.getByTestId(testID), {
    scroll: ({ left }: { left: number }) => offsets.push(left),
  });
  return offsets;
}
/**
 * Moves fake time inside `act`, so React has applied the resulting updates before the next
 * expectation.
 */
const pass = (milliseconds: number) => act(() => void vi.advanceTimersByTime(milliseconds));

describe('a store’s tile', () => {
  const store: StoreRecord = {
    id: '4',
    name: 'Otter',
    storeUrl: 'https://www.otter.example/',
    merchantId: 44,
  };

  // The label follows the offer's fields: a teaser alone shows nothing, an address gives "See
  // Offer", and a text brings out the teaser. The in-store badge needs both a store with locations
  // and one of the two flags, as the last four rows show.
  test.each<[Partial<StoreRecord>, Record<string, object>, string]>([
    [{ offerTeaser: '10% off' }, {}, 'Otter'],
    [{ offerUrl: 'https://www.otter.example/offer' }, {}, 'OtterSee Offer'],
    [{ offerText: 'Ten off', offerTeaser: '10% off' }, {}, 'Otter10% off'],
    [{ hasLocations: true }, {}, 'Otter'],
    [{ hasLocations: true }, { 'in-store-enabled': {} }, 'OtterIn-Store'],
    [{ hasLocations: true }, { 'temporary-shop-directory-in-store': {} }, 'OtterIn-Store'],
    [{}, { 'in-store-enabled': {} }, 'Otter'],
  ])('with %o and the flags %o reads "%s"', (fields, flags, text) => {
    draw(<StoreCard item={{ ...store, ...fields }} />, (app) => app.turnOn(flags));
    expect(screen.getByTestId('storeCard').textContent).toBe(text);
  });

  test('opens the store in the app’s browser and tells three services', async () => {
    const app = draw(<StoreCard item={store} position={3} context="search" categoryName="Shoes" />);
    app.turnOn({ 'in-app-browser': {} });
    await press('Otter');
    // The route is waited for because the browser does not have to open within the click itself.
    // The events are read only after that.
    await waitFor(() =>
      expect(app.route()).toMatchObject({
        routeName: 'inAppBrowser',
        params: { url: store.storeUrl, storeId: '4', merchantId: 44 },
      }),
    );
    expect(eventNamed('ShopDirectory - Store - Click')).toMatchObject({
      position: 3,
      context: 'search',
      query: null,
      totalResults: 0,
      hasOffer: false,
      openedWithInAppBrowser: true,
    });
    expect(eventNamed('outgoing_link')).toEqual({ outgoingUrl: store.storeUrl });
    expect(eventNamed('user_click')).toMatchObject({
      merchat_brand_name: 'Otter',
      site_country: 'au',
      page_name: 'Shoes',
    });
  });
});

describe('a product’s tile', () => {
  const product: ProductRecord = {
    id: 'product-12345',
    name: 'Boot',
    merchantName: 'Otter',
    priceFormatted: '$80.00',
  };
  const heart = { type: 'PRODUCT', createdAt: '', entity: { id: product.id } } as const;

  // The merchant's name goes before the product's, but is not repeated for "Otter Product". An
  // empty name is replaced by "See more at Otter", and without a merchant the product's name
  // stands alone. The last row differs only in its id, and that costs it the heart.
  test.each<[Partial<ProductRecord>, string, number]>([
    [{}, 'Otter Boot$80.00', 1],
    [{ name: '' }, 'See more at Otter$80.00', 1],
    [{ name: 'Otter Product' }, 'Otter Product$80.00', 1],
    [{ merchantName: null, originalPriceFormatted: '$99.00' }, 'Boot$80.00$99.00', 1],
    [{ id: '1234567890' }, 'Otter Boot$80.00', 0],
  ])('with %o reads "%s" and has %i hearts', (fields, text, hearts) => {
    draw(<ProductCard product={{ ...product, ...fields }} />);
    expect(screen.getByTestId('productCard').textContent).toBe(text);
    expect(screen.queryAllByRole('checkbox')).toHaveLength(hearts);
  });

  // Each row gives the favourite the product starts with, the list it is shown for, and the exact
  // actions expected. A favourite that has a `collectionId` leaves only the cache, without a
  // remove request. With a `wishlistId` neither a favourites action nor a snack bar follows,
  // though the event is still reported.
  test.each<[string, Partial<ProductRecord>, string | undefined, string[], string]>([
    ['adds it', {}, undefined, ['favorites/ADD_FAVORITE_REQUEST', QUEUE_SNACK_BAR], 'Favorite'],
    [
      'removes it',
      { favorite: heart },
      undefined,
      ['favorites/REMOVE_FAVORITE_REQUEST'],
      'UnFavorite',
    ],
    [
      'takes it from its list',
      { favorite: { ...heart, collectionId: 'a' } },
      undefined,
      ['favorites/REMOVE_FAVORITE_CACHE'],
      'UnFavorite',
    ],
    ['puts it straight into a list', {}, 'a', [], 'Favorite'],
  ])('its heart %s', (_, fields, wishlistId, types, event) => {
    const app = draw(<ProductCard product={{ ...product, ...fields }} wishlistId={wishlistId} />);
    fireEvent.click(screen.getByRole('checkbox', { name: 'Favourites: Otter Boot' }));
    // Compares the whole filtered list, so an extra favourites or snack bar action fails the test
    // as surely as a missing one, and their order counts too.
    expect(app.types().filter((type) => /^(favorites|snackBar)/.test(type))).toEqual(types);
    expect(eventNamed(`ShopDirectory - Product - ${event}`)).toMatchObject({ productName: 'Boot' });
  });

  test('opens its page, but in budget mode can only be ticked', async () => {
    const onProductSelect = vi.fn();
    draw(
      <>
        <ProductCard product={product} isBudgetMode onProductSelect={onProductSelect} />
        <ProductCard
          product={{ ...product, name: 'Hat', productUrl: 'https://www.otter.example/hat' }}
        />
      </>,
    );
    await press(/Boot/);
    await press('Otter Boot', 'checkbox');
    // Two presses, one on the tile and one on its checkbox, make a single call of
    // `onProductSelect` and report no click. This has to be checked before the second tile is
    // pressed, since that one does report `user_click`.
    expect([eventNamed('user_click'), onProductSelect.mock.calls.length]).toEqual([undefined, 1]);
    await press(/Hat/);
    expect(eventNamed('user_click')).toMatchObject({ site_country: 'AU', page_name: 'Hat' });
    await waitFor(() => expect(opened.get()).toEqual(['https://www.otter.example/hat']));
  });
});

describe('the strip of stores', () => {
  // Stores 0 to 14 have locations and 15 to 29 have none. Fifteen are more than the twelve
  // expected, so it is the strip's own limit that is tested and not a shortage of stores.
  const data = {
    data: Array.from({ length: 30 }, (_, id) => sentStore(String(id), { has_locations: id < 15 })),
  };
  const withStores = (app: ReturnType<typeof start>) =>
    app.dispatch({ type: FETCH_STORES_SUCCESS, data });

  test('shows twelve that have locations, and leads to those', () => {
    const app = draw(<StoresScrollView />, withStores);
    app.turnOn({ 'in-store-enabled': {} });
    const badges = screen.getAllByRole('button', { name: 'In-Store' });
    expect([screen.getAllByTestId('storeCard').length, badges.length]).toEqual([12, 12]);
    fireEvent.click(badges[0] as Element);
    // The expected filter is made from the copy itself, so the test need not know which store
    // comes first: "Store 3" becomes "by_store[store_id]=3".
    const { nearbyCopy, ...params } = app.route().params ?? {};
    expect(params).toEqual({
      filters: [nearbyCopy.replace('Store ', 'by_store[store_id]=')],
      fromWalletTab: true,
    });
  });

  test('animated, it shows six and moves twice', () => {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    draw(<StoresScrollView visible animated />, withStores);
    const offsets = watchScrolling('storesStrip');
    // Four turns of 1500 ms are more than the two moves need, which shows that the strip stops at
    // the end. Each turn has its own `act`, so what React renders after one is in place before the
    // next.
    for (let turn = 0; turn < 4; turn++) pass(1500);
    expect(screen.getAllByTestId('storeCard')).toHaveLength(6);
    expect(screen.queryAllByRole('button')).toEqual([]);
    expect(offsets).toEqual([device.width, 2 * device.width]);
  });

  // Here the stores are dispatched after drawing, the reverse of the tests above, and the two
  // placeholders must remain.
  test('keeps its placeholders when the stores come later', () => {
    withStores(draw(<StoresScrollView />));
    expect(screen.getAllByTestId('storeCardLoading')).toHaveLength(2);
  });
});

test('banners that come after the screen move on every ten seconds, and begin again', () => {
  // Must come before drawing, or the carousel would set its interval on the real clock and `pass`
  // would not move it.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const app = draw(<PromoBannerCarousel categoryId="home" />);
  const data = ['901', '902', '903'].map((id) => ({
    id,
    attributes: { title: id, display_on_home_page: true },
  }));
  app.dispatch({ type: LIST_PROMO_EVENTS_SUCCESS, data: { data } });
  const offsets = watchScrolling('promoBanners');
  // One millisecond short of the fourth move. The moves at 10, 20 and 30 seconds give the second
  // banner, the third and then offset 0 again.
  pass(39_999);
  expect(offsets).toEqual([device.width, 2 * device.width, 0]);
  fireEvent.click(screen.getByRole('button', { name: '902' }));
  expect(eventNamed('ShopDirectory - Store - Click')).toMatchObject({
    bannerId: '902',
    context: 'homepage-banner',
    categoryId: 'home',
  });
});

describe('the menu', () => {
  test('opens a category like an accordion, with the whole of it first', async () => {
    const app = start();
    // The categories are asked for by action, and the workflows passed to `drawApp` fetch them
    // from the service; hence the wait for "Fashion" after the menu opens.
    app.dispatch({ type: LIST_CATEGORIES_REQUEST });
    open('categoriesMenu');
    await screen.findByText('Fashion');
    expect(screen.queryByRole('button', { name: 'Shoes' })).toBeNull();
    await press('Fashion');
    const fashion = screen.getAllByTestId('categoryAccordion')[0] as HTMLElement;
    const lines = within(fashion).getAllByRole('button');
    expect(lines[1]?.textContent).toBe('All Fashion');
    // The height counts 48 for each button, the category's own row included: five lines make
    // 240px. It is waited for, as it need not be reached at the moment of the press.
    await waitFor(() => expect(fashion.style.height).toBe(`${48 * lines.length}px`));

    await press('Shoes');
    expect(eventNamed('ShopDirectory - Category List - View')).toMatchObject({
      categoryName: 'Shoes',
      context: 'menu',
    });
    expect((await screen.findAllByTestId('storeCard')).length).toBeGreaterThan(1);
  });

  test('of the new navigation has no such line, a coloured entry and a link', async () => {
    const app = start();
    app.turnOn({ 'navigation-v-3': {} });
    app.dispatch({ type: LIST_CATEGORIES_REQUEST });
    open('categoriesMenu');
    await press('Bookshop of the Month');
    await waitFor(() => expect(opened.get()).toHaveLength(1));
    // Checked once the link has opened, so the menu's entries are known to be there and the
    // missing "All" line is not just a menu still loading.
    expect(screen.queryByText(/^All /)).toBeNull();
    expect(getComputedStyle(screen.getByText(/^New in$/i)).color).toBe('rgb(194, 47, 92)');
    await press('Close Button');
    expect(app.route().routeName).not.toBe('categoriesMenuRoot');
  });
});

describe('a category’s page', () => {
  const failure = "Sorry, we couldn't process your request";
  const title = () => screen.getByRole('heading').textContent;
  // Counts the requests for stores since the app started, not since the last step.
  const requests = (app: ReturnType<typeof start>) =>
    app.types().filter((type) => type === LIST_CATEGORY_STORES_REQUEST).length;

  test('that a link opened waits for the categories, offers to ask for them again, and takes the first for an unknown one', async () => {
    const app = start();
    // The failure is queued before anything asks for categories, and the page is opened before the
    // request is dispatched. So the page goes through waiting, the error and the second attempt in
    // turn.
    await service.failNext('GET categories', 500);
    open('categoryStoresListModal', { categorySlug: 'unheard-of' });
    app.dispatch({ type: LIST_CATEGORIES_REQUEST });
    await screen.findByText(failure);
    fireEvent.click(screen.getByText('Try again'));
    await screen.findAllByTestId('storeCard');
    expect(title()).toBe('Fashion');
  });

  test('without results offers to reset the filters, and asks anew only when they have changed', async () => {
    const app = start();
    app.dispatch({ type: LIST_CATEGORIES_REQUEST });
    open('categoryStoresListModal', { categorySlug: 'shoes' });
    await screen.findAllByTestId('storeCard');
    // Queued after the first stores have arrived, so the empty reply goes to the request that the
    // Offers filter causes and not to the opening one.
    await service.replyNext('GET categories/shoes/stores', { status: 200, body: sentStores('') });
    await press('Offers', 'checkbox');
    await screen.findByText('No results found.');
    expect(screen.queryByTestId('storeCard')).toBeNull();
    await press('Reset');
    await screen.findAllByTestId('storeCard');
    expect(app.getState().store.activeFilters).toEqual([]);
    expect(eventNamed('Filter - Offers - Click')).toEqual({ categoryName: 'Shoes' });

    await press('Shop');
    open('categoryStoresListModal', { categorySlug: 'shoes' });
    await screen.findAllByTestId('storeCard');
    // Gives a request that the reopened page might make time to happen; without the pause the
    // count could be read too early and pass wrongly.
    await act(() => new Promise((resolve) => setTimeout(resolve))); // when the page would ask
    // One request for the first opening, one for the Offers filter and one for the reset. Opening
    // the page again with the filters back to none adds no fourth.
    expect(requests(app)).toBe(3);
  });

  test('of the recommended stores has no chips and loads nothing', async () => {
    const app = start();
    const recommended = {
      id: '-1',
      name: 'Recommended',
      topStores: [{ id: '1', name: 'Otter', offerText: 'Ten off', offerCtaTitle: 'TAKE IT' }],
    };
    app.turnOn({ 'product-listing-category-mob': {} });
    app.dispatch(getRecommendedCategory(recommended, false));
    open('categoryStoresListModal', { selectedCategory: recommended });
    // Lets the page's effects and timers run first, so that the missing requests mean something.
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    expect(screen.queryByText('Offers')).toBeNull();
    expect(app.types().filter((type) => type.endsWith('_REQUEST'))).toEqual([]);

    await press('See Offer');
    const box = screen.getByTestId('offerText').parentElement as HTMLElement;
    // Read before any layout is reported, as the later heights are worked out from it.
    const usual = Number.parseInt(box.style.height, 10);
    layOut(screen.getByText('Ten off'), { height: 2 * usual });
    // A text twice as high as the box does not fit, so the box shrinks to whole lines of 22: a
    // usual height of 150 would become 150 - 18 = 132.
    expect(box.style.height).toBe(`${usual - (usual % 22)}px`);
    const sheet = box.parentElement?.parentElement?.parentElement as HTMLElement;
    // The sheet is reported 44 short of 0.81 of the screen's height, and the box gains just those
    // 44, two more lines: 132 would become 176.
    layOut(sheet, { height: 0.81 * device.height - 44 });
    expect(box.style.height).toBe(`${usual - (usual % 22) + 44}px`);
    await press('Take it'); // the store has no address
    expect(events.get()).toEqual([]);
  });

  test('with no category at all leads to the tabs', async () => {
    const app = start();
    app.dispatch({ type: LIST_CATEGORIES_REQUEST });
    open('categoryStoresListModal');
    await waitFor(() => expect(app.route().routeName).toBe('storeDirectory'));
  });
});
