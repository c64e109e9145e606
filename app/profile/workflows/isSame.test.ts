import { expect, test } from 'vitest';
import { isSameLine, isSameName, isSameNumber } from './isSame';

test.each([
  ['+61 491 570 006', '0491570006', true],
  ['+1 212 555 0123', '212-555-0123', true],
  ['2125550123', '3125550123', false],
  [null, '0491570006', false],
])('the number %s is %s: %s', (held, sent, isSame) => {
  expect(isSameNumber(held, sent)).toBe(isSame);
});

test('a line of an address is the same in capitals, a name not without its apostrophe', () => {
  expect([isSameLine('UNIT 9', 'Unit 9,'), isSameLine(undefined, 'Unit 9')]).toEqual([true, false]);
  expect([isSameName('PENROSE', 'Penrose '), isSameName('OBrien', "O'Brien")]).toEqual([
    true,
    false,
  ]);
});
