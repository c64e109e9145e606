/*
 * Checks that a value is encoded and joined with "?" or "&", and lands before the fragment.
 */
import { expect, test } from 'vitest';
import { withQueryValue } from './withQueryValue';

// The "?" in the last address belongs to the fragment, so it does not count as a query.
test.each([
  ['https://a.example/', "Finch & Son's", 'https://a.example/?name=Finch%20%26%20Son%27s'],
  ['https://a.example/?from=app', 'x', 'https://a.example/?from=app&name=x'],
  ['https://a.example/#top?', 'x', 'https://a.example/?name=x#top?'],
])('%s with %s', (url, value, expected) => {
  expect(withQueryValue(url, 'name', value)).toBe(expected);
});
