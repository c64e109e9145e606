/*
 * Renders the progress components to the DOM and compares inline widths and visible texts with
 * what the props call for. Fake timers stand in for real time, so animations can be run to their
 * end and the countdown moved to a chosen moment.
 */
import { act, render, screen } from '@testing-library/react';
import dayjs from 'dayjs';
import { Animated } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { now } from '../../platform/clock';
import { TLCountdownTimer } from './TLCountdownTimer';
import { TLPageIndicator } from './TLPageIndicator';
import { TLProgressBar } from './TLProgressBar';
import { TLProgressStepper } from './TLProgressStepper';
import { TLStepBar } from './TLStepBar';

// Has to come before any rendering, or the timers a component starts would escape the tests'
// control.
beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const styleOf = (element: Element | null | undefined) => (element as HTMLElement).style;
/**
 * In both bars the fill is the first child of the element with the progressbar role.
 */
const filled = () => styleOf(screen.getByRole('progressbar').firstElementChild).width;

// The third and fourth cases rely on the default range of 0 to 100. The last has an empty range,
// which counts as a share of 0 instead of a division by zero.
test.each([
  [{ now: 30, min: 0, max: 60 }, '50%'],
  [{ now: 15, min: 10, max: 20 }, '50%'],
  [{ now: 150 }, '150%'],
  [{ now: -10 }, '0%'],
  [{ now: 5, min: 5, max: 5 }, '0%'],
])('a progress bar with %j is filled to %s', (props, width) => {
  render(<TLProgressBar {...props} />);
  // Runs the animation to its end within `act`, so that the width read next is the final one.
  act(() => vi.runAllTimers());
  expect(filled()).toBe(width);
});

// Steps beyond either end are held at the end: 5 of 4 stays at 100%.
test.each([
  [3, '75%'],
  [5, '100%'],
  [-1, '0%'],
])('a step bar at step %i of 4 is filled to %s', (currentStep, width) => {
  render(<TLStepBar totalSteps={4} currentStep={currentStep} />);
  act(() => vi.runAllTimers());
  expect(filled()).toBe(width);
});

/**
 * `parseInt` drops the unit, so "16px" becomes 16.
 */
const widths = (container: HTMLElement) =>
  [...container.children].map((dot) => Number.parseInt(styleOf(dot).width, 10));

test('a stepper has one pill, at the current step', () => {
  const { container, rerender } = render(<TLProgressStepper totalSteps={3} currentStep={0} />);
  rerender(<TLProgressStepper totalSteps={3} currentStep={1} />);
  expect(widths(container)).toEqual([4, 16, 4]);
  // Steps count from 0, so 3 lies behind the last of three dots and none of them is a pill.
  rerender(<TLProgressStepper totalSteps={3} currentStep={3} />);
  expect(widths(container)).toEqual([4, 4, 4]);
});

test('the page indicator’s pill moves with the pager, over the dots', () => {
  // With pages 100 wide, 250 is two and a half pages along; the expected shift of 20px is thus 8px
  // a page.
  const scrollX = new Animated.Value(250);
  const props = { scrollX, scrollWidth: 100, activePage: -1 };
  const { container, rerender } = render(<TLPageIndicator totalPages={4} {...props} />);
  const row = container.firstElementChild as HTMLElement;
  expect(widths(row)).toEqual([16, 4, 4, 4, 16]);
  expect(styleOf(row.lastElementChild).transform).toBe('translateX(20px)');
  rerender(<TLPageIndicator totalPages={1} {...props} />);
  expect(widths(row)).toEqual([16]);
});

// Fractions of a second are dropped, a time past the end stays at zero, and minutes don't turn
// into hours: 125.7 seconds are 2 minutes and 5 seconds, and 75 minutes stay "75:00".
test.each([
  [125.7, '02:05'],
  [59.9, '00:59'],
  [0, '00:00'],
  [-30, '00:00'],
  [75 * 60, '75:00'],
])('%d seconds before the end the countdown shows %s', (seconds, text) => {
  const { container } = render(
    <TLCountdownTimer endTime={dayjs(now()).add(seconds * 1000, 'millisecond')} />,
  );
  expect(container.textContent).toBe(text);
});

test('the countdown runs, stays at the end, and takes a new end', () => {
  const start = dayjs(now());
  const { container, rerender } = render(<TLCountdownTimer endTime={start.add(2, 'second')} />);
  const pass = (time: number) => act(() => vi.advanceTimersByTime(time));
  pass(1000);
  expect(container.textContent).toBe('00:01');
  // Six seconds have now passed, four more than the countdown had.
  pass(5000);
  expect(container.textContent).toBe('00:00');
  rerender(<TLCountdownTimer endTime={start.add(66, 'second')} />);
  // At 6.5 seconds after the start, 59.5 are left until second 66, shown as 59.
  pass(500);
  expect(container.textContent).toBe('00:59');
});
