/*
 * Plays payments from the choice of an amount to the request that is sent, with real screens drawn
 * over a store. Each test gets its own app, filled with an order, a card configuration and saved
 * cards, and starts at the choice of instalments. The tests then press what a consumer would press
 * and look at the screen, the store or the recorded actions. Server answers are dispatched by
 * hand, so a test decides when a list arrives or fails.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { drawApp } from '../../../tests/drawApp';
import { goTo } from '../../../tests/goTo';
import { NavigationService } from '../../base/navigation/NavigationService';
import * as orders from '../../orders/store/actions';
import type { PaymentScheduleRecord } from '../../orders/store/records';
import { selectBankAccount } from '../../payment-methods/bank-accounts/store/actions';
import * as cards from '../../payment-methods/store/actions';
import { getCards } from '../../payment-methods/store/selectors';
import { phonePart } from '../../platform/phonePart';
import { setRegionData } from '../../profile/store/consumerActions';
import { connectionStatusChange } from '../../services/device/store/actions';
import { CustomPaymentBottomSheet } from '../choose-amount/CustomPaymentBottomSheet';
import { OrderInstallmentPayment } from '../choose-amount/OrderInstallmentPayment';
import { OrderPaymentMain } from './OrderPaymentMain';
import type { PaymentParams } from './paymentParams';

const { connections } = phonePart('network');
const money = (amount: number) => ({ amount, currency: 'GBP' });
/**
 * Owes 75.30, which is three instalments of 25.10. Its orderPayment names the card that the
 * payment screen should choose at first.
 */
const order = {
  id: '7',
  channel: 'IN_STORE_CARD',
  orderAmount: money(100),
  orderSummary: { owed: money(75.3) },
  orderPayment: { token: 'visa', method: 'CREDIT_CARD' },
};
/**
 * The ids are i1, i2 and i3, and just the first is overdue. They have no orderId, so tests that
 * need one add it.
 */
const instalments = [1, 2, 3].map((installmentOrder) => ({
  id: `i${installmentOrder}`,
  installmentOrder,
  dueDate: null,
  overdue: installmentOrder === 1,
  summary: { owed: money(25.1), owedLateFee: money(5) },
}));

let app: ReturnType<typeof drawApp>;
// The order, the card configuration and the cards must be in the store before goTo opens the first
// screen, as the tests press its buttons right away.
beforeEach(() => {
  app = drawApp({
    orderInstallmentPayment: OrderInstallmentPayment,
    customPaymentBottomSheet: CustomPaymentBottomSheet,
    orderPaymentMain: OrderPaymentMain,
  });
  // Of the payment screens just the one of the redesign is registered above, so the redesign has
  // to be on before a button leads there.
  app.turnOn({ 'payments-redesign-v1': {} });
  app.dispatch(setRegionData('NORTH_AMERICA', 'US'));
  app.dispatch({ type: orders.GET_ORDER_SUCCESS, data: order });
  // VISA is the one brand configured here, which is why the AMEX card below turns up grey.
  app.dispatch({
    type: cards.FETCH_CARDS_CONFIGURATION_SUCCESS,
    data: [{ name: 'VISA', regex: '^4', supported: true }],
  });
  // The order's own card, visa, is last on purpose: a test expects it to be moved to the front.
  app.dispatch({
    type: cards.LIST_CARDS_SUCCESS,
    data: [
      { token: 'amex', brand: 'AMEX', truncatedNumber: '3456', expiry: '2031-01-31' },
      {
        token: 'code',
        brand: 'VISA',
        truncatedNumber: '5678',
        expiry: '2030-01-31',
        cvvRequired: true,
      },
      { token: 'visa', brand: 'VISA', truncatedNumber: '1234', expiry: '2029-01-31' },
    ],
  });
  // The void drops what goTo returns, so act sees no promise and stays synchronous.
  act(() => void goTo('orderInstallmentPayment', { order, paymentSchedule: instalments }));
});

const press = (text: string | RegExp) => fireEvent.click(screen.getByText(text));
const checked = (elements: HTMLElement[]) =>
  elements.map((element) => element.getAttribute('aria-checked') === 'true');
/**
 * With hidden set, the boxes are found even while the sheet covers their screen and takes them out
 * of the accessibility tree.
 */
const ticks = () => checked(screen.getAllByRole('checkbox', { hidden: true }));
const requests = () =>
  app.actions.filter(({ type }) => type === orders.ORDER_PAYMENT_FLOW_REQUESTED);

// The first instalment is ticked from the start, so two clicks make three ticks. While the sheet
// is open the boxes read as empty without the plea to select something, and going back restores
// all three.
test('the ticks rest while the amount sheet is open, and are sent in whole cents', () => {
  screen.getByText('Down payment');
  screen.getByText('Overdue inc. £5.00 late fee');
  fireEvent.click(screen.getByLabelText('Second payment'));
  fireEvent.click(screen.getByLabelText('Third payment'));
  press('Or make a custom payment');
  screen.getByText('£');
  expect([ticks(), screen.queryByText(/^You must select/)]).toEqual([[false, false, false], null]);
  act(() => void NavigationService.goBack());
  expect(ticks()).toEqual([true, true, true]);

  // 25.10 three times must reach the request as exactly 75.3, because the matcher compares numbers
  // without tolerance. Several instalments have no common name, hence the label for the total.
  press('Pay £75.30');
  screen.getByText('Total payment');
  press('Make payment');
  expect(requests()).toMatchObject([
    {
      order: '7',
      cardParams: { token: 'visa' },
      paymentSchedule: { ...money(75.3), paymentScheduleIds: ['i1', 'i2', 'i3'], orderId: '7' },
    },
  ]);
  // Once the request is out, the button's text is gone, so a second press can't be made.
  expect(screen.queryByText('Make payment')).toBeNull();
});

// The cards were stored as 3456, 5678, 1234 and are shown as 1234, 3456, 5678: the order's card
// moves up and the others keep their order.
test('the order’s card is first and chosen; a grey card and one without its code pay nothing', () => {
  // A bank account chosen before must not win over the order's own card.
  app.dispatch(selectBankAccount('from-an-earlier-visit'));
  press('Pay £25.10');
  screen.getByText('First payment');
  screen.getByText('Cannot use American Express with this order');
  press('•••• 3456');
  const rows = screen.getAllByTestId('selectCardBtn');
  // Takes the last four digits out of each row, so that brand and expiry don't matter to the
  // comparison.
  expect(rows.map((row) => row.textContent?.match(/•• (\d{4})/)?.[1])).toEqual([
    '1234',
    '3456',
    '5678',
  ]);
  // The press on the grey card changed nothing: the first row is still the chosen one.
  expect(checked(rows)).toEqual([true, false, false]);

  press('•••• 5678');
  press('Make payment');
  // The card has cvvRequired, so a press without its code sends nothing. The same press goes
  // through once the code is typed.
  expect(requests()).toEqual([]);
  fireEvent.change(screen.getByTestId('paymentCvvCodeInput'), { target: { value: '737' } });
  press('Make payment');
  expect(requests()).toMatchObject([{ cardParams: { token: 'code', cardSecurityCode: '737' } }]);
});

// No saved card matches the order's bank account, so none is chosen in its place and the first
// press sends nothing.
test('an order that a bank account pays is paid once a card is chosen', () => {
  const orderPayment = { token: 'bank-account', method: 'ACH_BANK_ACCOUNT' };
  app.dispatch({ type: orders.GET_ORDER_SUCCESS, data: { ...order, orderPayment } });
  press('Pay £25.10');
  press('Make payment');
  expect(requests()).toEqual([]);
  press('•••• 1234');
  press('Make payment');
  expect(requests()).toMatchObject([{ cardParams: { token: 'visa' } }]);
});

// The form for a new card brings a button with the same text, so the chooser's own must be absent
// or there would be two.
test('without a saved card the form’s own button is the only one', () => {
  app.dispatch({ type: cards.LIST_CARDS_SUCCESS, data: [] });
  press('Pay £25.10');
  expect(screen.getAllByText('Make payment')).toHaveLength(1);
  expect(screen.queryByTestId('confirmPaymentButton')).toBeNull();
});

// Two requests have been made when the first failure is in, and still two after the second, so a
// lasting failure causes no loop. While the repeat is under way no card is shown; after it fails,
// the cards that the store still holds appear.
test('saved cards whose first list is lost are asked for once more', () => {
  const asked = () => app.actions.filter(({ type }) => type === cards.LIST_CARDS_REQUEST).length;
  const lose = () => app.dispatch({ type: cards.LIST_CARDS_FAILURE, error: { json: {} } });
  app.dispatch({ type: cards.DELETE_CARD_SUCCESS, cardToken: 'code' }); // ends what is known of them
  press('Pay £25.10');
  lose();
  expect([asked(), screen.queryByText('•••• 1234')]).toEqual([2, null]);
  lose();
  expect(asked()).toBe(2);
  screen.getByText('•••• 1234');
});

// The pattern matches any number and both brands are supported, so all cards are valid until an
// order that takes VISA alone is being paid. That limit must not outlive the payment screen, or
// cards would stay grey elsewhere.
test('a card that the order doesn’t take is grey also when the payment begins in a list', async () => {
  app.dispatch({
    type: cards.FETCH_CARDS_CONFIGURATION_SUCCESS,
    data: ['VISA', 'AMEX'].map((name) => ({ name, regex: '^', supported: true })),
  });
  const data = { ...order, supportedCardTypes: ['VISA'] };
  app.dispatch({ type: orders.GET_ORDER_SUCCESS, data });
  const areTaken = () => getCards(app.getState()).every(({ isValid }) => isValid);
  expect(areTaken()).toBe(true);
  press('Pay £25.10');
  screen.getByText('Cannot use American Express with this order');
  act(() => void NavigationService.goBack());
  // Polled, since the limit is lifted some time after going back and not within the same call.
  await expect.poll(areTaken).toBe(true);
});

// The route was opened with 25.10 for i1. The newer reading says 15.10, and withOwed puts that in
// place of the old amount, for the screen and the request alike.
test('what an instalment owes by now is shown and paid', () => {
  press('Pay £25.10');
  const [first, ...others] = instalments.map((each) => ({ ...each, orderId: '7' }));
  const paymentSchedules = [{ ...first, summary: { owed: money(15.1) } }, ...others];
  app.dispatch({
    type: orders.ORDER_PAYMENT_SCHEDULES_SUCCESS,
    data: { orders: [order], paymentSchedules },
  });
  screen.getByText('£15.10');
  press('Make payment');
  expect(requests()).toMatchObject([
    { paymentSchedule: { ...money(15.1), paymentScheduleIds: ['i1'] } },
  ]);
});

// The modal is left open while another screen is opened. The flag in the store has to fall by
// itself, or the next payment would begin with an old failure.
test('a failure that was left open does not greet the next payment', async () => {
  press('Pay £25.10');
  app.dispatch(orders.orderPaymentFlowFailure('7', undefined, false));
  screen.getByText('Whoops!');
  act(() => void goTo('orderInstallmentPayment'));
  await expect.poll(() => app.getState().order.showFailureModal).toBe(false);
});

// The first params have no order, so their order id is the empty string; the second take theirs,
// 7, from the instalment. The type and the way back of the first must not be merged into the
// second.
test('a payment screen that is still open keeps nothing of the payment before', () => {
  const show = (params: PaymentParams) =>
    act(() => void NavigationService.dispatch(orders.navigateToOrderPaymentV1(params)));
  show({ title: '', paymentType: 'PARTIAL', paymentSchedule: money(3), backRoute: 'orders' });
  // The cast is needed because the fixture has fewer fields than a full record.
  const paymentSchedule = { ...instalments[0], orderId: '7' } as unknown as PaymentScheduleRecord;
  show({ title: '', paymentSchedule });
  press('Make payment');
  expect(requests()).toMatchObject([
    { order: '7', paymentType: undefined, backRoute: undefined, cardParams: { token: 'visa' } },
  ]);
});

test('a card that is typed stays while the saved ones are read anew', () => {
  press('Pay £25.10');
  press('New payment method');
  // A function, so that the field is looked up again after the dispatch. A kept element would
  // still hold its text even if the form had been mounted anew and shown an empty field.
  const name = () => screen.getByLabelText<HTMLInputElement>('cardHolderName');
  fireEvent.change(name(), { target: { value: 'Ada' } });
  app.dispatch(cards.listCards());
  expect(name().value).toBe('Ada');
});

test('a card that is typed without a connection stays when that and the saved ones come back', () => {
  const connect = (to: keyof typeof connections) =>
    app.dispatch({ ...connectionStatusChange(connections[to]) });
  // Taken before the list is emptied, so that the same cards can come back at the end.
  const data = Object.values(app.getState().cards.items);
  app.dispatch({ type: cards.LIST_CARDS_SUCCESS, data: [] });
  app.dispatch({ type: cards.DELETE_CARD_SUCCESS }); // ends what is known of them
  connect('offline');
  press('Pay £25.10');
  app.dispatch({ type: cards.LIST_CARDS_FAILURE, error: { json: {} } });
  const number = () => screen.getByLabelText<HTMLInputElement>('cardNumber');
  fireEvent.change(number(), { target: { value: '4111' } });
  connect('wifi');
  expect(number().value).toBe('4111');
  app.dispatch({ type: cards.LIST_CARDS_SUCCESS, data });
  // Shows that the saved cards are on the screen again, so the next line checks the form beside
  // them.
  screen.getByText('Payment methods');
  expect(number().value).toBe('4111');
});

test('the code of an American Express card has four digits', () => {
  // Replaces the configuration with one that supports AMEX, as under the usual one this card would
  // be grey and couldn't be chosen.
  app.dispatch({
    type: cards.FETCH_CARDS_CONFIGURATION_SUCCESS,
    data: [{ name: 'AMEX', regex: '^3[47]', supported: true }],
  });
  app.dispatch({
    type: cards.LIST_CARDS_SUCCESS,
    data: [
      {
        token: 'amex',
        brand: 'AMEX',
        truncatedNumber: '3456',
        expiry: '2031-01-31',
        cvvRequired: true,
      },
    ],
  });
  press('Pay £25.10');
  press('•••• 3456');
  expect(screen.getByTestId<HTMLInputElement>('paymentCvvCodeInput').maxLength).toBe(4);
});
