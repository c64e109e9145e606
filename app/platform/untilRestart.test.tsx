/*
 * Checks that a stop function called by hand isn't called again when the page hides, while one
 * left alone is called then.
 */
import { expect, test, vi } from 'vitest';
import { untilRestart } from './untilRestart';

test('what ends by itself is forgotten, and the rest ends with the frame', () => {
  const [ended, left] = [vi.fn(), vi.fn()];
  untilRestart(ended)();
  untilRestart(left);
  expect([ended, left].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  dispatchEvent(new Event('pagehide'));
  expect([ended, left].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
