/*
 * Runs the order screen inside a drawn app and checks what a consumer sees, where presses lead and
 * which actions and events follow. Most tests open the route first and then dispatch the answer
 * with the order and its instalments, because the screen asks on opening and the store takes an
 * answer for the order asked for. The failure tests send the parts of that answer separately.
 * Assertions read the page's text, the current route, the store's recorded actions and the
 * reported events.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { drawApp } from '../../../tests/drawApp';
import { goTo } from '../../../tests/goTo';
import {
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
import { now } from '../../platform/clock';
import { phonePart } from '../../platform/phonePart';
import { setRegionData } from '../../profile/store/consumerActions';
import { setLoyaltyUserAsHeldOut } from '../../rewards/store/actions';
import { QUEUE_TOAST } from '../../ui/toast/store/actions';
import { OrderAmountPendingBottomSheet } from '../notices/OrderAmountPendingBottomSheet';
import * as orders from '../store/actions';
import { OrderMain } from './OrderMain';

/**
 * The log of events outlives a single test, so it is emptied before each one; otherwise the counts
 * and whole-list comparisons below would include earlier events.
 */
const { events } = phonePart('reports');
/**
 * One page of the pager is as wide as the device, so page 1 rests at a `scrollLeft` of exactly one
 * `width`.
 */
const { width } = phonePart('device').device();
let app: ReturnType<typeof drawApp>;

beforeEach(() => {
  events.set([]);
  // Two screens are enough here: tests that lead to other routes check the route's name and
  // params, not what is drawn there.
  app = drawApp({
    orderMain: OrderMain,
    orderAmountPendingBottomSheet: OrderAmountPendingBottomSheet,
  });
});

const open = (params: RouteParams) => act(() => goTo('orderMain', params));
/**
 * Opens the order and then lets its answer arrive, in that order, since an answer that no open
 * screen waits for doesn't make the order current. Unless told otherwise, the first instalment is
 * paid.
 */
function show(order = sentOrder(), params: RouteParams = {}, instalments = firstPaid) {
  open({ orderId: order.id, ...params });
  app.dispatch(schedulesArrived(order, instalments));
}

const press = (text: string) => fireEvent.click(screen.getByText(text));
/**
 * `getByText` throws when a text is missing and also when it is found twice, so each text given
 * here must stand on the screen exactly once.
 */
const sees = (...texts: string[]) => {
  for (const text of texts) screen.getByText(text);
};
const rowOf = (text: string) => screen.getByText(text).closest('button');
/**
 * A query rather than a get: it gives null when the button is missing, which several tests expect.
 */
const payButton = () => screen.queryByText('Make a payment');
const logged = () => events.get().map(({ name }) => name);

/** A finger moves the pager, which then comes to rest; the browser's own snapping is not here. */
async function swipeTo(page: number) {
  const pager = screen.getByTestId('orderPages');
  // Counted before the gesture, because a page that comes to rest reports one event. Waiting for
  // exactly one more tells that the swipe has been handled, so a swipe that reports nothing fails
  // here.
  const before = logged().length;
  fireEvent.pointerDown(pager);
  pager.scrollLeft = page * width;
  fireEvent.scroll(pager);
  fireEvent(window, new MouseEvent('touchend'));
  await waitFor(() => expect(logged()).toHaveLength(before + 1));
}

test('an order is asked for once, and the screen stays unless there is none, and says so', () => {
  const failure = { type: orders.GET_ORDER_FAILURE, error: { error: 404 }, orderId: '7' };
  // A failure from before the screen was opened must not count against it: the spinner still shows
  // and both requests still go out.
  app.dispatch(failure);
  open({ orderId: '7' });
  screen.getByLabelText('loading');
  // The first recorded action is the failure dispatched above, so it is skipped.
  expect(app.actions.slice(1)).toEqual([
    orders.getOrderPaymentSchedules('7'),
    orders.getOrder('7'),
  ]);
  app.dispatch({ type: orders.ORDER_PAYMENT_SCHEDULES_FAILURE, orderId: '7', error: {} });
  // A lost connection doesn't prove that the order is missing, so the screen stays and offers
  // another try. The 404 with `not_found` below does, and leads back to the orders tab with a
  // toast.
  app.dispatch({ ...failure, error: new Error('Network request failed') });
  expect(app.route().routeName).toBe('orderMain');
  sees('Try again');
  app.dispatch({ ...failure, error: { error: 404, json: { errorCode: 'not_found' } } });
  expect(app.route().routeName).toBe('ordersManagement');
  const message = "We couldn't find information on that order";
  expect(app.actions.at(-1)).toMatchObject({ type: QUEUE_TOAST, message });
  expect(app.types().filter((type) => type === orders.GET_ORDER_REQUEST)).toHaveLength(1);
});

test('an order shows what is paid and owed, and what was bought', () => {
  const summary = {
    orderAmountAfterPromoDiscount: money('90.00'),
    totalPromoDiscountAmount: money('10.00'),
    donation: { amount: money('0.00') },
  };
  // The title handed over says ORDER, yet ONLINE is expected: the loaded order replaces the title
  // it was opened with.
  show(sentOrder({ summary }), { title: 'ORDER # 7' });
  sees('ONLINE # 7', 'Finch & Sons', '27 February 2026', 'Purchase amount', '$75.00', 'Remaining');
  sees('•••• 1234', '03/2027');
  expect(rowOf('First payment')?.textContent).toBe('First payment01 March 2026$25.00Paid');
  sees('Final payment', '12 April 2026');
  sees('Subtotal - 4 items', 'Tolvenar promo', '-$10.00', '$90.00');
  // The donation in the summary is 0.00, and a zero amount gets no line.
  expect(screen.queryByText('Donation amount')).toBeNull();
});

// The share is what was paid out of the amount after refunds: 62.50 of 100.00 gives 62.5%, and
// 30.00 of 60.00 gives 50%. In the last row all amounts are zero, so there is no share to work
// out, and the bar is expected to be full.
test.each([
  ['two and a half instalments', '37.50', '62.50', '100.00', '62.5%'],
  ['half of what a refund left', '30.00', '30.00', '60.00', '50%'],
  ['all of an order that was refunded', '0.00', '0.00', '0.00', '100%'],
])('the bar is filled up to %s', (_, owed, paid, afterRefund, width) => {
  const orderAmountAfterRefund = money(afterRefund);
  show(sentOrder({ summary: { owed: money(owed), paid: money(paid), orderAmountAfterRefund } }));
  // The fill has no text or label to find it by, so it is found by its minimum width of 30.
  // Changing that number in the bar breaks this lookup.
  const fill = document.querySelector<HTMLElement>('[style*="min-width: 30px"]');
  expect(fill?.style.width).toBe(width);
});

test('a press opens what happened to an instalment', () => {
  const refund = event('MERCHANT_REFUND', '5.00', { created: '2026-03-04T10:00:00.000Z' });
  // The refund stands before the payment in `events`, but the lines are expected the other way
  // round, as the document position further down checks.
  const refunded = { owed: '0.00', paid: '25.00', refunded: '5.00', events: [refund, payment] };
  show(sentOrder(), {}, [refunded]);
  expect(screen.queryByText(/Payment +••1234/)).toBeNull();
  // Pressing another instalment must leave the first one closed.
  press('Second payment');
  const row = screen.getByRole('button', { name: /^First payment.*Partial refund$/ });
  expect(row.getAttribute('aria-expanded')).toBe('false');
  fireEvent.click(row);
  expect(row.getAttribute('aria-expanded')).toBe('true');
  sees('04 March 2026', 'Refund', '-$5.00');
  const lines = [screen.getByText(/Payment +••1234/), screen.getByText('Refund')];
  expect(lines[0]?.compareDocumentPosition(lines[1] as Node)).toBe(
    Node.DOCUMENT_POSITION_FOLLOWING,
  );
  fireEvent.click(row);
  expect(screen.queryByText('-$5.00')).toBeNull();
});

const paidOff = { owed: money('0.00') };
test.each([
  ['is owed', {}, {}, firstPaid, true],
  ['owes nothing', { summary: paidOff }, {}, firstPaid, false],
  ['is said to be paid', {}, { orderPaid: true }, firstPaid, false],
  ['has not shipped', { paymentUpFront: true }, {}, unshipped, false],
])('an order that %s', (_, order, params, instalments, canBePaid) => {
  // An order can count as paid through its own summary, with 0.00 owed, or through the `orderPaid`
  // param while the summary still owes something. The table covers both.
  show(sentOrder(order), params, instalments);
  expect(Boolean(payButton())).toBe(canBePaid);
  // Compared by identity, which works because the table passes the very `unshipped` that was
  // imported.
  const isDeferred = instalments === unshipped;
  if (isDeferred) sees('When 1st item ships', '6 weeks later');

  press('•••• 1234');
  // Having no payment button has two causes. A paid order keeps its card, so the press stays on
  // the screen and no cards are listed; an order that hasn't shipped can still change it.
  const isPaid = !canBePaid && !isDeferred;
  expect(app.route()).toMatchObject(
    isPaid
      ? { routeName: 'orderMain' }
      : {
          routeName: 'orderChangePreferredCardNew',
          params: { title: 'ONLINE # 7', orderNumber: '7' },
        },
  );
  expect(app.types().includes(listCards().type)).toBe(!isPaid);
});

test.each([
  ['orderInstallmentPayment', { 'payments-redesign-v1': {} }],
  ['customPaymentBottomSheet', {}],
])('a payment begins on %s', (routeName, flags) => {
  app.turnOn(flags);
  show(sentOrder());
  press('Make a payment');
  const { params = {} } = app.route();
  expect(app.route().routeName).toBe(routeName);
  // The two screens take the unpaid instalments under different param names. With the first one
  // paid, three remain either way.
  expect((params.paymentSchedule ?? params.unpaidPaymentSchedules).length).toBe(3);
  expect(events.get().at(-1)).toMatchObject({
    name: 'Order - Custom Payment',
    properties: { paymentsRedesignEnabled: true },
  });
});

test('the second page has no payment button, and ends the hint that it is there', async () => {
  show(sentOrder());
  app.dispatch({ type: orders.SHOW_SLIDER_WIGGLE });
  await swipeTo(1);
  expect(payButton()).toBeNull();
  await swipeTo(0);
  expect(payButton()).not.toBeNull();
  expect(logged()).toEqual(['Order - Order Details - V2', 'Order - Order Details - V2']);
  // Two swipes, but one hide: once the hint has ended, coming back to the first page doesn't end
  // it again.
  expect(app.types().filter((type) => type === orders.HIDE_SLIDER_WIGGLE)).toHaveLength(1);
});

test('what was said of one order doesn’t hold for the next on the same screen', async () => {
  show(sentOrder({ summary: paidOff }), { title: 'ONLINE # 7', orderPaid: true });
  expect([payButton(), screen.queryByLabelText('Order options')]).toEqual([null, null]);
  // Leaves the pager on its second page, which has no payment button. Seeing the button for order
  // 8 below therefore also shows that the pager went back to the first page.
  await swipeTo(1);

  open({ orderId: '8', title: 'ORDER # 8' });
  // `orderPaid` was true for order 7 and isn't passed for order 8, so it must be reset at once,
  // before the new order has loaded.
  expect(app.route().params).toMatchObject({ title: 'ORDER # 8', orderPaid: false });
  app.dispatch(schedulesArrived(sentOrder({ id: '8' })));
  expect(app.route().params).toMatchObject({ title: 'ONLINE # 8', orderPaid: false });
  sees('Make a payment');
  screen.getByLabelText('Order options');

  open({ orderId: '7', title: 'ONLINE # 7' });
  app.dispatch(schedulesArrived(sentOrder({ summary: paidOff })));
  // Nobody passed `orderPaid` this time: it follows from the loaded summary, which owes 0.00.
  expect(app.route().params).toMatchObject({ title: 'ONLINE # 7', orderPaid: true });
});

test('a purchase with a single-use card tells that its amount may change', () => {
  // With a delay of 2 hours, a purchase made 1 hour ago is still pending, while one made 3 hours
  // ago shows its purchase amount.
  app.turnOn({ 'ghost-card': { finalizedOrderDelayHours: 2 } });
  const hoursAgo = (hours: number) => new Date(now() - hours * 3_600_000).toISOString();
  const bought = (hours: number) =>
    sentOrder({ orderDate: hoursAgo(hours), source: 'SINGLE_USE_CARD' });
  show(bought(1));
  sees('Pending final amount');
  fireEvent.click(screen.getByLabelText('Information button'));
  sees('Order Amount Pending');
  expect(screen.getAllByText('Finch & Sons')).toHaveLength(2);
  act(() => NavigationService.goBack());
  app.dispatch(schedulesArrived(bought(3)));
  sees('Purchase amount');
});

// Each row gives the fields changed on the order, the texts that must show and those that must
// not. The message `unavailable` counts as no message, so the tag stays away with it.
test.each<[Record<string, unknown>, string[], string[]]>([
  [
    { exchangeRate: '1.28', merchantOrderAmount: money('50.00', 'USD') },
    ['[$50 USD @ 1.28]'],
    ['Vimro', 'Pre Order'],
  ],
  [{ preorder: true }, ['Pre Order'], []],
  [{ vimroOrderTabMessage: 'Earn 20 points.' }, ['Vimro', 'Earn 20 points.'], []],
  [{ vimroOrderTabMessage: 'unavailable' }, [], ['Vimro', 'unavailable']],
  [{ orderPayment: undefined }, ['No payment details'], []],
  [{ orderPayment: { method: 'ACH_BANK_ACCOUNT', truncatedNumber: '6789' } }, ['•••• 6789'], []],
  [
    { orderPayment: { method: 'APPLE_PAY', brand: 'VISA', truncatedNumber: '4821' } },
    ['Apple Pay', 'Visa', '4821'],
    [],
  ],
])('%j', (more, shown, hidden) => {
  app.turnOn({ 'loyalty-program-v2': {}, 'loyalty-order-detail-message': {} });
  app.dispatch(setLoyaltyUserAsHeldOut(false));
  show(sentOrder(more));
  sees(...shown);
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test.each(['CREDIT_CARD', 'ACH_BANK_ACCOUNT'])(
  'beside the number of a %s stand its mark and the arrow',
  (method) => {
    show(sentOrder({ orderPayment: { method, truncatedNumber: '6789' } }));
    expect(rowOf('•••• 6789')?.querySelectorAll('svg')).toHaveLength(2);
  },
);

test.each([
  ['US', 'tolvenarCardReturnOrderModal', { 'order-redesign-v1': {} }, ' - V2'],
  ['GB', 'returnInStore', {}, ''],
] as const)('in %s a return in a shop begins on %s', (countryCode, routeName, flags, design) => {
  app.dispatch(setRegionData(countryCode === 'US' ? 'NORTH_AMERICA' : 'EUROPE', countryCode));
  app.turnOn(flags);
  show(sentOrder({ canReturnInStore: true }));
  press('Return In-Store');
  expect(app.route().routeName).toBe(routeName);
  expect(logged()).toEqual([`Order - Returning in-store${design}`]);
});

test('the store can be reached', async () => {
  show(sentOrder());
  press('025550142');
  press('hello@finch.example');
  press('Copy email to clipboard');
  await waitFor(() => expect(phonePart('clipboard').copied.get()).toBe('hello@finch.example'));
  press('hello@finch.example');
  press('Send email to merchant');
  // The list holds every link opened, in order. Copying the address adds none, so just the call
  // and the mail are expected.
  await waitFor(() =>
    expect(phonePart('links').opened.get()).toEqual([
      'tel://025550142',
      'mailto:hello@finch.example',
    ]),
  );
});

test('instalments that can’t be had end the spinner with the failure, and can be asked for again', () => {
  app.dispatch({ type: orders.GET_ORDER_SUCCESS, data: sentOrder() });
  open({ orderId: sentOrder().id });
  expect(screen.queryAllByLabelText('loading')).not.toHaveLength(0);
  const error = { error: 500, json: {} };
  const orderId = sentOrder().id;
  app.dispatch({ type: orders.ORDER_PAYMENT_SCHEDULES_FAILURE, orderId, error });
  expect(screen.queryAllByLabelText('loading')).toHaveLength(0);
  // If the store holds no failure text, the fallback is looked for instead; it isn't on the
  // screen, so the test fails rather than passing on nothing.
  sees(app.getState().order.orderErrorMessage ?? 'no failure text');

  press('Try again');
  app.dispatch(schedulesArrived(sentOrder(), firstPaid));
  expect(payButton()).not.toBeNull();
});

test('an order that is opened while another one still loads waits for its own answer', () => {
  for (const id of ['7', '8']) {
    app.dispatch({ type: orders.GET_ORDER_SUCCESS, data: sentOrder({ id }) });
    open({ orderId: id });
  }
  // This answer belongs to order 7, while order 8 is on the screen. It must not be taken for a
  // failed answer to order 8; the empty one below, which carries id 8, is.
  app.dispatch(schedulesArrived(sentOrder(), firstPaid));
  expect(screen.queryByText('Try again')).toBeNull();
  app.dispatch({ type: orders.ORDER_PAYMENT_SCHEDULES_SUCCESS, orderId: '8', data: {} });
  sees('Try again');
});

test('an order with a malformed history, expiry and merchant still shows', () => {
  const order = {
    ...sentOrder(),
    merchantInfo: { name: {} },
    orderPayment: { brand: 'VISA', truncatedNumber: '1234', expiry: 202703 },
  };
  const arrived = schedulesArrived(order as never, firstPaid);
  // Put in after the answer is built, so that the null history reaches the store as it is. The
  // payment button then shows that the screen was drawn in spite of it.
  const paymentSchedules = arrived.data.paymentSchedules.map((each) => ({
    ...each,
    histories: [null],
  }));
  open({ orderId: order.id });
  app.dispatch({ ...arrived, data: { ...arrived.data, paymentSchedules } });
  expect(payButton()).not.toBeNull();
});

test('the order is the current one only while its screen is open', async () => {
  show();
  expect(app.getState().order.currentOrderId).toBe(sentOrder().id);
  act(() => void NavigationService.goBack());
  await waitFor(() => expect(app.getState().order.currentOrderId).toBeNull());

  // Here the screen closes before its answer comes. The late answer must not make the order
  // current again, as no screen would be left to clear it.
  open({ orderId: sentOrder().id });
  act(() => void NavigationService.goBack());
  await waitFor(() => expect(app.getState().order.requestedOrderId).toBeNull());
  app.dispatch(schedulesArrived(sentOrder()));
  expect(app.getState().order.currentOrderId).toBeNull();
});
