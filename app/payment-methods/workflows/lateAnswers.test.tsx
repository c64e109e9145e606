import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { testCards } from '../../../server/cards/testCards';
import type { CallName } from '../../../server/controlClient';
import { appUnderTest, arrivalAt, pass, route, until } from '../../../tests/appUnderTest';
import { typedCard } from '../../../tests/typedCard';
import { NavigationService } from '../../base/navigation/NavigationService';
import { routeInFront } from '../../base/navigation/screenInFront';
import { setFlags } from '../../services/flags/store/actions';
import { changePreferredPaymentMethodAsApplePay } from '../apple-pay/store/actions';
import { useCardList } from '../payment-list/useCardList';
import * as actions from '../store/actions';
import type { ThreeDSContinuation } from '../store/records';
import { getCards, getDefaultCard } from '../store/selectors';
import { userCompleted3DS } from '../store/threeDSActions';

const app = appUnderTest();
const slice = () => app.store.getState().cards;
const shown = () => getCards(app.store.getState());
const toasts = () => app.store.toasts().map(({ message }) => message);

async function openWallet(country: 'AU' | 'GB' = 'AU') {
  await app.startIn(country);
  await app.logIn(`${country.toLowerCase()}@example.com`);
  app.store.dispatch(setFlags({ '3DS-enabled': { enabled: country === 'GB' } }));
  NavigationService.navigate('paymentList');
  app.store.dispatch(actions.listCards());
  await until(() => expect(slice().hasDoneFirstFetch).toBe(true));
}

const arrived = (call: CallName) =>
  until(async () => expect(await app.asked(call)).not.toHaveLength(0));

async function loseAnswer(call: CallName, change: () => void, path = call) {
  await app.service.hold(call);
  change();
  await arrived(path);
  await pass(17);
  await until(() => expect(slice()).toMatchObject({ isPosting: false, isFetching: false }));
}

test('a list opened without a connection says so, and comes once there is one, while it is open', async () => {
  await app.startIn('AU');
  await app.logIn();
  app.connect('offline');
  app.store.dispatch(actions.keepCardList(true));
  await until(() => expect(slice().hasListFailed).toBe(true));
  const lost = 'The Internet connection has been lost.';
  expect(slice().error?.message).toBe(lost);

  await app.service.replyNext('GET consumers/cards', { status: 503 });
  app.connect('wifi');
  await pass(4);
  await until(() => expect(app.count(actions.LIST_CARDS_FAILURE)).toBe(2));
  expect(slice().isFetching).toBe(false);
  await pass(6);
  await until(() => expect(shown()).not.toEqual([]));
  expect(slice()).toMatchObject({ error: null, hasListFailed: false });

  app.connect('offline');
  app.store.dispatch(actions.keepCardList(true));
  await until(() => expect(slice().error?.message).toBe(lost));
  app.store.dispatch(actions.keepCardList(false));
  const asked = app.count(actions.LIST_CARDS_REQUEST);
  app.connect('wifi');
  await pass(20);
  expect(app.count(actions.LIST_CARDS_REQUEST)).toBe(asked);
});

test('a list that was lost comes by itself, though another one is closed meanwhile', async () => {
  await app.startIn('AU');
  await app.logIn();
  app.connect('offline');
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={app.store}>{children}</Provider>
  );
  const [, ofOtherTab] = [
    renderHook(useCardList, { wrapper }),
    renderHook(useCardList, { wrapper }),
  ];
  await until(() => expect(slice().hasListFailed).toBe(true));
  ofOtherTab.unmount();
  app.connect('wifi');
  await pass(4);
  await until(() => expect(shown()).not.toEqual([]));
});

test('a new card whose answer was lost is there, and counts as saved', async () => {
  await openWallet();
  const before = shown().length;
  NavigationService.navigate('addCard');
  const callback = vi.fn();
  await loseAnswer('POST consumers/cards/complete', () =>
    app.store.dispatch(
      actions.paymentAddCard(typedCard(testCards.visa.number), 'PROFILE', callback),
    ),
  );
  await until(() => expect(callback).toHaveBeenCalledOnce());
  expect(slice()).toMatchObject({ showFailureModal: false, error: null });
  expect(shown()).toHaveLength(before + 1);
});

test('while nobody knows of a new card, the form claims no failure', async () => {
  await openWallet();
  NavigationService.navigate('addCard');
  await app.service.failNext('GET consumers/cards', 500);
  await loseAnswer('POST consumers/cards/complete', () =>
    app.store.dispatch(actions.paymentAddCard(typedCard(testCards.visa.number), 'PROFILE')),
  );
  await until(() => expect(toasts()).toEqual([expect.stringMatching(/yet/)]));
  expect(slice()).toMatchObject({ isPosting: false, showFailureModal: false, error: null });
});

test('a card that is saved late leaves the one that is typed for an order by then', async () => {
  await openWallet();
  NavigationService.navigate('addCard');
  await app.service.hold('POST consumers/cards/complete');
  const callback = vi.fn();
  app.store.dispatch(actions.paymentAddCard(typedCard(testCards.visa.number), 'PROFILE', callback));
  await arrived('POST consumers/cards/complete');
  NavigationService.navigate('orders');
  app.store.dispatch(actions.newCardDetailsChanged({ cardNumber: '5555' }));
  await app.service.release();
  await until(() => expect(callback).toHaveBeenCalledOnce());
  expect(slice().newCard.cardNumber).toBe('5555');
});

test('a deletion whose answer was lost shows as done', async () => {
  await openWallet();
  await loseAnswer('DELETE consumers/cards/card-amex-3456', () =>
    app.store.dispatch(actions.deleteCard('card-amex-3456')),
  );
  await until(() => expect(shown().map(({ token }) => token)).not.toContain('card-amex-3456'));
  expect(slice().error).toBeNull();
});

test('a deleted card is gone, and no payment begins with it, though the list after it is lost', async () => {
  await openWallet();
  const token = slice().preferredCardToken ?? '';
  await app.service.replyNext(`DELETE consumers/cards/${token}`, { status: 200, body: {} });
  await app.service.failNext('GET consumers/cards', 503);
  app.store.dispatch(actions.deleteCard(token));
  await app.store.seen(actions.LIST_CARDS_FAILURE);
  expect(shown().map((card) => card.token)).not.toContain(token);
  expect(getDefaultCard(app.store.getState())?.token).toBe(shown()[0]?.token);
});

test('a preference whose answer was lost shows as it stands', async () => {
  await openWallet();
  await loseAnswer('POST consumers/cards/card-visa-9012/preferred', () =>
    app.store.dispatch(actions.updatePreferredCard('card-visa-9012')),
  );
  await until(() =>
    expect(shown().filter(({ preferred }) => preferred)).toMatchObject([
      { token: 'card-visa-9012' },
    ]),
  );
  expect(slice().error).toBeNull();
});

test('Apple Pay goes first though the answer to that was lost', async () => {
  await openWallet();
  await loseAnswer('POST consumers/applepay/preferred', () =>
    app.store.dispatch(changePreferredPaymentMethodAsApplePay(true)),
  );
  await arrivalAt('profile');
  expect(slice()).toMatchObject({ preferredPaymentMethod: 'APPLE_PAY', error: null });
  expect(toasts()).toEqual([]);
});

test('a check at the bank opens nothing for who has gone to another tab', async () => {
  await openWallet('GB');
  NavigationService.navigate('addCard');
  await app.service.hold('POST consumers/threeDS/initiate');
  app.store.dispatch(actions.paymentAddCard(typedCard(testCards.visa.number), 'PROFILE'));
  await arrived('POST consumers/threeDS/initiate');
  NavigationService.navigate('orders');
  await app.service.release();
  await until(() => expect(slice().isPosting).toBe(false));
  expect([route(), slice().threeDSChallenge]).toEqual(['ordersManagement', null]);
  expect(toasts()).toEqual([expect.stringMatching(/^Authentication cancelled/)]);
});

test('the bank asks anew without the text of the check that it declined', async () => {
  await openWallet('GB');
  NavigationService.navigate('addCard');
  const add = actions.paymentAddCard(typedCard(testCards.visa.number), 'PROFILE');
  app.store.dispatch(add);
  await arrivalAt('addCard3DSWebView');
  await app.service.failNext('POST consumers/threeDS/finalise', 422);
  const { params } = routeInFront() ?? {};
  app.store.dispatch(userCompleted3DS('PROFILE', params as ThreeDSContinuation));
  await arrivalAt('addCard');
  expect(slice().failureMessage).toMatch(/^Authentication failed/);
  app.store.dispatch(add);
  await arrivalAt('addCard3DSWebView');
  expect(slice().failureMessage).toBeNull();
});

test.each([
  ['POST consumers/cards/start', /^Sorry, we couldn’t add your card\. Please try again/],
  ['POST tokenize', /^We’re having trouble adding your card/],
] as const)('a service that fails at %s says nothing against the card', async (call, text) => {
  await openWallet();
  NavigationService.navigate('addCard');
  await app.service.failNext(call, 503);
  app.store.dispatch(actions.paymentAddCard(typedCard(testCards.visa.number), 'PROFILE'));
  const { resultCode } = (await app.store.seen(actions.TOKENIZE_CARD_FAILURE)) as {
    resultCode?: string;
  };
  expect([slice().error?.message, resultCode]).toEqual([
    expect.stringMatching(text),
    'timeout_error', // payments have a text of their own for it
  ]);
});

test('a bank’s approval that the service can’t take just now is no failed authentication', async () => {
  await openWallet('GB');
  NavigationService.navigate('addCard');
  app.store.dispatch(actions.paymentAddCard(typedCard(testCards.visa.number), 'PROFILE'));
  await arrivalAt('addCard3DSWebView');
  await app.service.failNext('POST consumers/threeDS/finalise', 503);
  const { params } = routeInFront() ?? {};
  app.store.dispatch(userCompleted3DS('PROFILE', params as ThreeDSContinuation));
  await arrivalAt('addCard');
  expect(slice().failureMessage).toMatch(/^Sorry, we're unable to complete this request/);
});

test('a refused card is told to who has left the form', async () => {
  await openWallet();
  NavigationService.navigate('addCard');
  await app.service.hold('POST consumers/cards/complete');
  app.store.dispatch(actions.paymentAddCard(typedCard(testCards.foreign.number), 'PROFILE'));
  await arrived('POST consumers/cards/complete');
  NavigationService.navigate('orders');
  await app.service.release();
  await until(() => expect(toasts()).toEqual([expect.stringMatching(/issued in your country/)]));
});

test('a check that the bank ends late is told to who has followed a link meanwhile', async () => {
  await openWallet('GB');
  NavigationService.navigate('addCard');
  app.store.dispatch(actions.paymentAddCard(typedCard(testCards.visa.number), 'PROFILE'));
  await arrivalAt('addCard3DSWebView');
  await app.service.replyNext('POST consumers/threeDS/finalise', {
    status: 422,
    body: {},
    delay: 60_000,
  });
  const { params } = routeInFront() ?? {};
  app.store.dispatch(userCompleted3DS('PROFILE', params as ThreeDSContinuation));
  await arrived('POST consumers/threeDS/finalise');
  NavigationService.navigate('orders');
  await app.service.release();
  await until(() => expect(toasts()).toEqual([expect.stringMatching(/^Authentication failed/)]));
  expect([route(), slice().showFailureModal]).toEqual(['ordersManagement', false]);
});
