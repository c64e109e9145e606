import { expect, test, vi } from 'vitest';
import { testCards } from '../../../server/cards/testCards';
import { appUnderTest, arrivalAt, pass, route, tracked, until } from '../../../tests/appUnderTest';
import { typedCard } from '../../../tests/typedCard';
import { getRoute } from '../../base/navigation/activeRoute';
import { NavigationService } from '../../base/navigation/NavigationService';
import type { NavigationRoute } from '../../base/navigation/records';
import type { CountryCode } from '../../base/settings';
import { CREATE_PRE_APPROVAL_SUMMARY_SUCCESS } from '../../instore/store/actions';
import { SIGN_OUT_SUCCESS } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { setFlags } from '../../services/flags/store/actions';
import * as actions from '../store/actions';
import type { ThreeDSContinuation } from '../store/records';
import { threeDSUserCancel, userCompleted3DS } from '../store/threeDSActions';

const app = appUnderTest();
const slice = () => app.store.getState().cards;
const came = (type: string, times = 1) => until(() => expect(app.count(type)).toBe(times));

async function openForm(country: CountryCode, has3DS = false) {
  await app.startIn(country);
  await app.logIn(`${country.toLowerCase()}@example.com`);
  app.store.dispatch(setFlags({ '3DS-enabled': { enabled: has3DS } }));
  NavigationService.navigate('addCard');
}

function add({ number }: { number: string } = testCards.visa, change = {}) {
  const card = { ...typedCard(number), ...change };
  const callback = vi.fn();
  app.store.dispatch(actions.paymentAddCard(card, 'PROFILE', callback));
  return callback;
}

async function answerBank(answer: 'approved' | 'declined') {
  await arrivalAt('addCard3DSWebView');
  await fetch(`${slice().threeDSChallenge?.challengeUri}/${answer}`, { redirect: 'manual' });
  const { params } = getRoute(NavigationService.state()) as NavigationRoute;
  app.store.dispatch(userCompleted3DS('PROFILE', params as ThreeDSContinuation));
}

test.each([
  ['AU', true],
  ['GB', false],
] as const)('in %s with the flag %s a card is saved without a check', async (country, has3DS) => {
  await openForm(country, has3DS);
  const callback = add();
  await until(() => expect(callback).toHaveBeenCalledOnce());
  expect(slice().items[slice().preferredCardToken ?? '']?.truncatedNumber).toBe('1111');
  expect(await app.asked('POST consumers/threeDS/initiate')).toEqual([]);
  expect(tracked()).toContain('Added Payment Method');
});

test.each([
  [testCards.amex, {}, 'cardNumber'],
  [testCards.visa, { cardHolderName: '', cardExpiryYear: '' }, 'cardHolderName'],
  [testCards.visa, { cardExpiryMonth: '00', cardSecurityCode: '' }, 'cardExpiry'],
  [testCards.visa, { cardSecurityCode: '1234' }, 'cardSecurityCode'],
])('in New Zealand %j with %j is not sent', async (card, change, key) => {
  await openForm('NZ');
  add(card, change);
  expect(slice().error?.key).toBe(key);
  expect(app.count(actions.TOKENIZE_CARD_REQUEST)).toBe(0);
});

test('each refusal leaves its own text and a form that can be used', async () => {
  await openForm('AU');
  const { service } = app;
  const tries = [
    [testCards.lost, /^Something went wrong on the way/],
    [testCards.wrongDetails, /don’t seem to be right/],
    [testCards.otherAccount, /belongs to another/],
    [testCards.tooManyAttempts, /too many times/],
    [testCards.otherResult, /problem with your card/],
    [
      testCards.visa,
      /problem with your card/,
      () => service.replyNext('POST tokenize', { status: 200, body: { resultCode: '0' } }),
    ],
    [testCards.visa, /Check your connection/, () => service.drop('POST tokenize')],
    [
      testCards.visa,
      /already added/,
      () => service.failNext('POST consumers/cards/start', 422, 'duplicate_card'),
    ],
  ] as const;
  for (const [index, [card, text, prepare]] of tries.entries()) {
    await prepare?.();
    const callback = add(card);
    await came(actions.TOKENIZE_CARD_FAILURE, index + 1);
    expect(slice()).toMatchObject({
      isPosting: false,
      showFailureModal: false,
      error: { message: expect.stringMatching(text) },
    });
    expect(callback).not.toHaveBeenCalled();
  }
});

test('a start that times out answers the caller, and the next try is measured once', async () => {
  await openForm('AU');
  const { traces } = phonePart('reports');
  traces.set([]);
  await app.service.hold('POST consumers/cards/start');
  add();
  await until(async () => expect(await app.asked('POST consumers/cards/start')).toHaveLength(1));
  await pass(17);
  await came(actions.TOKENIZE_CARD_FAILURE);
  expect(slice().error?.message).toMatch(/Check your connection/);

  add();
  await came(actions.RESET_NEW_CARD);
  const measured = traces.get().filter(({ name }) => name === 'tokenize_card');
  expect(measured.map(({ counters }) => counters)).toEqual([{}, { result_0: 1 }]);
});

test('a refused completion opens the modal, and puts no text under the form', async () => {
  await openForm('AU');
  add(testCards.expiring);
  await came(actions.TOKENIZE_CARD_FAILURE);
  expect(slice()).toMatchObject({
    isPosting: false,
    error: null,
    showFailureModal: true,
    failureMessage: expect.stringMatching(/expired/),
  });
});

test('without a challenge the form stays away until the card is saved', async () => {
  await openForm('GB', true);
  await app.service.hold('POST consumers/cards/complete');
  const callback = add(testCards.noChallenge);
  await until(async () => expect(await app.asked('POST consumers/cards/complete')).toHaveLength(1));
  expect([route(), slice().isPosting, slice().threeDSOrigin]).toEqual(['addCard', true, null]);
  await app.service.release();
  await until(() => expect(callback).toHaveBeenCalledOnce());
});

test('the challenge is closed before anybody hears of the saved card', async () => {
  await openForm('GB', true);
  const callback = add();
  await answerBank('approved');
  await until(() => expect(callback).toHaveBeenCalledOnce());
  const types = app.store.types();
  expect(types.lastIndexOf('Navigation/BACK')).toBeGreaterThan(
    types.indexOf(actions.COMPLETE_CARD_ADD_SUCCESS),
  );
  expect(types.lastIndexOf('Navigation/BACK')).toBeLessThan(
    types.lastIndexOf(actions.TOKENIZE_CARD_SUCCESS),
  );
  expect(route()).toBe('addCard');
});

test.each([
  [/^Authentication failed/, testCards.visa, () => answerBank('declined')],
  [/issued in your country/, testCards.foreign, () => answerBank('approved')],
  [
    /^Authentication cancelled/,
    testCards.visa,
    () => arrivalAt('addCard3DSWebView').then(() => app.store.dispatch(threeDSUserCancel())),
  ],
  [/unable to complete/, testCards.noCheck, () => {}],
])('%s stays after the check has ended', async (text, card, answer) => {
  await openForm('GB', true);
  const callback = add(card);
  await answer();
  await until(() => expect(slice().failureMessage).toMatch(text));
  expect([route(), slice().isPosting, slice().threeDSChallenge]).toEqual(['addCard', false, null]);
  expect(callback).not.toHaveBeenCalled();
});

test('a sign-out ends an addition', async () => {
  await openForm('AU');
  await app.service.hold('POST tokenize');
  add();
  await until(async () => expect(await app.asked('POST tokenize')).toHaveLength(1));
  app.store.dispatch({ type: SIGN_OUT_SUCCESS });
  await came(actions.TOKENIZE_CARD_REQUEST_FAILURE);
  expect([slice().error, app.count(actions.TOKENIZE_CARD_FAILURE)]).toEqual([null, 0]);
});

test('a deletion loads the list anew; a change of the mark leaves only the screen that asked', async () => {
  await openForm('AU');
  app.store.dispatch(actions.deleteCard('card-amex-3456'));
  await until(() => expect(slice().fetchedIds).toHaveLength(3));

  app.store.dispatch(actions.updatePreferredCard('card-visa-9012', true));
  NavigationService.goBack();
  NavigationService.navigate('paymentList');
  await came(actions.UPDATE_PREFERRED_CARD_SUCCESS);
  expect(route()).toBe('paymentList');

  app.store.dispatch(actions.updatePreferredCard('card-visa-1234', true));
  await arrivalAt('profile');
});

test('a scan is checked for the summary, with its middle digits hidden', async () => {
  await openForm('AU');
  const scan = actions.checkScannedCard({ number: '4100000000071234', isCardValid: true });
  app.store.dispatch({
    type: CREATE_PRE_APPROVAL_SUMMARY_SUCCESS,
    data: { id: 7, cardSetup: { traceId: 'trace' } },
  });
  app.store.dispatch(scan);
  expect(
    app.store.actions.find(({ successType }) => successType === actions.CARD_SCAN_SUCCESS)
      ?.apiArgumentsArray,
  ).toEqual([
    {
      traceId: 'trace',
      externalId: 7,
      checkpoint: 'OTB_CONFIRM',
      physicalCard: { maskedPan: '410000******1234', verified: true },
    },
  ]);
  await until(() => expect(slice().scanResult).toBe('other'));
});
