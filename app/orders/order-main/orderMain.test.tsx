import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { listCards } from '../../payment-methods/store/actions';
import { now } from '../../platform/clock';
import { phonePart } from '../../platform/phonePart';
import { setRegionData } from '../../profile/store/consumerActions';
import { setFlags } from '../../services/flags/store/actions';
import { getRoute } from '../../shell/navigation/activeRoute';
import { createNavigator } from '../../shell/navigation/core/createNavigator';
import { NavigationService } from '../../shell/navigation/NavigationService';
import type { NavigationRoute, RouteParams } from '../../shell/navigation/records';
import { rootStack } from '../../shell/navigation/routes/rootStack';
import { OrderAmountPendingBottomSheet } from '../notices/OrderAmountPendingBottomSheet';
import * as orders from '../store/actions';
import { OrderMain } from './OrderMain';

const screens = {
  orderMain: OrderMain,
  orderAmountPendingBottomSheet: OrderAmountPendingBottomSheet,
};
const { events } = phonePart('reports');
const { width } = phonePart('device').device();
let store: ReturnType<typeof startStore>;

beforeEach(() => {
  events.set([]);
  const { Navigation, navigator } = createNavigator(rootStack, screens);
  NavigationService.setTopLevelNavigator(navigator);
  store = startStore([]);
  render(
    <Provider store={store}>
      <Navigation />
    </Provider>,
  );
});

const money = (amount: string, currency = 'AUD') => ({ amount, currency });

/** As the service sends it: the first of four instalments of $25 is paid. */
const sentOrder = ({
  id = '7',
  owed = '75.00',
  paid = '25.00',
  price = '100.00',
  ...more
} = {}) => ({
  id,
  orderDate: '2026-02-27T10:00:00.000Z',
  channel: 'ONLINE',
  merchantInfo: { name: 'Finch & Sons', email: 'hello@finch.example', contactNumber: '025550142' },
  orderAmount: money('100.00'),
  orderSummary: {
    owed: money(owed),
    paid: money(paid),
    orderAmountAfterRefund: money(price),
    orderAmountAfterPromoDiscount: money('90.00'),
    totalPromoDiscountAmount: money('10.00'),
    donation: { amount: money('0.00') },
  },
  orderPayment: {
    method: 'CREDIT_CARD',
    brand: 'VISA',
    truncatedNumber: '1234',
    expiry: '2027-03',
  },
  orderItems: [
    { name: 'Tweed cap', quantity: 1 },
    { name: 'Wool socks', quantity: 3 },
  ],
  ...more,
});
const payment = {
  created: '2026-03-01T10:00:00.000Z',
  type: 'CARD_INSTALMENT_PAYMENT',
  amount: money('25.00'),
  description: 'VISA ************1234',
};
const refund = {
  created: '2026-03-04T10:00:00.000Z',
  type: 'MERCHANT_REFUND',
  amount: money('5.00'),
};
const dueDates = ['2026-03-01', '2026-03-15', '2026-03-29', '2026-04-12'];
const sentSchedules = (orderId: string, isDeferred: boolean) =>
  dueDates.map((dueDate, place) => ({
    id: `${orderId}-${place}`,
    orderId,
    installmentOrder: place + 1,
    dueDate: isDeferred ? null : dueDate,
    overdue: false,
    summary: {
      owed: money(place ? '25.00' : '0.00'),
      paid: money(place ? '0.00' : '25.00'),
      owedLateFee: money('0.00'),
      refundedInstallment: money(place ? '0.00' : '5.00'),
    },
    events: place ? [] : [refund, payment],
  }));

type Sent = ReturnType<typeof sentOrder>;

const open = (params: RouteParams) => act(() => NavigationService.navigate('orderMain', params));
const arrives = (order: Sent, isDeferred = false) =>
  act(
    () =>
      void store.dispatch({
        type: orders.ORDER_PAYMENT_SCHEDULES_SUCCESS,
        data: { orders: [order], paymentSchedules: sentSchedules(order.id, isDeferred) },
      }),
  );
function show(order: Sent, params: RouteParams = {}, isDeferred = false) {
  open({ orderId: order.id, ...params });
  arrives(order, isDeferred);
}
const turnOn = (flags: Record<string, object>) =>
  act(
    () =>
      void store.dispatch(
        setFlags(
          Object.fromEntries(
            Object.entries(flags).map(([key, more]) => [key, { enabled: true, ...more }]),
          ),
        ),
      ),
  );

const route = () => getRoute(NavigationService.state()) as NavigationRoute;
const press = (text: string) => fireEvent.click(screen.getByText(text));
const sees = (...texts: string[]) => {
  for (const text of texts) screen.getByText(text);
};
const rowOf = (text: string) => screen.getByText(text).closest('button');
const payButton = () => screen.queryByText('Make a payment');
const logged = () => events.get().map(({ name }) => name);

/** A finger moves the pager, which then comes to rest; the browser's own snapping is not here. */
async function swipeTo(page: number) {
  const pager = screen.getByTestId('orderPages');
  fireEvent.pointerDown(pager);
  pager.scrollLeft = page * width;
  fireEvent.scroll(pager);
  fireEvent(window, new MouseEvent('touchend'));
  await act(() => new Promise((later) => setTimeout(later, 250)));
}

test('an order is asked for once, and the screen stays until it can’t be loaded', () => {
  const failure = { type: orders.GET_ORDER_FAILURE, error: {}, orderId: '7' };
  store.dispatch(failure);
  open({ orderId: '7' });
  screen.getByLabelText('loading');
  expect(store.actions.slice(1)).toEqual([
    orders.getOrderPaymentSchedules('7'),
    orders.getOrder('7'),
  ]);
  act(() => void store.dispatch({ type: orders.ORDER_PAYMENT_SCHEDULES_FAILURE, error: {} }));
  expect(route().routeName).toBe('orderMain');
  act(() => void store.dispatch(failure));
  expect(route().routeName).toBe('ordersManagement');
  expect(store.types().filter((type) => type === orders.GET_ORDER_REQUEST)).toHaveLength(1);
});

test('an order shows what is paid and owed, and what was bought', () => {
  show(sentOrder(), { title: 'ORDER # 7' });
  sees('ONLINE # 7', 'Finch & Sons', '27 February 2026', 'Purchase amount', '$75.00', 'Remaining');
  sees('•••• 1234', '03/2027');
  expect(rowOf('First payment')?.textContent).toBe(
    'First payment01 March 2026$25.00Partial refund',
  );
  sees('Final payment', '12 April 2026');
  sees('Subtotal - 4 items', 'Tolvenar promo', '-$10.00', '$90.00');
  expect(screen.queryByText('Donation amount')).toBeNull();
});

test('a press opens what happened to an instalment', () => {
  show(sentOrder());
  expect(screen.queryByText(/Payment +••1234/)).toBeNull();
  press('Second payment');
  press('First payment');
  sees('04 March 2026', 'Refund', '-$5.00');
  const lines = [screen.getByText(/Payment +••1234/), screen.getByText('Refund')];
  expect(lines[0]?.compareDocumentPosition(lines[1] as Node)).toBe(
    Node.DOCUMENT_POSITION_FOLLOWING,
  );
  press('First payment');
  expect(screen.queryByText('-$5.00')).toBeNull();
});

test.each<[string, Partial<Sent> & Record<string, unknown>, RouteParams, boolean, boolean]>([
  ['is owed', {}, {}, false, true],
  ['owes nothing', { owed: '0.00' }, {}, false, false],
  ['is said to be paid', {}, { orderPaid: true }, false, false],
  ['has not shipped', { paymentUpFront: true }, {}, true, false],
])('an order that %s', (_, order, params, isDeferred, canBePaid) => {
  show(sentOrder(order), params, isDeferred);
  expect(Boolean(payButton())).toBe(canBePaid);
  if (isDeferred) sees('When 1st item ships', '6 weeks later');

  press('•••• 1234');
  const isPaid = !canBePaid && !isDeferred;
  expect(route()).toMatchObject(
    isPaid
      ? { routeName: 'orderMain' }
      : {
          routeName: 'orderChangePreferredCardNew',
          params: { title: 'ONLINE # 7', orderNumber: '7' },
        },
  );
  expect(store.types().includes(listCards().type)).toBe(!isPaid);
});

test.each([
  ['orderInstallmentPayment', { 'payments-redesign-v1': {} }],
  ['customPaymentBottomSheet', {}],
])('a payment begins on %s', (routeName, flags) => {
  turnOn(flags);
  show(sentOrder());
  press('Make a payment');
  const { params = {} } = route();
  expect(route().routeName).toBe(routeName);
  expect((params.paymentSchedule ?? params.unpaidPaymentSchedules).length).toBe(3);
  expect(events.get().at(-1)).toMatchObject({
    name: 'Order - Custom Payment',
    properties: { paymentsRedesignEnabled: true },
  });
});

test('the second page has no payment button, and ends the hint that it is there', async () => {
  show(sentOrder());
  act(() => void store.dispatch({ type: orders.SHOW_SLIDER_WIGGLE }));
  await swipeTo(1);
  expect(payButton()).toBeNull();
  await swipeTo(0);
  expect(payButton()).not.toBeNull();
  expect(logged()).toEqual(['Order - Order Details - V2', 'Order - Order Details - V2']);
  expect(store.types().filter((type) => type === orders.HIDE_SLIDER_WIGGLE)).toHaveLength(1);
});

test('what was said of one order doesn’t hold for the next on the same screen', async () => {
  show(sentOrder({ owed: '0.00' }), { title: 'ONLINE # 7', orderPaid: true });
  expect([payButton(), screen.queryByLabelText('Order options')]).toEqual([null, null]);
  await swipeTo(1);

  open({ orderId: '8', title: 'ORDER # 8' });
  expect(route().params).toMatchObject({ title: 'ORDER # 8', orderPaid: false });
  arrives(sentOrder({ id: '8' }));
  expect(route().params).toMatchObject({ title: 'ONLINE # 8', orderPaid: false });
  sees('Make a payment');
  screen.getByLabelText('Order options');

  open({ orderId: '7', title: 'ONLINE # 7' });
  arrives(sentOrder({ owed: '0.00' }));
  expect(route().params).toMatchObject({ title: 'ONLINE # 7', orderPaid: true });
});

test('a purchase with a single-use card tells that its amount may change', () => {
  turnOn({ 'ghost-card': { finalizedOrderDelayHours: 2 } });
  const hoursAgo = (hours: number) => new Date(now() - hours * 3_600_000).toISOString();
  const bought = (hours: number) =>
    sentOrder({ orderDate: hoursAgo(hours), source: 'SINGLE_USE_CARD' } as object);
  show(bought(1));
  sees('Pending final amount');
  fireEvent.click(screen.getByLabelText('Information button'));
  sees('Order Amount Pending');
  expect(screen.getAllByText('Finch & Sons')).toHaveLength(2);
  act(() => NavigationService.goBack());
  arrives(bought(3));
  sees('Purchase amount');
});

test.each<[object, string[], string[]]>([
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
  turnOn({ 'loyalty-program-v2': {}, 'loyalty-order-detail-message': {} });
  show(sentOrder(more));
  sees(...shown);
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test.each([
  ['CREDIT_CARD', 'the card’s mark and the arrow', 2],
  ['ACH_BANK_ACCOUNT', 'the arrow alone', 1],
])('beside the number of a %s stands %s', (method, _, drawings) => {
  show(sentOrder({ orderPayment: { method, truncatedNumber: '6789' } } as object));
  expect(rowOf('•••• 6789')?.querySelectorAll('svg')).toHaveLength(drawings);
});

test.each([
  ['US', 'tolvenarCardReturnOrderModal', { 'order-redesign-v1': {} }, ' - V2'],
  ['GB', 'returnInStore', {}, ''],
] as const)('in %s a return in a shop begins on %s', (countryCode, routeName, flags, design) => {
  store.dispatch(setRegionData(countryCode === 'US' ? 'NORTH_AMERICA' : 'EUROPE', countryCode));
  turnOn(flags);
  show(sentOrder({ canReturnInStore: true } as object));
  press('Return In-Store');
  expect(route().routeName).toBe(routeName);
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
  await waitFor(() =>
    expect(phonePart('links').opened.get()).toEqual([
      'tel://025550142',
      'mailto:hello@finch.example',
    ]),
  );
});
