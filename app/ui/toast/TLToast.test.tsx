/*
 * Runs the toast against a real store with fake timers and checks when it closes: after its time,
 * after a replacement, or by a press. `drawToast` mounts it and returns a way to open a toast and
 * to ask the store whether one is open. Animations have to run, because the toast closes itself
 * only at the end of its slide out.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { openToast } from './store/actions';
import { getShowToast } from './store/selectors';
import { TLToast } from './TLToast';

// In a test run the toolkit leaves out all animations.
vi.hoisted(() => vi.stubEnv('NODE_ENV', 'development'));
// Puts the environment back for tests that run later in the same process.
afterAll(() => {
  vi.unstubAllEnvs();
});
beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * `act` lets React finish the updates that the timers set off before anything is checked.
 */
const pass = (time: number) => act(() => vi.advanceTimersByTime(time));

function drawToast() {
  const store = startStore([]);
  render(
    <Provider store={store}>
      <TLToast />
    </Provider>,
  );
  return {
    open: (request: Parameters<typeof openToast>[0]) =>
      act(() => store.dispatch(openToast(request))),
    isOpen: () => getShowToast(store.getState()),
  };
}

// Each end is the stay plus 900 ms for the delay and the slides: 3000 gives 3900. The test looks
// 100 ms before and 100 ms after it.
test.each([
  ['three seconds', {}, 3900],
  ['its own time', { duration: 5000 }, 5900],
  ['seven seconds instead of none', { duration: 0 }, 7900],
])('a toast stays for %s', (_, options, end) => {
  const { open, isOpen } = drawToast();
  open({ message: 'Saved', ...options });
  pass(end - 100);
  expect(isOpen()).toBe(true);
  pass(200);
  expect(isOpen()).toBe(false);
  expect(screen.queryByRole('alert')).toBeNull();
});

// The first toast would end at 3900, which is 1000 ms after the second opens at 2900. The case of
// 3000 has the same duration as the first toast, so an unchanged duration must restart the time
// too.
test.each([3000, 8000])('a toast of %d that replaces another has its full time', (duration) => {
  const { open, isOpen } = drawToast();
  open({ message: 'Saved' });
  pass(2900);
  open({ message: 'Paid', duration });
  pass(duration);
  expect(isOpen()).toBe(true);
  pass(1000);
  expect(isOpen()).toBe(false);
});

test('a toast with a close button or a link stays until it is closed', () => {
  const { open, isOpen } = drawToast();
  open({ message: 'Overdue', pressToDismiss: true });
  pass(60_000);
  fireEvent.click(screen.getByRole('button', { name: 'Close button' }));
  expect(isOpen()).toBe(false);

  // Records what the store says at the moment of the callback: `false` proves that the toast was
  // closed first.
  const wasOpen: boolean[] = [];
  const onTextToDimissPress = () => wasOpen.push(isOpen());
  open({ message: 'Overdue', textToDismiss: 'Got it', onTextToDimissPress });
  pass(60_000);
  fireEvent.click(screen.getByRole('link', { name: 'Got it' }));
  expect([isOpen(), wasOpen]).toEqual([false, [false]]);
});
