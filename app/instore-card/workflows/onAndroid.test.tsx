/*
 * Runs the card's flows through the whole app on a phone that is set to Android. The tests
 * dispatch what a screen would, play the consumer's part in the wallet through cardWallet, and
 * hold or fail the service's calls to force a certain order of events. What counts is the route,
 * the toasts, the wallet's sheet and the store afterwards.
 */
import { expect, test, vi } from 'vitest';
import type { Phone } from '../../../phone/phone';
import { arrivalAt, pass, route, until } from '../../../tests/appUnderTest';
import { cardUnderTest } from '../../../tests/cardUnderTest';
import { NavigationService } from '../../base/navigation/NavigationService';
import { dispatch, getState } from '../../base/workflows/dispatch';
import { phonePart } from '../../platform/phonePart';
import * as card from '../store/actions';
import { getIsTolvenarCardAdded } from '../store/selectors';

// Must run before the imports, which vi.hoisted ensures: isAndroid is a plain constant, so the
// platform has to be chosen by the time its module loads.
vi.hoisted(() => (globalThis as { phone?: Phone }).phone?.device.chosen.set('android'));

const { app, signIn, signOut, loadTab, hold, toast, toasts, sheetOpens } = cardUnderTest();
const cardWallet = phonePart('cardWallet');
const AU = 'au@example.com';
const DATA = 'POST consumers/pos-card/googlepay';
const adding = () => getState().loading.ADD_TOLVENAR_CARD_TO_WALLET;

async function begin() {
  await signIn();
  await loadTab();
}

// The cancelled try ends as FAILURE in the store, which must not by itself raise a toast.
test('a cancelled sheet says nothing; the next try adds the card, found by its second token', async () => {
  await begin();
  dispatch(card.addTolvenarCardToWallet());
  await sheetOpens();
  cardWallet.cancel();
  await until(() => expect(adding()).toBe('FAILURE'));
  expect(toasts()).toEqual([]);

  dispatch(card.addTolvenarCardToWallet());
  await sheetOpens();
  cardWallet.accept();
  await arrivalAt('tolvenarCardAddCardSuccessModal');
  expect((await app.service.posCard(AU))?.walletTokens).toHaveLength(2);
  expect(await loadTab()).toBe('tolvenarCardInStore');
});

test('a load that the wallet overtakes leaves the success screen open', async () => {
  await begin();
  const GET = 'GET consumers/pos-card';
  await app.service.hold(GET);
  dispatch(card.loadTolvenarCardTab());
  // One GET came from begin, the second is the held one of this load.
  await until(async () => expect(await app.asked(GET)).toHaveLength(2));
  dispatch(card.addTolvenarCardToWallet());
  await sheetOpens();
  cardWallet.accept();
  await arrivalAt('tolvenarCardAddCardSuccessModal');
  await app.service.release();
  // The route is read late on purpose: a load that still led on would do so after the held answer
  // has been worked through.
  await until(() => expect(app.count(card.UPDATE_TOLVENAR_CARD_ADDED_TO_WATCH)).toBe(2));
  await pass(1);
  expect(route()).toBe('tolvenarCardAddCardSuccessModal');
});

// The last column is the route after the toast's button was pressed: the first two cases lead to
// the shop, the refusal leaves the tutorial open.
test.each([
  ['no wallet', () => cardWallet.isSetUp.set(false), 'storeDirectory'],
  [
    'an empty reply',
    () => app.service.replyNext(DATA, { status: 200, body: {} }),
    'storeDirectory',
  ],
  ['a refusal', () => app.service.failNext(DATA, 500), 'tolvenarCardTutorial'],
])('%s ends the adding with a toast', async (_, provoke, afterToast) => {
  await begin();
  await provoke();
  dispatch(card.addTolvenarCardToWallet());
  (await toast("couldn't be added to your wallet"))?.onTextToDimissPress?.();
  expect(adding()).not.toBe('PENDING');
  expect([route(), cardWallet.sheet.get()]).toEqual([afterToast, null]);
});

test('no wallet opens for who has gone to another tab meanwhile', async () => {
  await begin();
  await app.service.hold(DATA);
  dispatch(card.addTolvenarCardToWallet());
  // The consumer may leave only once the request is out, or the test would not cover an answer
  // that comes too late.
  await until(async () => expect(await app.asked(DATA)).toHaveLength(1));
  NavigationService.navigate('orders');
  await app.service.release();
  await until(() => expect(adding()).not.toBe('PENDING'));
  expect(cardWallet.sheet.get()).toBeNull();
});

test('a card just added stays so when the service can’t be asked for it', async () => {
  await begin();
  dispatch(card.addTolvenarCardToWallet());
  await sheetOpens();
  // Set up after begin, whose own GET would otherwise use up the failure.
  await app.service.failNext('GET consumers/pos-card', 503);
  cardWallet.accept();
  await until(() => expect(app.count(card.GET_TOLVENAR_CARD_FAILURE)).toBe(1));
  // The first update came from begin's load. The second follows the 503: without tokens in the
  // store the workflow repeats what is known, here that the card was added.
  await until(() => expect(app.count(card.UPDATE_TOLVENAR_CARD_ADDED_TO_WALLET)).toBe(2));
  expect(getIsTolvenarCardAdded(getState())).toBe(true);
});

test('a wallet that can’t be asked holds no card, and does not open', async () => {
  await signIn();
  await hold(AU);
  // The card is held, yet a wallet that isn't set up can't confirm it, so the load ends as it does
  // without a card.
  cardWallet.isSetUp.set(false);
  expect(await loadTab()).toBe('tolvenarCardTutorial');
  dispatch(card.showWalletToPayInStore());
  await toast('Please try again later');
});

test('what the wallet answers after a sign-out is not the next consumer’s', async () => {
  await begin();
  dispatch(card.addTolvenarCardToWallet());
  await sheetOpens();
  await signOut();
  await app.logIn('regular@example.com');
  // Accepted after the next consumer has logged in, when a flow left over from the first one would
  // still report success.
  cardWallet.accept();
  await pass(1);
  expect(app.count(card.ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS)).toBe(0);
});

test('only the wallet says that it holds the card no more', async () => {
  await signIn();
  await hold(AU);
  expect(await loadTab()).toBe('tolvenarCardInStore');
  // The tokens from the first load are in the store, so after the 503 the wallet is asked with
  // them and confirms the card.
  await app.service.failNext('GET consumers/pos-card', 503);
  dispatch(card.getTolvenarCard(false));
  await until(() => expect(app.count(card.UPDATE_TOLVENAR_CARD_ADDED_TO_WATCH)).toBe(2));
  expect(getIsTolvenarCardAdded(getState())).toBe(true);

  const asked = (await app.asked('GET consumers/pos-card')).length;
  cardWallet.removeCard();
  dispatch(card.returnToTolvenarCard());
  await until(() => expect(getIsTolvenarCardAdded(getState())).toBe(false));
  // The same number of GETs as before: returning to the card asks the wallet and not the service.
  expect(await app.asked('GET consumers/pos-card')).toHaveLength(asked);
});

test('a missing card is told to who asked for toasts, with the way to the tab', async () => {
  await signIn('new.au@example.com');
  // Without the argument false, which the tab's loader passes, a failure is told by a toast.
  dispatch(card.getTolvenarCard());
  (await toast("wasn't found in your Google Pay"))?.onTextToDimissPress?.();
  expect(route()).toBe('tolvenarCardLoading');
});
