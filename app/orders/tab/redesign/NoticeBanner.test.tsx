/*
 * Renders a banner with a link and a close button and touches each of them, then the message
 * itself.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { TLBlueLink } from '../../../ui/text/TLBlueLink';
import { NoticeBanner } from './NoticeBanner';

test('a banner reacts as soon as it is touched, but not when one of its buttons is', () => {
  const onPress = vi.fn();
  const onClose = vi.fn();
  const pay = vi.fn();
  render(
    <NoticeBanner
      onPress={onPress}
      onClose={onClose}
      buttonRight={<TLBlueLink onPress={pay}>Pay</TLBlueLink>}
    >
      Something is due
    </NoticeBanner>,
  );
  const touch = (element: Element) => {
    fireEvent.mouseDown(element, { buttons: 1 });
    // Counted before the release, because the banner has to react to the touch and not to the
    // click. The mock isn't reset, so the message comes last: 0, 0, then 1.
    const touched = onPress.mock.calls.length;
    fireEvent.mouseUp(element);
    fireEvent.click(element);
    return touched;
  };
  expect(touch(screen.getByText('Pay'))).toBe(0);
  expect(touch(screen.getByLabelText('Close button'))).toBe(0);
  // Shows that the touches did reach the buttons, so the zeros above mean something.
  expect([pay, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(touch(screen.getByText('Something is due'))).toBe(1);
});
