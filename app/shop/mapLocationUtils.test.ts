/*
 * Checks, row by row, how a distance text and a country code become the text that is shown after
 * an address.
 */
import { expect, test } from 'vitest';
import { formatDistanceToUser } from './mapLocationUtils';

test.each([
  ['1.0mi', 'US', '  1.0mi'],
  ['0.5mi', 'GB', '  2640.00ft'],
  ['0.25mi', 'US', '  1320.00ft'],
  ['0.05km', 'NZ', '  50.00m'],
  ['0.5mi', 'AU', '  500.00m'],
  ['nearby', 'AU', '  nearby'],
  [null, 'AU', '  '],
])('a distance of %s in %s', (text, country, shown) => {
  expect(formatDistanceToUser(text, country)).toBe(shown);
});
