import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { drawApp } from '../../../../tests/drawApp';
import { goTo } from '../../../../tests/goTo';
import type { ScreenProps } from '../../../base/navigation/table';
import { phonePart } from '../../../platform/phonePart';

const { errors } = phonePart('reports');

function Order({ orderId }: ScreenProps<'order'>) {
  if (orderId === 'broken') throw new Error('Broken order');
  return <>Order {orderId}</>;
}

test('a screen’s fault is recorded once and stays that screen’s, with a way back', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const app = drawApp({ ordersManagement: () => <>All orders</>, order: Order });
  errors.set([]);
  act(() => goTo('order', { orderId: 'broken' }));
  screen.getByText("We're really sorry...");

  fireEvent.click(screen.getByText('Go back'));
  expect(app.route().routeName).toBe('ordersManagement');
  await expect.poll(errors.get).toMatchObject([{ message: 'Error: Broken order', isFatal: true }]);

  act(() => goTo('order', { orderId: 'broken' }));
  act(() => goTo('order', { orderId: '2' }));
  screen.getByText('Order 2');
  vi.restoreAllMocks();
});
