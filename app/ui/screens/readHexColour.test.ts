/*
 * Checks which texts are read as colours and which are refused.
 */
import { expect, test } from 'vitest';
import { readHexColour } from './readHexColour';

// Hexadecimal 33 is 51, and 51 of 255 is 0.2.
test.each([
  ['#000000', [0, 0, 0, 1]],
  ['#FFF', [1, 1, 1, 1]],
  ['#33ff00', [0.2, 1, 0, 1]],
])('%s is a colour', (text, colour) => {
  expect(readHexColour(text)).toEqual(colour);
});

// Wrong length, a letter beyond F, or no hash sign.
test.each(['red', '#12345', '#12345G', '12345678', 'F0F0'])('%s is none', (text) => {
  expect(() => readHexColour(text)).toThrow(`Invalid Hex Color: '${text}'`);
});
