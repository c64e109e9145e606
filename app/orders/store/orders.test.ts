import dayjs from 'dayjs';
import { beforeEach, expect, test } from 'vitest';
import { inOrder } from '../../base/responseNormalizers';
import { setSettings } from '../../base/settings';
import { setLocale } from '../../i18n/translator';
import { now } from '../../platform/clock';
import { appSettings } from '../../platform/host';
import { unsentCall } from '../../services/request/ApiError';
import * as orders from './actions';
import type { OrderAction } from './OrderAction';
import { getCompletionDate, getOwingPaymentSchedule } from './orderSchedules';
import { orderUtils } from './orderUtils';
import type { OrderRecord } from './records';
import { orderReducer } from './reducer';
import * as select from './selectors';
import { initialState, type OrderState } from './state';

beforeEach(() => {
  setSettings(appSettings());
  setLocale('en-AU');
});

const after = (...actions: OrderAction[]) => actions.reduce(orderReducer, initialState);
const storeWith = (order: OrderState) => ({ order }) as StoreState;

const order = (id: string, owed = '75.00', more = {}) => ({
  id,
  orderDate: '2026-03-01T02:00:00.000Z',
  orderSummary: { owed: { amount: owed, currency: 'AUD' } },
  ...more,
});
const schedule = (number: number, owed: string, dueDate: string | null, more = {}) => ({
  id: String(number),
  orderId: '7',
  installmentOrder: number,
  dueDate,
  summary: { owed: { amount: owed, currency: 'AUD' } },
  ...more,
});
const page = (ids: string[], pagination = false) => ({
  type: orders.LIST_ORDERS_SUCCESS,
  data: ids.map((id) => order(id)),
  pagination,
});
const schedules = (...paymentSchedules: object[]) => [
  orders.getOrderPaymentSchedules('7'),
  {
    type: orders.ORDER_PAYMENT_SCHEDULES_SUCCESS,
    data: { orders: [order('7')], paymentSchedules },
  },
];

test.each([
  [
    'the first that is not paid',
    ['0.00', '25.00', '25.00'],
    ['2026-03-01', '2026-03-15', '2026-03-29'],
    [2],
    2,
  ],
  [
    'an overdue one',
    ['0.01', '25.00', '25.00'],
    ['2026-03-01', '2026-03-15', '2026-03-29'],
    [1],
    1,
  ],
  [
    'two on one day',
    ['0.00', '25.00', '25.00'],
    ['2026-03-01', '2026-03-15', '2026-03-15'],
    [2, 3],
    2,
  ],
  ['not one that is paid', ['0.00', '25.00'], ['2026-03-15', '2026-03-15'], [2], 2],
  ['none before the order ships', ['25.00', '25.00', '25.00'], [null, null, null], [], 4],
  [
    'none when all is paid',
    ['0.00', '0.00', '0.00'],
    ['2026-03-01', '2026-03-15', '2026-03-29'],
    [],
    4,
  ],
])('next due is %s', (_, owed, dueDates, nextDue, owing) => {
  const state = after(
    ...schedules(...owed.map((each, index) => schedule(index + 1, each, dueDates[index] ?? null))),
  );
  const all = Object.values(state.paymentSchedules);
  expect(all.filter((each) => each.nextDue).map((each) => each.installmentOrder)).toEqual(nextDue);
  expect(all.map(({ paid }) => paid)).toEqual(owed.map((each) => each === '0.00'));
  expect(getOwingPaymentSchedule(state, '7')).toBe(owing);
});

test('an instalment that comes without a due date has none yet', () => {
  const { dueDate, ...sent } = schedule(1, '25.00', null);
  const { paymentSchedules } = after(...schedules(sent));
  expect(paymentSchedules['1']).toMatchObject({ dueDate, nextDue: false });
});

test('a history is kept oldest first under both names, whichever it came with', () => {
  const events = ['2026-03-20T10:00:00Z', '2026-03-01T10:00:00Z'].map((created) => ({ created }));
  const { paymentSchedules } = after(
    ...schedules(
      schedule(1, '0', '2026-03-01', { histories: events }),
      schedule(2, '0', '2026-03-15', { events }),
      schedule(3, '25', '2026-03-29'),
    ),
  );
  const days = (list = {}) =>
    inOrder<{ created: dayjs.Dayjs }>(list).map(({ created }) => created.date());
  for (const id of ['1', '2']) {
    expect(days(paymentSchedules[id]?.events)).toEqual([1, 20]);
    expect(days(paymentSchedules[id]?.histories)).toEqual([1, 20]);
  }
  expect(Object.values(paymentSchedules).map(({ hasHistory }) => hasHistory)).toEqual([
    true,
    true,
    false,
  ]);
});

test('pages follow one another until an empty one, and an order keeps its place', () => {
  const two = after(page(['9', '8']), page(['8', '3'], true));
  expect(two).toMatchObject({ fetchedIds: ['9', '8', '3'], isFetchingEnabled: true });
  const ended = orderReducer(two, page([], true));
  expect(ended).toMatchObject({ fetchedIds: ['9', '8', '3'], isFetchingEnabled: false });
  expect(orderReducer(ended, page(['9']))).toMatchObject({
    fetchedIds: ['9'],
    isFetchingEnabled: true,
  });
  expect(after(page([]))).toMatchObject({ isFetchingEnabled: true, hasDoneFirstFetch: true });
});

test('an order opened by a link is known, and the list stays as it is', () => {
  const list = after(page(['9', '8']));
  const opened = orderReducer(list, { type: orders.GET_ORDER_SUCCESS, data: order('2') });
  expect(Object.keys(opened.items)).toEqual(['2', '8', '9']);
  expect(opened.fetchedIds).toBe(list.fetchedIds);
  expect(after({ type: orders.GET_ORDER_SUCCESS, data: {} }).items).toEqual({});
});

test('what was just bought in a shop takes the place of what was known of it', () => {
  const list = after(page(['9']));
  const redeemed = (message: object) =>
    orderReducer(list, { type: 'preApprovals/PRE_APPROVAL_REDEMPTION_SUCCESSFUL', message });
  const { items } = redeemed({ order: { id: '9', orderAmount: { amount: '12.50' } } });
  expect(items).toEqual({ '9': { id: '9', orderAmount: { amount: 12.5 } } });
  expect(redeemed({})).toBe(list);
});

test('a late reply for the order before is kept, but is not the one on the screen', () => {
  const [, reply] = schedules(schedule(1, '25', '2026-03-01'));
  const next = after(...schedules(), orders.getOrderPaymentSchedules('8'));
  const late = orderReducer(next, reply as OrderAction);
  expect(late.currentOrderId).toBeNull();
  expect(late.paymentSchedules).toHaveProperty('1');
  expect(after(...schedules()).currentOrderId).toBe('7');
});

test('an order that is opened again stays the current one while it is read', () => {
  const open = after(...schedules(schedule(1, '25', '2026-03-01')));
  const again = orderReducer(open, orders.getOrderPaymentSchedules('7'));
  expect(again.currentOrderId).toBe('7');
  expect(orderReducer(again, orders.getOrderPaymentSchedules('8')).currentOrderId).toBeNull();
});

test('what is owed is replaced, what is known of an order is merged', () => {
  const owing = (ids: number[], more: object) => ({
    type: orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS,
    data: {
      orders: [order('7', '50', more)],
      paymentSchedules: ids.map((id) => schedule(id, '25', null)),
    },
  });
  const first = after(owing([1, 2], { merchantInfo: { name: 'Finch' } }));
  const second = orderReducer(first, owing([2], { merchantInfo: { email: 'a@b.example' } }));
  expect(Object.keys(second.owingPaymentSchedules)).toEqual(['2']);
  expect(second.items['7']?.merchantInfo).toEqual({ name: 'Finch', email: 'a@b.example' });
  expect(second.paymentSchedules).toBe(first.paymentSchedules);
});

test('what a reply has only half of is missing, and never null', () => {
  const half = order('7', '0', { merchantInfo: { name: null }, orderSummary: { owed: null } });
  const paymentSchedules = [schedule(1, '0', null, { summary: null })];
  const { items, paymentSchedules: kept } = after(orders.getOrderPaymentSchedules('7'), {
    type: orders.ORDER_PAYMENT_SCHEDULES_SUCCESS,
    data: { orders: [half], paymentSchedules },
  });
  expect(items['7']?.merchantInfo?.name).toBeUndefined();
  expect(items['7']?.orderSummary).toBeUndefined();
  expect(kept['1']?.summary).toEqual({});
});

test('the total owed is that of the longest period when the service gives none', () => {
  const summary = (data: object) =>
    storeWith(after({ type: orders.AMOUNT_DUE_SUMMARY_SUCCESS, data }));
  const total = { amount: '80.00', currency: 'AUD' };
  const paymentPeriods = [
    { period: 60, total },
    { period: 30, total: { ...total, amount: '20.00' } },
  ];
  const state = summary({ overdue: true, paymentPeriods });
  expect(select.getPaymentSummaryTotalOwed(state)).toEqual({ amount: 80, currency: 'AUD' });
  expect(Object.keys(select.getPaymentSummary(state))).toEqual(['30', '60']);
  expect(select.getPaymentSummaryTotalOwed(storeWith(initialState))).toEqual({ amount: 0 });
});

const failed = (type: string, errorCode?: string) => ({ type, error: { json: { errorCode } } });
const exchange = (card_type: string) => ({
  type: 'EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE',
  error: { json: { data: { card_type } } },
});

test.each([
  [{ json: { errorCode: 'unsupported_card_issuer' } }, 'Card type is not supported.'],
  [
    { key: 'earlier_payment_unanswered' },
    'An earlier payment may still go through. Please try again in two minutes.',
  ],
  [
    failed(orders.ORDER_CHANGE_PREFERRED_CARD_FAILURE, 'no_outstanding_payments'),
    'All orders have been paid off',
  ],
  [{ type: 'TOKENIZE_CARD_FAILURE' }, 'There seems to be a problem with your payment details.'],
  [
    exchange('PREPAID'),
    'Prepaid cards can’t be used for these payments. Please choose another card.',
  ],
  [
    failed('COMPLETE_CARD_ADD_FAILURE', 'card_expiry'),
    'This card has expired or is about to. Please use another one.',
  ],
])('a payment that fails with %j reads "%s", at its own order alone', (error, text) => {
  const state = after(orders.orderPaymentFlowFailure('7', error, false));
  const textAt = (orderId: string) => select.getPaymentFailure(orderId)(storeWith(state));
  expect([textAt('7'), textAt('8')]).toEqual([text, null]);
  expect(state.listsErrorMessage).toBeNull();
  const silent = after(orders.orderPaymentFlowFailure('7', error, true));
  expect(silent).toEqual(initialState);
});

test('a card that is added or paid with elsewhere fails no order', () => {
  for (const { type, error } of [exchange('OTHER'), failed('COMPLETE_CARD_ADD_FAILURE')]) {
    expect(after({ type, error })).toEqual(initialState);
  }
});

test.each([
  [orders.LIST_ORDERS_FAILURE, undefined, "Sorry, we couldn't process your request", null],
  [orders.LIST_ORDERS_FAILURE, 'not_found', "We couldn't find information on that order ", null],
  [orders.GET_ORDER_FAILURE, 'not_found', null, "We couldn't find information on that order"],
  [orders.GET_ORDER_FAILURE, 'forbidden', null, 'Sorry, we encountered a problem'],
  [orders.ORDER_PAYMENT_SCHEDULES_FAILURE, '', null, "Sorry, we couldn't process your request"],
])('%s with "%s" stands in place of what was asked for', (type, code, ofLists, ofOrder) => {
  const state = after(orders.getOrderPaymentSchedules('7'), {
    ...failed(type, code),
    orderId: '7',
  });
  expect(state).toMatchObject({ listsErrorMessage: ofLists, orderErrorMessage: ofOrder });
  const late = after(orders.getOrderPaymentSchedules('8'), { ...failed(type, code), orderId: '7' });
  expect(late.orderErrorMessage).toBeNull();
});

test('without a connection the lists and an order say so', () => {
  const error = unsentCall();
  const state = after(
    orders.getOrderPaymentSchedules('7'),
    { type: orders.LIST_ORDERS_FAILURE, error },
    { type: orders.GET_ORDER_FAILURE, error, orderId: '7' },
  );
  const text = 'The Internet connection has been lost.';
  expect(state).toMatchObject({ listsErrorMessage: text, orderErrorMessage: text });
});

test('two orders are paid side by side', () => {
  const pay = (order: string) => ({ type: orders.ORDER_PAYMENT_FLOW_REQUESTED, order });
  const one = after(pay('7'), pay('8'), { type: orders.ORDER_PAYMENT_FLOW_SUCCESS, orderId: '7' });
  const isBusy = (id: string) => select.getIsPostingFor(id)(storeWith(one));
  expect([isBusy('7'), isBusy('8'), one.isPosting]).toEqual([false, true, true]);
  expect(orderReducer(one, orders.orderPaymentFlowFailure('8', '', true)).isPosting).toBe(false);
});

test('a request that the sign-out broke off leaves no text for the next consumer', () => {
  for (const type of [orders.LIST_ORDERS_FAILURE, orders.GET_ORDER_FAILURE]) {
    expect(after({ type, orderId: '7' })).toEqual(initialState);
  }
});

test('an order that the service refuses is remembered until the next one is asked for', () => {
  const refusedWith = (error: number) =>
    after({ type: orders.GET_ORDER_FAILURE, error: { error, json: {} }, orderId: '7' });
  expect(refusedWith(503).failedOrderId).toBeNull();
  const state = refusedWith(404);
  expect(state.failedOrderId).toBe('7');
  expect(orderReducer(state, orders.getOrder('8')).failedOrderId).toBeNull();
});

test('lists by what is owed, the newest first, equal dates as they came', () => {
  const data = [
    order('1', '0.00'),
    order('4', '10.00'),
    order('3', '10.00'),
    order('5', '-1.00', { orderDate: '2026-04-01T00:00:00Z' }),
    { id: '2' },
  ];
  const state = storeWith(after({ type: orders.LIST_ORDERS_SUCCESS, data }));
  const ids = (filter: string) =>
    select
      .getOrdersWithFilter(filter)(state)
      .map(({ id }) => id);
  expect(ids('ACTIVE')).toEqual(['4', '3']);
  expect(ids('INACTIVE')).toEqual(['5', '1']);
  expect(ids('COMPLETED')).toEqual(['5', '1', '4', '3', '2']);
});

test('an order is complete when the last instalment was first paid', () => {
  const last = schedule(4, '0', '2026-03-29', { events: [{ created: '2026-03-28T09:00:00Z' }] });
  const paid = (more: object) => {
    const state = after(...schedules({ ...last, ...more }));
    return { ...state, items: { '7': { id: '7', orderSummary: { owed: { amount: 0 } } } } };
  };
  expect(getCompletionDate(paid({}), { orderId: '7' })?.format('D MMM')).toBe('28 Mar');
  expect(getCompletionDate(paid({ events: [] }), { orderId: '7' })).toBeUndefined();
  expect(getCompletionDate(after(...schedules(last)), { orderId: '7' })).toBeUndefined();
});

test('screens get the same schedules until they change', () => {
  const state = after(...schedules(schedule(2, '25', null), schedule(1, '0', '2026-03-01')));
  const get = (order: OrderState) => select.getOrderPaymentSchedulesState('7')(storeWith(order));
  expect(get(state).paymentSchedules?.map(({ id }) => id)).toEqual(['1', '2']);
  expect(get(orderReducer(state, orders.listOwingPaymentSchedules()))).toBe(get(state));
  expect(select.getOrderPaymentSchedulesState('8')(storeWith(state))).toEqual({
    paymentSchedules: [],
    owingPaymentSchedule: null,
    unpaidPaymentSchedule: null,
  });
});

test.each<[Partial<OrderRecord>, string]>([
  [{ channel: 'ONLINE' }, 'ONLINE # 7'],
  [{ channel: 'IN_STORE_CARD' }, 'IN-STORE # 7'],
  [{ channel: 'IN_STORE_CARD', source: 'SINGLE_USE_CARD' }, 'IN-APP # 7'],
])('title of %j', (fields, title) => {
  expect(orderUtils.title({ id: '7', ...fields })).toBe(title);
});

test.each([
  ['SINGLE_USE_CARD', 1, true],
  ['SINGLE_USE_CARD', 0, false],
  ['SINGLE_USE_CARD', 0.01, false],
  [undefined, 1, false],
])('an order of source %s is pending %s hours long: %s', (source, hours, isPending) => {
  const placed = { id: '7', source, orderDate: dayjs(now()).subtract(1, 'minute') };
  expect(orderUtils.isGhostCardPendingOrder(placed, hours)).toBe(isPending);
});
