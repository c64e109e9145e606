/*
 * Runs actions through the real reducer and reads the result with the real selectors, so the
 * merge, the overrides and the defaults are tested together. No saga or flag client takes part.
 */
import { expect, test } from 'vitest';
import { initialState as consumer } from '../../../profile/store/consumerState';
import { clearFlagDebugOverrides, setFlagDebugOverrideEnabled, setFlags } from './actions';
import { defaultFlags } from './defaults';
import { featureFlagsReducer } from './reducer';
import * as select from './selectors';

/**
 * Builds a state from the reducer's own start value and applies the actions in the order given.
 * `consumer` and `device` are there for selectors that look beyond the flags.
 */
const after = (...actions: Parameters<typeof featureFlagsReducer>[1][]) =>
  ({
    featureFlags: actions.reduce(featureFlagsReducer, featureFlagsReducer(undefined, { type: '' })),
    consumer,
    device: {},
  }) as StoreState;

// A new default that is on has to be added to this list.
test('as shipped, one flag is on', () => {
  const isOn = (key: string) => select.isFeatureFlagEnabled(after(), key);
  expect(Object.keys(defaultFlags).filter(isOn)).toEqual(['merchants-affiliate-disclaimer']);
});

// Rows hold the title, the key, what is sent and the fields expected afterwards. In the second row
// `enabled` is taken over while `version` stays '2', as fields are judged one by one.
test.each([
  ['a plain value for a record', 'in-app-browser', true, { enabled: false }],
  ['a number for a text', 'search-bar-version', { enabled: true, version: 3 }, { version: '2' }],
  [
    'an empty list',
    'recommended-stores',
    { 'excluded-merchant-ids': [] },
    { 'excluded-merchant-ids': ['41243'] },
  ],
  [
    'a list',
    'recommended-stores',
    { 'excluded-merchant-ids': ['1', '2'] },
    { 'excluded-merchant-ids': ['1', '2'] },
  ],
  ['nothing', 'ghost-card', null, { enabled: false, merchants: [] }],
  ['a new flag', 'in-store-enabled', { enabled: true }, { enabled: true }],
])('the service sends %s', (_, key, value, expected) => {
  const state = after(setFlags({ [key]: value } as never));
  expect(select.getFeatureFlag(state, key)).toMatchObject(expected);
});

// The override comes before the service's answer, the order in which the loading saga sends them.
// It sets `enabled` only, so `logAmplitudeEvent` still comes from the service.
test('an override of this phone wins until it is cleared', () => {
  const override = setFlagDebugOverrideEnabled('in-app-browser', true);
  const service = setFlags({ 'in-app-browser': { enabled: false, logAmplitudeEvent: true } });
  const state = after(override, service);
  expect(select.getInAppBrowserEnabled(state)).toBe(true);
  expect(select.getLogInAppBrowserEvents(state)).toBe(true);
  expect(select.getInAppBrowserEnabled(after(override, clearFlagDebugOverrides()))).toBe(false);
});

// Of the five entries '12' and 34 remain, as '12' and '34'. The number 12 and the text '34' both
// match; 'true' and 0 don't, because `true` and 0 were dropped from the list.
test('merchant ids compare as texts, whatever the service sent', () => {
  const state = after(
    setFlags({ 'in-app-browser': { merchantsDenyList: [0, '12', true, 34, null] } }),
  );
  const isDenied = select.getIsADeniedMerchantOnInAppBrowser(state);
  expect([12, '34', 'true', 0].map(isDenied)).toEqual([true, true, false, false]);
});

test('a flag without a default shares nothing with what the service sent', () => {
  const sent = { enabled: true, limits: { daily: 1 } };
  const state = after(setFlags({ 'new-flag': sent }));
  // Changes the sent object after the merge; the state must still say 1.
  sent.limits.daily = 2;
  expect(select.getFeatureFlag(state, 'new-flag')).toMatchObject({ limits: { daily: 1 } });
});
