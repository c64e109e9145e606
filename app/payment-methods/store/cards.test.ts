import { beforeEach, expect, test } from 'vitest';
import { firstPaid, schedulesArrived, sentOrder } from '../../../tests/sentOrder';
import { startStore } from '../../../tests/startStore';
import { ORDER_PAYMENT_SCHEDULES_REQUEST } from '../../orders/store/actions';
import { FETCH_CONSUMER_SUCCESS } from '../../profile/store/consumerActions';
import { setFlags } from '../../services/flags/store/actions';
import * as applePayActions from '../apple-pay/store/actions';
import * as applePay from '../apple-pay/store/selectors';
import * as actions from './actions';
import * as cards from './selectors';
import { THREEDS_INIT_REQUEST_FAILURE } from './threeDSActions';

let store: ReturnType<typeof startStore>;
beforeEach(() => {
  store = startStore([]);
});

function after<Sent extends { type: string }[]>(...sent: Sent) {
  for (const action of sent) store.dispatch(action);
  return store.getState();
}

const visa = {
  token: 'v',
  brand: 'VISA',
  expiry: '2027-03-31',
  preferred: true,
  cvvRequired: true,
};
const amex = { token: 'a', brand: 'AMEX', expiry: '2029-01-31', preferred: false };
const list = (...data: object[]) => ({ type: actions.LIST_CARDS_SUCCESS, data });
const marks = (state: StoreState) =>
  cards.getCards(state).map(({ token, preferred }) => `${token}${preferred ? '*' : ''}`);
const consumerIn = (countryCode: string) => ({
  type: FETCH_CONSUMER_SUCCESS,
  data: {
    countryCode,
    profile: { address: { line1: '3 Mews', suburb: 'Leeds', state: 'Yorks', postcode: 'LS1' } },
  },
});

test('the list shows the latest expiry first, and forgets a preferred card that is gone', () => {
  const both = after(
    { type: actions.GET_PREFERRED_CARD_SUCCESS, data: visa },
    list({ token: 'v' }, amex),
  );
  expect(marks(both)).toEqual(['a', 'v*']);
  expect(cards.getDefaultCard(both)).toMatchObject(visa);
  expect(cards.getCards(after(actions.cvvRequest()))).toBe(cards.getCards(both));

  const one = after(list(amex));
  expect(cards.getPreferredCard(one)).toBeNull();
  // A row writes its last digits, which didn't come.
  expect(cards.getDefaultCard(one)).toMatchObject({ token: 'a', truncatedNumber: '' });
});

test('the mark moves at once, and back when the service refuses', () => {
  expect(marks(after(list(visa, amex), actions.updatePreferredCard('a')))).toEqual(['a*', 'v']);
  const refused = after({ type: actions.UPDATE_PREFERRED_CARD_FAILURE, error: { json: {} } });
  expect(marks(refused)).toEqual(['a', 'v*']);
  expect(cards.getErrorMessage(refused)).toBe('Sorry, we encountered a problem');
});

test('an open order narrows the brands', () => {
  const data = ['VISA', 'AMEX'].map((name) => ({ name, regex: '', supported: true }));
  const validity = (state: StoreState) => cards.getCards(state).map(({ isValid }) => isValid);
  expect(
    validity(after({ type: actions.FETCH_CARDS_CONFIGURATION_SUCCESS, data }, list(visa, amex))),
  ).toEqual([true, true]);
  const order = { ...sentOrder(), supportedCardTypes: ['VISA'] };
  const open = after(
    { type: ORDER_PAYMENT_SCHEDULES_REQUEST, orderId: order.id },
    schedulesArrived(order, firstPaid),
  );
  expect(validity(open)).toEqual([false, true]);
});

test('the billing address outlives a reset and an addition, where there is one', () => {
  const typed = actions.newCardDetailsChanged({ cardNumber: '4' });
  for (const end of [
    actions.resetNewCard(),
    { type: actions.COMPLETE_CARD_ADD_SUCCESS, data: amex },
  ]) {
    const state = after(consumerIn('GB'), typed, end);
    expect(cards.getNewCard(state).cardNumber).toBeUndefined();
    expect(cards.getFormattedAddress(state)).toBe('3 Mews, Leeds, Yorks, LS1, GB');
  }
  expect(cards.getBillingAddress(after(consumerIn('NZ')))).toBeNull();
});

test.each([
  [{ line1: '1 Elm', suburb: 'Bend', state: 'OR', postcode: '97701' }, undefined],
  [{ line1: '1 Elm', suburb: 'Bend', state: 'OR' }, 'Postcode is required'],
  [{ street1: '1 Elm', state: 'OR', postcode: '97701' }, 'City is required'],
])('the address %j is stored, right or wrong', (address, error) => {
  const state = after(actions.updateBillingAddress(address));
  expect([cards.getBillingAddress(state)?.street1, cards.getErrorMessage(state)]).toEqual([
    '1 Elm',
    error,
  ]);
});

test('requests that a sign-out lets go leave no text for the next consumer', () => {
  const before = store.getState().cards;
  const failures = [
    actions.LIST_CARDS_FAILURE,
    actions.COMPLETE_CARD_ADD_FAILURE,
    actions.UPDATE_PREFERRED_CARD_FAILURE,
    THREEDS_INIT_REQUEST_FAILURE,
  ];
  expect(after(...failures.map((type) => ({ type }))).cards).toEqual(before);
});

test.each([
  [{ isMatched: true }, 'match'],
  [{ isMatched: false, isRetryable: true }, 'noMatch'],
  [{ isMatched: false }, 'limitReached'],
])('a scan answered with %j', (data, result) => {
  expect(cards.getScanResult(after({ type: actions.CARD_SCAN_SUCCESS, data }))).toBe(result);
});

test.each([
  ['available', ['apple-pay-servicing', 'apple-pay-standard'], ['APPLE_PAY', true, false]],
  ['available', ['apple-pay-standard'], ['APPLE_PAY', false, false]],
  [
    'availableNoUsablePaymentMethod',
    ['apple-pay-servicing', 'apple-pay-standard'],
    ['CREDIT_CARD', false, true],
  ],
])('Apple Pay preferred, %s, with %j', (applePayAvailability, flags, answers) => {
  const state = after(
    setFlags(Object.fromEntries(flags.map((flag) => [flag, { enabled: true }]))),
    { type: applePayActions.SET_APPLE_PAY_AVAILABILITY, applePayAvailability },
    { type: applePayActions.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS },
  );
  expect([
    cards.getPreferredPaymentMethod(state),
    applePay.getIsApplePayPreferredPaymentMethod(state),
    applePay.getIsApplePayStandardPossibleButNotUsable(state),
  ]).toEqual(answers);
});

test('a routing outlives a failure, but not a reply that lacks half of it', () => {
  const type = applePayActions.GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS;
  const routing = { IN_STORE: 'key' };
  const kept = after(
    { type, data: { routing, url: 'https://pay.example' } },
    { type: applePayActions.GET_APPLE_PAY_PAYMENT_ROUTING_FAILURE },
  );
  expect(applePay.getApplePayPaymentRoutingConfig(kept)).toEqual({
    paymentRoutingKey: 'key',
    paymentUrl: 'https://pay.example',
  });
  expect(applePay.getApplePayPaymentRoutingConfig(after({ type, data: { routing } }))).toBeNull();
});
