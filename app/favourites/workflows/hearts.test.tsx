/*
 * Presses hearts in the running app against a test service, and compares the heart in the state,
 * the message on screen and what the service has saved. The tests delay, refuse or drop requests,
 * or take the phone offline, to see that the heart and the service agree in the end. Each test
 * starts logged in, with a store whose heart is empty.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { connections } from '../../../phone/parts/network';
import { appUnderTest, arrivalAt, pass, until } from '../../../tests/appUnderTest';
import { signOut } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { connectionStatusChange } from '../../services/device/store/actions';
import { FETCH_STORES_SUCCESS } from '../../shop/store/actions';
import type { StoreRecord } from '../../shop/store/records';
import { toggleFavoriteStore } from '../../shop/tiles/storePresses';
import { getCurrentSnackBar } from '../../ui/snackBar/store/selectors';
import * as actions from '../store/actions';
import { getAddFavoriteError } from '../store/selectors';

const app = appUnderTest();
const state = () => app.store.getState();
const shownMessage = () => getCurrentSnackBar(state())?.message;

const ADD = 'POST favorite/v1/favorite';
/**
 * Inside `until`, this count tells that a request has gone out before the test goes on.
 */
const asked = async (method: string) =>
  (await app.service.requests()).filter(
    (request) => request.method === method && request.path.includes('/favorite/v1/favorite'),
  ).length;

const network = phonePart('network').state;
afterEach(() => network.set(connections.wifi));

let store: StoreRecord;
const isFull = () => Boolean(state().store.items[store.id]?.favorite);
/**
 * The record is read from the state at each press, so that a second press sees the heart that the
 * first one set. The `store` picked at the start still says that it is empty.
 */
const press = () => toggleFavoriteStore(state().store.items[store.id] ?? store, {});
const isSaved = async () =>
  (await app.service.favourites('au@example.com')).stores.includes(store.name ?? '');

beforeEach(async () => {
  await app.startIn('AU');
  await app.logIn();
  // Without this wait the state might hold no stores yet, and the search below would find nothing,
  // which its cast would hide.
  await app.store.seen(FETCH_STORES_SUCCESS);
  store = Object.values(state().store.items).find(({ favorite }) => !favorite) as StoreRecord;
});

test('a heart that is pressed on and off, with the first request slower, ends at the service as it stands', async () => {
  await app.service.replyNext(ADD, { delay: 60_000 });
  press();
  await until(async () => expect(await asked('POST')).toBe(1));
  press();
  press();
  press();
  // Four presses go on, off, on, off, so the heart is empty at once, while the first POST still
  // waits. The two presses to off account for the two DELETE requests expected below.
  expect(isFull()).toBe(false);
  await app.service.release();
  await until(async () => expect([await asked('DELETE'), await isSaved()]).toEqual([2, false]));
  expect(isFull()).toBe(false);
});

test('a reading leaves alone what is not answered yet', async () => {
  await app.service.replyNext(ADD, { status: 200, body: {}, delay: 60_000 });
  press();
  await until(async () => expect(await asked('POST')).toBe(1));
  const readings = app.count(actions.FETCH_FAVORITES_SUCCESS);
  app.store.dispatch(actions.fetchFavoritesRequest());
  // Counts on from the earlier readings, so that only the one asked for here ends the wait.
  await until(() => expect(app.count(actions.FETCH_FAVORITES_SUCCESS)).toBe(readings + 1));
  // Keys join type and id, as in "SHOP-12". The pressed store must still be there although its
  // POST has no answer.
  expect(state().favorites.favorites).toHaveProperty(`SHOP-${store.id}`);
  await app.service.release();
});

test('a refusal takes "Added" off the screen at once', async () => {
  await app.service.failNext(ADD, 422);
  press();
  expect(shownMessage()).toBe('Favourite store added');
  // Both are compared in one go: an emptied heart beside a message that still says "Added" does
  // not pass.
  await until(() => expect([shownMessage(), isFull()]).toEqual([undefined, false]));
  // The explanation comes a moment after the first message has gone, hence the wait.
  await pass(1);
  expect(shownMessage()).toMatch(/^It seems you might not be able to favourite/);
});

test('offline nothing is said to be added', async () => {
  network.set(connections.offline);
  // Tells the store directly, so that the press right after it already finds the app offline.
  app.store.dispatch(connectionStatusChange(connections.offline));
  press();
  expect(shownMessage()).toBeUndefined();
  await until(() => expect(isFull()).toBe(false));
});

test('a heart whose answer was lost is looked up', async () => {
  await app.service.hold(ADD);
  press();
  await until(async () => expect(await asked('POST')).toBe(1));
  // The held answer is never released in this test. The heart has to be confirmed without it,
  // after the wait.
  await pass(17);
  await until(async () => expect([isFull(), await isSaved()]).toEqual([true, true]));
});

test('a heart whose press never reached the service goes back to how it stands there', async () => {
  await app.service.drop(ADD);
  press();
  await until(() => expect(isFull()).toBe(false));
  expect(await isSaved()).toBe(false);

  await app.service.drop(ADD);
  // For a product added by its address, the lost request is seen by the error in the state.
  app.store.dispatch(
    actions.addFavoriteFromUrlRequest('10100', 'PRODUCT', 'https://boots.example/rain'),
  );
  await until(() => expect(getAddFavoriteError(state())).not.toBeNull());
});

test('a heart that could not be looked up either ends as the service has it', async () => {
  await app.service.drop(ADD);
  await app.service.failNext('GET favorite/v1/favorite', 503);
  press();
  await until(() => expect(app.count(actions.FETCH_FAVORITES_FAILURE)).toBe(1));
  // The press and the look-up have both failed, so nothing is known yet and the heart stays full.
  // A later look-up settles it.
  expect(isFull()).toBe(true);
  await pass(4);
  await until(() => expect(isFull()).toBe(false));
});

test('a heart that the consumer before pressed hides none of the next one', async () => {
  // Has to be a store that both consumers have as a favourite, for the second one's list is
  // checked for it at the end.
  const shared = Object.values(state().favorites.favorites).find(({ type }) => type === 'SHOP');
  if (!shared) return expect.unreachable();
  await app.service.hold('DELETE favorite/v1/favorite');
  app.store.dispatch(actions.removeFavoriteRequest(shared));
  await until(async () => expect(await asked('DELETE')).toBe(1));
  app.store.dispatch(signOut());
  await arrivalAt('launchRoot');
  await app.logIn('regular@example.com');
  await app.store.seen(FETCH_STORES_SUCCESS);
  // The first consumer's removal is still unanswered here; it must not take the store out of the
  // second one's favourites.
  expect(state().favorites.favorites).toHaveProperty(`SHOP-${shared.entity.id}`);
  await app.service.release();
});
