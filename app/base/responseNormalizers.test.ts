/*
 * Runs literal replies through the normalizers and compares the plain state that comes out.
 * Records are keyed by id, converted, then merged into what is held, while id lists keep the order
 * apart. Some tests feed one call's result into the next, to show what a second reply does to a
 * first.
 */
import dayjs from 'dayjs';
import { afterEach, expect, test, vi } from 'vitest';
import {
  fetchedIdsFromResponse,
  listFromState,
  scanAndConvertFields,
  stateFromResponse,
  stateFromSingleResponse,
} from './responseNormalizers';

afterEach(() => {
  vi.unstubAllEnvs();
});

// Empty values stay as they are, so '' doesn't become NaN. Only the exact name `amount` is parsed:
// `amountDue` stays text, and an `amount` that is a record is converted field by field.
test.each([
  [{ amount: '12.50' }, { amount: 12.5 }],
  [{ amount: '' }, { amount: '' }],
  [
    { amount: 0, createdAt: null, dob: '' },
    { amount: 0, createdAt: null, dob: '' },
  ],
  [{ amountDue: '5.00' }, { amountDue: '5.00' }],
  [
    { order: { amount: { amount: '40.00', currency: 'AUD' } } },
    { order: { amount: { amount: 40, currency: 'AUD' } } },
  ],
  [{ lines: [{ amount: '1' }, 'b'] }, { lines: { 0: { amount: 1 }, 1: 'b' } }],
  [undefined, {}],
])('%j becomes %j', (reply, converted) => {
  expect(scanAndConvertFields(reply)).toEqual(converted);
});

test('a date with a time is a moment, one without is that day everywhere', () => {
  // One zone on each side of UTC: a day read as UTC midnight would show as 4 March in Los Angeles.
  for (const zone of ['America/Los_Angeles', 'Pacific/Auckland']) {
    vi.stubEnv('TZ', zone);
    const { createdAt, dueDate } = scanAndConvertFields<Record<string, dayjs.Dayjs>>({
      createdAt: '2024-03-05T10:00:00+10:00',
      dueDate: '2024-03-05',
    });
    // 10:00 at +10:00 is midnight UTC; months count from 0, so 2 is March.
    expect(createdAt?.valueOf()).toBe(Date.UTC(2024, 2, 5));
    expect(dueDate?.format('YYYY-MM-DD HH:mm')).toBe('2024-03-05 00:00');
  }
});

test('a reply is merged into what the slice holds', () => {
  const { orders: stored } = stateFromResponse(
    [
      { id: 1, status: 'OPEN', note: 'kept', merchant: { name: 'Shoe Barn', city: 'Hay' } },
      { id: 2, dueDate: '2024-03-05' },
    ],
    {},
    'id',
    'orders',
  );
  // Taken before the merge, to show that the stored record itself isn't changed.
  const before = structuredClone(stored[1]);
  const { orders } = stateFromResponse(
    [
      { id: 1, status: null, note: undefined, merchant: { name: 'Shoe Shed' } },
      { id: 2, dueDate: '2024-04-09' },
      { id: 3, status: 'first' },
      { id: 3, status: 'last' },
    ],
    stored,
    'id',
    'orders',
  );
  // Null overwrites and undefined doesn't; of two records with id 3 the last wins.
  expect(orders).toEqual({
    1: { id: 1, status: null, note: 'kept', merchant: { name: 'Shoe Shed', city: 'Hay' } },
    2: { id: 2, dueDate: dayjs('2024-04-09') },
    3: { id: 3, status: 'last' },
  });
  expect(stored[1]).toEqual(before);
  expect(stateFromResponse(undefined, stored).items).toEqual(stored);
});

test('a list replaces the stored one whole, an empty one leaves it', () => {
  const stored = stateFromSingleResponse({
    id: 1,
    stores: [{ name: 'A', offer: 'x' }, { name: 'B' }],
  });
  const shorter = stateFromResponse({ id: 1, stores: [{ name: 'C' }] }, stored).items;
  // Neither B nor the old offer `x` survives, as entries aren't merged by position.
  expect(shorter).toEqual({ 1: { id: 1, stores: { 0: { name: 'C' } } } });
  expect(stateFromResponse({ id: 1, stores: [] }, shorter).items).toEqual(shorter);

  // Already converted, `stores` is no array any more. It must still count as a list when converted
  // again, or B would stay at position 1.
  const convertedBefore = scanAndConvertFields({ id: 1, stores: [{ name: 'D' }] });
  expect(stateFromResponse(convertedBefore, stored).items).toEqual({
    1: { id: 1, stores: { 0: { name: 'D' } } },
  });
});

test('items are mapped before they are keyed, further ones too', () => {
  const mapping = ({ slug, title }: Readonly<Record<string, unknown>>) => ({ key: slug, title });
  const categories = [{ slug: 'shoes', title: 'Shoes' }];
  const related = [{ slug: 'hats', title: 'Hats' }];
  // The id field `key` exists only once the mapping has run.
  expect(stateFromResponse(categories, {}, 'key', 'menu', mapping, related)).toEqual({
    menu: { shoes: { key: 'shoes', title: 'Shoes' }, hats: { key: 'hats', title: 'Hats' } },
  });
});

test('ids keep the order of the reply, a further page comes after', () => {
  const reply = [{ id: 3 }, { id: 4 }];
  // 3 is in both pages and keeps its first place.
  expect(fetchedIdsFromResponse(reply, [1, 3], true)).toEqual({ fetchedIds: [1, 3, 4] });
  expect(fetchedIdsFromResponse(reply, [1, 3])).toEqual({ fetchedIds: [3, 4] });
  // An id without a stored item leaves undefined in its place.
  expect(listFromState({ 1: 'a', 3: 'c' }, [3, 2, 1])).toEqual(['c', undefined, 'a']);
});
