/*
 * Checks the tab's three looks and its two badges as they come out in the DOM, where a `testID` is
 * found as `data-testid`. The first test walks one mounted pair of tabs through the flags in turn;
 * the others render a badge by itself.
 */
import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { setFlags } from '../../services/flags/store/actions';
import { TLNotificationBadge } from './TLNotificationBadge';
import { TLNotificationCountBadge } from './TLNotificationCountBadge';
import { TLTabIconWithLabel } from './TLTabIconWithLabel';

const on = { enabled: true, logAmplitudeEvent: false };

test('a tab follows the flags at once: icon, icon with label, black icon over a pill', () => {
  const store = startStore([]);
  // `act` lets the tabs render anew before the next expectation reads them.
  const turnOn = (flag: string) => act(() => store.dispatch(setFlags({ [flag]: on })));
  const iconIds = () =>
    [...document.querySelectorAll('[data-testid]')].map((icon) => icon.getAttribute('data-testid'));
  render(
    <Provider store={store}>
      <TLTabIconWithLabel name="ordersTab" label="Orders" focused displayNotificationBadge />
      <TLTabIconWithLabel name="profileTab" label="Profile" displayNotificationBadge />
    </Provider>,
  );
  expect(iconIds()).toEqual(['ordersTabActive', 'profileTabInactive']);
  expect(screen.queryByText('Orders')).toBeNull();

  // Only the label joins in: the icons stay the same, and the focused tab's label has another
  // colour than the other's.
  turnOn('show-bottom-tab-labels');
  expect(iconIds()).toEqual(['ordersTabActive', 'profileTabInactive']);
  const colourOf = (label: string) => getComputedStyle(screen.getByText(label)).color;
  expect([colourOf('Orders'), colourOf('Profile')]).toEqual([
    'rgb(51, 117, 201)',
    'rgb(138, 149, 158)',
  ]);

  // The label flag set earlier still has to hold here, as without it the tabs would show bare
  // classic icons.
  turnOn('profile-redesign-v2');
  // The focused tab reads "Inactive" as well, since `RedesignTabIcon` ignores focus.
  expect(iconIds()).toEqual(['ordersTabInactive', 'profileTabInactive']);
  expect([colourOf('Orders'), colourOf('Profile')]).toEqual(['rgb(0, 0, 0)', 'rgb(0, 0, 0)']);
  expect(screen.queryByText('0')).toBeNull();
});

test.each([TLNotificationBadge, TLNotificationCountBadge])('a badge of 0 is none', (Badge) => {
  const { container, rerender } = render(<Badge count={0} />);
  expect(container.childElementCount).toBe(0);
  // A large count is written out in full, not cut to something like "99+".
  rerender(<Badge count={150} />);
  expect(container.textContent).toBe('150');
});

test('the badge of a redesigned tab stands below the upper edge of the bar', () => {
  const { container } = render(<TLNotificationBadge count={3} />);
  const badge = container.querySelector<HTMLElement>('[style*="top"]');
  // Without a badge the empty text parses to NaN, which is not greater than 0, so the test fails
  // then too.
  expect(Number.parseFloat(badge?.style.top ?? '')).toBeGreaterThan(0);
});
