import { expect, test } from 'vitest';
import { shouldTrackSearch } from './shouldTrackSearch';

test.each([
  ['s', '', true],
  ['shoe', 'shoe', false],
  ['shoes', 'shoe', false],
  ['sho', 'shoe', false],
  ['shoes!', 'shoe', true],
  ['shop', 'shoe', true],
  ['boots', 'shoe', true],
])('"%s" after "%s" is tracked: %s', (current, previous, isTracked) => {
  expect(shouldTrackSearch(current, previous)).toBe(isTracked);
});
