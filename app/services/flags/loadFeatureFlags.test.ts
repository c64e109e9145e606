import { put } from 'redux-saga/effects';
import { beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { FEATURE_FLAG_OVERRIDE_STORAGE_KEY } from '../../base/constants/storageKeys';
import { SIGN_OUT_SUCCESS } from '../../login/store/actions';
import type { FlagClient } from '../../platform/flagService';
import { phonePart } from '../../platform/phonePart';
import { setItem } from '../../platform/storage';
import { flagAnalyticsRootSaga } from './flagAnalyticsRootSaga';
import { loadAnonymousFeatureFlags, loadUserFeatureFlags } from './loadFeatureFlags';
import { LONGEST_WAIT } from './loadFlagsForContext';
import { SET_FLAGS, setLDClient } from './store/actions';
import { getAppIAV2Enabled, getInAppBrowserEnabled, isFeatureFlagEnabled } from './store/selectors';

const { askedFor, failing, setFlag, setFlags } = phonePart('flags');
const { events } = phonePart('reports');
const user = {
  id: '17',
  email: 'kim@example.com',
  region: 'NORTH_AMERICA',
  countryCode: null,
  tolvenarCardEligible: false,
} as const;

// Flags, failures, events and storage belong to the phone parts, which outlive a test, so each one
// starts by emptying them.
beforeEach(() => {
  setFlags({});
  failing.set([]);
  events.set([]);
  phonePart('storage').items.set({});
});

/** Runs the loads one after the other, until the last is done or one fails. */
async function load(...loads: (() => Generator)[]) {
  // A failure is caught here and carried by the 'ended' action, which is dispatched either way.
  // Otherwise a failing load would leave seen('ended') waiting.
  function* run(): Generator {
    let error: unknown;
    try {
      for (const each of loads) yield* each();
    } catch (thrown) {
      error = thrown;
    }
    yield put({ type: 'ended', error });
  }
  const store = startStore([run]);
  const { error } = await store.seen('ended');
  const types = store.types().map((type) => type.replace('featureFlags/', ''));
  // The last type is 'ended' itself, which is no part of what the loads did.
  return { state: store.getState(), types: types.slice(0, -1), error };
}
const visitor = () => loadAnonymousFeatureFlags({});

test('the visitor, then the consumer: one client, and what was switched on this phone wins', async () => {
  setFlag('app-ia-v2-enabled', { enabled: true });
  setFlag('in-app-browser', { enabled: false });
  setFlag('in-store-enabled', { enabled: true }, 'US');
  // The service says false for this flag and the phone says true; the phone's value is the one
  // that the selector returns.
  await setItem(FEATURE_FLAG_OVERRIDE_STORAGE_KEY, '{"in-app-browser":true}');
  const { state, types } = await load(visitor, () => loadUserFeatureFlags({ user }));
  // The visitor's load gives four actions and the consumer's three: the client is already in the
  // store by then, so the first SET_LD_CLIENT isn't repeated.
  const first = ['SET_LD_CLIENT', 'SET_LD_CLIENT', 'SET_FLAG_OVERRIDE', 'SET_FLAGS'];
  expect(types).toEqual([...first, ...first.slice(1)]);
  expect(getAppIAV2Enabled(state)).toBe(true);
  expect(getInAppBrowserEnabled(state)).toBe(true);
  expect(isFeatureFlagEnabled(state, 'in-store-enabled')).toBe(true);
});

test('whom the flags are for', async () => {
  const shared = { platform: 'ios', appBuildNumber: 1240, isDeviceContactlessCompatible: false };
  // Only a region is given, so the country follows from it: EUROPE becomes GB. The locale is
  // passed on as it is.
  await load(() => loadAnonymousFeatureFlags({ region: 'EUROPE', locale: 'en' }));
  expect(askedFor.get()).toEqual({
    key: '5f0c1a7e93b24d685f0c1a7e93b24d68',
    anonymous: true,
    country: 'GB',
    custom: { ...shared, region: 'EUROPE', countryCode: 'GB', currentLocale: 'en' },
  });
  // The consumer has no country and no locale: NORTH_AMERICA gives US, and US gives en-US.
  await load(() => loadUserFeatureFlags({ user, address: { state: 'OR' } }));
  expect(askedFor.get()).toEqual({
    key: '17',
    anonymous: false,
    country: 'US',
    email: 'kim@example.com',
    custom: {
      ...shared,
      region: 'NORTH_AMERICA',
      countryCode: 'US',
      currentLocale: 'en-US',
      posCardEligible: false,
      state: 'OR',
    },
  });
});

test('a client that can’t be set up still learns who it is', async () => {
  failing.set(['configure']);
  const { types, error } = await load(visitor);
  // A failed configure doesn't end the load: it goes on to SET_FLAGS and throws nothing.
  expect([types.at(-1), error]).toEqual(['SET_FLAGS', undefined]);
});

test.each(['identify', 'allFlags'] as const)('no flags when "%s" fails', async (step) => {
  failing.set([step]);
  const { types, error } = await load(visitor);
  expect(types).not.toContain('SET_FLAGS');
  expect(error).toEqual(new Error(`The flag service failed: ${step}.`));
});

test('nobody waits for a flag service that stays silent', async () => {
  // Just these two timers are faked, as the time limit is all that has to be moved.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const silent = { identify: () => new Promise(() => {}) } as unknown as FlagClient;
  // The silent client is put into the store first, so the visitor's load uses it and sets up none
  // of its own. The promise is awaited only after the time has moved, since it can't settle
  // before.
  const loaded = load(function* connect() {
    yield put(setLDClient(silent));
  }, visitor);
  await vi.advanceTimersByTimeAsync(LONGEST_WAIT);
  const { types, error } = await loaded;
  vi.useRealTimers();
  // This one comes from connect; the load itself got no further than identify.
  expect(types).toEqual(['SET_LD_CLIENT']);
  expect(error).toEqual(new Error('The flag service did not answer: identify.'));
});

test('overrides that are no JSON are skipped', async () => {
  // The missing closing brace makes this unreadable, so SET_FLAG_OVERRIDE is left out and the
  // flags of the service still arrive.
  await setItem(FEATURE_FLAG_OVERRIDE_STORAGE_KEY, '{in-app-browser');
  expect((await load(visitor)).types).toEqual(['SET_LD_CLIENT', 'SET_LD_CLIENT', 'SET_FLAGS']);
});

test('flags that come after the consumer’s sign-out reach nobody', async () => {
  const store = startStore([() => loadUserFeatureFlags({ user })]);
  // The sign-out comes while the load is still waiting, before its first action. It wins the race,
  // which cancels the load.
  store.dispatch({ type: SIGN_OUT_SUCCESS });
  // Gives a load that was still running the time to dispatch something, so that the check below
  // means something.
  await new Promise((later) => setTimeout(later));
  expect(store.types()).toEqual([SIGN_OUT_SUCCESS]);
});

test('product analytics knows the flags as the service sent them, and whether Apple Pay lacks a card', async () => {
  const sent = { 'ghost-card': { enabled: true } };
  const store = startStore([flagAnalyticsRootSaga]);
  store.dispatch({ type: SET_FLAGS, data: sent });
  for (const applePayAvailability of ['available', 'availableNoUsablePaymentMethod']) {
    store.dispatch({ type: 'SET_APPLE_PAY_AVAILABILITY', applePayAvailability });
  }
  const lacksCard = 'apple-pay-available-but-no-usable-payment-method';
  // The flags arrive unchanged, and each Apple Pay answer becomes a boolean: only
  // 'availableNoUsablePaymentMethod' gives true.
  expect(events.get().map(({ properties }) => properties)).toEqual([
    sent,
    { [lacksCard]: false },
    { [lacksCard]: true },
  ]);
});
