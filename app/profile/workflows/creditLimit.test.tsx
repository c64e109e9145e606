import { beforeEach, expect, test } from 'vitest';
import { appUnderTest, pass, until } from '../../../tests/appUnderTest';
import { AMOUNT_DUE_SUMMARY_SUCCESS, preloadOrders } from '../../orders/store/actions';
import { phonePart } from '../../platform/phonePart';
import {
  clearCreditLimitFailure,
  GET_CREDIT_LIMIT_SUCCESS,
  getCreditLimit,
} from '../store/creditLimitActions';
import * as select from '../store/creditLimitSelectors';

const app = appUnderTest();
beforeEach(() => app.startIn('AU'));

const state = () => app.store.getState();
const call = 'GET consumers/limit';

async function fetched() {
  app.store.dispatch(getCreditLimit());
  await until(() => expect(select.getIsFetching(state())).toBe(false));
  return select.getCreditLimit(state());
}

test('a failed request leaves the last amount, with a text', async () => {
  await app.logIn();
  const amount = 320.5;
  const body = { creditLimit: { amount: '320.50', currency: 'AUD' }, repaymentContract: null };
  await app.service.replyNext(call, { status: 200, body });
  expect(await fetched()).toEqual({ amount, currency: 'AUD' });

  await app.service.failNext(call, 500, 'busy');
  expect(await fetched()).toEqual({ amount, currency: 'AUD' });
  expect(select.getErrorMessage(state())).toBe('Sorry, we encountered a problem');
  const events = phonePart('reports').events.get();
  expect(events).toContainEqual(
    expect.objectContaining({ properties: { metric: 'failure_busy' } }),
  );
  app.store.dispatch(clearCreditLimitFailure());
  expect(select.getErrorMessage(state())).toBeNull();
});

test('a limit that could not be read comes by itself', async () => {
  await app.logIn();
  await app.service.failNext(call, 503);
  await fetched();
  const came = app.count(GET_CREDIT_LIMIT_SUCCESS);
  await pass(3);
  await until(() => expect(app.count(GET_CREDIT_LIMIT_SUCCESS)).toBe(came + 1));
});

test.each(['hardship.au', 'arrangement.au', 'written-off.au'])(
  '%s has nothing to spend, whichever of two requests is answered last',
  async (name) => {
    await app.logIn(`${name}@example.com`);
    app.store.dispatch(getCreditLimit());
    expect(await fetched()).toEqual({ amount: 0, currency: 'AUD' });
    await until(() => expect(app.count('creditLimit/GET_CREDIT_LIMIT_SUCCESS')).toBe(2));
    expect(select.getCreditLimit(state())).toEqual({ amount: 0, currency: 'AUD' });
  },
);

test('whoever has an overdue order has nothing to spend, whichever is known first', async () => {
  const isOverdue = { type: AMOUNT_DUE_SUMMARY_SUCCESS, data: { overdue: true } };
  await app.logIn();
  app.store.dispatch(isOverdue);
  expect(select.getIsCreditLimitFetched(state())).toBe(false);
  expect((await fetched()).amount).toBe(0);

  // It was paid elsewhere, and the orders tell so only after the limit has come.
  app.store.dispatch({ type: AMOUNT_DUE_SUMMARY_SUCCESS, data: { overdue: false } });
  await until(() => expect(select.getCreditLimit(state()).amount).toBeGreaterThan(0));
  app.store.dispatch(isOverdue);
  expect(select.getCreditLimit(state())).toEqual({ amount: 0, currency: 'AUD' });
});

test('a reply without a limit shows none, and four dates can be read in their order', async () => {
  await app.logIn();
  await fetched();
  const { paymentDates } = select.getRepaymentContract(state()) ?? {};
  expect(Object.keys(paymentDates ?? {})).toEqual(['0', '1', '2', '3']);
  await app.service.replyNext(call, { status: 200, body: {} });
  expect((await fetched()).amount).toBeUndefined();
  expect(select.getIsCreditLimitFetched(state())).toBe(true);
});

test.each(['regular@example.com', 'au@example.com'])(
  'what %s may spend follows a payment that was made elsewhere, and is asked for once',
  async (email) => {
    await app.logIn(email);
    const seeOrders = async () => {
      const before = app.count(AMOUNT_DUE_SUMMARY_SUCCESS);
      app.store.dispatch(preloadOrders());
      await until(() => expect(app.count(AMOUNT_DUE_SUMMARY_SUCCESS)).toBe(before + 1));
    };
    await seeOrders();
    const before = Number((await fetched()).amount);
    const asked = (await app.asked(call)).length;
    for (const { id } of await app.service.openOrders()) await app.service.pay(id);
    await seeOrders();
    const amount = () => Number(select.getCreditLimit(state()).amount);
    await until(() => expect(amount()).toBeGreaterThan(before));
    expect(await app.asked(call)).toHaveLength(asked + 1);
  },
);
