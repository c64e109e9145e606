/*
 * Renders the buttons to the DOM and checks where the close button stands, which values of `type`
 * give a cross, and that a loading refresh button ignores a press.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { TLActivityButton } from './TLActivityButton';
import { TLCloseButton } from './TLCloseButton';

test('a close button stands in its parent’s corner or in the flow, with the cross asked for', () => {
  const { container, rerender } = render(<TLCloseButton />);
  // Reads the outermost element afresh at each call, since a rerender may change its style.
  const place = () => getComputedStyle(container.firstElementChild ?? container).position;
  expect(place()).toBe('absolute');
  rerender(<TLCloseButton relative type="thicker" />);
  expect(place()).not.toBe('absolute');
  expect(container.querySelector('svg')).not.toBeNull();
  rerender(<TLCloseButton type="unknown" />);
  expect(container.querySelector('svg')).toBeNull();
  // Throws if no such button exists, so it needs no expect: the button outlives its cross.
  screen.getByRole('button', { name: 'Close button' });
});

test('what is being refreshed can’t be refreshed again', () => {
  const onPress = vi.fn();
  const { rerender } = render(<TLActivityButton onPress={onPress}>Refresh</TLActivityButton>);
  fireEvent.click(screen.getByRole('button', { name: 'Refresh' }));
  rerender(
    <TLActivityButton onPress={onPress} isLoading>
      Refresh
    </TLActivityButton>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Refresh' }));
  // The first click counts, the one while loading does not.
  expect(onPress).toHaveBeenCalledTimes(1);
});
