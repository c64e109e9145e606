import { expect, test } from 'vitest';
import { isWithinLimit } from './isWithinLimit';

test.each([
  ['https://shop.example/sale?page=2', true],
  ['https://www.shop.example', true],
  ['https://other.example/shop.example', false],
  ['https://other.example/?from=https://shop.example', false],
  ['https://shop.example@other.example/', false],
  ['https://other.example\\.shop.example/', false],
  ['data:text/html,shop.example', false],
  ['blob:https://shop.example/1', false],
  ['shop.example', false],
])('%s lies within "shop\\.example": %s', (url, isWithin) => {
  expect(isWithinLimit(url, 'shop\\.example')).toBe(isWithin);
});
