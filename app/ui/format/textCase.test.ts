/*
 * Pins down both casings; `sentenceCase` hands back a single letter, an empty or a missing text
 * unchanged.
 */
import { expect, test } from 'vitest';
import { sentenceCase, titleCase } from './textCase';

test('text case', () => {
  expect(['mastercard', 'VISA', 'a', '', undefined].map(sentenceCase)).toEqual([
    'Mastercard',
    'Visa',
    'a',
    '',
    undefined,
  ]);
  expect(titleCase('hello WORLD')).toBe('Hello World');
});
