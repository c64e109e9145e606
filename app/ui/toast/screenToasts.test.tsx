/*
 * Checks the toasts that screens place themselves: the panel from the top, the card toast driven
 * by `useToast`, and the notice about a tab. Since the page has no layout, `measure` gives a panel
 * a height of 100 by hand, and the tests then read its vertical shift as fake time passes.
 * Positions are compared before, during and after the stay.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { layOut } from '../../../tests/layOut';
import { startStore } from '../../../tests/startStore';
import { TLBottomToast } from './TLBottomToast';
import { TLCardToast } from './TLCardToast';
import { TLSuperToast } from './TLSuperToast';
import { useToast } from './useToast';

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

const pass = (time: number) => act(() => vi.advanceTimersByTime(time));

/** The panel around the text, 100 high. */
function measure(text: string) {
  // Relies on the text being a direct child of the moving panel.
  const panel = screen.getByText(text).parentElement;
  if (!panel) throw new Error('There is no panel.');
  layOut(panel, { height: 100 });
  // A function rather than a value, so that each call reads the shift of that moment.
  return () => panel.style.transform;
}

test.each([
  ['by itself after six seconds', { autoClose: true }, 6000],
  ['by itself after its own time', { autoClose: true, duration: 2000 }, 2000],
  ['only when it is told to', {}, 60_000],
])('a panel from the top leaves %s', (_, options, stay) => {
  const text = <Text>Ready</Text>;
  const { rerender } = render(
    <TLSuperToast show {...options}>
      {text}
    </TLSuperToast>,
  );
  const place = measure('Ready');
  const isHidden = () => Boolean(screen.getByText('Ready').closest('[aria-hidden=true]'));
  expect(place()).toBe('translateY(-100px)');
  // Just enough for the slide in to be over.
  pass(320);
  expect(place()).toBe('translateY(0px)');
  // Now 280 ms past the stay counted from the start, as the stay begins only after the slide in.
  // For 2000 that is 2280.
  pass(stay - 40);
  expect(place()).toBe('translateY(0px)');
  expect(isHidden()).toBe(false);
  // Only the case without `autoClose` has to be told; the other two keep `show` true and leave by
  // themselves.
  if (!('autoClose' in options)) rerender(<TLSuperToast>{text}</TLSuperToast>);
  pass(400);
  expect(place()).toBe('translateY(-100px)');
  // The panel is still in the page after leaving, so it must be hidden from screen readers.
  expect(isHidden()).toBe(true);
});

/**
 * A small screen that uses the hook and the toast together, as the time limit lies in the hook and
 * not in the toast.
 */
function CopyScreen() {
  const [isVisible, setIsVisible] = useToast({ timeout: 5000 });
  return (
    <>
      <button type="button" onClick={() => setIsVisible(true)}>
        Copy
      </button>
      <TLCardToast visible={isVisible}>
        <Text>Copied</Text>
      </TLCardToast>
    </>
  );
}

test('a screen’s own toast rises, and is gone when its time is over', () => {
  render(<CopyScreen />);
  expect(screen.queryByText('Copied')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Copy' }));
  const place = measure('Copied');
  // The start is one and a half times the height: 1.5 * 100 = 150.
  expect(place()).toBe('translateY(150px)');
  pass(4900);
  expect(place()).toBe('translateY(0px)');
  // At 5100 ms the limit of 5000 is over, and the toast is gone without a slide out.
  pass(200);
  expect(screen.queryByText('Copied')).toBeNull();
});

test('a notice about a tab is for those who have the tab', () => {
  const seen: string[] = [];
  const notice = (routeToHover?: 'loyalty') => (
    <Provider store={startStore([])}>
      <TLBottomToast
        title="Pay in shops"
        routeToHover={routeToHover}
        showButton
        buttonText="Show shops"
        showCloseButton
        onButtonPress={() => seen.push('shops')}
        onClosePress={() => seen.push('close')}
      />
    </Provider>
  );
  // Without a route the notice is about `stores`, a tab that this consumer has.
  const { container, rerender } = render(notice());
  fireEvent.click(screen.getByRole('button', { name: 'Show shops' }));
  fireEvent.click(screen.getByRole('button', { name: 'Close button' }));
  expect(seen).toEqual(['shops', 'close']);
  rerender(notice('loyalty'));
  // The same notice about a tab the consumer lacks must leave no text, button labels included.
  expect(container.textContent).toBe('');
});
