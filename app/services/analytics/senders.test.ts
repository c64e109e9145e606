/*
 * Checks what the senders hand to the services of the phone, and in which order. The simulated
 * phone records each report in one shared list, which is emptied before each test, so an
 * expectation names the channel, the event and the properties of what the test itself caused.
 */
import { beforeEach, expect, test } from 'vitest';
import { phonePart } from '../../platform/phonePart';
import { EventTracker } from './EventTracker';
import { ProductAnalytics } from './ProductAnalytics';
import { trackRequestFailure } from './trackRequestFailure';

const { events } = phonePart('reports');
/**
 * A report that is no event, such as a change of screen, stands in the list under the name of the
 * method that was called.
 */
const told = () => events.get().map(({ channel, name, properties }) => [channel, name, properties]);

beforeEach(() => events.set([]));

test('an event of the tracker goes to both of its services', () => {
  EventTracker.trackEvent('tab_change');
  EventTracker.preApprovalStarted();
  expect(told()).toEqual([
    ['app analytics', 'tab_change', {}],
    ['event tracker', 'tab_change', {}],
    ['app analytics', 'pre_approval_started', {}],
    ['event tracker', 'pre_approval_started', {}],
  ]);
});

test('a screen of the sign-up is an event too, other screens are not', () => {
  EventTracker.trackScreen('registerName');
  EventTracker.trackScreen('orders');
  expect(told()).toEqual([
    ['app analytics', 'setCurrentScreen', 'registerName'],
    ['event tracker', 'advanceTo', 'registerName'],
    ['app analytics', 'screen_view_your_details', {}],
    ['app analytics', 'setCurrentScreen', 'orders'],
    ['event tracker', 'advanceTo', 'orders'],
  ]);
});

// The list is not emptied between the two calls, so `slice(2)` skips the two reports of the first
// one.
test('the location service learns of the consumer only when it may', () => {
  const channels = () => events.get().map(({ channel }) => channel);
  EventTracker.identifyUser({ userId: '17', shouldSetForRadar: false });
  expect(channels()).toEqual(['event tracker', 'app analytics']);
  EventTracker.identifyUser({ userId: '17', shouldSetForRadar: true });
  expect(channels().slice(2)).toEqual(['event tracker', 'app analytics', 'location']);
});

test('properties of a consumer are texts for app analytics', () => {
  EventTracker.setPeopleProperties({ pushEnabled: false, dobYear: '1990', countryCode: undefined });
  // `toEqual` takes a key with the value undefined for a missing one, so `countryCode` need not be
  // listed for the event tracker. App analytics does get it, as an empty text.
  expect(told()).toEqual([
    ['event tracker', 'setUserAttributes', { pushEnabled: false, dobYear: '1990' }],
    ['app analytics', 'setUserProperty', { pushEnabled: 'false' }],
    ['app analytics', 'setUserProperty', { dobYear: '1990' }],
    ['app analytics', 'setUserProperty', { countryCode: '' }],
  ]);
});

test('product analytics gets a copy of the properties', () => {
  const properties = { step: 1 };
  ProductAnalytics.logEventWithProps('Sign-up', properties);
  // The record is changed after it was sent: the first report must still say step 1, which it
  // would not if the caller's own object had been kept.
  properties.step = 2;
  ProductAnalytics.logEventWithProps('Login');
  expect(told()).toEqual([
    ['product analytics', 'Sign-up', { step: 1 }],
    ['product analytics', 'Login', {}],
  ]);
});

const rejected = { error: 500, json: { errorCode: 'E1', message: 'M' } };

// The message alone decides between the two events, so the timeout counts as a network failure
// although it carries an error code. The rejected call has no message of its own and takes 'M'
// from its answer. Fields that are undefined need no mention in the expected properties.
test.each([
  [new Error('Network request failed'), 'network_failure', { message: 'Network request failed' }],
  [
    { message: 'timeout', json: { errorCode: 'timeout_error' } },
    'network_failure',
    { message: 'timeout' },
  ],
  [rejected, 'request_failure', { code: 'E1', message: 'M', statusCode: 500 }],
  [{ error: 404, json: {} }, 'request_failure', { statusCode: 404 }],
  [new Error('No endpoint'), 'request_failure', { message: 'No endpoint' }],
  [undefined, 'request_failure', {}],
])('the failure of a request: %j', (failure, event, properties) => {
  trackRequestFailure('GET_ORDER_FAILURE', failure);
  // `trackEvent` tells app analytics first, so the report of the event tracker is the second one,
  // at index 1.
  expect(told()[1]).toEqual([
    'event tracker',
    event,
    { action: 'GET_ORDER_FAILURE', ...properties },
  ]);
});
