/*
 * Covers errors, bare strings, a plain object and undefined; the object turns into "[object
 * Object]" as text, so the message nested in its `json` does not make it expected.
 */
import { expect, test } from 'vitest';
import { isExpectedError } from './isExpectedError';

const named = (name: string) => Object.assign(new Error('Cancelled'), { name });

test.each([
  [named('LAErrorSystemCancel'), true],
  ['LAErrorUserFallback', true],
  [named('TypeError'), false],
  [new Error('network request failed'), true],
  ['Error: User did not share', true],
  [{ error: 500, json: { message: 'Network request failed' } }, false],
  [undefined, false],
])('%s is expected: %s', (thrown, isExpected) => {
  expect(isExpectedError(thrown)).toBe(isExpected);
});
