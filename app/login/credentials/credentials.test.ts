import { beforeEach, expect, test, vi } from 'vitest';
import * as keys from '../../base/constants/storageKeys';
import { type Region, setSettings } from '../../base/settings';
import { phonePart } from '../../platform/phonePart';
import { CredentialStore } from './CredentialStore';
import * as loginCreds from './loginCreds';
import { blockCrossover, getRegionFromCountryCode } from './regionHelpers';

const { entries, isLocked } = phonePart('keychain');
const { items } = phonePart('storage');
const { events } = phonePart('reports');
const { ahead } = phonePart('clock');
const { facts } = phonePart('deviceFacts');

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-03-04T10:15:00Z') });
  entries.set({});
  items.set({});
  events.set([]);
  ahead.set(0);
  isLocked.set(false);
  return () => vi.useRealTimers();
});

/** What the keychain holds under each name. */
const secrets = () =>
  Object.fromEntries(Object.entries(entries.get()).map(([name, { password }]) => [name, password]));
const tracked = () => events.get().at(-1)?.properties;

test.each([
  [3599, 'credential', undefined],
  [3600, null, { metric: 'failure_credential_expired' }],
])('a device credential that is %s seconds old: %s', async (seconds, expected, event) => {
  await CredentialStore.storeDeviceCredential('credential');
  ahead.set(seconds * 1000);
  expect(await CredentialStore.getDeviceCredential()).toBe(expected);
  expect(tracked()).toEqual(event);
  expect(await CredentialStore.getDeviceCredential(true)).toBe('credential');
});

test('one without a time counts as fresh; one in a locked keychain as none', async () => {
  entries.set({ 'credential-token': { username: '', password: 'credential' } });
  expect(await CredentialStore.getDeviceCredential()).toBe('credential');
  isLocked.set(true);
  expect(await CredentialStore.getDeviceCredential()).toBeNull();
  expect(tracked()).toEqual({
    metric: 'failure_credential_not_accessible',
    error: 'The keychain is locked.',
  });
});

test('a test build keeps its secrets apart', async () => {
  const before = facts.get();
  facts.set({ ...before, bundleId: 'com.example.test' });
  await CredentialStore.storeRegistrationId('sign-up-1');
  facts.set(before);
  expect(secrets()).toEqual({ 'com.example.testregistration-id': 'sign-up-1' });
  expect(await CredentialStore.getRegistrationId()).toBeNull();
});

test('a new login renews the quick logins of the same consumer, not those of others', async () => {
  await CredentialStore.storeDeviceCredential('old');
  await loginCreds.enableTouchId('a@example.com', 'OCEANIA', 'NZ');
  await loginCreds.enablePin('1234', 'b@example.com', 'OCEANIA', 'AU');
  await loginCreds.saveLoginCreds('new', 'A@example.com ', 'OCEANIA', 'NZ');
  expect(secrets()).toMatchObject({
    'credential-token': 'new',
    'touchid-credential-token': 'new',
    'pin-code-credential-token': 'old',
  });
});

test('fingerprint and PIN bring a consumer back after a sign-out', async () => {
  await CredentialStore.storeDeviceCredential('credential');
  expect(await loginCreds.enableTouchId('a@example.com', 'OCEANIA', 'NZ')).toBe(true);
  expect(await loginCreds.enablePin('1234', 'a@example.com', 'OCEANIA', 'NZ')).toBe(true);
  await CredentialStore.clearAllTokens();

  const consumer = { refreshToken: 'credential', region: 'OCEANIA', countryCode: 'NZ' };
  expect(await loginCreds.getPinCreds()).toEqual({ ...consumer, pinCode: '1234' });
  expect(await CredentialStore.getDeviceCredential()).toBeNull();
  expect(await loginCreds.getTouchIdCreds()).toEqual(consumer);
  expect(await CredentialStore.getDeviceCredential()).toBe('credential');

  await loginCreds.disableTouchId();
  await loginCreds.disablePin();
  expect(items.get()).toEqual({
    [keys.BASIC_LOGIN_REGION]: 'OCEANIA',
    [keys.BASIC_LOGIN_COUNTRY_CODE]: 'NZ',
  });
  expect(await loginCreds.getPinCreds()).toEqual({});
});

test('a new PIN never opens the account of whoever had one before', async () => {
  await CredentialStore.storeDeviceCredential('first');
  await loginCreds.enablePin('1111', 'a@example.com', 'OCEANIA', 'AU');
  await CredentialStore.storeDeviceCredential('second');
  const store = vi.spyOn(CredentialStore, 'storeCredentialPinCode').mockRejectedValue('full');
  expect(await loginCreds.enablePin('2222', 'b@example.com', 'OCEANIA', 'AU')).toBe(false);
  store.mockRestore();
  expect(secrets()).not.toHaveProperty('pin-code-credential-token');
  expect(items.get()).not.toHaveProperty([keys.PIN_CODE_ENABLED_FOR]);
});

test.each([
  ['EUROPE', ['OCEANIA', 'NORTH_AMERICA']],
  ['OCEANIA', ['EUROPE']],
  ['NORTH_AMERICA', ['EUROPE']],
] satisfies [Region, Region[]][])('a build for %s refuses accounts of %j', (build, refused) => {
  setSettings({ ...phonePart('host').appSettings(), defaultRegion: build });
  const regions: Region[] = ['OCEANIA', 'NORTH_AMERICA', 'EUROPE'];
  expect(regions.filter(blockCrossover)).toEqual(refused);
  expect(blockCrossover(null)).toBe(false);
});

test('each country lies in its region', () => {
  const countries = ['AU', 'NZ', 'US', 'CA', 'GB', null] as const;
  expect(countries.map(getRegionFromCountryCode)).toEqual([
    'OCEANIA',
    'OCEANIA',
    'NORTH_AMERICA',
    'NORTH_AMERICA',
    'EUROPE',
    'OCEANIA',
  ]);
});
