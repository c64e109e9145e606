import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { Provider } from 'react-redux';
import { beforeEach, expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { listCards } from '../../payment-methods/store/actions';
import { phonePart } from '../../platform/phonePart';
import { setRegionData } from '../../profile/store/consumerActions';
import { setFlags } from '../../services/flags/store/actions';
import { getRoute } from '../../shell/navigation/activeRoute';
import { createNavigator } from '../../shell/navigation/core/createNavigator';
import { NavigationService } from '../../shell/navigation/NavigationService';
import type { NavigationRoute, RouteParams } from '../../shell/navigation/records';
import { rootStack } from '../../shell/navigation/routes/rootStack';
import { palette } from '../../ui/theme/theme';
import { screens } from '../screens';
import * as orders from '../store/actions';
import type { OrderRecord, PaymentScheduleRecord } from '../store/records';
import { OrderRowHeader } from './OrderRowHeader';
import { PaymentProgressRing } from './PaymentProgressRing';

let store: ReturnType<typeof startStore>;

beforeEach(() => {
  phonePart('reports').events.set([]);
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

/** As the service sends it: four instalments of $25, the first of them paid. */
const sentOrder = (more: object = {}, owed = '75.00') => ({
  id: '10',
  orderDate: '2026-02-27T10:00:00.000Z',
  channel: 'ONLINE',
  merchantInfo: { name: 'Finch & Sons', email: 'hello@finch.example' },
  orderAmount: money('100.00'),
  orderSummary: { owed: money(owed), orderAmountAfterPromoDiscount: money('90.00') },
  orderPayment: { method: 'CREDIT_CARD', brand: 'VISA', truncatedNumber: '1234' },
  ...more,
});
const event = (type: string, amount = '25.00', description?: string) => ({
  created: '2026-03-01T10:00:00.000Z',
  type,
  amount: money(amount),
  description,
});
const payment = event('CARD_INSTALMENT_PAYMENT', '25.00', 'VISA ************1234');

interface Instalment {
  dueDate: string | null;
  owed: string;
  paid: string;
  refunded: string;
  events: object[];
}
const firstPaid: Partial<Instalment>[] = [{ owed: '0.00', paid: '25.00', events: [payment] }];
const days = ['2026-03-01', '2026-03-15', '2026-03-29', '2026-04-12'];

const sentSchedules = (orderId: string, instalments: Partial<Instalment>[]) =>
  days.map((day, place) => {
    const { dueDate = day, owed = '25.00', ...more } = instalments[place] ?? {};
    return {
      id: `${orderId}-${place}`,
      orderId,
      installmentOrder: place + 1,
      dueDate,
      summary: {
        owed: money(owed),
        paid: money(more.paid ?? '0.00'),
        refundedInstallment: money(more.refunded ?? '0.00'),
      },
      events: more.events ?? [],
    };
  });

const say = (action: { type: string }) => act(() => void store.dispatch(action));
function show(order = sentOrder(), instalments = firstPaid, params: RouteParams = {}) {
  act(() => NavigationService.navigate('order', { orderId: order.id, ...params }));
  const paymentSchedules = sentSchedules(order.id, instalments);
  say({
    type: orders.ORDER_PAYMENT_SCHEDULES_SUCCESS,
    data: { orders: [order], paymentSchedules },
  } as { type: string });
}

const route = () => getRoute(NavigationService.state()) as NavigationRoute;
const press = (text: string) => fireEvent.click(screen.getByText(text));
const sees = (...texts: string[]) => {
  for (const text of texts) screen.getByText(text);
};
const isThere = (text: string) => screen.queryByText(text) !== null;
const cardOf = (instalment: string) =>
  screen.getByText(instalment).parentElement?.parentElement?.textContent;

test.each([
  [0, ['midGray', 'midGray', 'midGray', 'midGray']],
  [1, ['secondary', 'midGray', 'midGray', 'midGray']],
  [3, ['primary', 'primary', 'secondary', 'midGray']],
  [5, ['primary', 'primary', 'primary', 'primary']],
] as const)('the ring at instalment %i: %s', (progress, colours) => {
  const { container } = render(
    <PaymentProgressRing hideBackgroundRing progress={progress} height={100} width={100} />,
  );
  const arcs = [...container.querySelectorAll('path')];
  expect(arcs.map((arc) => arc.getAttribute('stroke'))).toEqual(
    colours.map((colour) => palette[colour]),
  );
  expect(container.querySelector('circle')).toBeNull();
});

const listed = { id: '10', channel: 'ONLINE', orderDate: dayjs('2026-07-05') };
const owing = (amount: number) => ({ orderSummary: { owed: { amount } } });
test.each<[Partial<OrderRecord>, string, keyof typeof palette]>([
  [owing(5), 'SUN05JULTolvenar RetailerONLINE # 10', 'secondary'],
  [{}, 'SUN05JULTolvenar RetailerONLINE # 10', 'secondary'],
  [{ ...owing(0), merchantInfo: {} }, 'SUN05JULONLINE # 10', 'primary'],
])('an order with %j reads %s in a %s frame', (more, text, colour) => {
  const { container } = render(<OrderRowHeader order={{ ...listed, ...more }} />);
  expect(container.textContent).toBe(text);
  const frame = container.querySelector<HTMLElement>('[style*="border-top-color"]');
  const expected = document.createElement('i');
  expected.style.color = palette[colour];
  expect(frame?.style.borderTopColor).toBe(expected.style.color);
});

test.each([
  [4, dayjs('2026-08-30'), 'SUN30AUGFinal paymentTolvenar Retailer'],
  [4, null, 'Final paymentTolvenar Retailer'],
  [5, null, 'PaymentTolvenar Retailer'],
])('a row about instalment %i due on %s', (installmentOrder, dueDate, text) => {
  const schedule = { installmentOrder, dueDate } as PaymentScheduleRecord;
  const { container } = render(<OrderRowHeader order={listed} activePaymentSchedule={schedule} />);
  expect(container.textContent).toBe(`${text}ONLINE # 10`);
});

test('an order is asked for, and the screen is left when it can’t be loaded', () => {
  act(() => NavigationService.navigate('order', { orderId: '10' }));
  expect(screen.getAllByLabelText('loading')).not.toHaveLength(0);
  expect(store.types()).toContain(orders.ORDER_PAYMENT_SCHEDULES_REQUEST);
  say({ type: orders.GET_ORDER_FAILURE, error: {}, orderId: '10' } as { type: string });
  expect(route().routeName).toBe('ordersManagement');
  expect(store.types().filter((type) => type === orders.GET_ORDER_REQUEST)).toHaveLength(1);
});

test('an order shows what is left to pay, its card and its instalments', () => {
  show(sentOrder({ exchangeRate: 1.45, merchantOrderAmount: money('100.00', 'USD') }));
  sees('27 February 2026', 'Finch & Sons', '$100.00', '($100 USD @ 1.45)', '$75.00 Remaining');
  expect(cardOf('First payment')).toBe('First payment01 MARCH 2026$25.00Paid');
  expect(cardOf('Second payment')).toBe('Second paymentDUE 15 MARCH 2026');
  expect(cardOf('Final payment')).toBe('Final paymentDUE 12 APRIL 2026$25.00');
  expect(isThere('Make a payment')).toBe(false);

  press('Change card');
  expect(store.types()).toContain(listCards().type);
  const params = { title: 'ORDER #: 10', orderNumber: '10' };
  expect(route()).toMatchObject({ routeName: 'orderChangePreferredCard', params });
});

test('of two instalments that are due on one day only the first can be paid now', () => {
  show(sentOrder(), [...firstPaid, {}, { dueDate: days[1] }]);
  fireEvent.click(screen.getByRole('button', { name: 'pay now' }));
  const { routeName, params } = route();
  expect(routeName).toBe('orderPayment');
  expect(params).toMatchObject({ title: 'ONLINE # 10', paymentSchedule: { installmentOrder: 2 } });
});

test.each([
  ['25.00', '0.00', 'Paid'],
  ['25.00', '10.00', 'Partial refund'],
  ['25.00', '25.00', 'Refunded'],
  ['0.00', '25.00', 'Refunded'],
  ['0.00', '0.00', 'Cancelled'],
])('%s paid and %s refunded reads "%s"', (paid, refunded, word) => {
  show(sentOrder(), [{ owed: '0.00', paid, refunded }]);
  expect(cardOf('First payment')).toMatch(new RegExp(`\\$${paid}${word}$`));
});

test('a press shows what happened to an instalment', () => {
  const happened = [payment, event('LATE_FEE_CHARGED', '10.00'), event('MERCHANT_REFUND', '5.00')];
  show(sentOrder(), [{ owed: '0.00', paid: '25.00', events: happened }]);
  const history = () => screen.getByText('-$25.00').closest('[aria-hidden]');
  const first = screen.getByRole('button', { name: /First payment/, expanded: false });
  expect(history()?.getAttribute('aria-hidden')).toBe('true');
  fireEvent.click(first);
  expect(first.getAttribute('aria-expanded')).toBe('true');
  expect(history()?.getAttribute('aria-hidden')).not.toBe('true');
  sees('Payment ************1234', 'Late fee charged', '$10.00', 'Refund', '-$5.00');
  expect(screen.queryByRole('button', { name: /Third payment/ })).toBeNull();
});

test.each([
  [true, 'When 1st item ships'],
  [false, '2 weeks after item ships'],
])('before it ships, an order with payment up front %s', (paymentUpFront, text) => {
  say(setFlags({ 'custom-payment-enable': { enabled: true } }));
  show(
    sentOrder({ paymentUpFront }),
    days.map(() => ({ dueDate: null, events: [event('MERCHANT_REFUND', '5.00')] })),
  );
  sees(text);
  expect(isThere('Make a payment')).toBe(false);
  const arcs = [...document.querySelectorAll('path[transform]')];
  expect(arcs.map((arc) => arc.getAttribute('stroke'))).toEqual(days.map(() => palette.midGray));
  const first = screen.getByRole('button', { name: /First payment/ });
  fireEvent.click(first);
  expect(first.getAttribute('aria-expanded')).toBe('false');
});

test.each([
  ['IN_STORE_CARD', 'US', 'Down payment'],
  ['IN_STORE_CARD', 'AU', 'First payment'],
  ['ONLINE', 'US', 'First payment'],
  ['ONLINE', 'AU', 'First payment + donation'],
] as const)('%s order in %s: "%s"', (channel, countryCode, name) => {
  store.dispatch(setRegionData(countryCode === 'US' ? 'NORTH_AMERICA' : 'OCEANIA', countryCode));
  const events = name.includes('donation') ? [event('DONATION_COLLECTED', '2.00')] : [];
  show(sentOrder({ channel }), [{ owed: '0.00', events }, { events }]);
  sees(name, 'Second payment');
});

test('a purchase with the in-store card can be returned until it is paid off', () => {
  const inStore = { channel: 'IN_STORE_CARD' };
  show(sentOrder(inStore));
  expect(isThere('Return purchase in-store')).toBe(false);
  show(sentOrder(inStore), firstPaid, { isTolvenarCardEnabled: true });
  press('Return purchase in-store');
  const opened = { routeName: 'tolvenarCardReturnOrderModal', params: { orderId: '10' } };
  expect(route()).toMatchObject(opened);
  act(() => NavigationService.goBack());

  const paidOff = days.map(() => ({ owed: '0.00', paid: '25.00', events: [payment] }));
  show(sentOrder(inStore, '0.00'), paidOff);
  sees('$0.00 Remaining');
  expect([isThere('Return purchase in-store'), isThere('Change card')]).toEqual([false, false]);
});

test('a payment of the consumer’s own choice', () => {
  say(setFlags({ 'custom-payment-enable': { enabled: true } }));
  show();
  press('Make a payment');
  expect(route()).toMatchObject({
    routeName: 'customPaymentBottomSheet',
    params: { order: { id: '10' }, countryCode: 'AU' },
  });
  expect(route().params?.unpaidPaymentSchedules).toHaveLength(3);
  expect(phonePart('reports').events.get().at(-1)?.name).toBe('Order - Custom Payment');
});

test('the hint about payment dates is hidden by a press, and only shown while one is due', () => {
  const hint = 'Need more time to make your next payment?';
  say({ type: orders.SHOW_PAYMENT_RESCEDULE_TOOLTIP });
  show(
    sentOrder(),
    days.map(() => ({ owed: '0.00' })),
  );
  expect(isThere(hint)).toBe(false);
  show();
  press(hint);
  expect(isThere(hint)).toBe(false);
});

test('one stroke over the upper part shows one neighbour', () => {
  for (const id of ['9', '100', '11', '10']) show(sentOrder({ id }));
  const name = () => screen.getByText('Finch & Sons');
  const stroke = (...places: number[]) => {
    fireEvent.mouseDown(name(), { clientX: 200, buttons: 1 });
    for (const clientX of places) fireEvent.mouseMove(name(), { clientX, buttons: 1 });
    fireEvent.mouseUp(name());
    return route().params;
  };
  expect(stroke(180, 225)).toEqual({ orderId: '10' });
  const eleventh = { orderId: '11', title: 'ONLINE # 11' };
  expect(stroke(160, 120, 80, 40)).toEqual({ ...eleventh, direction: 'rightToLeft' });
  expect(stroke(150)?.orderId).toBe('100');
  expect(stroke(150)?.orderId).toBe('100');
  expect(stroke(250)).toEqual({ ...eleventh, direction: 'leftToRight' });
});

test('leaving the order clears it as the current one', async () => {
  show();
  expect(store.getState().order.currentOrderId).toBe('10');
  act(() => NavigationService.goBack());
  await waitFor(() => expect(store.getState().order.currentOrderId).toBeNull());
});

const items = { 0: { name: 'Tweed cap', quantity: 1 }, 1: { name: 'Wool socks', quantity: 3 } };
const amount = (value: number) => ({ amount: value, currency: 'AUD' });
const openDetails = (more: Partial<OrderRecord>, params: RouteParams = {}) => {
  const order: OrderRecord = {
    ...listed,
    merchantInfo: { email: 'hello@finch.example', contactNumber: '025550142' },
    orderAmount: amount(100),
    orderItems: items,
    ...more,
  };
  act(() => NavigationService.navigate('orderDetail', { order, ...params }));
};
const after = (value: number) => ({
  owed: amount(75),
  orderAmountAfterPromoDiscount: amount(value),
});

test.each([
  [{ ...after(95), totalPromoDiscountAmount: amount(5) }, '$95.00', ['Tolvenar promo', '-$5.00']],
  [{ ...after(102), donation: { amount: amount(2) } }, '$102.00', ['Donation amount', '$2.00']],
  [{ ...after(90), totalPromoDiscountAmount: amount(0) }, '$100.00', []],
])('the details of an order with %j', (orderSummary, price, lines) => {
  openDetails({ orderSummary });
  expect(screen.getByTestId('orderDetail_OrderAmount').textContent).toBe(price);
  sees('Wool socks', 'Choose card', ...lines);
  expect(isThere('Subtotal - 4 items')).toBe(lines.length > 0);
});

test('the details of a paid-off order', () => {
  openDetails(
    { shippingAddress: { line1: '12 Wattle Lane', suburb: 'Brunswick' } },
    { completionDate: dayjs('2021-07-01') },
  );
  sees('COMPLETE ORDER PAID : JULY 01 2021');
  expect(isThere('Choose card')).toBe(false);
  expect(screen.getByText(/Wattle/).textContent).toBe('12 Wattle Lane\nBrunswick');
});

test('the store can be reached', async () => {
  openDetails({});
  press('025550142');
  press('hello@finch.example');
  press('Copy email to clipboard');
  await waitFor(() => expect(phonePart('clipboard').copied.get()).toBe('hello@finch.example'));
  expect(phonePart('links').opened.get()).toEqual(['tel://025550142']);
});
