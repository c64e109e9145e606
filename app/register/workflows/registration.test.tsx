/*
 * Drives the sign-up from the first step to the card screen by dispatching actions and navigating,
 * then looks at store, route, phone storage and the requests that the service received. The
 * helpers send a step and wait until the register slice is idle again. Many cases hold, drop or
 * refuse an answer at the service to see what a late or lost reply does. Storage, flags and push
 * belong to the phone and outlast a restart of the app within a test.
 */
import dayjs from 'dayjs';
import { beforeEach, expect, onTestFinished, test } from 'vitest';
import { appUnderTest, arrivalAt, pass, route, tracked, until } from '../../../tests/appUnderTest';
import * as keys from '../../base/constants/storageKeys';
import { PRELOAD_SUCCESS } from '../../base/launch/actions';
import { leave } from '../../base/navigation/leave';
import { NavigationService } from '../../base/navigation/NavigationService';
import type { CountryCode } from '../../base/settings';
import { asyncValuesToSetBeforeRunningTest } from '../../devtools/asyncValuesToSetBeforeRunningTest';
import { CredentialStore } from '../../login/credentials/CredentialStore';
import { CREATE_DEVICE_CREDENTIAL_SUCCESS } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import {
  CREATE_PROFILE_FAILURE,
  CREATE_PROFILE_REQUEST,
  UPDATE_PROFILE_REQUEST,
} from '../../profile/store/consumerActions';
import { setFlags } from '../../services/flags/store/actions';
import { requestContext } from '../../services/request/requestContext';
import { apiCache } from '../../services/typed/apiCache';
import * as actions from '../store/actions';

const app = appUnderTest();
const storage = phonePart('storage');
const { items } = storage;
const flags = phonePart('flags');
const push = phonePart('pushMessaging');

beforeEach(() => {
  // Tests flip flags and silence the push token, and neither may carry over into the next one.
  flags.values.set({});
  push.tokenBehaviour.set('comes');
});

async function start({ isRedesigned = false, country = 'AU' as CountryCode } = {}) {
  // The flag has to be set before the app starts, so that the start already meets the chosen
  // design.
  flags.switchFlag('registration-redesign-v1', isRedesigned);
  await app.startIn(country);
  NavigationService.navigate('register', { registrationRedesignEnabled: isRedesigned });
}

const slice = () => app.store.getState().register;
/**
 * Both flags must be down, as a request counts as finished only when neither fetching nor posting
 * is under way.
 */
const settled = () =>
  until(() => expect(slice()).toMatchObject({ isFetching: false, isPosting: false }));
/**
 * The country is NZ while the app starts in AU by default, so a mix-up of the typed country with
 * that of the phone shows.
 */
const sendRegistration = (email = 'ada@example.com') =>
  app.store.dispatch(actions.register(email, 'heron-candle-7', '205550170', 'NZ'));
/**
 * The id is read from the store at the moment of sending, so a registration must have succeeded
 * before.
 */
const sendCode = (code: string) =>
  app.store.dispatch(actions.verify(slice().registrationId ?? '', code));

async function register(email?: string) {
  sendRegistration(email);
  await settled();
}
/**
 * Without an argument it types the code that the service sent last.
 */
async function verify(code?: string) {
  sendCode(code ?? (await app.service.lastCode()));
  await settled();
}

test('a registration is remembered on the phone, and its code signs the consumer in', async () => {
  await start();
  // The onboarding flags of an earlier user must go with the registration, while the push prompt
  // flag must stay. The exact comparison of the storage below checks both.
  const prompted = Object.fromEntries(keys.ONBOARDING_FLAGS.map((key) => [key, 'true']));
  items.set({ ...prompted, [keys.HAS_BEEN_PROMPTED_FOR_PUSH]: 'true' });
  requestContext.setRegion('EUROPE'); // of an earlier login
  sendRegistration();
  expect(requestContext.getRegion()).toBe('OCEANIA');
  await arrivalAt('verify');

  expect((await app.asked('POST registrations'))[0]?.body).toMatchObject({
    email: 'ada@example.com',
    mobile: '205550170',
    countryCode: 'NZ',
    preferredLocale: 'en-AU',
  });
  expect(items.get()).toEqual({
    [keys.HAS_BEEN_PROMPTED_FOR_PUSH]: 'true',
    [keys.LAST_USER_EMAIL]: 'ada@example.com',
    [keys.LAST_USER_MOBILE]: '205550170',
    [keys.BASIC_LOGIN_REGION]: 'OCEANIA',
    [keys.BASIC_LOGIN_COUNTRY_CODE]: 'NZ',
  });
  expect(await CredentialStore.getRegistrationId()).toBe(slice().registrationId);
  expect(app.consumer).toMatchObject({ email: 'ada@example.com', countryCode: 'NZ' });

  // A wrong code comes first, to show that it leaves the registration usable for the right one.
  await verify('wrong');
  expect(slice().errorMessage).toBe('Sorry! That code is incorrect. Please try again.');
  await verify();
  expect(route()).toBe('registerName');
  expect(await app.store.seen('PRELOAD_REQUEST')).toMatchObject({ onRegister: true });
  expect(await CredentialStore.getRegistrationId()).toBeNull();
  // The order counts: first the failure with the service's error key in its name, then the
  // success.
  expect(tracked().filter((name) => name.startsWith('metric_verify'))).toEqual([
    expect.stringMatching(/failure_exception_error_.*invalid_sms_code/),
    'metric_verify: success',
  ]);
  const { events, errors } = phonePart('reports');
  // This is the first word of the password that sendRegistration uses. It must turn up neither in
  // events, nor in error reports, nor in storage.
  expect(JSON.stringify([events.get(), errors.get(), items.get()])).not.toContain('heron');
});

test('a full storage does not make a registration look refused', async () => {
  await start();
  storage.isFailing.set(true);
  // The storage is shared by the tests, so it has to work again even if this one fails.
  onTestFinished(() => storage.isFailing.set(false));
  sendRegistration();
  await arrivalAt('verify');
  expect(slice().errorMessage).toBeFalsy();
});

test('a refusal has its own text or the default one, and leads back to the first step', async () => {
  await start({ isRedesigned: true });
  // This address already has an account at the service. The login tests sign in as the same
  // consumer.
  await register('au@example.com');
  expect(slice().errorMessage).toMatch(/^This email already belongs/);
  // The step is reset after the error is stored, and the text checked above has outlived that
  // reset.
  expect(app.store.types().slice(-2)).toEqual([actions.REGISTER_ERROR, actions.RESET_STEP]);

  await app.service.failNext('POST registrations', 422, 'declined_due_to_country_origin');
  await register();
  expect(slice()).toMatchObject({
    errorKey: 'declined_due_to_country_origin',
    errorMessage: 'Sorry, we couldn’t create your account. Please try again.',
  });
});

test('replies that come too late give the default texts, and the next try works', async () => {
  await start({ isRedesigned: true });
  await app.service.hold('POST registrations');
  sendRegistration();
  // A code at the service proves that the registration got there, so only its answer is being held
  // back.
  await until(async () => expect(await app.service.lastCode()).not.toBe(''));
  await pass(17);
  expect(slice().errorMessage).toMatch(/couldn’t create your account/);
  await register();
  expect(slice().registrationStep).toBe(2);

  await app.service.hold('POST registrations/*/verify');
  sendCode(await app.service.lastCode());
  // The new account shows that the code was accepted although the app has heard nothing of it yet.
  await until(async () => expect((await app.service.accounts()).at(-1)?.id).toBe('900001'));
  await pass(17);
  expect(slice().errorMessage).toMatch(/couldn’t verify your number/);
  // The same code is sent once more and must still lead on, although the service has already
  // accepted it.
  await verify();
  expect(slice().registrationStep).toBe(3);
});

test('a push token that never comes delays the registration but does not stop it', async () => {
  push.tokenBehaviour.set('never comes');
  await start();
  sendRegistration();
  await pass(11);
  await arrivalAt('verify');
  // The property must be missing altogether, not be sent as null.
  expect((await app.asked('POST registrations'))[0]?.body).not.toHaveProperty('notificationToken');
});

test.each([false, true])('a new code ends the old one (redesign: %s)', async (isRedesigned) => {
  await start({ isRedesigned });
  await register();
  const old = await app.service.lastCode();
  app.store.dispatch(actions.resendVerifyCode(slice().registrationId ?? ''));
  await settled();
  expect(slice().successNotice).toBe('We’ve sent you a new code.');
  // Number turns the flag into the expected count: 1 snack bar with the redesign, 0 without.
  expect(app.count('snackBar/QUEUE_SNACK_BAR')).toBe(Number(isRedesigned));
  await verify(old);
  expect(slice().errorKey).toBe('invalid_sms_code');

  // A failed resend must also take away the notice that the successful one left behind.
  app.store.dispatch(actions.resendVerifyCode('unknown'));
  await settled();
  expect(slice()).toMatchObject({ errorKey: 'registration_not_found', successNotice: undefined });
});

test.each([
  ['its header', () => leave('verify')],
  ['a swipe', () => NavigationService.goBack()],
])('leaving the code screen by %s gives the registration up', async (_way, goBack) => {
  await start();
  await register();
  // Closing a screen that lay over the code step is a step back too, but 'verify' is still open
  // then, so doVerifyFlow must not take the sign-up for abandoned.
  NavigationService.navigate('termsWebView');
  NavigationService.goBack();
  expect(await CredentialStore.getRegistrationId()).not.toBeNull();
  goBack();
  await until(async () => expect(await CredentialStore.getRegistrationId()).toBeNull());
});

// The first route is where a restart before the code leads, the second where one after it leads.
test.each([
  [false, 'verify', 'registerName'],
  [true, 'register', 'registrationContainer'],
])(
  'a restart goes on where the sign-up stopped (redesign: %s)',
  async (isRedesigned, ...routes) => {
    await start({ isRedesigned });
    await register();
    app.start();
    await arrivalAt(routes[0]);
    if (isRedesigned) expect(slice()).toMatchObject({ registrationStep: 2, mobile: '205550170' });

    await verify();
    // The second restart has to find the consumer signed in, so the credential must be on the
    // phone before it.
    await app.store.seen(CREATE_DEVICE_CREDENTIAL_SUCCESS);
    app.start();
    await arrivalAt(routes[1]);
    // Only the redesign counts its steps in the store. Without it doVerifyFlow opens screens
    // instead, and the step stays at 1.
    expect(slice().registrationStep).toBe(isRedesigned ? 3 : 1);
  },
);

test.each([false, true])(
  'a login ends a sign-up that was left (redesign: %s)',
  async (isRedesigned) => {
    await start({ isRedesigned });
    await register();
    items.set({ ...items.get(), ...Object.fromEntries(asyncValuesToSetBeforeRunningTest) });
    NavigationService.navigate('login');
    await app.logIn();
    // This step back comes after the login. The flow of the abandoned sign-up must have ended by
    // then, or it would clear the credential of whoever logged in.
    NavigationService.navigate('termsWebView');
    NavigationService.goBack();
    await until(async () => expect(await CredentialStore.getDeviceCredential()).not.toBeNull());

    // The clock is in milliseconds: 2 × 3,600,000 puts the restart two hours later.
    phonePart('clock').ahead.set(2 * 3_600_000);
    app.start();
    await arrivalAt('launchRoot');
    // The registration above did ask for the code step, so a count of 0 covers only what happened
    // since the restart.
    expect(app.count(actions.VERIFY_REQUIRED)).toBe(0);
  },
);

test.each([
  [false, 'registerName'],
  [true, 'register'],
])(
  'a sign-up after somebody who never signed out begins with nothing of theirs (redesign: %s)',
  async (isRedesigned, detailsRoute) => {
    await start({ isRedesigned });
    await register('first@example.com');
    await verify();
    await app.store.seen(PRELOAD_SUCCESS);
    await app.store.seen(CREATE_DEVICE_CREDENTIAL_SUCCESS);
    // Names, a flag and a cache entry are left as marks of the first consumer, to be searched for
    // after the second registration.
    app.store.dispatch(actions.registerStep1Success({ givenNames: 'First' }));
    app.store.dispatch(setFlags({ 'of-the-first': { enabled: true } }));
    apiCache.setQueryData(['of-the-first'], 'kept');
    // Going back to the first step signs nobody out, which is how a held consumer meets a new
    // registration.
    app.store.dispatch(actions.resetStep());
    NavigationService.navigate('register', { registrationRedesignEnabled: isRedesigned });

    // The phone's own flags, which are loaded anew, must not change the design halfway.
    flags.switchFlag('registration-redesign-v1', !isRedesigned);
    flags.switchFlag('screen-analytics-logging', true);
    app.store.dispatch(actions.register('ada@example.com', 'heron-candle-7', '205550171', 'NZ'));
    await settled();
    const heldFlags = () => app.store.getState().featureFlags.flags;
    // This flag can only come from the flags loaded anew. Waiting for it keeps the check of the
    // design below from passing before that load is through.
    await until(() => expect(heldFlags()['screen-analytics-logging']?.enabled).toBe(true));
    expect(heldFlags()['registration-redesign-v1']?.enabled).toBe(isRedesigned);
    expect(JSON.stringify(app.store.getState())).not.toMatch(/"First"|first@|of-the-first/);
    expect(apiCache.getQueryCache().getAll()).toEqual([]);
    expect(app.store.getState().auth).toMatchObject({ token: null, isAuthenticated: false });
    expect(await CredentialStore.getDeviceCredential()).toBeNull();
    // The e-mail address is the newcomer's already, but there is no id until the code is accepted.
    expect(app.consumer).toMatchObject({ id: null, email: 'ada@example.com', countryCode: 'NZ' });
    expect(slice()).toMatchObject({ mobile: '205550171', registrationStep: isRedesigned ? 2 : 1 });

    await verify();
    await until(() => expect(app.consumer.id).toBe('900002'));
    expect(route()).toBe(detailsRoute);
    expect(slice().registrationStep).toBe(isRedesigned ? 3 : 1);
  },
);

/**
 * A positive daysLater moves the birthday past today: 18 years and 2 days gives somebody who turns
 * 18 the day after tomorrow and is still refused.
 */
const bornAgo = (years: number, daysLater = 0) =>
  dayjs().subtract(years, 'year').add(daysLater, 'day').format('DD/MM/YYYY');

test('details are refused for their first fault', async () => {
  await start();
  // Several rows have more than one fault, to pin down the order of the checks: the first lacks
  // surname and date too, yet only the given names are reported.
  const cases: [Parameters<typeof actions.registerStep1>, string | undefined][] = [
    [['  ', '', ''], 'no_given_names'],
    [['REGISTERED', 'Lark', '07/03/1990'], 'invalid_given_names'],
    [['Ada', 'Lark', '07/03/1990', ' '], 'invalid_other_given_names'],
    [['Ada', '', ''], 'no_surname'],
    [['Ada', 'L4rk', ''], 'invalid_surname'],
    [['Ada', 'Lark', ''], 'no_dob'],
    [['Ada', 'Lark', '31/02/1990'], 'invalid_date'],
    [['Ada', 'Lark', '1/1/1990'], 'invalid_date'],
    [['Ada', 'Lark', bornAgo(18, 2)], 'under_age'],
    [['Ada', 'Lark', bornAgo(111)], 'over_age'],
  ];
  for (const [details, errorKey] of cases) {
    app.store.dispatch(actions.registerStep1(...details));
    // No waiting is needed, because the checks run through within the dispatch.
    expect(slice(), details.join()).toMatchObject({ errorKey });
  }
  expect(slice().dob).toBeUndefined();
  expect(route()).toBe('register');

  // Both limits are inclusive: 18 today and 110 today pass, while the table above refuses 111.
  for (const dob of [bornAgo(18), bornAgo(110)]) {
    app.store.dispatch(actions.registerStep1('Zoë', 'O’Lark', dob, ''));
    // The curly apostrophe is sent as a straight one.
    expect(slice().surname).toBe("O'Lark");
    expect(slice().dob?.format('DD/MM/YYYY')).toBe(dob);
    expect(slice().errorKey).toBeUndefined();
  }
});

const home = { line1: 'Parcel Locker 1' }; // goes no further than the app's own check
// The destination 'register' means that no screen was opened. In the old design an address brings
// an update request instead of a move, while in the redesign only a British correction moves on.
test.each([
  [false, 'AU', false, null, [], 'registerAddressSearch'],
  [false, 'AU', true, null, [], 'resubmitAddressContainer'],
  [false, 'GB', true, home, [UPDATE_PROFILE_REQUEST], 'register'],
  [true, 'AU', false, home, [CREATE_PROFILE_REQUEST], 'register'],
  [true, 'AU', true, home, [UPDATE_PROFILE_REQUEST], 'register'],
  [true, 'AU', true, null, [], 'register'],
  [true, 'GB', true, home, [UPDATE_PROFILE_REQUEST], 'resubmitAddressContainer'],
] as const)(
  'good details, redesign %s, %s, updating %s, address %j: %j, %s',
  async (isRedesigned, country, isUpdating, address, requests, destination) => {
    await start({ isRedesigned, country });
    app.store.dispatch(actions.registerStep1('Ada', 'Lark', '07/03/1990', '', isUpdating, address));
    expect(app.store.types().filter((type) => type.endsWith('_PROFILE_REQUEST'))).toEqual(requests);
    expect(route()).toBe(destination);
  },
);

/** Up to the button under names, date of birth and address, with whatever befalls its requests. */
async function finishSignUp(country: 'AU' | 'GB', mobile: string, befall: () => Promise<unknown>) {
  await start({ isRedesigned: true, country });
  app.store.dispatch(actions.register('ada@example.com', 'heron-candle-7', mobile, country));
  await settled();
  await verify();
  // The preload has to be over first, so that the trouble set up next meets the requests of the
  // last step and not those of the preload.
  await app.store.seen(PRELOAD_SUCCESS);
  await befall();
  const address = {
    AU: { line1: '12 Wattle Lane', suburb: 'Brunswick', state: 'VIC', postcode: '3056' },
    GB: { line1: '41 Thimble Street', suburb: 'London', postcode: 'N1 7GU' },
  }[country];
  app.store.dispatch(actions.registerStep1('Ada', 'Lark', '07/03/1990', '', false, address));
}

test('a Briton’s first card has a billing address before the profile is read anew', async () => {
  // With the readings of the consumer dropped, the billing address can only come from what was
  // typed. The suburb becomes the city.
  await finishSignUp('GB', '07700900700', () =>
    app.service.replyNext('GET consumers', { drop: true, times: 9 }),
  );
  await until(() =>
    expect(app.store.getState().cards.newCard.address).toMatchObject({
      street1: '41 Thimble Street',
      city: 'London',
      country: 'GB',
    }),
  );
});

test('a profile whose answer was lost, and the reading after it, leads on once it is read', async () => {
  // The service gets the profile, but its answer is held and the next reading of the consumer is
  // dropped, so the app must find out by itself that the profile exists.
  await finishSignUp('AU', '0491579455', async () => {
    await app.service.hold('POST consumers/profile');
    await app.service.drop('GET consumers');
  });
  await until(async () => expect(await app.asked('POST consumers/profile')).toHaveLength(1));
  await pass(17);
  await until(() => expect(app.count(CREATE_PROFILE_FAILURE)).toBe(2)); // looked up in vain
  expect(route()).toBe('register');
  await pass(4);
  await arrivalAt('registerAddCardV2');
});

test('back from the names leads to the launch screen, not to the code that was used', async () => {
  await start();
  await register();
  await verify();
  await arrivalAt('registerName');
  // The names replaced the used code screen, so one step back passes over it.
  NavigationService.goBack();
  expect(route()).toBe('launchRoot');
});

test.each([
  ['POST registrations', () => sendRegistration()],
  ['POST registrations/*/verify', async () => sendCode(await app.service.lastCode())],
] as const)('a late answer to %s leaves whoever has logged in alone', async (call, send) => {
  await start();
  if (call !== 'POST registrations') await register();
  await app.service.hold(call);
  // Only requests after this point count. In the second case the earlier registration has a
  // matching path and would end the wait too soon.
  const before = (await app.service.requests()).length;
  await send();
  await until(async () =>
    expect((await app.service.requests()).slice(before).map(({ path }) => path)).toContainEqual(
      expect.stringContaining('/registrations'),
    ),
  );
  // The sign-up is left only once the service has the request, so the answer is truly under way
  // when somebody else logs in.
  while (route() !== 'launchRoot') NavigationService.goBack();
  items.set({ ...items.get(), ...Object.fromEntries(asyncValuesToSetBeforeRunningTest) });
  await app.logIn();
  await app.service.release();
  await settled();
  // A little time lets the late answer do its harm, if it does any, before the checks.
  await pass(1);
  expect(route()).toBe('storeDirectory');
  expect(app.consumer.email).toBe('au@example.com');
  expect(app.count('auth/SIGN_OUT_SUCCESS')).toBe(0);
  // A late registration that went on would delete this credential, and an abandoned code step
  // would clear it with the other tokens.
  await until(async () => expect(await CredentialStore.getDeviceCredential()).not.toBeNull());
});

test('a right code leads on from the step before it, too', async () => {
  await start();
  await register();
  await app.service.hold('POST registrations/*/verify');
  sendCode(await app.service.lastCode());
  await until(async () => expect((await app.service.accounts()).at(-1)?.id).toBe('900001'));
  // Going back normally gives the registration up, but with a code under way doVerifyFlow waits
  // for the answer first.
  NavigationService.goBack();
  expect(route()).toBe('register');
  await app.service.release();
  await arrivalAt('registerName');
  await app.store.seen(CREATE_DEVICE_CREDENTIAL_SUCCESS);
  expect(await CredentialStore.getDeviceCredential()).not.toBeNull();
});
