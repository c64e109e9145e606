/*
 * Starts the real saga in a store and checks what reaches the help desk of the fake phone. Opening
 * and forgetting go through dispatched actions, while the identity is set by calling
 * `HelpCenterNative` directly.
 */
import { beforeEach, expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { POST_AUTH_FINISHED } from '../../base/launch/actions';
import { settings } from '../../base/settings';
import { SIGN_OUT_FAILURE } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import * as actions from './actions';
import { HelpCenterNative } from './HelpCenterNative';
import { helpCenterRoot } from './helpCenterRoot';

/**
 * `shown` holds the last request to open the help centre, `identity` whom the help desk now knows.
 */
const { identity, shown } = phonePart('helpDesk');
const { facts } = phonePart('deviceFacts');
const kim = { customerName: 'Kim Lee', customerEmail: 'kim@example.com' };

// Otherwise a request left from an earlier row could pass for the present one.
beforeEach(() => shown.set(null));

// A missing country takes the same articles as any country other than GB.
test.each([
  [actions.showHelpCenter(), []],
  [actions.showHelpCenterIdCheck('GB'), ['360004125132']],
  [actions.showHelpCenterIdCheck(), ['203376083']],
  [actions.showHelpCenterReturnsAndRefunds('GB'), ['360004114152']],
  [actions.showHelpCenterReturnsAndRefunds('US'), ['203372906']],
])('%j opens the help centre', (action, groupIds) => {
  startStore([helpCenterRoot]).dispatch(action);
  expect(shown.get()).toEqual({
    countryCode: 'AU',
    locale: 'en-AU',
    version: '12.4.0',
    isSignedIn: false,
    groupIds,
  });
});

test('the help desk forgets the consumer at the sign-out', () => {
  const store = startStore([helpCenterRoot]);
  store.dispatch({ type: POST_AUTH_FINISHED });
  HelpCenterNative.setIdentity('17-country-AU', settings.zendesk, kim);
  // The token arrives only in a production build, so the fake phone has such a bundle id here.
  expect(identity.get()).toEqual({ token: '17-country-AU' });
  // A sign-out that fails must clear the identity too.
  store.dispatch({ type: SIGN_OUT_FAILURE });
  expect(identity.get()).toEqual({});
});

test('a test build can’t prove who the consumer is', () => {
  // Replaces the bundle id alone and keeps the other facts, which sends `setIdentity` down its
  // anonymous branch.
  facts.set({ ...facts.get(), bundleId: 'com.example.tolvenar.qa' });
  HelpCenterNative.setIdentity('17-country-AU', settings.zendesk, kim);
  expect(identity.get()).toEqual(kim);
});
