import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { drawApp } from '../../../../tests/drawApp';
import { goTo } from '../../../../tests/goTo';
import { NavigationService } from '../../../base/navigation/NavigationService';
import type { CountryCode } from '../../../base/settings';
import { now } from '../../../platform/clock';
import { phonePart } from '../../../platform/phonePart';
import { FETCH_CONSUMER_SUCCESS, setRegionData } from '../../../profile/store/consumerActions';
import {
  GET_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  GET_CREDIT_LIMIT_SUCCESS,
  getCreditLimit,
} from '../../../profile/store/creditLimitActions';
import * as orders from '../../store/actions';
import { CompletedOrdersScreen } from './lists/CompletedOrdersScreen';
import { OrdersManagementV2 } from './OrdersManagementV2';

const { events } = phonePart('reports');
const { opened } = phonePart('links');
let app: ReturnType<typeof drawApp>;

beforeEach(() => {
  events.set([]);
  opened.set([]);
  app = drawApp({ ordersManagement: OrdersManagementV2, completedOrders: CompletedOrdersScreen });
  app.turnOn({ 'order-redesign-v1': {} });
  return () => vi.useRealTimers();
});

const money = (amount: number) => ({ amount: amount.toFixed(2), currency: 'AUD' });

interface Bought {
  id: string;
  shop?: string;
  owed?: number;
  hoursAgo?: number;
  source?: string;
}
const sentOrder = ({ id, shop = `Shop ${id}`, owed = 40, hoursAgo = 999, source }: Bought) => ({
  id,
  source,
  channel: 'ONLINE',
  orderDate: new Date(now() - hoursAgo * 3_600_000).toISOString(),
  merchantInfo: { name: shop },
  orderAmount: money(80),
  orderSummary: { owed: money(owed), paid: money(80 - owed) },
});

type Due = [orderId: string, dueDate: string | null, overdue?: boolean];
const sentInstalments = (due: Due[]) =>
  due.map(([orderId, dueDate, overdue = false], place) => ({
    id: `i${place}`,
    orderId,
    installmentOrder: (place % 4) + 1,
    dueDate,
    overdue,
    summary: { owed: money(10 + place) },
  }));

const open = () => act(() => NavigationService.navigate('ordersManagement'));
const listed = (bought: Bought[], pagination = false) =>
  app.dispatch({ type: orders.LIST_ORDERS_SUCCESS, data: bought.map(sentOrder), pagination });
const owing = (due: Due[], bought: Bought[] = []) =>
  app.dispatch({
    type: orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS,
    data: { orders: bought.map(sentOrder), paymentSchedules: sentInstalments(due) },
  });
const summed = (overdue: boolean) =>
  app.dispatch({
    type: orders.AMOUNT_DUE_SUMMARY_SUCCESS,
    data: { overdue, total: money(60), paymentPeriods: [{ period: 15, total: money(10) }] },
  });
const isUnder = (accountStatus: string) =>
  app.dispatch({
    type: FETCH_CONSUMER_SUCCESS,
    data: { id: '1', countryCode: 'AU', accountStatus },
  });
const press = (text: string) => fireEvent.click(screen.getByText(text));
const sees = (text: string | RegExp) => screen.queryByText(text) !== null;
const rows = () => screen.getAllByRole('link').map(({ textContent }) => textContent);
const sent = (type: string) => app.actions.filter((action) => action.type === type);

test('opening the tab loads all it shows, once, and so does each return to it', async () => {
  open();
  expect(app.types().at(-1)).toBe(orders.SHOULD_SHOW_ORDER_INFOTIP);
  await waitFor(() => expect(sent(GET_CREDIT_LIMIT_REQUEST)).toHaveLength(1));
  act(() => goTo('orderMain'));
  act(() => NavigationService.goBack());
  await waitFor(() => expect(sent(GET_CREDIT_LIMIT_REQUEST)).toHaveLength(2));
  expect(sent(orders.PRELOAD_ORDERS)).toHaveLength(2);
});

test('payments are listed by their day, and each order’s next one can be paid', () => {
  open();
  expect(screen.queryAllByTestId('horizontalLoader').length).toBeGreaterThan(10);
  listed([
    { id: '7', shop: 'Finch' },
    { id: '8', shop: 'Otter' },
  ]);
  expect([sees('Finch'), sees(/active orders/)]).toEqual([false, false]);
  owing([
    ['7', null],
    ['8', '2026-03-14'],
    ['7', '2026-03-02'],
    ['7', '2026-03-02'],
    ['7', '2026-03-02'],
    ['8', '2026-03-28'],
  ]);
  expect(rows()).toEqual([
    'FinchMon, 02 MarchPay $12.00',
    'FinchMon, 02 March$13.00',
    'FinchMon, 02 MarchPay $14.00',
    'OtterSat, 14 MarchPay $11.00',
    'OtterSat, 28 March$15.00',
    'Finch$10.00',
  ]);
  app.dispatch(setRegionData('NORTH_AMERICA', 'US'));
  expect(sees('Sat, March 14')).toBe(true);
});

test.each([
  ['orderPayment', {}],
  ['orderPaymentMain', { 'payments-redesign-v1': {} }],
])('the pill opens %s, the rest of its row the order', (routeName, flags) => {
  app.turnOn(flags);
  open();
  listed([{ id: '7', shop: 'Finch' }]);
  owing([['7', '2026-03-02']]);
  press('Pay $10.00');
  expect(app.route()).toMatchObject({
    routeName,
    params: { title: 'ONLINE # 7', order: { id: '7' }, backRoute: 'orders' },
  });
  expect(app.route().params?.paymentSchedule).toMatchObject({ id: 'i0' });
  expect(events.get()).toEqual([]);

  act(() => NavigationService.goBack());
  press('Finch');
  expect(app.route()).toMatchObject({
    routeName: 'orderMain',
    params: { orderId: '7', title: 'ONLINE # 7', orderPaid: false },
  });
  expect(events.get()).toMatchObject([
    {
      name: 'Orders - Order Row Selected - V2',
      properties: { store: 'Finch', vimroEligible: false },
    },
  ]);
});

test('an amount that may still change is never offered for payment', () => {
  app.turnOn({ 'ghost-card': { finalizedOrderDelayHours: 2 } });
  open();
  const source = 'SINGLE_USE_CARD';
  listed([
    { id: '7', shop: 'Finch', source, hoursAgo: 1 },
    { id: '8', shop: 'Otter', source, hoursAgo: 3 },
  ]);
  owing([
    ['7', '2026-03-02'],
    ['8', '2026-03-03'],
  ]);
  expect(rows()).toEqual(['FinchMon, 02 March$10.00*Pending', 'OtterTue, 03 MarchPay $11.00']);
  press('All orders');
  expect(rows()[0]).toMatch(/\$40\.00\*Pending$/);
  fireEvent.click(screen.getAllByLabelText('Information button').at(-1) as Element);
  expect(app.route()).toMatchObject({
    routeName: 'orderAmountPendingBottomSheet',
    params: { storeName: 'Finch' },
  });
});

test.each([
  ['First time using Tolvenar?', []],
  ["You don't have any active orders right now.", [{ id: '7', owed: 0 }]],
])('who owes nothing reads "%s"', (text, bought) => {
  open();
  listed(bought);
  owing([]);
  expect(sees(text)).toBe(true);
  press('Shop now');
  expect(app.route().routeName).toBe('storeDirectory');
});

test('all orders are active ones, then the newest five that are paid off', () => {
  open();
  const paid = [1, 2, 3, 4, 5].map((id) => ({ id: `${id}`, owed: 0, hoursAgo: 100 + id }));
  listed([{ id: '9', shop: 'Finch' }, ...paid]);
  owing([]);
  press('All orders');
  expect(rows()).toHaveLength(6);
  expect(rows()[0]).toMatch(/^Finch.*\$40\.00remaining$/);
  expect(rows()[1]).toMatch(/^Shop 1.*\$80\.00Paid$/);
  expect(sees('See all')).toBe(false);

  // More was refunded than paid.
  listed([{ id: '6', owed: -5, hoursAgo: 1 }, ...paid]);
  expect(sees('Active Orders')).toBe(false);
  expect(rows()).toHaveLength(5);
  expect(rows()[0]).toMatch(/^Shop 6.*-\$5\.00remaining$/);
  press('See all');
  expect(sees('Completed orders')).toBe(true);
  expect(rows().at(-1)).toMatch(/^Shop 5.*\$80\.00Paid$/);
  fireEvent.click(screen.getAllByText('Shop 5').at(-1) as Element);
  expect(app.route()).toMatchObject({
    routeName: 'orderMain',
    params: { orderId: '5', title: 'ONLINE # 5', orderPaid: true },
  });
});

test('"Pay now" offers what is overdue at that moment', () => {
  open();
  const banner = /You have an overdue payment/;
  listed([{ id: '7' }, { id: '8' }]);
  owing([
    ['7', '2026-03-02', true],
    ['7', '2026-03-16'],
    ['8', '2026-03-04', true],
  ]);
  summed(false);
  expect(sees(banner)).toBe(false);
  summed(true);
  expect([sees(banner), sees('Pay now')]).toEqual([true, false]);
  app.turnOn({ 'payments-redesign-v1': {} });
  press('All orders');

  const offered = () => {
    press('Pay now');
    const { routeName, params } = app.route();
    act(() => NavigationService.navigate('ordersManagement'));
    if (routeName !== 'orderInstallmentPayment') return null;
    return [params?.title, params?.paymentSchedule.map(({ id }: { id: string }) => id)];
  };
  expect(offered()).toEqual(['ONLINE # 7', ['i0', 'i1']]);
  expect(sent(orders.ORDER_PAYMENT_SCHEDULES_REQUEST)).toMatchObject([{ orderId: '7' }]);
  owing([['8', '2026-03-04', true]]);
  expect(offered()).toEqual(['ONLINE # 8', ['i0']]);
  owing([['8', '2026-03-18']]);
  expect(offered()).toBeNull();

  isUnder('HARDSHIP');
  expect(sees(banner)).toBe(false);
});

test.each<[CountryCode, string]>([
  ['AU', 'https://portal.tolvenar.example/au/login-email'],
  ['CA', 'https://portal.tolvenar.example/ca/login-email'],
  ['GB', 'https://portal.dunshale.example/uk/login-email'],
])('in %s a payment arrangement is seen in the portal', async (country, address) => {
  app.turnOn({ 'hardship-payments': { logAmplitudeEvent: true } });
  open();
  listed([{ id: '7', shop: 'Finch' }]);
  owing([['7', '2026-03-02', true]]);
  summed(true);
  expect(sees('Due in 15 Days')).toBe(true);
  isUnder('PAYMENT_ARRANGEMENT');
  app.dispatch(setRegionData(country === 'GB' ? 'EUROPE' : 'OCEANIA', country));
  expect([sees('Due in 15 Days'), sees('Finch'), sees(/overdue/)]).toEqual([false, false, false]);
  press('View your payment schedule');
  await waitFor(() => expect(opened.get()).toEqual([address]));
  expect(events.get().map(({ name }) => name)).toEqual([
    'Viewed - Hardship Payment - V2',
    'Clicked - Hardship Payment Schedule - V2',
  ]);

  press('All orders');
  expect(sees('Finch')).toBe(false);
  press('Upcoming payments');
  expect(sent(orders.ORDERS_TAB_SELECTED)).toMatchObject([{ tab: 'orders' }, { tab: 'hardship' }]);
});

test('a failure takes the place of the tab until something is there', () => {
  open();
  app.dispatch({ type: orders.LIST_ORDERS_FAILURE, error: {} });
  expect(sees('Upcoming payments')).toBe(false);
  press('Try again');
  expect(app.types().slice(-2)).toEqual([orders.PRELOAD_ORDERS, GET_CREDIT_LIMIT_REQUEST]);
  app.dispatch(orders.listOrders());
  listed([{ id: '7', shop: 'Finch' }]);
  press('All orders');
  app.dispatch({ type: orders.LIST_ORDERS_FAILURE, error: {} });
  expect([sees('Finch'), sees('Upcoming payments')]).toEqual([true, true]);
  expect(screen.getAllByText('–')).toHaveLength(4);
});

test('one lost reading takes away only what it would have brought', () => {
  open();
  listed([{ id: '7', shop: 'Finch' }]);
  app.dispatch(orders.listOwingPaymentSchedules());
  app.dispatch(orders.getAmountDueSummary());
  app.dispatch({ type: orders.AMOUNT_DUE_SUMMARY_FAILURE, error: {} });
  expect([sees(/active orders/), sees('–')]).toEqual([false, false]);
  owing([['7', '2026-03-02']]);
  expect(rows()).toEqual(['Try again', 'FinchMon, 02 MarchPay $10.00']);
  expect(screen.getAllByText('–')).toHaveLength(4);
  press('Try again');
  expect(app.types().at(-1)).toBe(orders.AMOUNT_DUE_SUMMARY_REQUEST);
  summed(false);
  expect([sees('$60.00'), sees('–')]).toEqual([true, false]);

  app.dispatch(orders.getAmountDueSummary());
  app.dispatch({ type: orders.AMOUNT_DUE_SUMMARY_FAILURE, error: {} });
  expect(sees('$60.00')).toBe(true);
});

test('nobody is told that nothing is owed while that is unknown', () => {
  open();
  listed([{ id: '7', shop: 'Finch' }]);
  owing([]);
  expect(sees(/active orders/)).toBe(true);
  app.dispatch(orders.listOwingPaymentSchedules());
  summed(false);
  expect(sees(/active orders/)).toBe(false);
  app.dispatch({ type: orders.LIST_OWING_PAYMENT_SCHEDULES_FAILURE, error: {} });
  expect(sees(/active orders/)).toBe(false);
  press('Try again');
  expect(app.types().at(-1)).toBe(orders.PRELOAD_ORDERS);
});

test('an order that is still owed is there before its page of the list', () => {
  open();
  listed([{ id: '9', owed: 0 }]);
  owing([['3', '2026-03-02']], [{ id: '3', shop: 'Finch' }]);
  press('All orders');
  expect(rows()).toEqual([expect.stringMatching(/^Finch/), expect.stringMatching(/^Shop 9/)]);
  expect(sent(orders.LIST_ORDERS_REQUEST)).toEqual([]);
});

test('a limit that can’t be loaded is no "$0.00", and can be asked for again', () => {
  open();
  listed([]);
  owing([]);
  app.dispatch(getCreditLimit());
  app.dispatch({ type: GET_CREDIT_LIMIT_FAILURE, error: {} });
  expect([sees('$0.00'), sees('–')]).toEqual([false, true]);
  press('Try again');
  expect(app.types().at(-1)).toBe(GET_CREDIT_LIMIT_REQUEST);
  const creditLimit = { amount: '650.00', currency: 'AUD' };
  app.dispatch({ type: GET_CREDIT_LIMIT_SUCCESS, data: { creditLimit } });
  app.dispatch({ type: GET_CREDIT_LIMIT_FAILURE, error: {} });
  expect([sees('$650.00'), sees('–')]).toEqual([true, false]);
});

test('one scroll near the end of all orders loads one page, after what is on its way', () => {
  vi.useFakeTimers();
  open();
  const scrollTo = (distance: number) => {
    const list = screen.getByText('Orders').parentElement?.parentElement as HTMLElement;
    Object.defineProperty(list, 'scrollHeight', { value: distance, configurable: true });
    fireEvent.scroll(list);
    act(() => vi.advanceTimersByTime(200));
  };
  const pages = () => sent(orders.LIST_ORDERS_REQUEST).filter(({ pagination }) => pagination);
  listed([{ id: '7' }]);
  scrollTo(50);
  expect(pages()).toHaveLength(0);

  app.dispatch(orders.getAmountDueSummary());
  press('All orders');
  scrollTo(101);
  summed(false);
  expect(pages()).toHaveLength(0);
  app.dispatch(orders.getAmountDueSummary());
  scrollTo(100);
  expect(pages()).toHaveLength(0);
  summed(false);
  expect(pages()).toMatchObject([{ filter: 'ACTIVE' }]);
  scrollTo(100);
  listed([{ id: '6' }], true);
  expect(pages()).toHaveLength(1);
  scrollTo(100);
  expect(pages()).toHaveLength(2);
});
