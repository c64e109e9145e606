/*
 * Drives `TabView` and `TLTabSelector` together through presses, to check when a view is made and
 * whether it survives being left.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { TabView } from './TabView';
import { TLTabSelector } from './TLTabSelector';

/**
 * Its count is state of its own, so it would start again at 0 if the view were made anew.
 */
function Counter({ name }: { name: string }) {
  const [count, setCount] = useState(0);
  return (
    <button type="button" onClick={() => setCount(count + 1)}>{`${name} pressed ${count}`}</button>
  );
}

/**
 * Keeps the index, as `TabView` asks of its screen. The titles are in capitals so that a search
 * for "stores" finds the view and not its tab.
 */
function Screen({ keys }: { keys: string[] }) {
  const [index, setIndex] = useState(0);
  const routes = keys.map((key) => ({ key, title: key.toUpperCase() }));
  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderTabBar={(properties) => <TLTabSelector {...properties} tabs={routes} />}
      renderScene={({ route }) => <Counter name={route.key} />}
    />
  );
}

const selected = () => screen.getByRole('tab', { selected: true }).textContent;

test('a tab is made when it is first pressed, and kept when it is left', () => {
  render(<Screen keys={['products', 'stores']} />);
  expect(selected()).toBe('PRODUCTS');
  expect(screen.queryByText(/^stores/)).toBeNull();
  fireEvent.click(screen.getByText('products pressed 0'));

  fireEvent.click(screen.getByRole('tab', { name: 'STORES' }));
  expect(selected()).toBe('STORES');
  // Queries by role pass over hidden elements, so the products button, still mounted under
  // `display: 'none'`, is not listed.
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual([
    'stores pressed 0',
  ]);

  fireEvent.click(screen.getByRole('tab', { name: 'PRODUCTS' }));
  // The 1 shows that the view was kept.
  expect(screen.getByRole('button').textContent).toBe('products pressed 1');
});

test('one tab alone has no row', () => {
  render(<Screen keys={['products']} />);
  expect(screen.queryByRole('tablist')).toBeNull();
  expect(screen.getByRole('button')).toBeTruthy();
});
