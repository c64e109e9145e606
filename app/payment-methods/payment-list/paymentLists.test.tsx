/*
 * Tests the payment lists through their routes. A test opens a route, dispatches the answers that
 * a service would give, and checks the rows, the actions sent and the events reported. `draw`
 * prepares flags, Apple Pay and a card list; the tests about a failed list set up the app
 * themselves.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { drawApp } from '../../../tests/drawApp';
import { goTo } from '../../../tests/goTo';
import { phonePart } from '../../platform/phonePart';
import * as applePay from '../apple-pay/store/actions';
import { screens } from '../screens';
import * as cards from '../store/actions';

/**
 * Token and visible number are the same text, so a row is found by what an action carries. Only
 * 1111 is preferred.
 */
const saved = ['1111', '2222'].map((token, index) => ({
  token,
  brand: 'VISA',
  truncatedNumber: token,
  expiry: '2026-07-31',
  preferred: index === 0,
}));

/**
 * The cards arrive after the route has opened, and the events are emptied last, so that nothing
 * reported on the way counts in a test. `sent` filters when it is called and so sees later actions
 * too.
 */
function draw(route: string, { availability = 'available', data = saved } = {}) {
  const app = drawApp(screens);
  app.turnOn({ 'apple-pay-servicing': {}, 'apple-pay-standard': {} });
  app.dispatch({ type: applePay.SET_APPLE_PAY_AVAILABILITY, applePayAvailability: availability });
  app.dispatch({
    type: cards.FETCH_CARDS_CONFIGURATION_SUCCESS,
    data: [{ name: 'VISA', regex: '^4', supported: true }],
  });
  act(() => void goTo(route));
  app.dispatch({ type: cards.LIST_CARDS_SUCCESS, data });
  phonePart('reports').events.set([]);
  const sent = (type: string) => app.actions.filter((action) => action.type === type);
  return { ...app, sent };
}

const tap = (name: RegExp) => fireEvent.click(screen.getByRole('radio', { name }));
/**
 * `getByRole` throws unless exactly one radio is checked, so this also proves that there is a
 * single mark.
 */
const marked = () => screen.getByRole('radio', { checked: true }).textContent;

// The last column is the same stored date, 2026-07-31, as each list writes it.
test.each([
  ['paymentList', 'ProfilePaymentMethods', '07/2026'],
  ['tolvenarCardPaymentList', 'tolvenarCardPaymentMethods', '07/26'],
])('%s saves at once and stays, and tells only a change of kind', (route, context, expiry) => {
  const app = draw(route);
  expect(screen.getAllByText(expiry)).toHaveLength(2);
  tap(/2222/);
  // The new card must be the stored one before the next tap, which then goes from a card to Apple
  // Pay.
  app.dispatch({ type: cards.UPDATE_PREFERRED_CARD_SUCCESS, data: saved[1] });
  tap(/Apple/);
  // The two kinds of request are joined by type, so their order in time isn't tested. The lengths
  // must match as well: one save for each tap.
  expect([
    ...app.sent(cards.UPDATE_PREFERRED_CARD_REQUEST),
    ...app.sent(applePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST),
  ]).toMatchObject([{ cardToken: '2222', shouldGoBack: false }, { shouldGoBack: false }]);
  // Two saves but one event: from 1111 to 2222 the kind stays a card, and only the second tap
  // changes it.
  expect(phonePart('reports').events.get()).toMatchObject([
    { name: 'Change Payment Method', properties: { paymentMethod: 'ApplePay', context } },
  ]);
});

test('after a failed change to Apple Pay the card that is charged is marked again', () => {
  const app = draw('paymentList');
  tap(/Apple/);
  // The mark moves with the tap, before there is an answer.
  expect(marked()).toMatch(/Apple/);
  app.dispatch({ type: applePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_FAILURE, error: {} });
  expect(marked()).toMatch(/1111/);
});

// `saves` fills the title and is the expected count: a tap on 2222 in edit mode saves nothing in
// the first list and once in the second.
test.each([
  ['paymentList', 0],
  ['tolvenarCardPaymentList', 1],
])('in edit mode of %s a tap saves %i times; the marked card can’t go', (route, saves) => {
  const app = draw(route);
  fireEvent.click(screen.getByText('EDIT'));
  // Two cards but one delete button, as 1111 is marked.
  expect(screen.getAllByText('Delete')).toHaveLength(1);
  tap(/2222/);
  expect(app.sent(cards.UPDATE_PREFERRED_CARD_REQUEST)).toHaveLength(saves);
});

test.each(['paymentList', 'tolvenarCardPaymentList'])('%s keeps an only card', (route) => {
  // Leaves 2222, which isn't preferred: being alone is enough to lose the edit link.
  draw(route, { data: saved.slice(1) });
  screen.getByText(/2222/);
  expect(screen.queryByText('EDIT')).toBeNull();
});

test('the first card that is added in the list of the till wakes its button', () => {
  const app = draw('preApprovalPaymentList', { data: [] });
  // Reads the button anew at each call, as its state changes between the two checks.
  const isWaiting = () => screen.getByTestId('doneBtn').getAttribute('aria-disabled') === 'true';
  expect(isWaiting()).toBe(true);
  // The added card is already the preferred one, so no changed selection could wake the button.
  app.dispatch({ type: cards.LIST_CARDS_SUCCESS, data: saved.slice(0, 1) });
  expect(isWaiting()).toBe(false);
});

test.each([
  ['available', true],
  ['notAvailable', false],
])('with Apple Pay %s the card tab’s list has a box without cards: %s', (availability, hasBox) => {
  // The list is empty in both cases, so Apple Pay's availability alone decides about the box.
  draw('tolvenarCardPaymentList', { availability, data: [] });
  expect(screen.queryByTestId('savedMethods') !== null).toBe(hasBox);
});

test('the newer list marks nothing that it doesn’t save', () => {
  // Without parameters the screen can't save, so neither tap may move the mark from 1111.
  draw('paymentMethods');
  tap(/Apple/);
  tap(/2222/);
  expect(marked()).toMatch(/1111/);
  expect(screen.getAllByText('Preferred')).toHaveLength(1);
});

test.each([
  ['paymentList', applePay.OPEN_APPLE_PAY_WALLET_SET_PREFERRED],
  ['preApprovalPaymentList', applePay.OPEN_APPLE_PAY_WALLET],
  ['paymentMethods', applePay.OPEN_APPLE_PAY_WALLET],
  ['tolvenarCardPaymentList', applePay.OPEN_APPLE_PAY_WALLET],
])('the set-up button of %s sends %s', (route, type) => {
  const app = draw(route, { availability: 'availableNoUsablePaymentMethod' });
  fireEvent.click(screen.getByTestId('setUpBlack'));
  // Looks at the last action only, so the tap must not be followed by another one.
  expect(app.types().at(-1)).toBe(type);
});

test.each(['paymentList', 'paymentMethods'])(
  'in %s a first list that fails ends the spinner and says so, not that there are no cards or what pays',
  (route) => {
    // `draw` would deliver a list at once; here the first one stays awaited until the failure
    // below.
    const app = drawApp(screens);
    app.turnOn({ 'apple-pay-servicing': {}, 'apple-pay-standard': {} });
    app.dispatch({ type: applePay.SET_APPLE_PAY_AVAILABILITY, applePayAvailability: 'available' });
    act(() => void goTo(route));
    screen.getByRole('progressbar');
    app.dispatch({ type: cards.LIST_CARDS_FAILURE, error: { error: 500, json: {} } });
    screen.getByTestId('errorMessage');
    const noCards = () => screen.queryByText(/no active debit or credit cards/);
    expect(noCards()).toBeNull();
    expect(screen.queryByRole('radio', { checked: true })).toBeNull();
    // An empty list that did arrive is an answer: now the notice may say that there are no cards,
    // and the error goes.
    app.dispatch({ type: cards.LIST_CARDS_SUCCESS, data: [] });
    expect(noCards()).not.toBeNull();
    expect(screen.queryByTestId('errorMessage')).toBeNull();
  },
);

test('what is typed of a new card stays while a lost list is asked for again', () => {
  const app = drawApp(screens);
  act(() => void goTo('tolvenarCardPaymentList'));
  app.dispatch({ type: cards.LIST_CARDS_FAILURE, error: { error: 503, json: {} } });
  fireEvent.click(screen.getByText('New payment method'));
  // Looked up again for the last check, so that it reads the field that is drawn after the new
  // request.
  const field = () => screen.getByLabelText<HTMLInputElement>('cardNumber');
  fireEvent.change(field(), { target: { value: '4111' } });
  app.dispatch(cards.listCards());
  expect(field().value).toBe('4111');
});
