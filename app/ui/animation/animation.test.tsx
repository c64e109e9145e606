/*
 * Runs both animation helpers on fake timers and reads the animated values through listeners.
 * `NODE_ENV` is set in a hoisted call, since imports would otherwise be evaluated before it.
 */
import { Animated } from 'react-native';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createListHeaderHideSnapAnimation } from './createListHeaderHideSnapAnimation';
import { runTiming } from './runTiming';

// In a test run the toolkit leaves out all animations.
vi.hoisted(() => vi.stubEnv('NODE_ENV', 'development'));
afterAll(() => {
  vi.unstubAllEnvs();
});
beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const pass = (time: number) => vi.advanceTimersByTime(time);

/** What an animated value says now. */
function read(value: Animated.Value) {
  // Adding a listener reports nothing by itself, so NaN means that the value has not been set
  // since.
  let now = Number.NaN;
  value.addListener((next) => {
    now = next.value;
  });
  return () => now;
}

test('a timed move follows its target, and waits only the first time', () => {
  const target = new Animated.Value(0);
  const position = read(runTiming(new Animated.Value(0), target, 100, 500, (time) => time));
  target.setValue(1);
  pass(490);
  expect(position()).toBeNaN();
  // Now 550 ms have passed: 500 of delay and about half of the 100 ms move. The wide bounds leave
  // room for frame steps.
  pass(60);
  expect(position()).toBeGreaterThan(0.2);
  expect(position()).toBeLessThan(0.8);
  target.setValue(3);
  expect(position()).toBeLessThan(0.8);
  pass(120);
  expect(position()).toBe(3);
  target.setValue(0);
  pass(120);
  expect(position()).toBe(0);
});

// The header is 70 high, so half is 35. Scrolling to 400 hides all 70 and going back to 380 leaves
// 50 hidden; the snap hides the last 20, hence the offset of 20.
test.each([
  ['less than half hidden: in', [30], 0, -30],
  ['more than half hidden, near the top: in', [60], 0, -60],
  ['more than half hidden, further down: out', [400, 380], -70, 20],
])('a list header snaps, %s', (_, scrolls, place, offset) => {
  const [scrollY, velocity, snapOffset] = [0, 0, 0].map((value) => new Animated.Value(value));
  if (!scrollY || !velocity || !snapOffset) throw new Error();
  const header = createListHeaderHideSnapAnimation(
    scrollY,
    velocity,
    snapOffset,
    70,
    [0, 1],
    [0, 1],
  );
  const [shift, snapped] = [read(header.translateY), read(snapOffset)];
  const stop = header.start();

  for (const scroll of scrolls) scrollY.setValue(scroll);
  const followed = shift();
  pass(2000);
  // Without a new velocity no snap begins, however long the list rests.
  expect(shift()).toBe(followed);

  velocity.setValue(0.5);
  pass(2000);
  expect([shift(), snapped()]).toEqual([place, offset]);
  // Scrolling goes on from the snapped place: 0 becomes -10, while -70 is already the limit.
  scrollY.setValue((scrolls.at(-1) ?? 0) + 10);
  expect(shift()).toBe(Math.max(place - 10, -70));

  stop();
  scrollY.setValue(0);
  expect(shift()).toBe(Math.max(place - 10, -70));
});
