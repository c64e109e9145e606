import { beforeEach, describe, expect, test, vi } from 'vitest';
import { appUnderTest, arrivalAt, pass, until } from '../../../tests/appUnderTest';
import * as keys from '../../base/constants/storageKeys';
import { signOut } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { FETCH_STORES_SUCCESS } from '../../shop/store/actions';
import { QUEUE_SNACK_BAR, type SnackBarConfig } from '../../ui/snackBar/store/actions';
import { deleteProductFavoriteRequest } from '../deleteProductFavoriteRequest';
import { moveToWishlist } from '../sheets/moveToWishlist';
import { saveWishlist } from '../sheets/saveWishlist';
import * as actions from '../store/actions';
import { populateFavorites } from '../store/favoritesHelpers';
import { updateTooltipShownTimes } from '../wishlist/updateTooltipShownTimes';

const app = appUnderTest();
const { items } = phonePart('storage');
const slice = () => app.store.getState().favorites;
const saved = (type: string) =>
  Object.values(slice().favorites).find((each) => each.type === type) ?? expect.unreachable();
const messages = () =>
  app.store.actions.flatMap(({ type, snackBarConfig }) =>
    type === QUEUE_SNACK_BAR ? (snackBarConfig as SnackBarConfig).message : [],
  );
const lists = async () =>
  (await mobileApiProxyClient.getFavoriteProductLists({ locale: 'en-AU' })).data.data;
const asked = async (method: string) =>
  (await app.service.requests()).filter(
    (request) => request.method === method && request.path.includes('/favorite/'),
  );

const LIMIT = 'You have reached the maximum number of favourites.';
const GENERIC = 'It seems you might not be able to favourite a product or store at this time.';
const product = { id: 'product-10100-1' };

describe('signed in', () => {
  beforeEach(async () => {
    await app.startIn('AU');
    await app.logIn();
    await app.store.seen(FETCH_STORES_SUCCESS);
  });

  test('the stores of all favourites are loaded', () => {
    const { stores, products } = populateFavorites(
      slice().favorites,
      app.store.getState().store.items,
      {},
    );
    expect([stores.length, products.length]).toEqual([6, 10]);
  });

  test('of two adds under way, the refused one alone is taken back and told', async () => {
    await app.service.replyNext('POST favorite/v1/favorite', { status: 422, delay: 60_000 });
    app.store.dispatch(actions.addFavoriteRequest({ id: '10100' }, 'SHOP'));
    await until(async () => expect(await asked('POST')).toHaveLength(1));
    app.store.dispatch(actions.addFavoriteRequest({ id: '10101' }, 'SHOP'));
    await app.store.seen(actions.ADD_FAVORITE_SUCCESS);
    await app.service.release();
    await until(() => expect(messages()).toEqual([GENERIC]));
    expect(Object.keys(slice().favorites).filter((key) => key.startsWith('SHOP-1010'))).toEqual([
      'SHOP-10101',
    ]);
  });

  test('the limit is told by plain and by typed calls', async () => {
    await app.service.setFavouritesLimit(true);
    app.store.dispatch(actions.addFavoriteRequest(product, 'PRODUCT'));
    await moveToWishlist(
      { type: 'PRODUCT', entity: product },
      (await lists())[1] ?? expect.unreachable(),
    );
    await until(() => expect(messages()).toEqual([LIMIT, LIMIT]));
  });

  test('a page is saved, moved to a list, and comes back when its removal fails', async () => {
    const page = { shopId: '10100', url: 'https://boots.example/rain' };
    app.store.dispatch(actions.addFavoriteFromUrlRequest(page.shopId, 'PRODUCT', page.url));
    await app.store.seen(actions.ADD_FAVORITE_FROM_URL_SUCCESS);
    const birthday = (await lists())[1] ?? expect.unreachable();
    await moveToWishlist({ type: 'HTML', entity: page }, birthday);
    await app.store.seen(actions.REMOVE_FAVORITE_SUCCESS);
    expect((await lists()).map(({ count }) => count)).toEqual([3, 6, 2]);
    const events = phonePart('reports')
      .events.get()
      .filter(({ name }) => name.startsWith('ShopDirectory - Product'));
    expect(events).toMatchObject([
      {
        name: 'ShopDirectory - Product - Favorite',
        properties: { context: 'in-app-browser', merchantId: 110100 },
      },
      { name: 'ShopDirectory - Product - UnFavorite' },
    ]);

    const favorite = Object.values(slice().favorites).at(-1) ?? expect.unreachable();
    expect(favorite.collectionId).toBe(birthday.id);
    await app.service.drop('DELETE favorite/v1/collection/*/favorite');
    deleteProductFavoriteRequest(favorite, app.store.dispatch as never);
    expect(Object.values(slice().favorites)).not.toContain(favorite);
    await until(() => expect(Object.values(slice().favorites)).toContain(favorite));
    expect(messages()).toEqual([GENERIC]);
  });

  test('what was asked before a sign-out leaves nothing after it', async () => {
    const birthday = (await lists())[1] ?? expect.unreachable();
    await app.service.hold('DELETE favorite/v1/favorite');
    await app.service.hold('POST favorite/v1/favorite');
    await app.service.hold('POST favorite/v1/collection/*/favorite');
    app.store.dispatch(actions.removeFavoriteRequest(saved('SHOP')));
    app.store.dispatch(actions.addFavoriteRequest({ id: '10100' }, 'SHOP'));
    const move = moveToWishlist({ type: 'PRODUCT', entity: product }, birthday, true);
    await until(async () => expect(await asked('POST')).toHaveLength(2));
    app.store.dispatch(signOut());
    await arrivalAt('launchRoot');
    await app.service.release();
    await move;
    expect(app.count(actions.REMOVE_FAVORITE_FAILURE)).toBe(1);
    expect(slice()).toMatchObject({ addFavoriteRequestError: null });
    expect([slice().favorites, app.store.getState().products.items, messages()]).toEqual([
      {},
      {},
      [],
    ]);
  });

  test.each([
    [200, { list: { name: 'Summer' } }],
    [500, { error: 'nobodyKnowsYet' }],
  ])(
    'a new list whose answer was lost, and a %d for the look after it',
    async (status, outcome) => {
      await app.service.hold('POST favorite/v1/collection');
      const told = vi.fn();
      const saving = saveWishlist('Summer', undefined, () => true, told);
      await until(async () => expect(await asked('POST')).toHaveLength(1));
      if (status >= 400) await app.service.failNext('GET favorite/v1/collection', status);
      await pass(17);
      expect(await saving).toMatchObject(outcome);
      await pass(4);
      const later = status < 400 ? [] : [[{ list: expect.objectContaining({ name: 'Summer' }) }]];
      await until(() => expect(told.mock.calls).toEqual(later));
    },
  );

  test('a new name and a move whose answers were lost are found', async () => {
    const birthday = (await lists())[1] ?? expect.unreachable();
    await app.service.hold('PATCH favorite/v1/collection/*');
    const saving = saveWishlist(
      'Summer',
      birthday.id,
      () => true,
      () => {},
    );
    await until(async () => expect(await asked('PATCH')).toHaveLength(1));
    await pass(17);
    expect(await saving).toMatchObject({ list: { id: birthday.id, name: 'Summer' } });

    await app.service.hold('POST favorite/v1/collection/*/favorite');
    const move = moveToWishlist({ type: 'PRODUCT', entity: product }, birthday);
    await until(async () => expect(await asked('POST')).toHaveLength(1));
    await pass(17);
    await move;
    expect(slice().favorites[`PRODUCT-${product.id}`]?.collectionId).toBe(birthday.id);
    expect(messages()).toEqual([]);
  });

  test('a product that was taken out of its list stays out when only the answer was lost', async () => {
    const listed = Object.values(slice().favorites).find((each) => each.collectionId);
    if (!listed) return expect.unreachable();
    await app.service.hold('DELETE favorite/v1/collection/*/favorite');
    deleteProductFavoriteRequest(listed, app.store.dispatch as never);
    await until(async () => expect(await asked('DELETE')).toHaveLength(1));
    await pass(17);
    const looks = async () =>
      (await asked('GET')).filter(({ path }) => path.includes(listed.collectionId ?? '')).length;
    await until(async () => expect(await looks()).toBe(1));
    expect(messages()).toEqual([]);
    expect(Object.values(slice().favorites)).not.toContain(listed);
  });

  test.each([
    ['arrived', 'hold', false],
    ['never arrived', 'drop', true],
  ] as const)(
    'a removal that %s and that nobody could look up ends as the list has it',
    async (_, lose, isListed) => {
      const listed = Object.values(slice().favorites).find((each) => each.collectionId);
      if (!listed) return expect.unreachable();
      await app.service[lose]('DELETE favorite/v1/collection/*/favorite');
      await app.service.failNext('GET favorite/v1/collection/*/favorite', 503);
      deleteProductFavoriteRequest(listed, app.store.dispatch as never);
      await until(async () => expect(await asked('DELETE')).toHaveLength(1));
      if (lose === 'hold') await pass(17);
      await until(() => expect(messages()).toHaveLength(1));
      expect(Object.values(slice().favorites)).not.toContain(listed);
      await pass(4);
      await until(() => expect(Object.values(slice().favorites).includes(listed)).toBe(isListed));
      await until(async () => expect((await asked('GET')).length).toBeGreaterThan(2));
      expect(Object.values(slice().favorites).includes(listed)).toBe(isListed);
    },
  );

  test.each([
    ['Birthday', { error: 'createListUniqueName' }],
    ['birthday', { list: { name: 'birthday' } }],
    ['My Favourites', { list: { name: 'My Favourites', isDefault: false } }],
  ])('a new list "%s"', async (name, outcome) => {
    expect(
      await saveWishlist(
        name,
        undefined,
        () => true,
        () => {},
      ),
    ).toMatchObject(outcome);
  });
});

test.each([
  [{}, [true, true, true]],
  [
    {
      [keys.HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP]: 'false',
      [keys.HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES]: 'abc',
    },
    [false, true, true],
  ],
  [
    {
      [keys.HAS_SHOWN_FAVORITES_INTRO_TOOLTIP]: 'true',
      [keys.HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES]: '3',
    },
    [true, false, false],
  ],
])('tooltips after %j', async (stored, shown) => {
  items.set({ ...items.get(), ...stored });
  await app.startIn('AU');
  await app.logIn();
  const {
    favoritesBrowserTooltipVisible,
    favoritesIntroTooltipVisible,
    favoritesBudgetingTooltipVisible,
  } = slice();
  expect([
    favoritesBrowserTooltipVisible,
    favoritesIntroTooltipVisible,
    favoritesBudgetingTooltipVisible,
  ]).toEqual(shown);
});

test('the third dismissal ends the budgeting tooltip for good', async () => {
  await updateTooltipShownTimes();
  await updateTooltipShownTimes();
  expect(items.get()).not.toHaveProperty([keys.HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP]);
  await updateTooltipShownTimes();
  expect(items.get()[keys.HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES]).toBe('2');
  await app.startIn('AU');
  await app.logIn();
  expect(slice().favoritesBudgetingTooltipVisible).toBe(false);
});
