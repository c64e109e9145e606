import { act, render, screen } from '@testing-library/react';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { phone } from '../../../phone/phone';

phone.device.chosen.set('android'); // before the kit looks at its phone
const { TLInput } = await import('./TLInput');
const { useKeyboardStatus } = await import('./useKeyboardStatus');

afterAll(() => phone.device.chosen.set('iphone')); // the phone remembers it for the next file
beforeEach(() => {
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

const slide = (move: () => void) =>
  act(() => {
    move();
    vi.advanceTimersByTime(phone.keyboard.slideTime);
  });

test('putting the keyboard away ends the typing', () => {
  const onBlur = vi.fn();
  render(<TLInput placeholder="Email" onBlur={onBlur} />);
  act(() => screen.getByRole('textbox').focus());
  slide(() => phone.keyboard.show('letters'));
  expect(onBlur).not.toHaveBeenCalled();
  slide(() => phone.keyboard.hide());
  expect(onBlur).toHaveBeenCalledOnce();
});

const Status = () => (useKeyboardStatus() ? 'up' : 'down');

test('the keyboard counts as up once it has risen', () => {
  const { container } = render(<Status />);
  act(() => phone.keyboard.show('letters'));
  expect(container.textContent).toBe('down');
  slide(() => {});
  expect(container.textContent).toBe('up');
  slide(() => phone.keyboard.hide());
  expect(container.textContent).toBe('down');
});
