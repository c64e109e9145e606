/*
 * Pins the grouping: eight digits stay whole, longer numbers split after three and six, other
 * characters go.
 */
import { expect, test } from 'vitest';
import { formatMobileNumber } from './formatMobileNumber';

test.each([
  [undefined, ''],
  ['49157000', '49157000'],
  ['491570006', '491 570 006'],
  ['0491570006', '049 157 0006'],
  ['+61 491-570-006', '614 915 70006'],
])('%s reads "%s"', (typed, grouped) => {
  expect(formatMobileNumber(typed)).toBe(grouped);
});
