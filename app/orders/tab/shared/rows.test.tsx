import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { startStore } from '../../../../tests/startStore';
import { createNavigator } from '../../../shell/navigation/core/createNavigator';
import { dateUtils } from '../../../ui/format/dateUtils';
import { LIST_ORDERS_SUCCESS, listOrders } from '../../store/actions';
import { PaidOrdersList } from '../classic/PaidOrdersList';
import { CompletedOrdersScreen } from '../redesign/lists/CompletedOrdersScreen';

const data = ['9', '8', '7'].map((id) => ({
  id,
  merchantInfo: { name: `Shop ${id}` },
  orderDate: '2026-01-05T10:00:00Z',
  orderSummary: { owed: { amount: '0.00' } },
}));

test.each([
  ['older', PaidOrdersList],
  ['redesigned', CompletedOrdersScreen],
])('the %s list draws none of its rows again while it loads more', (_, List) => {
  const store = startStore([]);
  store.dispatch({ type: LIST_ORDERS_SUCCESS, pagination: false, data });
  const routes = [{ name: 'list' }];
  const { Navigation } = createNavigator({ kind: 'stack', routes }, { list: List });
  const dates = [vi.spyOn(dateUtils, 'formatAs'), vi.spyOn(dateUtils, 'formatAsOrderDate')];
  render(
    <Provider store={store}>
      <Navigation />
    </Provider>,
  );
  screen.getByText('Shop 7');
  const countDates = () => dates.reduce((sum, { mock }) => sum + mock.calls.length, 0);
  const drawn = countDates();
  expect(drawn).toBeGreaterThan(0);
  act(() => void store.dispatch(listOrders(true)));
  screen.getByRole('progressbar');
  expect(countDates()).toBe(drawn);
});
