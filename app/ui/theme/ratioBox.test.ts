import { expect, test } from 'vitest';
import { ratioBox } from './ratioBox';

test.each([
  ['a height', { height: 16 }, undefined, { width: 80, height: 16 }],
  ['a width', { width: 100 }, undefined, { width: 100, height: 20 }],
  ['a width over the greatest', { width: 400, maxWidth: 300 }, undefined, { height: 60 }],
  ['a size', { marginTop: 4 }, 50, { width: 50, height: 10, marginTop: 4 }],
  ['a height before a size', { height: 16 }, 50, { width: 80, height: 16 }],
  ['both sides', { width: 10, height: 10 }, undefined, { width: 10, height: 10 }],
  ['part of the parent', { width: '35%' }, undefined, { width: '35%', aspectRatio: 5 }],
] as const)('%s', (_, style, size, expected) => {
  expect(ratioBox(5, style, size)).toMatchObject(expected);
});
