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

test.each([
  ['UNIT 9', 'Unit 9,', true],
  ['LS1 4DY', 'ls14dy', true],
  [undefined, 'Unit 9', false],
  ['1/23 High Street', '12/3 High Street', false],
])('the line %s is %s: %s', (held, sent, isSame) => {
  expect(isSameLine(held, sent)).toBe(isSame);
});

test('a name is the same in capitals, but not without its apostrophe', () => {
  expect([isSameName('PENROSE', 'Penrose '), isSameName('OBrien', "O'Brien")]).toEqual([
    true,
    false,
  ]);
});
