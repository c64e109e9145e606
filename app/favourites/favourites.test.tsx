/*
 * Tests the favourites through the app that `drawApp` renders: they press and type as a user
 * would, feed the store with actions, replace `fetch`, and then check the screen, the state or the
 * current route. Several hold an answer back or lose it, to see what happens in between.
 * `openCreateSheet`, `type` and `createButton` drive the sheet for a new list, while
 * `holdAnswersTo` and `settle` control late answers. The mocks, the query cache and the locale
 * outlive a single test, so they are reset after each.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { drawApp } from '../../tests/drawApp';
import { goTo } from '../../tests/goTo';
import { NavigationService } from '../base/navigation/NavigationService';
import { resetToTabRoot } from '../base/navigation/navigationActions';
import { setLocale } from '../i18n/translator';
import { phonePart } from '../platform/phonePart';
import { apiCache } from '../services/typed/apiCache';
import { FETCH_STORES_SUCCESS } from '../shop/store/actions';
import {
  GET_STORE_OFFER_FAILURE,
  GET_STORE_OFFER_REQUEST,
  GET_STORE_OFFER_SUCCESS,
} from '../shop/store/offerActions';
import { LIST_CATEGORY_PRODUCTS_SUCCESS } from '../shop/store/productActions';
import { QUEUE_SNACK_BAR } from '../ui/snackBar/store/actions';
import { FavoritesShopRow } from './FavoritesShopRow';
import { screens } from './screens';
import { FETCH_FAVORITES_SUCCESS, removeFavoriteCache } from './store/actions';
import { productFavoriteFromResponse } from './store/records';
import { favoritesRootSaga } from './workflows/favoritesRootSaga';

afterEach(() => {
  vi.restoreAllMocks();
  // Several tests open the list `l1`, and a cached answer from one could otherwise turn up in the
  // next.
  apiCache.clear();
  // The suggestions are tested in other locales, while most buttons are looked up by their English
  // names.
  setLocale('en-AU');
});

test('the home’s strip shows stores and products, newest first, and goes with the last of them', () => {
  const app = drawApp({ storeDirectory: FavoritesShopRow });
  act(() => void NavigationService.dispatch(resetToTabRoot()));
  // The store and the product share this id, so their hearts stay apart only if the type is part
  // of the key.
  const id = '12345678901';
  const data = [
    { type: 'SHOP', createdAt: '2024-03-01T00:00:00Z', entity: { id } },
    {
      type: 'PRODUCT',
      createdAt: '2024-03-02T00:00:00Z',
      entity: { id, name: 'Rain boots', shopId: id },
    },
  ];
  app.dispatch({ type: FETCH_FAVORITES_SUCCESS, data: { data } });
  // Favourites alone draw no strip, not even for the product. It shows once the stores have
  // arrived too.
  expect(screen.queryByText('Favourites')).toBeNull();

  const stores = [{ id, type: 'stores', attributes: { name: 'Puddles', shop_url: '' } }];
  app.dispatch({
    type: FETCH_STORES_SUCCESS,
    data: { data: stores },
    favorites: app.getState().favorites.favorites,
  });
  const tiles = screen.getAllByTestId(/^(store|product)Card$/);
  // The product was saved a day after the store, so it comes first.
  expect(tiles.map(({ dataset }) => dataset.testid)).toEqual(['productCard', 'storeCard']);

  // The tiles were collected before the first press, so the loop reaches both even though each
  // press changes the favourites.
  for (const tile of tiles) fireEvent.click(within(tile).getByRole('checkbox', { checked: true }));
  expect(screen.queryByText('Favourites')).toBeNull();
  // One haptic event for each of the two hearts pressed.
  expect(
    phonePart('reports')
      .events.get()
      .filter(({ channel }) => channel === 'haptics'),
  ).toHaveLength(2);
});

function openCreateSheet(locale = 'en-AU') {
  // Set before the app is drawn, so that the first render already has the texts and suggestions of
  // this locale.
  setLocale(locale);
  drawApp(screens);
  act(() => void NavigationService.navigate('createWishlistBottomSheet'));
}
/**
 * A function, so that each use finds the button as it stands after the latest render.
 */
const createButton = () => screen.getByRole('button', { name: 'Create list' });
const type = (value: string) =>
  fireEvent.change(screen.getByRole('textbox'), { target: { value } });

// The allowed length runs from 2 to 49 as JavaScript counts it. The present is one character to
// the eye but has a length of 2, so it passes where `B` fails. Spaces count like letters.
test.each([
  ['', false],
  ['B', false],
  ['  ', true],
  ['🎁', true],
  ['x'.repeat(49), true],
  ['x'.repeat(50), false],
])('"%s" can be a list’s name: %s', (name, isValid) => {
  openCreateSheet();
  type(name);
  // The attribute may be absent on an enabled button, so anything but `true` counts as enabled.
  expect(createButton().getAttribute('aria-disabled') !== 'true').toBe(isValid);
});

test.each([
  ['en-AU', 6],
  ['en-GB', 4],
  ['fr-CA', 5],
])('%s has %i suggestions', (locale, count) => {
  openCreateSheet(locale);
  // Only the number of these names matters, so they needn't match the French texts. With 6
  // suggestions the sheet must have 6 + 3 = 9 buttons.
  const others = ['Dismiss', 'Close button', 'Create list'];
  expect(screen.getAllByRole('button')).toHaveLength(count + others.length);
});

test('a second press while the names are compared sends nothing', async () => {
  // The failing status makes the comparison of names end without a result, so no request for a new
  // list follows it.
  const fetch = vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(null, { status: 500 }));
  openCreateSheet();
  fireEvent.click(screen.getByText('Anniversary'));
  // The first press starts the comparison. The second press and the Enter key come before its
  // answer and must add nothing.
  fireEvent.click(createButton());
  fireEvent.click(createButton());
  fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' });
  // The button is enabled again when the comparison has ended, so the count below is taken after
  // the presses have had their effect.
  await waitFor(() => expect(createButton().getAttribute('aria-disabled')).not.toBe('true'));
  expect(fetch).toHaveBeenCalledTimes(1);
});

test('a heart that was emptied in a wishlist stays so when stores arrive', async () => {
  const noPrice = { amount: null, currencyCode: null, formattedPrice: null };
  const entity = {
    ...{ id: '12345678901', name: 'Rain boots', url: 'https://boots.example/rain', shopId: '872' },
    ...{ price: noPrice, originalPrice: noPrice, imageUrl: null, merchantId: null },
    ...{ shopImageUrl: null, shopLogoUrl: null, availability: null },
  };
  const favourite = { type: 'PRODUCT', createdAt: '2024-03-02', collectionId: 'list-1', entity };
  // Builds a new `Response` for each call, because the body of one can be read only once.
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () =>
    Response.json({ data: [favourite] }),
  );
  const app = drawApp(screens);
  const params = { listId: 'list-1', listName: 'Winter' };
  act(() => void NavigationService.navigate('favoriteProductWishlistDetail', params));
  // Reads the heart from the screen at each call, since the state alone wouldn't show that a row
  // was drawn from older data.
  const isSaved = () => screen.getByRole('checkbox').getAttribute('aria-checked');
  await waitFor(() => expect(isSaved()).toBe('true'));
  fireEvent.click(screen.getByRole('checkbox'));
  expect(isSaved()).toBe('false');

  const stores = [{ id: '872', type: 'stores', attributes: { name: 'Puddles', shop_url: '' } }];
  // The service's answer still has the product in the list, so a row drawn afresh from that answer
  // would fill its heart again.
  app.dispatch({ type: FETCH_STORES_SUCCESS, data: { data: stores }, favorites: {} });
  expect(isSaved()).toBe('false');
});

test('the products of a deleted list lose their hearts everywhere', async () => {
  const list = { id: 'l1', name: 'Winter', totalPrice: 0, count: 1, isDefault: false };
  const reply = { ...list, createdAt: '', updatedAt: '' };
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(reply));
  const app = drawApp(screens);
  const favorite = { type: 'PRODUCT', createdAt: '', collectionId: 'l1', entity: { id: 'boots' } };
  // The hat belongs to another list, which shows that a deletion clears the hearts of its own list
  // and no more.
  const others = { ...favorite, collectionId: 'l2', entity: { id: 'hat' } };
  const products = [{ id: 'boots' }, { id: 'hat' }];
  // The products come first, so the favourites that follow have to mark products which are already
  // in the store.
  app.dispatch({ type: LIST_CATEGORY_PRODUCTS_SUCCESS, category: list, data: { data: products } });
  app.dispatch({ type: FETCH_FAVORITES_SUCCESS, data: { data: [favorite, others] } });
  const hearts = () =>
    Object.values(app.getState().products.items).map((product) => Boolean(product.favorite));
  expect(hearts()).toEqual([true, true]);

  // The sheet is opened directly and not from the one for managing a list, so the callback that
  // would close that one does nothing here.
  const params = { listId: 'l1', listName: 'Winter', height: 0, closeManageWishlistSheet() {} };
  act(() => void NavigationService.navigate('deleteWishlistBottomSheet', params));
  fireEvent.click(screen.getByRole('button', { name: 'Delete list' }));
  await waitFor(() => expect(app.route().routeName).toBe('favorites'));
  // Boots was in `l1` and loses its heart, while the hat in `l2` keeps its own.
  expect(hearts()).toEqual([false, true]);
});

test('a list shows no product that was taken out of it in the browser above, and stays without a connection', async () => {
  const noPrice = { amount: null, currencyCode: null, formattedPrice: null };
  const wished = (id: string, name: string) => ({
    type: 'PRODUCT',
    createdAt: '',
    collectionId: 'l1',
    entity: {
      ...{ id, name, url: `https://${name}.example`, price: noPrice, originalPrice: noPrice },
      ...{ imageUrl: null, merchantId: null, shopId: null, shopImageUrl: null },
      ...{ shopLogoUrl: null, availability: null },
    },
  });
  const boots = wished('product-boots', 'boots');
  // The mocked `fetch` reads this same array at each call, so a later change to it changes the
  // next answer.
  const listed = [boots, wished('product-hat', 'hat')];
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ data: listed }));
  const app = drawApp(screens);
  app.dispatch({ type: FETCH_FAVORITES_SUCCESS, data: { data: listed } });
  const params = { listId: 'l1', listName: 'Winter' };
  act(() => void NavigationService.navigate('favoriteProductWishlistDetail', params));
  await screen.findByText('boots');

  act(() => void NavigationService.navigate('inAppBrowser', { url: boots.entity.url }));
  // Takes the boots out of what the service answers, as if they had been removed there. The action
  // below tells the app's own store the same.
  listed.shift();
  app.dispatch(removeFavoriteCache(productFavoriteFromResponse(boots)));
  act(() => void NavigationService.goBack());
  // The boots go once the list is in front again, without a press on the list itself.
  await waitFor(() => expect(screen.queryByText('boots')).toBeNull());
  screen.getByText('hat');

  act(() => void NavigationService.navigate('inAppBrowser', { url: boots.entity.url }));
  // The hat is taken out of the favourites too, but this time the list can't be read again, so its
  // row has to stay.
  app.dispatch(removeFavoriteCache(productFavoriteFromResponse(wished('product-hat', 'hat'))));
  vi.mocked(fetch).mockRejectedValue(new TypeError('offline'));
  act(() => void NavigationService.goBack());
  // The query that was added to the cache last stands for the list's reading.
  const entry = () => apiCache.getQueryCache().getAll().at(-1)?.state.status;
  // Without this wait the hat would be found before the failed reading had a chance to empty the
  // page.
  await waitFor(() => expect(entry()).toBe('error'));
  screen.getByText('hat');
});

const noPrice = { amount: null, currencyCode: null, formattedPrice: null };
const winter = { id: 'l1', name: 'Winter', totalPrice: 0, count: 1, isDefault: false };
const sentList = { ...winter, createdAt: '', updatedAt: '' };
const params = { listId: 'l1', listName: 'Winter' };

/** Answers all requests but those of `method`, whose answers come when the test lets them. */
function holdAnswersTo(method: string, reply: object = sentList) {
  // The executor of the promise runs at once, so this is replaced before the function returns and
  // the caller gets the real one.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const sent = vi.fn();
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (_, options) => {
    // Other requests get an empty list at once, so that the screens around the held call can go
    // on.
    if (options?.method !== method) return Response.json({ data: [] });
    // Reported before the wait, so a test can tell that the request has gone out while its answer
    // is still held.
    sent();
    await released;
    return Response.json(reply);
  });
  return { release, sent };
}
/**
 * Gives a released answer 50 ms to take effect. A test that expects nothing to happen has no sign
 * that `waitFor` could watch for.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

test.each([
  ['deletion', 'DELETE', 'deleteWishlistBottomSheet', 'Delete list'],
  ['new name', 'PATCH', 'createWishlistBottomSheet', 'Save'],
] as const)(
  'a late %s leads nobody away from where they have gone',
  async (_, method, sheet, button) => {
    const { release, sent } = holdAnswersTo(method);
    const app = drawApp(screens);
    act(() => void NavigationService.dispatch(resetToTabRoot()));
    act(() => void NavigationService.navigate('favoriteProductWishlistDetail', params));
    // Serves both sheets: `editMode` turns the sheet for a new list into one that saves a name,
    // and the rest is for the deletion.
    const more = { height: 0, editMode: true, closeManageWishlistSheet() {} };
    act(() => void NavigationService.navigate(sheet, { ...params, ...more }));
    fireEvent.click(screen.getByRole('button', { name: button }));
    await waitFor(() => expect(sent).toHaveBeenCalledTimes(1));
    act(() => void NavigationService.navigate('orders'));
    // Taken after the user has moved on and before the answer is let go, so a late answer that
    // navigates would make the two names differ.
    const { routeName } = app.route();
    release();
    await settle();
    expect(app.route().routeName).toBe(routeName);
  },
);

test('a deletion whose answer was lost ends like one that was answered', async () => {
  // The deletion throws, so the app can't know whether it was carried out. The lists, read
  // afterwards, are empty, and that tells that `l1` is gone.
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (_, options) => {
    if (options?.method === 'DELETE') throw new TypeError('cut');
    return Response.json({ data: [] });
  });
  const app = drawApp(screens);
  const more = { height: 0, closeManageWishlistSheet() {} };
  act(() => void NavigationService.navigate('deleteWishlistBottomSheet', { ...params, ...more }));
  fireEvent.click(screen.getByRole('button', { name: 'Delete list' }));
  await waitFor(() => expect(app.route().routeName).toBe('favorites'));
});

test('a new list that nobody could look up is sent once, and closes its sheet when it is found', async () => {
  const summer = { id: '9', name: 'Summer', totalPrice: 0, count: 0, isDefault: false };
  const list = { ...summer, createdAt: '', updatedAt: '' };
  const sent = vi.fn();
  // Goes false with the first POST, so both its answer and the reading after it are lost. From
  // then on each request fails until the test sets it back.
  let isOnline = true;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (_, options) => {
    if (options?.method === 'POST') {
      sent();
      isOnline = false;
    }
    if (!isOnline) throw new TypeError('cut');
    // Before the POST there are no lists, so the name is free. After it the new list is there,
    // although its answer never came.
    return Response.json({ data: sent.mock.calls.length ? [list] : [] });
  });
  // The saga is passed in because the later look-up is dispatched as an action, and something has
  // to carry it out.
  const app = drawApp(screens, [favoritesRootSaga]);
  act(() => void NavigationService.dispatch(resetToTabRoot()));
  const onCreateWishlist = vi.fn();
  act(() => void NavigationService.navigate('createWishlistBottomSheet', { onCreateWishlist }));
  type('Summer');
  fireEvent.click(createButton());
  // The message shows that the sending and the look-up have both failed, which is the state that
  // the second press has to meet.
  await app.seen(QUEUE_SNACK_BAR);
  fireEvent.click(createButton());
  isOnline = true;
  await waitFor(() => expect(app.route().routeName).not.toBe('createWishlistBottomSheet'));
  // One POST in spite of two presses, and one call of the handler, whose single argument is the
  // list that was found.
  expect([sent.mock.calls.length, onCreateWishlist.mock.calls]).toEqual([1, [[list]]]);
});

test('a new name that comes late stands on the page that has it', async () => {
  const { release, sent } = holdAnswersTo('PATCH');
  drawApp(screens);
  act(() => void NavigationService.dispatch(resetToTabRoot()));
  act(() => void NavigationService.navigate('favoriteProductWishlistDetail', params));
  // The second button appears only after the first is pressed, so each is awaited in turn.
  for (const name of ['Manage list', 'Edit'])
    fireEvent.click(await screen.findByRole('button', { name }));
  type('Summer');
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(1));
  act(() => void NavigationService.navigate('orders'));
  release();
  await settle();
  // The page was left before the answer came. Shown again, it must have the new name, although its
  // route was opened with `Winter`.
  act(() => void NavigationService.navigate('stores'));
  await screen.findByRole('heading', { name: 'Summer' });
});

test('a link to an offer asks for it each time, and opens it once', async () => {
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ data: [] }));
  const app = drawApp(screens);
  act(() => void NavigationService.dispatch(resetToTabRoot()));
  // The offer stays the same and only the time differs, which is what makes each call a new
  // request.
  const follow = (time: number) =>
    act(() => void goTo('favorites', { offerId: '7', timestamp: new Date(time) }));
  follow(1);
  // The first request fails, and following the link again must still ask anew.
  app.dispatch({ type: GET_STORE_OFFER_FAILURE, error: new Error('offline') });
  follow(2);
  expect(app.types().filter((type) => type === GET_STORE_OFFER_REQUEST)).toHaveLength(2);
  const answer = () =>
    app.dispatch({ type: GET_STORE_OFFER_SUCCESS, data: { data: { id: '7', attributes: {} } } });
  answer();
  await waitFor(() => expect(app.route().routeName).toBe('offerBottomSheet'));
  act(() => void NavigationService.goBack());
  // The offer arrives once more without a new timestamp. `useLinkedOffer` still remembers its id
  // as opened, so the closed sheet stays closed.
  answer();
  expect(app.route().routeName).toBe('favorites');
});

test('presses that arrive together make one list', async () => {
  const { sent } = holdAnswersTo('POST');
  openCreateSheet();
  fireEvent.click(screen.getByText('Anniversary'));
  // Both clicks share one `act`, so React doesn't render between them. A button that is merely
  // drawn as disabled would come too late for the second.
  act(() => {
    createButton().click();
    createButton().click();
  });
  await waitFor(() => expect(sent).toHaveBeenCalled());
  // Leaves time for a second POST to show itself before the count.
  await settle();
  expect(sent).toHaveBeenCalledTimes(1);
});

test('a wishlist that can’t be loaded has its header, a way back and another try', async () => {
  const fetch = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('offline'));
  const app = drawApp(screens);
  act(() => void NavigationService.dispatch(resetToTabRoot()));
  act(() => void NavigationService.navigate('favoriteProductWishlistDetail', params));
  await screen.findByText('Try again');
  // Nothing could be read, so this name comes from the route's parameters.
  screen.getByRole('heading', { name: 'Winter' });
  screen.getByRole('button', { name: 'Back button' });

  const entity = { id: 'product-hat', name: 'hat', url: 'https://hat.example' };
  const others = { imageUrl: null, merchantId: null, shopId: null, shopImageUrl: null };
  const prices = { price: noPrice, originalPrice: noPrice, shopLogoUrl: null, availability: null };
  const hat = { type: 'PRODUCT', createdAt: '', entity: { ...entity, ...others, ...prices } };
  // From here on the same mock answers, so the press on `Try again` finds a connection.
  fetch.mockImplementation(async () => Response.json({ data: [{ ...hat, collectionId: 'l1' }] }));
  fireEvent.click(screen.getByText('Try again'));
  await screen.findByText('hat');
  fireEvent.click(screen.getByRole('button', { name: 'Back button' }));
  // The reset above left this tab's root beneath the wishlist, so the way back ends there.
  await waitFor(() => expect(app.route().routeName).toBe('storeDirectory'));
});
