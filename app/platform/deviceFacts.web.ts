/*
 * Answers the same questions from the simulated phone. Facts at hand go through `told`, while
 * pending ones go through `lookedUp` and can be made to fail one by one. Brand, model, version and
 * language belong to the `device` part.
 */
import type { PhoneFacts } from './deviceFacts';
import { phonePart } from './phonePart';

const { facts, failing } = phonePart('deviceFacts');
const { device, languages } = phonePart('device');
type Fact = keyof ReturnType<typeof facts.get>;

const told = <Name extends Fact>(name: Name) => facts.get()[name];

/**
 * With "batteryLevel" in `failing`, `batteryLevel()` rejects and other facts still answer. The
 * list is read at each call, so a change counts from the next one.
 */
async function lookedUp<Name extends Fact>(name: Name) {
  if (failing.get().includes(name)) throw new Error(`The phone could not tell its ${name}.`);
  return told(name);
}

export const deviceFacts: PhoneFacts = {
  uniqueId: () => told('uniqueId'),
  versionName: () => told('versionName'),
  versionCode: () => told('versionCode'),
  bundleId: () => told('bundleId'),
  brand: () => device().brand,
  model: () => device().model,
  systemVersion: () => String(device().version),
  // The first language serves as the locale, and "en" where the list is empty.
  locale: () => languages.get()[0] ?? 'en',
  deviceName: () => lookedUp('deviceName'),
  batteryLevel: () => lookedUp('batteryLevel'),
  isBatteryCharging: () => lookedUp('isBatteryCharging'),
  isDeviceRooted: () => lookedUp('isDeviceRooted'),
  isDeviceContactlessCompatible: () => lookedUp('isDeviceContactlessCompatible'),
  isDeviceContactlessEnabled: () => lookedUp('isDeviceContactlessEnabled'),
  isGooglePayInstalled: () => lookedUp('isGooglePayInstalled'),
  advertisingId: () => lookedUp('advertisingId'),
};
