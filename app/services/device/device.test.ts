/*
 * Checks the device slice and the plain device facts against a simulated phone. The store tests
 * fold real actions through the reducer and read the result with the selectors, so both are
 * covered together. The facts test changes the simulated phone first and then asks the functions.
 */
import { expect, test } from 'vitest';
import { connections } from '../../../phone/parts/network';
import type { NetworkState } from '../../platform/network';
import { phonePart } from '../../platform/phonePart';
import * as facts from './deviceFacts';
import { connectionStatusChange, updateDeviceContactless } from './store/actions';
import { type DeviceConnection, deviceReducer } from './store/reducer';
import { getDeviceConnection, getIsDeviceContactlessCompatible } from './store/selectors';

/**
 * The explicit `undefined` makes the reducer's default parameter supply the initial state. Without
 * it `reduce` would take the first action for the state.
 */
const stateAfter = (...actions: Parameters<typeof deviceReducer>[1][]) =>
  ({ device: actions.reduce(deviceReducer, undefined) }) as StoreState;

const wifi = connections.wifi.details;

// Each row names only the fields it cares about, as `toMatchObject` ignores the rest. Strength 0
// ends as the empty text, and on cellular the generation is preferred to a number.
test.each<[string, NetworkState, DeviceConnection]>([
  ['offline', connections.offline, { isConnected: '', type: 'none', isConnectionExpensive: '' }],
  ['Wi-Fi', connections.wifi, { isConnected: true, isConnectionExpensive: 'false', strength: 88 }],
  ['no strength', { ...connections.wifi, details: { ...wifi, strength: 0 } }, { strength: '' }],
  ['cellular', connections.cellular, { isConnectionExpensive: 'true', strength: '4g', ssid: '' }],
])('a connection: %s', (_, report, expected) => {
  const state = stateAfter(connectionStatusChange(report));
  expect(getDeviceConnection(state)).toMatchObject(expected);
});

test('a phone pays contactless only once it said so', () => {
  const contactless = updateDeviceContactless({ isDeviceContactlessCompatible: true });
  // No case matches `start`, so this reads the initial state, where the field is still undefined.
  expect(getIsDeviceContactlessCompatible(stateAfter({ type: 'start' }))).toBe(false);
  expect(getIsDeviceContactlessCompatible(stateAfter(contactless))).toBe(true);
  const withoutIt = updateDeviceContactless({ isAndroidDeviceContactlessEnabled: true });
  // The second action carries the missing field as undefined, which replaces the earlier `true`.
  expect(getIsDeviceContactlessCompatible(stateAfter(contactless, withoutIt))).toBe(false);
});

test('facts of the phone, as the service knows them', async () => {
  const phone = phonePart('deviceFacts');
  // Spread below so that only the two ids change and the other facts stay.
  const before = phone.facts.get();
  expect(facts.getBundlePrefixForKeychain()).toBe('');
  phone.facts.set({ ...before, uniqueId: 'abc', bundleId: 'com.example.tolvenar.qa' });
  phonePart('device').languages.set(['fr_CA']);
  phone.failing.set(['advertisingId']);
  expect(facts.getUniqueId()).toBe('abcabc');
  expect(facts.getBundlePrefixForKeychain()).toBe('com.example.tolvenar.qa');
  expect(facts.getDeviceLanguages()).toEqual(['fr-CA']);
  await expect(facts.getIdfaFromDevice()).rejects.toThrow('advertisingId');
});
