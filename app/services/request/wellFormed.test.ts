/*
 * Hands wellFormed small replies and compares what is left of them. A field of the wrong type must
 * vanish while its neighbours stay, also inside nested records and lists.
 */
import { expect, test } from 'vitest';
import { wellFormed } from './wellFormed';

// Two fields that both hold text differ when a number comes: `postcode` 3056 becomes '3056',
// `errorCode` 7 is dropped.
test.each<[what: string, sent: unknown, kept: unknown]>([
  ['a text that is none', { name: ['Otter'], slug: {}, title: null }, { title: null }],
  ['a number for a text', { postcode: 3056, errorCode: 7 }, { postcode: '3056' }],
  ['a word that every record knows', { currency: 'constructor', errorCode: '__proto__' }, {}],
  ['a day that is none', { dueDate: 'soon', createdAt: '2026-03-01' }, { createdAt: '2026-03-01' }],
  ['an amount', { owed: { amount: '7.50' }, paid: 7, total: [7] }, { owed: { amount: '7.50' } }],
  ['a switch', { preferred: 'false', overdue: true }, { overdue: true }],
  ['a list', { orders: { 0: {} }, events: [null, { type: 7 }] }, { events: [{ type: '7' }] }],
  [
    'a name in parts',
    { profile: { name: { surname: 'Oakley' } } },
    { profile: { name: { surname: 'Oakley' } } },
  ],
  ['half a name', { name: { givenNames: 'Ash' } }, { name: { givenNames: 'Ash' } }],
  ['fields that nobody knows', [{ later: [7, { a: null }] }, null], [{ later: [7, { a: null }] }]],
  ['no record', 'HOSTILE', 'HOSTILE'],
])('%s', (_, sent, kept) => {
  expect(wellFormed(sent)).toEqual(kept);
});

test('a prototype is no field', () => {
  // JSON.parse makes `__proto__` a field like any other, which an object literal would not do. The
  // keys are compared because they show directly whether it is gone.
  expect(Object.keys(wellFormed(JSON.parse('{"__proto__":{"a":1},"id":7}')) as object)).toEqual([
    'id',
  ]);
});
