/*
 * Pins the wording of offer texts against a stopped clock: time left, channels, and counts with
 * their empty, singular and plural forms.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import {
  getChannelsText,
  getNumberOfOffersToActivate,
  getTimeRemainingText,
  getUserOffersCountText,
} from './offerTexts';

// The time has no zone, so noon is local wherever the tests run. Only Date is faked; real timers
// go on.
beforeAll(() => void vi.useFakeTimers({ now: new Date('2024-03-10T12:00:00'), toFake: ['Date'] }));
afterAll(() => void vi.useRealTimers());

// 30 hours round to "a day". A bare date lasts until midnight, so today still has 12 hours, while
// 02:00 today is over.
test.each([
  ['2024-03-11T18:00:00', 'A day left'],
  ['2024-03-22T12:00:00', '12 days left'],
  ['2024-03-10', '12 hours left'],
  ['2024-03-10T02:00:00', 'Expired Mar 10'],
  ['2024-03-09', 'Expired Mar 09'],
  ['', ''],
  ['soon', ''],
])('an offer that ends "%s" reads "%s"', (date, text) =>
  expect(getTimeRemainingText(date)).toBe(text),
);

// Two entries read as both channels, even if they are equal.
test.each([
  [['ONLINE'], 'Online only'],
  [['IN_STORE'], 'In-store only'],
  [['ONLINE', 'ONLINE'], 'In-store & online'],
  [['PHONE'], ''],
  [[], ''],
])('the channels %j read "%s"', (channels, text) => expect(getChannelsText(channels)).toBe(text));

// -1 stands for all counts below 1, which share the empty wording.
test.each([
  [-1, 'You don’t have any offers to claim.', 'You don’t have any offers right now.'],
  [1, 'You can claim <b>1</b> offer.', 'You have <b>1</b> offer—use it now.'],
  [2, 'You can claim <b>2</b> offers.', 'You have <b>2</b> offers—use them now.'],
])('%i offers', (quantity, toClaim, claimed) => {
  expect([getNumberOfOffersToActivate(quantity), getUserOffersCountText(quantity)]).toEqual([
    toClaim,
    claimed,
  ]);
});
