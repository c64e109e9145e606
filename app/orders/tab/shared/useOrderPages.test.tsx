import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test } from 'vitest';
import { startStore } from '../../../../tests/startStore';
import * as orders from '../../store/actions';
import { useOrderPages } from './useOrderPages';

let store: ReturnType<typeof startStore>;
beforeEach(() => {
  store = startStore([]);
});

const openList = () =>
  renderHook(() => useOrderPages('INACTIVE'), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  }).result;

/** A page with paid orders, and with others of which something is owed. */
const page = (pagination: boolean, paid: string[], active: string[] = []) =>
  act(
    () =>
      void store.dispatch({
        type: orders.LIST_ORDERS_SUCCESS,
        pagination,
        data: [...paid, ...active].map((id) => ({
          id,
          orderSummary: { owed: { amount: active.includes(id) ? '5.00' : '0.00' } },
        })),
      }),
  );
const fail = () => act(() => void store.dispatch({ type: orders.LIST_ORDERS_FAILURE, error: {} }));
const asked = () =>
  store.actions.flatMap((action) =>
    action.type === orders.LIST_ORDERS_REQUEST ? [action.pagination] : [],
  );

test('the first page is asked for once, and again only by the consumer', () => {
  const list = openList();
  expect([asked(), list.current.isLoading]).toEqual([[false], true]);
  fail();
  expect(asked()).toEqual([false]);
  expect(list.current).toMatchObject({ isLoading: false, errorMessage: expect.any(String) });
  act(() => void list.current.tryAgain());
  expect(list.current).toMatchObject({ isLoading: true, errorMessage: null });
  page(false, ['9']);
  expect(asked()).toEqual([false, false]);
});

test('a first page that is on its way is waited for', () => {
  store.dispatch(orders.listOrders());
  openList();
  page(false, ['9']);
  expect(asked()).toEqual([false]);
});

test('the end of the list brings pages until one holds such an order, or none is left', () => {
  page(false, ['9']);
  const list = openList();
  expect(asked()).toEqual([]);
  act(() => list.current.onEndReached());
  page(true, [], ['8', '7']);
  expect(asked()).toEqual([true, true]);
  page(true, ['6']);
  expect(asked()).toEqual([true, true]);
  expect(list.current.orders.map(({ id }) => id)).toEqual(['9', '6']);
  act(() => list.current.onEndReached());
  page(true, []);
  act(() => list.current.onEndReached());
  expect(asked()).toEqual([true, true, true]);
});

test('there are no paid orders only when the last page held none', () => {
  page(false, [], ['9', '8']);
  const list = openList();
  expect([asked(), list.current.isLoading]).toEqual([[true], true]);
  fail();
  expect(list.current).toMatchObject({ isLoading: false, errorMessage: expect.any(String) });
  act(() => void list.current.tryAgain());
  page(false, [], ['9', '8']);
  expect([asked(), list.current.isLoading]).toEqual([[true, false, true], true]);
  page(true, []);
  expect(list.current).toMatchObject({ isLoading: false, errorMessage: null, orders: [] });
  expect(asked()).toHaveLength(3);
});

test('a page that fails leaves the list, and is asked for when the end is reached again', () => {
  page(false, ['9']);
  const list = openList();
  act(() => list.current.onEndReached());
  fail();
  expect(asked()).toEqual([true]);
  expect(list.current).toMatchObject({ errorMessage: null, orders: [{ id: '9' }] });
  act(() => list.current.onEndReached());
  expect(asked()).toEqual([true, true]);
});

test('a list that begins anew without such an order looks for them again', () => {
  page(false, ['9']);
  const list = openList();
  act(() => list.current.onEndReached());
  page(true, ['8']);
  page(false, [], ['12', '11']);
  expect([asked(), list.current.isLoading]).toEqual([[true, true], true]);
  page(true, ['9', '8']);
  expect(list.current.orders).toHaveLength(2);
});
