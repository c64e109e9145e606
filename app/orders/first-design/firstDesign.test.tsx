/*
 * Runs the order screens inside a drawn app and checks them by their text, the current route and
 * the dispatched actions. Most tests go to a route with `goTo`, dispatch what the service would
 * have answered, and then read the page; a few draw a single component without the app. `show`
 * does this for an order with its instalments and `openDetails` for the details page. The app is
 * drawn anew before each test, so store and route changes made in one test are not meant to serve
 * the next.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { beforeEach, expect, test } from 'vitest';
import { drawApp } from '../../../tests/drawApp';
import { goTo } from '../../../tests/goTo';
import {
  allPaid,
  event,
  firstPaid,
  money,
  payment,
  schedulesArrived,
  sentOrder,
  unshipped,
} from '../../../tests/sentOrder';
import { NavigationService } from '../../base/navigation/NavigationService';
import type { RouteParams } from '../../base/navigation/records';
import { listCards } from '../../payment-methods/store/actions';
import { phonePart } from '../../platform/phonePart';
import { setRegionData } from '../../profile/store/consumerActions';
import { palette } from '../../ui/theme/theme';
import { screens } from '../screens';
import * as orders from '../store/actions';
import type { OrderRecord, PaymentScheduleRecord } from '../store/records';
import { OrderRowHeader } from './OrderRowHeader';
import { PaymentProgressRing } from './PaymentProgressRing';

let app: ReturnType<typeof drawApp>;

// The recorded reports are emptied first, so that a test that reads the last one finds a report of
// its own.
beforeEach(() => {
  phonePart('reports').events.set([]);
  app = drawApp(screens);
});

/**
 * The screen is opened before the instalments arrive, as it would be with a real answer. A second
 * call in the same test goes on with the same app and store.
 */
function show(order = sentOrder(), instalments = firstPaid, params: RouteParams = {}) {
  act(() => goTo('order', { orderId: order.id, ...params }));
  app.dispatch(schedulesArrived(order, instalments));
}

const press = (text: string) => fireEvent.click(screen.getByText(text));
/**
 * There is no `expect` here because `getByText` throws when a text is missing, or when it is there
 * more than once.
 */
const sees = (...texts: string[]) => {
  for (const text of texts) screen.getByText(text);
};
/**
 * Gives false where `getByText` would throw, which makes it the one to use for texts that must be
 * absent.
 */
const isThere = (text: string) => screen.queryByText(text) !== null;
/**
 * Climbs two levels from the name and joins all text found there without spaces, hence
 * expectations such as "First payment01 MARCH 2026$25.00Paid". Another level of nesting in the
 * rows would change the result.
 */
const cardOf = (instalment: string) =>
  screen.getByText(instalment).parentElement?.parentElement?.textContent;

// Covers no progress, the first and a middle instalment, and 5, which lies above the last one and
// stands for a ring that is fully paid.
test.each([
  [0, ['midGray', 'midGray', 'midGray', 'midGray']],
  [1, ['secondary', 'midGray', 'midGray', 'midGray']],
  [3, ['primary', 'primary', 'secondary', 'midGray']],
  [5, ['primary', 'primary', 'primary', 'primary']],
] as const)('the ring at instalment %i: %s', (progress, colours) => {
  const { container } = render(
    <PaymentProgressRing hideBackgroundRing progress={progress} height={100} width={100} />,
  );
  // The arcs are drawn in the order of the instalments, so their colours can be compared by
  // position.
  const arcs = [...container.querySelectorAll('path')];
  expect(arcs.map((arc) => arc.getAttribute('stroke'))).toEqual(
    colours.map((colour) => palette[colour]),
  );
  expect(container.querySelector('circle')).toBeNull();
});

const listed = { id: '10', channel: 'ONLINE', orderDate: dayjs('2026-07-05') };
const owing = (amount: number) => ({ orderSummary: { owed: { amount } } });
// Only a known debt of 0 turns the frame primary; an order without a summary is treated as still
// owing. The last case also shows that an empty `merchantInfo` leaves the name out, while a
// missing one gives the general name.
test.each<[Partial<OrderRecord>, string, keyof typeof palette]>([
  [owing(5), 'SUN05JULTolvenar RetailerONLINE # 10', 'secondary'],
  [{}, 'SUN05JULTolvenar RetailerONLINE # 10', 'secondary'],
  [{ ...owing(0), merchantInfo: {} }, 'SUN05JULONLINE # 10', 'primary'],
])('an order with %j reads %s in a %s frame', (more, text, colour) => {
  const { container } = render(<OrderRowHeader order={{ ...listed, ...more }} />);
  expect(container.textContent).toBe(text);
  const frame = container.querySelector<HTMLElement>('[style*="border-top-color"]');
  // The document may rewrite a colour when it is set, for instance from hex to rgb. Setting the
  // expected colour on a spare element puts both sides in the same notation.
  const expected = document.createElement('i');
  expected.style.color = palette[colour];
  expect(frame?.style.borderTopColor).toBe(expected.style.color);
});

// A missing due date leaves the date out altogether, and instalment 5, which has no name of its
// own, reads "Payment".
test.each([
  [4, dayjs('2026-08-30'), 'SUN30AUGFinal paymentTolvenar Retailer'],
  [4, null, 'Final paymentTolvenar Retailer'],
  [5, null, 'PaymentTolvenar Retailer'],
])('a row about instalment %i due on %s', (installmentOrder, dueDate, text) => {
  // The cast is needed because only the two fields under test are filled in.
  const schedule = { installmentOrder, dueDate } as PaymentScheduleRecord;
  const { container } = render(<OrderRowHeader order={listed} activePaymentSchedule={schedule} />);
  expect(container.textContent).toBe(`${text}ONLINE # 10`);
});

test('an order is asked for, and the screen is left when there is none', () => {
  act(() => goTo('order', { orderId: '10' }));
  expect(screen.getAllByLabelText('loading')).not.toHaveLength(0);
  expect(app.types()).toContain(orders.ORDER_PAYMENT_SCHEDULES_REQUEST);
  app.dispatch({ type: orders.GET_ORDER_FAILURE, error: { error: 404 }, orderId: '10' });
  expect(app.route().routeName).toBe('ordersManagement');
  // Exactly one request shows that the failure sends the consumer away without asking again.
  expect(app.types().filter((type) => type === orders.GET_ORDER_REQUEST)).toHaveLength(1);
});

test('instalments that can’t be had end the spinner with the failure', () => {
  app.dispatch({ type: orders.GET_ORDER_SUCCESS, data: sentOrder() });
  act(() => goTo('order', { orderId: sentOrder().id }));
  // The element itself is kept, so that the test can later ask whether this very spinner has left
  // the page.
  const spinner = screen.getAllByLabelText('loading').at(-1); // the list below has its own
  const error = { error: 500, json: {} };
  const orderId = sentOrder().id;
  app.dispatch({ type: orders.ORDER_PAYMENT_SCHEDULES_FAILURE, orderId, error });
  expect(spinner?.isConnected).toBe(false);
  // Should the store hold no message, the substitute text is looked for instead; it isn't on the
  // page, so the test fails.
  sees(app.getState().order.orderErrorMessage ?? 'no failure text', 'Try again');
});

test.each(['order', 'orderMain'])('a link to "%s" that names no order asks for none', (name) => {
  act(() => goTo(name));
  expect(app.route().routeName).toBe(name);
  expect(app.types()).not.toContain(orders.ORDER_PAYMENT_SCHEDULES_REQUEST);
});

test('an order shows what is left to pay, its card and its instalments', () => {
  show(sentOrder({ exchangeRate: 1.45, merchantOrderAmount: money('100.00', 'USD') }));
  sees('27 February 2026', 'Finch & Sons', '$100.00', '($100 USD @ 1.45)', '$75.00 Remaining');
  expect(cardOf('First payment')).toBe('First payment01 MARCH 2026$25.00Paid');
  expect(cardOf('Second payment')).toBe('Second paymentDUE 15 MARCH 2026');
  expect(cardOf('Final payment')).toBe('Final paymentDUE 12 APRIL 2026$25.00');
  // The flag for custom payments is off here; the tests that need the button turn it on first.
  expect(isThere('Make a payment')).toBe(false);

  // Changing the card both asks for the list of cards and opens the screen to choose from.
  press('Change card');
  expect(app.types()).toContain(listCards().type);
  const params = { title: 'ORDER #: 7', orderNumber: '7' };
  expect(app.route()).toMatchObject({ routeName: 'orderChangePreferredCard', params });
});

test('of two instalments that are due on one day only the first can be paid now', () => {
  // One of the added instalments gets 15 March, the date on which the second is due already.
  show(sentOrder(), [...firstPaid, {}, { dueDate: '2026-03-15' }]);
  // `getByRole` throws when two buttons match, so this line also proves that only one instalment
  // offers payment.
  fireEvent.click(screen.getByRole('button', { name: 'pay now' }));
  const { routeName, params } = app.route();
  expect(routeName).toBe('orderPayment');
  expect(params).toMatchObject({ title: 'ONLINE # 7', paymentSchedule: { installmentOrder: 2 } });
});

// Nothing is owed in any of these cases. A refund equal to the payment, or one with no payment
// left, reads "Refunded"; a smaller one, 10.00 of 25.00, is partial; and two zeros mean
// "Cancelled".
test.each([
  ['25.00', '0.00', 'Paid'],
  ['25.00', '10.00', 'Partial refund'],
  ['25.00', '25.00', 'Refunded'],
  ['0.00', '25.00', 'Refunded'],
  ['0.00', '0.00', 'Cancelled'],
])('%s paid and %s refunded reads "%s"', (paid, refunded, word) => {
  show(sentOrder(), [{ owed: '0.00', paid, refunded }]);
  // The end anchor makes sure that the amount and the word close the card, with nothing after
  // them.
  expect(cardOf('First payment')).toMatch(new RegExp(`\\$${paid}${word}$`));
});

test('a press shows what happened to an instalment', () => {
  // One payment, one charge and one refund: the first and the last must show a minus, the fee must
  // not.
  const happened = [payment, event('LATE_FEE_CHARGED', '10.00'), event('MERCHANT_REFUND', '5.00')];
  show(sentOrder(), [{ owed: '0.00', paid: '25.00', events: happened }]);
  // A function, so that the attribute is read afresh after the press. The row is found even while
  // closed, because the history is always drawn and merely hidden.
  const history = () => screen.getByText('-$25.00').closest('[aria-hidden]');
  const first = screen.getByRole('button', { name: /First payment/, expanded: false });
  expect(history()?.getAttribute('aria-hidden')).toBe('true');
  fireEvent.click(first);
  expect(first.getAttribute('aria-expanded')).toBe('true');
  // Compared with "true" instead of "false", since an open history may also carry no such
  // attribute at all.
  expect(history()?.getAttribute('aria-hidden')).not.toBe('true');
  sees('Payment ************1234', 'Late fee charged', '$10.00', 'Refund', '-$5.00');
  // The third instalment was given no events here, and it isn't offered as a button.
  expect(screen.queryByRole('button', { name: /Third payment/ })).toBeNull();
});

test.each([
  [true, 'When 1st item ships'],
  [false, '2 weeks after item ships'],
])('before it ships, an order with payment up front %s', (paymentUpFront, text) => {
  app.turnOn({ 'custom-payment-enable': {} });
  // Each instalment gets an event, so that the row has a history to show and only the missing due
  // date can keep it closed.
  show(
    sentOrder({ paymentUpFront }),
    unshipped.map((each) => ({ ...each, events: [event('MERCHANT_REFUND', '5.00')] })),
  );
  sees(text);
  expect(isThere('Make a payment')).toBe(false);
  // Asking for a `transform` picks the arcs of the ring and passes over paths without one.
  const arcs = [...document.querySelectorAll('path[transform]')];
  expect(arcs.map((arc) => arc.getAttribute('stroke'))).toEqual(Array(4).fill(palette.midGray));
  const first = screen.getByRole('button', { name: /First payment/ });
  fireEvent.click(first);
  // `toggle` returns before it changes anything while there is no due date, so the press has no
  // effect.
  expect(first.getAttribute('aria-expanded')).toBe('false');
});

// "Down payment" needs both the in-store card and the US; with either one missing the usual name
// stays.
test.each([
  ['IN_STORE_CARD', 'US', 'Down payment'],
  ['IN_STORE_CARD', 'AU', 'First payment'],
  ['ONLINE', 'US', 'First payment'],
  ['ONLINE', 'AU', 'First payment + donation'],
] as const)('%s order in %s: "%s"', (channel, countryCode, name) => {
  app.dispatch(setRegionData(countryCode === 'US' ? 'NORTH_AMERICA' : 'OCEANIA', countryCode));
  // Both instalments receive the donation event, yet the second must still read exactly "Second
  // payment": only the first one's name mentions a donation.
  const events = name.includes('donation') ? [event('DONATION_COLLECTED', '2.00')] : [];
  show(sentOrder({ channel }), [{ owed: '0.00', events }, { events }]);
  sees(name, 'Second payment');
});

test('a purchase with the in-store card can be returned until it is paid off', () => {
  const inStore = { channel: 'IN_STORE_CARD' };
  // Without `isTolvenarCardEnabled` among the route's params the button is absent, even for an
  // order that was bought in a shop.
  show(sentOrder(inStore));
  expect(isThere('Return purchase in-store')).toBe(false);
  show(sentOrder(inStore), firstPaid, { isTolvenarCardEnabled: true });
  press('Return purchase in-store');
  const opened = { routeName: 'tolvenarCardReturnOrderModal', params: { orderId: '7' } };
  expect(app.route()).toMatchObject(opened);
  // Closes the return modal before the order is shown again as paid off.
  act(() => NavigationService.goBack());

  show(sentOrder({ ...inStore, summary: { owed: money('0.00') } }), allPaid);
  sees('$0.00 Remaining');
  expect([isThere('Return purchase in-store'), isThere('Change card')]).toEqual([false, false]);
});

test('a payment of the consumer’s own choice', () => {
  app.turnOn({ 'custom-payment-enable': {} });
  show();
  press('Make a payment');
  expect(app.route()).toMatchObject({
    routeName: 'customPaymentBottomSheet',
    params: { order: { id: '7' }, countryCode: 'AU' },
  });
  // Three of the four are left, as the first is paid.
  expect(app.route().params?.unpaidPaymentSchedules).toHaveLength(3);
  expect(phonePart('reports').events.get().at(-1)?.name).toBe('Order - Custom Payment');
});

test('the hint about payment dates is hidden by a press, and only shown while one is due', () => {
  const hint = 'Need more time to make your next payment?';
  app.dispatch({ type: orders.SHOW_PAYMENT_RESCEDULE_TOOLTIP });
  // The hint was asked for before this, but with everything paid it stays away. The request
  // remains in the store, so the next `show` brings the hint without a new dispatch.
  show(sentOrder(), allPaid);
  expect(isThere(hint)).toBe(false);
  show();
  press(hint);
  expect(isThere(hint)).toBe(false);
});

test('one stroke over the upper part shows one neighbour', () => {
  // The orders arrive out of sequence and 10 is opened last. The strokes below then expect 10, 11,
  // 100, which is neither the order of arrival nor that of the alphabet.
  for (const id of ['9', '100', '11', '10']) show(sentOrder({ id }));
  const name = () => screen.getByText('Finch & Sons');
  const at = (clientX: number, clientY = 0) => ({ clientX, clientY, buttons: 1 });
  // Each stroke starts at 200 and moves through the given places before it is released; the result
  // is the route's params afterwards.
  const stroke = (...places: number[]) => {
    fireEvent.mouseDown(name(), at(200));
    for (const x of places) fireEvent.mouseMove(name(), at(x));
    fireEvent.mouseUp(name());
    return app.route().params;
  };
  // 20 to the left and 25 to the right are both too short. The 45 between the two places don't
  // count, because the distance is taken from the start.
  expect(stroke(180, 225)).toEqual({ orderId: '10' });
  const eleventh = { orderId: '11', title: 'ONLINE # 11' };
  // Four moves in one stroke go on by a single order, to 11 and not to 100.
  expect(stroke(160, 120, 80, 40)).toEqual({ ...eleventh, direction: 'rightToLeft' });
  expect(stroke(150)?.orderId).toBe('100');
  // 100 is the last one, so a further stroke the same way stays there.
  expect(stroke(150)?.orderId).toBe('100');
  expect(stroke(250)).toEqual({ ...eleventh, direction: 'leftToRight' });

  // None of these may turn the page: the first moves 100 up but only 40 sideways, the second
  // begins outside the swiped part, and the third begins 10 from the left edge.
  for (const [element, from, to] of [
    [name(), at(200, 300), at(160, 200)], // it scrolls the page
    [document.body, at(200, 300), at(160, 200)],
    [name(), at(10), at(200)], // it leaves the screen
  ] as const) {
    fireEvent.mouseDown(element, from);
    fireEvent.mouseMove(name(), to);
    fireEvent.mouseUp(name());
    expect(app.route().params?.orderId).toBe('11');
  }
});

test('leaving the order clears it as the current one', async () => {
  show();
  expect(app.getState().order.currentOrderId).toBe('7');
  act(() => NavigationService.goBack());
  // Waits, because the clearing need not have happened by the time `goBack` returns.
  await waitFor(() => expect(app.getState().order.currentOrderId).toBeNull());
});

/**
 * The quantities 1 and 3 add up to the 4 items of the subtotal line; counting the entries would
 * give 2.
 */
const items = { 0: { name: 'Tweed cap', quantity: 1 }, 1: { name: 'Wool socks', quantity: 3 } };
const amount = (value: number) => ({ amount: value, currency: 'AUD' });
/**
 * The order travels in the route's params, so the details can be drawn without any answer from the
 * service.
 */
const openDetails = (more: Partial<OrderRecord>, params: RouteParams = {}) => {
  const order: OrderRecord = {
    ...listed,
    merchantInfo: { email: 'hello@finch.example', contactNumber: '025550142' },
    orderAmount: amount(100),
    orderItems: items,
    ...more,
  };
  act(() => goTo('orderDetail', { order, ...params }));
};
const after = (value: number) => ({
  owed: amount(75),
  orderAmountAfterPromoDiscount: amount(value),
});

// With 5 off, 100 becomes 95, and a donation of 2 makes it 102. A discount of 0 changes nothing,
// so the third case shows the plain order amount of $100.00 and ignores the 90 in its summary.
test.each([
  [{ ...after(95), totalPromoDiscountAmount: amount(5) }, '$95.00', ['Tolvenar promo', '-$5.00']],
  [{ ...after(102), donation: { amount: amount(2) } }, '$102.00', ['Donation amount', '$2.00']],
  [{ ...after(90), totalPromoDiscountAmount: amount(0) }, '$100.00', []],
])('the details of an order with %j', (orderSummary, price, lines) => {
  openDetails({ orderSummary });
  expect(screen.getByTestId('orderDetail_OrderAmount').textContent).toBe(price);
  sees('Wool socks', 'Choose card', ...lines);
  // The subtotal is worth showing only when another line changes the price.
  expect(isThere('Subtotal - 4 items')).toBe(lines.length > 0);
});

test('the details show the card that the order was changed to from there', () => {
  openDetails({ ...sentOrder(), orderPayment: { truncatedNumber: '1234' } } as never);
  sees('•••• 1234');
  const orderPayment = { truncatedNumber: '5678' };
  // The route still holds the order with the old card, so seeing 5678 proves that the order in the
  // store is preferred.
  app.dispatch(schedulesArrived({ ...sentOrder(), orderPayment } as never));
  sees('•••• 5678');
});

test('the details of a paid-off order', () => {
  openDetails(
    { shippingAddress: { line1: '12 Wattle Lane', suburb: 'Brunswick' } },
    { completionDate: dayjs('2021-07-01') },
  );
  sees('COMPLETE ORDER PAID : JULY 01 2021');
  expect(isThere('Choose card')).toBe(false);
  // The parts of the address stand on lines of their own, joined by a line break within one text.
  expect(screen.getByText(/Wattle/).textContent).toBe('12 Wattle Lane\nBrunswick');
});

test('the store can be reached', async () => {
  openDetails({});
  press('025550142');
  press('hello@finch.example');
  press('Copy email to clipboard');
  // Copying is asynchronous, so the clipboard is polled until the address is there.
  await waitFor(() => expect(phonePart('clipboard').copied.get()).toBe('hello@finch.example'));
  // The whole list is compared: the telephone link was opened, and copying the address opened
  // nothing.
  expect(phonePart('links').opened.get()).toEqual(['tel://025550142']);
});
