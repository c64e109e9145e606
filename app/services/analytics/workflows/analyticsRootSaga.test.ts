/*
 * Runs all analytics workflows together on a store and checks what reaches each service of the
 * simulated phone, and what is requested from a service of the test's own. A test loads a consumer
 * or sets flags, dispatches the action of interest and, where the work is asynchronous, waits with
 * `store.seen` for the action that ends it. Only then are the reports compared, since earlier they
 * might be incomplete.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { recordTo } from '../../../../tests/goTo';
import { startOwnService } from '../../../../tests/startOwnService';
import { startStore } from '../../../../tests/startStore';
import { resetToLaunch } from '../../../base/navigation/navigationActions';
import type { CountryCode } from '../../../base/settings';
import { TOUCH_ID_SET } from '../../../login/store/actions';
import { phonePart } from '../../../platform/phonePart';
import { FETCH_CONSUMER_SUCCESS } from '../../../profile/store/consumerActions';
import { setFlags } from '../../flags/store/actions';
import * as events from '../events';
import { analyticsRootSaga } from './analyticsRootSaga';

const call = 'GET ddm/activity/*';
const reports = phonePart('reports');
const service = await startOwnService();
let store: ReturnType<typeof startStore>;

beforeEach(() => {
  store = startStore([analyticsRootSaga]);
  reports.events.set([]);
  reports.tags.set({});
  // Vitest runs a function returned from `beforeEach` after the test, so the workflows of one
  // store do not go on into the next test.
  return store.stop;
});

const kim = {
  id: '17',
  email: 'kim@example.com',
  profile: { name: { givenNames: 'Kim', surname: 'Lee' }, dob: '1990-03-07' },
};
const load = (countryCode: CountryCode, consumer: object = kim) =>
  store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { ...consumer, countryCode } });
/**
 * Looks at one channel at a time, so these tests fix the order within a service but not between
 * services.
 */
const told = (channel: string) =>
  reports.events
    .get()
    .filter((event) => event.channel === channel)
    .map(({ name, properties }) => [name, properties]);

// The token for the help desk is the bare id in the United States and has the country added in New
// Zealand.
test.each([
  ['US', '17'],
  ['NZ', '17-country-NZ'],
] as const)('every service learns who the consumer is: %s', async (countryCode, token) => {
  load(countryCode);
  // Touch ID is on for another account than the one loaded, so the profile must say false.
  store.dispatch({ type: TOUCH_ID_SET, touchIDEnabledFor: 'sam@example.com' });
  store.dispatch({ type: events.PRELOAD_PROFILE_ANALYTICS, onRegister: true });
  const { profile } = await store.seen(events.PROFILE_ANALYTICS_SUCCESS);
  expect(profile).toEqual({
    dobYear: '1990',
    touchIDEnabled: false,
    pushEnabled: phonePart('pushMessaging').isRegistered.get(),
    countryCode,
    registeredOnMobile: true,
    isDeviceContactlessCompatible: false,
  });
  expect(told('product analytics')).toEqual([['setUserId', '17']]);
  expect(told('event tracker')).toEqual([
    ['setUserId', '17'],
    ['setUserAttributes', profile],
  ]);
  // The id is not passed on to the location service on this path.
  expect(told('location')).toEqual([]);
  expect(phonePart('attribution').metadata.get()).toEqual({ $amplitude_user_id: '17' });
  expect(phonePart('helpDesk').identity.get()).toEqual({ token });
  expect(reports.tags.get()).toMatchObject({ consumerId: '17', email: 'kim@example.com' });
});

// The last column counts the calls that product analytics got before the error: without an id
// there is none, without a profile the id was already sent. The tags stay empty in both cases.
test.each([
  ['an id', { ...kim, id: null }, 'user.id is null', 0],
  ['a profile', { ...kim, profile: null }, 'profile is undefined', 1],
])('a consumer without %s', async (_, consumer, message, known) => {
  load('AU', consumer);
  store.dispatch({ type: events.PRELOAD_PROFILE_ANALYTICS });
  expect(await store.seen(events.PROFILE_ANALYTICS_FAILURE)).toMatchObject({
    errorMessage: `PROFILE ANALYTICS FAILED Error: ${message}`,
  });
  expect(told('product analytics')).toHaveLength(known);
  expect(reports.tags.get()).toEqual({});
});

const login = events.POST_AUTH_USER_LOGIN_ANALYTICS;
const signUp = events.PRELOAD_USER_REGISTRATION_ANALYTICS;

test.each([
  [login, events.USER_LOGIN_SUCCESS, 'flood009', 'gtag_login_success'],
  [signUp, events.RECORD_USER_REGISTRATION_ANALYTICS_SUCCESS, 'flood004', 'gtag_signup_success'],
])('%s: the advertising service hears of it', async (type, success, category, event) => {
  load('AU');
  store.dispatch({ type });
  // The country code reported by the success action is the same one that the ping carries as its
  // `type`.
  expect(await store.seen(success)).toMatchObject({ floodlightCountryCode: 'auuyk0' });
  const [ping] = await service.requests();
  expect(ping?.path).toContain(`type=auuyk0;cat=${category}`);
  expect(told('event tracker')).toEqual([[event, {}]]);
});

// Where there is no code, a login ends in failure and a sign-up still in success, with no error
// message.
test.each([
  [login, events.USER_LOGIN_FAILURE, 'floodlight failed'],
  [signUp, events.RECORD_USER_REGISTRATION_ANALYTICS_SUCCESS, undefined],
])('%s: nothing is sent where there is no code', async (type, outcome, errorMessage) => {
  load('US');
  store.dispatch({ type });
  expect((await store.seen(outcome)).errorMessage).toBe(errorMessage);
  expect(await service.requests()).toEqual([]);
  expect(told('event tracker')).toEqual([]);
  // A sign-up is told to the social service even though no ping was sent; a login is not.
  expect(told('social events')).toHaveLength(type === signUp ? 1 : 0);
});

test.each([
  [login, events.USER_LOGIN_FAILURE, 'login'],
  [signUp, events.RECORD_USER_REGISTRATION_ANALYTICS_FAILURE, 'install'],
])('%s: a failed ping is told', async (type, failure, word) => {
  // Only the next request to this address fails, so the failure belongs to the ping that the
  // dispatch below sets off.
  await service.failNext(call, 500);
  load('NZ');
  store.dispatch({ type });
  expect((await store.seen(failure)).errorMessage).toMatch(/FLOODLIGHT.* FAILED {.*500/);
  // The metric takes the place of the success event: `toEqual` would fail if the event tracker had
  // got both.
  expect(told('event tracker')).toEqual([
    ['metric_launch_saga', { metric: expect.stringContaining(`floodlight_app_${word}_{`) }],
  ]);
});

const open = (...route: Parameters<typeof recordTo>) => store.dispatch({ ...recordTo(...route) });
const on = { enabled: true };
const logging = { 'screen-analytics-logging': on };

// Undefined stands for no event in product analytics. The redesign of orders adds ' - V2' to the
// event name, that of payments puts another name in its place; the screen name stays the same.
test.each([
  ['orders', {}, undefined],
  ['orders', logging, ['Viewed Orders Tab', 'Orders Tab']],
  ['orders', { ...logging, 'order-redesign-v1': on }, ['Viewed Orders Tab - V2', 'Orders Tab']],
  ['customPaymentBottomSheet', logging, ['Viewed Custom Payment', 'Custom Payment']],
  [
    'customPaymentBottomSheet',
    { ...logging, 'payments-redesign-v1': on },
    ['Viewed Custom Amount', 'Custom Payment'],
  ],
])('the screen %s with %j', (routeName, flags, viewed) => {
  const logParams = { currentScreen: 'home' };
  store.dispatch(setFlags(flags));
  open(routeName, { logParams });
  // The second visit bypasses the log: the event tracker counts both visits, product analytics has
  // just the first.
  open(routeName, { bypassEventLog: true });
  expect(told('event tracker')).toHaveLength(2);
  expect(told('product analytics')).toEqual(
    viewed ? [[viewed[0], { screenName: viewed[1], routeName, logParams }]] : [],
  );
});

test('a screen without a name is missed, the way back is no screen', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  store.dispatch(setFlags(logging));
  open('splashScreen');
  store.dispatch({ ...resetToLaunch() });
  // Neither a splash screen nor the reset to launch counts as a missing name. The reset is not
  // tracked at all, as the list at the end shows.
  expect(warn).not.toHaveBeenCalled();
  open('newScreen');
  expect(warn).toHaveBeenCalledWith('Missing TRACK_SCREEN_NAMES key for : newScreen');
  // A screen without a name still reaches the event tracker; the missing name costs only the event
  // in product analytics.
  expect(told('event tracker')).toEqual([
    ['advanceTo', 'splashScreen'],
    ['advanceTo', 'newScreen'],
  ]);
  // Without this the warnings of later tests in the same run would stay silent.
  warn.mockRestore();
});

test('screens log events by an action, those of the card only while its flag asks for them', () => {
  const logBoth = () => {
    store.dispatch(events.postAnalyticsEvent('Pressed', { tab: 1 }));
    store.dispatch(events.logCardAmplitudeEvent('Pressed Card'));
  };
  // The flag is not set yet, so this round gives only 'Pressed'. The round after it gives both
  // events, which makes three in all.
  logBoth();
  store.dispatch(setFlags({ 'tolvenar-card': { logAmplitudeEvent: true } }));
  logBoth();
  expect(told('product analytics')).toEqual([
    ['Pressed', { tab: 1 }],
    ['Pressed', { tab: 1 }],
    ['Pressed Card', {}],
  ]);
});
