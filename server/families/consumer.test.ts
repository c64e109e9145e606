/*
 * Tests the consumer and profile endpoints with the date held at 10 May 2024, so that the age
 * limits can be tried to the day. One test finishes a sign-up, a table changes one part of a good
 * profile at a time for several countries, and the last test changes the address alone.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { testClient } from '../testClient';

beforeEach(() => {
  // Month 4 is May, as months count from 0. Only Date is faked, so timers that the requests may
  // need run as usual.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 4, 10, 12) });
});
afterEach(() => {
  vi.useRealTimers();
});

const name = { givenNames: 'Abel', surname: 'Ashdown', otherGivenNames: '' };
const home = { line1: '1 Finch Lane', suburb: 'Perth', state: 'WA', postcode: '6000' };

test('finishes a sign-up with a profile', async () => {
  const { call, signIn } = testClient();
  await signIn('unfinished@example.com');
  expect((await call('GET consumers')).body).toMatchObject({
    profileConfirmed: false,
    profile: null,
  });

  const typed = { name, dob: '1999-12-31', preferredLocale: 'en-AU' };
  const profile = { ...typed, address: { ...home, line2: '', countryCode: '' } };
  // The empty second line is dropped, and the empty country code is replaced by that of the
  // account.
  const stored = { ...typed, address: { ...home, countryCode: 'AU' } };
  expect((await call('POST consumers/profile', profile)).body).toEqual(stored);
  expect((await call('GET consumers')).body).toMatchObject({
    profileConfirmed: true,
    profile: stored,
    countryCode: 'AU',
  });
});

// On the held date a birth on 2006-05-10 makes exactly 18, and one day later makes 17. The rows
// that pass show what is forgiven: a state or postcode in lower case, a postcode without its
// space, and a country code other than the account's.
test.each([
  ['AU', {}, 200],
  ['AU', { dob: '2006-05-10' }, 200],
  ['AU', { dob: '2006-05-11' }, 'under_age'],
  ['AU', { dob: '1912-01-01' }, 'over_age'],
  ['AU', { dob: '1990-02-31' }, 'invalid_object'],
  ['AU', { name: { ...name, surname: ' ' } }, 'invalid_object'],
  ['AU', { address: { ...home, postcode: '600' } }, 'postcode_invalid'],
  ['AU', { address: { ...home, state: 'OR' } }, 'address_state_invalid'],
  ['AU', { address: { ...home, suburb: null } }, 'address_suburb_required'],
  ['US', { address: { ...home, postcode: '97205', state: 'or' } }, 200],
  ['US', { address: { ...home, countryCode: 'AU' } }, 200],
  ['CA', { address: { ...home, state: 'ON', postcode: 'k1p5m7' } }, 200],
  ['GB', { address: { ...home, state: '', postcode: 'LS1 4DY' } }, 200],
  ['GB', { address: { ...home, postcode: '6000' } }, 'postcode_invalid'],
])('%s profile with %j: %s', async (country, change, outcome) => {
  const client = testClient();
  await client.signIn(`${country.toLowerCase()}@example.com`);
  // The change is spread last and replaces whole fields, which is why the rows that alter an
  // address repeat the rest of it.
  const profile = { name, dob: '1990-01-01', address: home, ...change };
  expect(await client.outcome('PUT consumers/profile', profile)).toBe(outcome);
});

test('changes the address alone', async () => {
  const { call, outcome, signIn } = testClient();
  await signIn('au@example.com');
  expect(await outcome('PUT consumers/profile/address', { ...home, line2: 'Unit 2' })).toBe(200);
  expect((await call('GET consumers')).body.profile).toMatchObject({
    name: { givenNames: 'Isla' },
    address: { ...home, line2: 'Unit 2' },
  });
});
