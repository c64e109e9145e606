import { beforeEach, expect, test, vi } from 'vitest';
import { accessTokenOf } from '../../../tests/accessTokenOf';
import { startOwnService } from '../../../tests/startOwnService';
import { startStore } from '../../../tests/startStore';
import { navigate, RESET_TAB } from '../../base/navigation/navigationActions';
import { SIGN_OUT_SUCCESS } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { FETCH_CONSUMER_SUCCESS } from '../../profile/store/consumerActions';
import { setFlags } from '../../services/flags/store/actions';
import { apiRequestRootSaga } from '../../services/workflows/requests';
import { CLOSE_TOAST, QUEUE_TOAST } from '../../ui/toast/store/actions';
import * as orders from '../store/actions';
import { initialState } from '../store/state';
import { ordersRootSaga } from './ordersRootSaga';

const { items, isFailing } = phonePart('storage');
const { events } = phonePart('reports');

const service = await startOwnService();
let store: ReturnType<typeof startStore>;

beforeEach(() => {
  items.set({});
  isFailing.set(false);
  events.set([]);
  return () => {
    store.stop();
    vi.useRealTimers();
  };
});

async function start({
  email = 'au@example.com',
  accountStatus = '',
  flags = [] as string[],
} = {}) {
  store = startStore([apiRequestRootSaga, ordersRootSaga]);
  store.dispatch(await accessTokenOf(email));
  store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { id: email, accountStatus } });
  store.dispatch(setFlags(Object.fromEntries(flags.map((key) => [key, { enabled: true }]))));
}

/** The orders calls that the service got. */
const calls = async () =>
  (await service.requests())
    .map(({ method, path }) => `${method} ${path}`)
    .filter((call) => /orders|schedules|summary/.test(call))
    .map((call) => call.replace('/v1/consumers/', ''));

const first = ['GET orders'];
const everything = [...first, 'GET payment-schedules/owing', 'GET amount-due-summary'];

test('the orders tab loads its list, then what is owed', async () => {
  await start();
  store.dispatch({ type: RESET_TAB, tabName: 'stores' });
  store.dispatch({ type: RESET_TAB, tabName: 'ordersManagement' });
  await store.seen(orders.AMOUNT_DUE_SUMMARY_SUCCESS);
  await store.seen(orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS);
  expect(await calls()).toEqual(everything);
  const { fetchedIds, overdue, totalOwed, hasDoneFirstOwingFetch } = store.getState().order;
  expect(fetchedIds).toHaveLength(10);
  expect({ overdue, hasDoneFirstOwingFetch }).toEqual({
    overdue: true,
    hasDoneFirstOwingFetch: true,
  });
  expect(totalOwed).toEqual({ amount: expect.any(Number), currency: 'AUD' });
});

test('a list that fails is asked for again before the rest, and the reason stands until it comes', async () => {
  await start();
  await service.failNext('GET consumers/orders', 500);
  const reason = () => store.getState().order.listsErrorMessage;
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  store.dispatch(orders.preloadOrders());
  await store.seen(orders.LIST_ORDERS_FAILURE);
  await vi.advanceTimersByTimeAsync(2999);
  expect(await calls()).toEqual(first);
  await vi.advanceTimersByTimeAsync(1);
  expect(reason()).toBe("Sorry, we couldn't process your request");
  vi.useRealTimers();
  await store.seen(orders.AMOUNT_DUE_SUMMARY_SUCCESS);
  expect(reason()).toBeNull();
  expect(await calls()).toEqual([...first, ...everything]);
});

test.each([
  ['an open order that could not be read is asked for again', false],
  ['an order that was left is not', true],
])('%s', async (_, isLeft) => {
  await start();
  store.dispatch(orders.listOrders());
  await store.seen(orders.LIST_ORDERS_SUCCESS);
  const [id = ''] = store.getState().order.fetchedIds;
  await service.failNext('GET consumers/orders/*/payment-schedules', 503);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  store.dispatch(orders.getOrderPaymentSchedules(id));
  await store.seen(orders.ORDER_PAYMENT_SCHEDULES_FAILURE);
  if (isLeft) store.dispatch(orders.clearOrder());
  await vi.advanceTimersByTimeAsync(3000);
  vi.useRealTimers();
  const asked = store.types().filter((type) => type === orders.ORDER_PAYMENT_SCHEDULES_REQUEST);
  expect(asked).toHaveLength(isLeft ? 1 : 2);
  if (!isLeft) await expect.poll(() => store.getState().order.currentOrderId).toBe(id);
});

test('sums that could not be read come by themselves, once', async () => {
  await start();
  await service.failNext('GET consumers/amount-due-summary', 503);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  store.dispatch(orders.preloadOrders());
  await store.seen(orders.AMOUNT_DUE_SUMMARY_FAILURE);
  await vi.advanceTimersByTimeAsync(3000);
  await store.seen(orders.AMOUNT_DUE_SUMMARY_SUCCESS);
  await vi.advanceTimersByTimeAsync(60_000);
  vi.useRealTimers();
  expect(await calls()).toEqual([...everything, 'GET amount-due-summary']);
});

test('a phone that can store nothing still loads the orders, without hints', async () => {
  await start({ flags: ['order-redesign-v1', 'options-change-payment-date'] });
  isFailing.set(true);
  store.dispatch(orders.preloadOrders());
  await store.seen(orders.AMOUNT_DUE_SUMMARY_SUCCESS);
  expect(store.getState().order).toMatchObject({
    showSliderWiggle: false,
    showPaymentRescheduleTooltip: false,
  });
});

test('hints show until they were closed once on this phone', async () => {
  const hints = async () => {
    await start({ flags: ['order-redesign-v1', 'options-change-payment-date'] });
    store.dispatch(orders.preloadOrders());
    store.dispatch(orders.getShouldShowOrderInfoTip());
    await store.seen(orders.LIST_ORDERS_SUCCESS);
    const { showSliderWiggle, showPaymentRescheduleTooltip, showOrderInfotip } =
      store.getState().order;
    return [showSliderWiggle, showPaymentRescheduleTooltip, showOrderInfotip];
  };
  expect(await hints()).toEqual([true, true, true]);
  expect(await hints()).toEqual([true, true, true]);
  store.dispatch(orders.hideSliderWiggle());
  store.dispatch(orders.hidePaymentRescheduletooltip());
  store.dispatch(orders.hideOrderInfoTip());
  expect(await hints()).toEqual([false, false, false]);
});

test('the next page of a list without matches waits five seconds, unless another is asked for', async () => {
  await start({ email: 'paid-off@example.com' });
  store.dispatch(orders.listOrders(true));
  await store.seen(orders.LIST_ORDERS_SUCCESS);
  const lastId = store.getState().order.fetchedIds.at(-1);
  const next = `GET orders?lastOrderId=${lastId}`;
  const sent = () => store.types().filter((type) => type === 'auth/TOLVENAR_REQUEST').length;

  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  store.dispatch(orders.listOrders(true, 'ACTIVE'));
  await vi.advanceTimersByTimeAsync(4999);
  store.dispatch(orders.listOrders(true, 'ACTIVE'));
  await vi.advanceTimersByTimeAsync(4999);
  expect(sent()).toBe(1);
  await vi.advanceTimersByTimeAsync(1);
  expect(sent()).toBe(2);
  store.dispatch(orders.listOrders(true, 'INACTIVE'));
  expect(sent()).toBe(3);
  vi.useRealTimers();
  await expect.poll(calls).toEqual([...first, next, next]);
});

test('a page that comes after the list began anew leaves no gap in it', async () => {
  await start();
  const ids = () => store.getState().order.fetchedIds;
  const pages = () => store.types().filter((type) => type === orders.LIST_ORDERS_SUCCESS).length;
  async function load(isNextPage: boolean) {
    const before = pages();
    store.dispatch(orders.listOrders(isNextPage));
    await expect.poll(pages).toBe(before + 1);
    return ids();
  }
  const firstPage = await load(false);
  const twoPages = await load(true);

  await service.hold('GET consumers/orders');
  store.dispatch(orders.listOrders(true));
  await expect.poll(calls).toHaveLength(3);
  await load(false);
  await service.release();
  await expect.poll(pages).toBe(4);
  expect(ids()).toEqual(firstPage);
  expect(await load(true)).toEqual(twoPages);
});

test('nothing that one consumer waits for goes out for the next', async () => {
  await start({ email: 'paid-off@example.com' });
  store.dispatch(orders.listOrders());
  await store.seen(orders.LIST_ORDERS_SUCCESS);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  store.dispatch(orders.listOrders(true, 'ACTIVE'));
  store.dispatch(orders.getOrder('1'));
  store.dispatch({ type: SIGN_OUT_SUCCESS });
  await vi.advanceTimersByTimeAsync(6000);
  expect(store.types().filter((type) => type === 'auth/TOLVENAR_REQUEST')).toHaveLength(2);
  expect(store.getState().order).toEqual(initialState);
});

test('an unknown order is named in its failure, and its instalments fail too', async () => {
  await start();
  store.dispatch(orders.getOrder('../limit'));
  await store.seen(orders.GET_ORDER_FAILURE);
  expect(store.getState().order).toMatchObject({ failedOrderId: '../limit', items: {} });
  store.dispatch(orders.getOrderPaymentSchedules('..'));
  await store.seen(orders.ORDER_PAYMENT_SCHEDULES_FAILURE);
  expect(await calls()).toEqual(['GET orders/..%2Flimit']);
});

test('the page of the header is kept, and only a change of it is an event', async () => {
  items.set({ '@TolVenar:ordersPagePreference': '1' });
  await start();
  store.dispatch(orders.getOrderPagePreference());
  await store.seen(orders.SET_ORDER_PAYMENTS_PAGE_PREFERENCE);
  expect(store.getState().order.paymentsPagePreference).toBe(1);
  expect(events.get()).toEqual([]);
  store.dispatch(orders.setOrderPagePreference(0));
  await expect.poll(events.get).toHaveLength(1);
  store.dispatch(setFlags({ 'order-redesign-v1': { enabled: true } }));
  store.dispatch(orders.setOrderPagePreference(1));
  await expect.poll(events.get).toHaveLength(2);
  expect(events.get().map(({ name }) => name)).toEqual([
    'Orders - Limit Transparency - toggled',
    'Orders - 15/30/60 breakdown - toggled - V2',
  ]);
});

const transparency = 'otb-limit-transparency';
const redesign = 'order-redesign-v1';

test.each([
  ['overdue@example.com', '', [transparency], /^You have an overdue payment/, undefined],
  [
    'overdue@example.com',
    'WRITTEN_OFF',
    [transparency],
    /your overdue Tolvenar orders\.$/,
    undefined,
  ],
  ['overdue@example.com', 'PAYMENT_ARRANGEMENT', [transparency], /placed on hold/, undefined],
  ['paid-off@example.com', 'HARDSHIP', [transparency, redesign], /currently restricted/, 'FAILURE'],
  ['overdue@example.com', 'WRITTEN_OFF', [transparency, redesign], null, undefined],
  ['paid-off@example.com', '', [transparency], null, undefined],
  ['overdue@example.com', '', [], null, undefined],
])('%s, account "%s", flags %j: %s', async (email, accountStatus, flags, text, toastStatus) => {
  await start({ email, accountStatus, flags });
  store.dispatch(orders.preloadOrders());
  await store.seen(orders.AMOUNT_DUE_SUMMARY_SUCCESS);
  const toast = store.actions.find(({ type }) => type === QUEUE_TOAST);
  expect(Boolean(toast)).toBe(text !== null);
  if (text) {
    expect(toast).toMatchObject({ duration: 8000, pressToDismiss: true, toastStatus });
    expect(toast?.message).toMatch(text);
  }
  store.dispatch({ ...navigate('stores') });
  expect(store.types().includes(CLOSE_TOAST)).toBe(text !== null);
});

test('each advice of a refund goes out, while that is wanted', async () => {
  await start();
  store.dispatch(orders.listOrders());
  await store.seen(orders.LIST_ORDERS_SUCCESS);
  const id = store.getState().order.fetchedIds[0] ?? '';
  store.dispatch(orders.orderRefundAdvice(id));
  store.dispatch(setFlags({ 'order-refund-advice': { enabled: true } }));
  store.dispatch(orders.orderRefundAdvice(id));
  store.dispatch(orders.orderRefundAdvice(id));
  await store.seen(orders.ORDER_REFUND_ADVICE_SUCCESS);
  const advice = `POST orders/${id}/refund-advice`;
  await expect.poll(calls).toEqual([...first, advice, advice]);
});

test('an answer from before a payment brings no debt back when it comes after it', async () => {
  await start();
  const paths = ['orders', 'payment-schedules/owing', 'amount-due-summary'];
  const answers = () => store.types().filter((type) => /^(LIST|AMOUNT).*_SUCCESS$/.test(type));
  const load = () => {
    store.dispatch(orders.listOrders());
    store.dispatch(orders.listOwingPaymentSchedules());
    store.dispatch(orders.getAmountDueSummary());
  };
  load();
  await expect.poll(answers).toHaveLength(3);
  const { fetchedIds, items: known, totalOwed: before } = store.getState().order;
  const id = fetchedIds.find((each) => Number(known[each]?.orderSummary?.owed.amount) > 0) ?? '';

  for (const path of paths) await service.hold(`GET consumers/${path}`);
  load();
  await expect.poll(calls).toHaveLength(6);
  await service.pay(id);
  load();
  await expect.poll(answers).toHaveLength(6);
  const { items, owingPaymentSchedules, totalOwed } = store.getState().order;
  expect(totalOwed?.amount).toBeLessThan(before?.amount ?? 0);

  await service.release();
  store.dispatch(orders.getOrder(fetchedIds.find((each) => each !== id) ?? ''));
  await store.seen(orders.GET_ORDER_SUCCESS);
  expect(store.getState().order).toMatchObject({ items, owingPaymentSchedules, totalOwed });
});
