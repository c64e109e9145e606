import { expect, test } from 'vitest';
import { appUnderTest, pass, route, until } from '../../../tests/appUnderTest';
import { goTo } from '../../../tests/goTo';
import * as orders from '../../orders/store/actions';
import { getOwingPayment } from '../../orders/store/orderSchedules';
import { setFlags } from '../../services/flags/store/actions';
import { finaliseOrderReturn } from '../store/orderReturnActions';
import { finaliseOrphanedOrder, getOrphanedRefunds } from '../store/orphanedRefundsActions';

const app = appUnderTest();
const slice = () => app.store.getState().order;
const toasts = () => app.store.toasts().map(({ message }) => message);
const asked = async (ending: string) =>
  (await app.service.requests()).filter(
    ({ method, path }) => method === 'POST' && path.endsWith(ending),
  );

let orderId: string;
async function open(screen: string, email = 'au@example.com') {
  await app.startIn('AU');
  await app.logIn(email);
  app.store.dispatch(setFlags({ 'orphaned-refunds': { enabled: true } }));
  orderId = (await app.service.openOrders()).find(({ owedCents }) => owedCents === 7500)?.id ?? '';
  app.store.dispatch(orders.getOrderPaymentSchedules(orderId));
  await until(() => expect(slice().currentOrderId).toBe(orderId));
  goTo(screen, { orderNumber: orderId });
}

const METHOD = 'POST consumers/orders/*/payment-method/*';

test('a method whose answer is lost is the order’s', async () => {
  await open('orderChangePreferredCard');
  await app.service.hold(METHOD);
  app.store.dispatch(
    orders.orderChangePreferredCard(orderId, { token: 'card-mastercard-5678' }, false, false, []),
  );
  await until(async () => expect(await asked('card-mastercard-5678')).toHaveLength(1));
  await pass(17);
  await until(() => expect(slice().isPosting).toBe(false));
  await until(() =>
    expect(slice().items[orderId]?.orderPayment).toMatchObject({ truncatedNumber: '5678' }),
  );
  expect(slice().showFailureModal).toBe(false);
  expect(toasts()).toHaveLength(1);
});

test('a date whose answer is lost has moved', async () => {
  await open('paymentRescheduler');
  const next = () => getOwingPayment(slice(), orderId);
  await app.service.hold('POST consumers/payment-schedules/*/change');
  const day = next()?.dueDate?.add(3, 'day').format('YYYY-MM-DD') ?? '';
  app.store.dispatch(orders.doPaymentRescheduleRequest(next()?.id ?? '', day));
  await until(async () => expect(await asked('/change')).toHaveLength(1));
  await pass(17);
  await until(() => expect(slice().isPosting).toBe(false));
  await until(() => expect(next()?.dueDate?.format('YYYY-MM-DD')).toBe(day));
  expect(route()).not.toMatch(/Unavailable/);
  expect(toasts()).toHaveLength(1);
});

test('a date that has moved shows by itself, also when it could not be read at first', async () => {
  await open('paymentRescheduler');
  const next = () => getOwingPayment(slice(), orderId);
  const day = next()?.dueDate?.add(3, 'day').format('YYYY-MM-DD') ?? '';
  await app.service.failNext('GET consumers/orders/*/payment-schedules', 503);
  await app.service.failNext('GET consumers/payment-schedules/owing', 503);
  app.store.dispatch(orders.clearOrder());
  app.store.dispatch(orders.doPaymentRescheduleRequest(next()?.id ?? '', day));
  await until(() => expect(toasts()).toEqual(['Your next payment has been rescheduled']));
  await until(async () => {
    await pass(1);
    expect(next()?.dueDate?.format('YYYY-MM-DD')).toBe(day);
  });
});

test('a return whose notice got no answer has put the next payment off', async () => {
  await open('returnDetails');
  const due = getOwingPayment(slice(), orderId)?.dueDate;
  await app.service.hold('POST consumers/orders/*/notify-return');
  app.store.dispatch(finaliseOrderReturn(orderId, false, '', 'CHANGE_OF_MIND'));
  await until(async () => expect(await asked('/notify-return')).toHaveLength(1));
  await pass(17);
  await until(() => expect(route()).toBe('returnResult'));
  expect(app.store.getState().orderReturn).toMatchObject({
    finalised: true,
    error: false,
    updatedScheduleDueDate: due?.add(14, 'day').format('YYYY-MM-DD'),
  });
  expect(toasts()).toEqual([]);
});

test('a return that only a later reading shows ends on its result, too', async () => {
  await open('returnDetails');
  await app.service.failNext('GET consumers/payment-schedules/owing', 503);
  await app.service.hold('POST consumers/orders/*/notify-return');
  app.store.dispatch(finaliseOrderReturn(orderId, false, '', 'CHANGE_OF_MIND'));
  await until(async () => {
    await pass(1);
    expect(route()).toBe('returnResult');
  });
  expect(toasts()).toEqual([expect.stringMatching(/Nobody knows yet/)]);
});

test.each([
  ['was paid', () => app.service.pay(orderId)],
  ['was moved by hand', moveNextPayment],
])(
  'a return whose notice never arrived is sent again after the next payment %s',
  async (_, change) => {
    await open('returnDetails');
    const notify = finaliseOrderReturn(orderId, false, '', 'CHANGE_OF_MIND');
    await app.service.drop('POST consumers/orders/*/notify-return');
    app.store.dispatch(notify);
    await until(() => expect(toasts()).toEqual([expect.stringMatching(/how things stand now/)]));

    const before = getOwingPayment(slice(), orderId)?.dueDate;
    await change();
    app.store.dispatch(orders.reloadOrderPaymentSchedules(orderId));
    await until(() =>
      expect(getOwingPayment(slice(), orderId)?.dueDate?.isAfter(before ?? null)).toBe(true),
    );
    await app.service.keepNextDueDate(null);
    app.store.dispatch(notify);
    await until(() => expect(route()).toBe('returnResult'));
    expect(await app.service.returnNotices()).toMatchObject([{ orderId }]);
    expect(app.store.getState().orderReturn).toMatchObject({
      finalised: true,
      updatedScheduleDueDate: null,
    });
  },
);

async function moveNextPayment() {
  const { id = '', dueDate } = getOwingPayment(slice(), orderId) ?? {};
  const day = dueDate?.add(3, 'day').format('YYYY-MM-DD') ?? '';
  app.store.dispatch(orders.doPaymentRescheduleRequest(id, day));
  await until(() => expect(toasts()).toContain('Your next payment has been rescheduled'));
}

test('a refund whose assignment got no answer is assigned', async () => {
  await open('refundsOrphanResult', 'stray-refunds@example.com');
  app.store.dispatch(getOrphanedRefunds());
  const refunds = () => app.store.getState().refunds.orphaned;
  await until(() => expect(refunds().refunds).toHaveLength(2));
  const [refund] = refunds().refunds;
  const order = (await app.service.openOrders())[0]?.id ?? '';
  await app.service.hold('POST consumers/orphan-refunds');
  app.store.dispatch(finaliseOrphanedOrder(order, refund?.id ?? ''));
  await until(async () => expect(await asked('/orphan-refunds')).toHaveLength(1));
  await pass(17);
  await until(() => expect(refunds()).toMatchObject({ finalised: true, error: false }));
  expect([refunds().refunds.length, toasts()]).toEqual([1, []]);
});
