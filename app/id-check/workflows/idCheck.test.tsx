import { expect, onTestFinished, test, vi } from 'vitest';
import type { IdentityCase } from '../../../server/identity/cases';
import { appUnderTest, arrivalAt, pass, route, tracked, until } from '../../../tests/appUnderTest';
import { ID_CHECK_POST_LOGIN_COUNT } from '../../base/constants/storageKeys';
import { NavigationService } from '../../base/navigation/NavigationService';
import { showMedicareHelp } from '../../base/navigation/navigationActions';
import type { CountryCode } from '../../base/settings';
import { signOut } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import {
  FETCH_CONSUMER_SUCCESS,
  updateConsumerProfile,
  verifyConsumerAddress,
} from '../../profile/store/consumerActions';
import { registerStep1 } from '../../register/store/actions';
import { appDidEnterBackground, appDidEnterForeground } from '../../services/device/store/actions';
import { openLink } from '../../services/links/store/actions';
import * as idCheck from '../store/actions';
import type { IdCheckWorkflow } from '../store/records';
import { getIsIdVerified } from '../store/selectors';

const app = appUnderTest();
const storage = phonePart('storage');
const reports = phonePart('reports');
const slice = () => app.store.getState().idCheck;
const params = () => NavigationService.state().routes.at(-1)?.params;
const landings = () => reports.events.get().filter(({ name }) => name.endsWith('_landing'));
const emailIn = (country: string) => `${country.toLowerCase()}@example.com`;
const finished = () => until(() => expect(slice().currentWorkflow).toBeNull());
const toasts = () => app.store.toasts().map(({ message }) => message);
const settled = () =>
  until(() => expect(slice()).toMatchObject({ isPosting: false, isFetching: false }));
const start = (workflow: IdCheckWorkflow) =>
  app.store.dispatch(idCheck.startIdCheckWorkflow(workflow));

const LICENCE = 'POST consumers/identities/drivers-licence';
const PROFILE = 'POST consumers/identities/profile';
const READING = 'GET consumers/identities';
const unanswered = { status: 503, body: {}, times: 2 };

/** On the tabs, with a check that the service has begun anew since. */
async function signedInAs(country: CountryCode, name: IdentityCase) {
  await app.startIn(country);
  await app.logIn(emailIn(country));
  return app.service.setIdentity(emailIn(country), name);
}

test.each([
  ['AU', 'agrees', 'storeDirectory', undefined],
  ['AU', 'typo', 'auIdCheck', { softComplete: true, toHard: false }],
  ['AU', 'noAttempts', 'auIdCheck', { softComplete: false, toHard: false }],
  ['NZ', 'agrees', 'idCheckModal', undefined],
  ['GB', 'agrees', 'idCheckModal', undefined],
  ['GB', 'typo', 'biometricContainer', undefined],
  ['GB', 'noAttempts', 'biometricContainer', undefined],
  ['GB', 'failed', 'idCheckModal', undefined],
] as const)('a sign-in in %s (%s) leads to %s', async (country, name, destination, parameters) => {
  await app.startIn(country);
  await app.service.setIdentity(emailIn(country), name);
  await app.logIn(emailIn(country), destination);
  expect(params()).toEqual(parameters);
  expect(tracked()).toContain('id_check_login_landing');
  expect(storage.items.get()[ID_CHECK_POST_LOGIN_COUNT]).toBe('1');
  expect(await app.asked('GET consumers/identities/passport/countries')).toHaveLength(
    country === 'GB' ? 0 : 1,
  );
});

test.each(['US', 'CA'] as const)('%s has no check, whatever the service says', async (country) => {
  await app.startIn(country);
  const body = { identityCheckStatus: 'NOT_VERIFIED' };
  await app.service.replyNext('GET consumers/identities', { status: 200, body });
  await app.logIn(emailIn(country));
  expect(landings()).toEqual([]);
});

test.each([
  ['2', 'idCheckModal', '3'],
  ['3', 'storeDirectory', '3'],
  ['4.5', 'idCheckModal', '1'],
])('after "%s" prompts a sign-in leads to %s', async (stored, destination, after) => {
  storage.items.set({ ...storage.items.get(), [ID_CHECK_POST_LOGIN_COUNT]: stored });
  await app.startIn('NZ');
  await app.service.setIdentity('nz@example.com', 'agrees');
  await app.logIn('nz@example.com', destination);
  expect(slice().identityCheckStatus).toBe('NOT_VERIFIED');
  expect(storage.items.get()[ID_CHECK_POST_LOGIN_COUNT]).toBe(after);

  start('POST_REGISTER');
  await until(() => expect(tracked()).toContain('id_check_registration_landing'));
  expect(storage.items.get()).not.toHaveProperty([ID_CHECK_POST_LOGIN_COUNT]);
});

test('a service or a storage that fails ends the check at once', async () => {
  await signedInAs('NZ', 'agrees');
  await app.service.failNext('GET consumers/identities', 500);
  start('PRE_BARCODE_CREATION');
  await finished();

  storage.isFailing.set(true);
  onTestFinished(() => storage.isFailing.set(false));
  start('PRE_BARCODE_CREATION');
  await finished();
  expect(route()).toBe('storeDirectory');
});

test('going back finishes only when no identity screen is left', async () => {
  await signedInAs('NZ', 'agrees');
  start('PRE_ADD_CARD_TO_WALLET');
  await arrivalAt('idCheckModal');
  expect(tracked()).toContain('id_check__landing');
  NavigationService.dispatch(showMedicareHelp());
  NavigationService.goBack();
  expect(slice().currentWorkflow).toBe('PRE_ADD_CARD_TO_WALLET');
  NavigationService.goBack();
  expect(slice()).toMatchObject({ currentWorkflow: null, lastWorkflow: 'PRE_ADD_CARD_TO_WALLET' });
});

test('going back from the check before a feature doesn’t lead into that feature', async () => {
  await signedInAs('NZ', 'agrees');
  NavigationService.navigate('profileTab');
  start('PRE_BARCODE_CREATION');
  await arrivalAt('idCheckModal');
  NavigationService.goBack();
  expect(route()).toBe('storeDirectory');
});

test('a link out of the check ends it, and no later step back leads to the shop', async () => {
  await signedInAs('NZ', 'agrees');
  start('PRE_BARCODE_CREATION');
  await arrivalAt('idCheckModal');
  app.store.dispatch(openLink('https://www.tolvenar.example/en-NZ/payment-schedule'));
  await arrivalAt('ordersManagement');
  await finished();
  NavigationService.navigate('updateProfile');
  NavigationService.navigate('settings');
  NavigationService.goBack();
  expect(route()).toBe('updateProfile');
});

test('Great Britain with nothing left to offer finishes', async () => {
  await signedInAs('GB', 'noCapture');
  start('PROFILE');
  await arrivalAt('biometricContainer');
  const { line1, suburb, postcode } = app.consumer.profile?.address ?? {};
  app.store.dispatch(registerStep1('Isla', 'Thorncroft', '07/03/1990', '', true));
  app.store.dispatch(updateConsumerProfile({ line1, suburb, postcode }));
  await until(() => expect(app.count(idCheck.SHOW_ID_CHECK_RESULT_OR_FINISH)).toBe(2));
  expect(route()).toBe('storeDirectory');
  expect(slice().currentWorkflow).toBeNull();
});

test.each([
  ['corrected', 'idCheckModal'],
  ['still wrong', 'biometricContainer'],
])('Great Britain: details that are %s lead to %s', async (outcome, destination) => {
  const { person } = await signedInAs('GB', 'typo');
  start('PROFILE');
  await arrivalAt('biometricContainer');
  const surname = outcome === 'corrected' ? person.name.surname : 'Still-Wrong';
  app.store.dispatch(registerStep1(person.name.givenNames, surname, '07/03/1990', '', true));
  await arrivalAt('resubmitAddressContainer');
  app.store.dispatch(updateConsumerProfile(person.address));
  await until(() => expect(app.count(idCheck.SHOW_ID_CHECK_RESULT_OR_FINISH)).toBe(2));
  expect(route()).toBe(destination);
});

test('a corrected profile counts as being sent until its check begins', async () => {
  const { person } = await signedInAs('AU', 'typo');
  start('PROFILE');
  await arrivalAt('auIdCheck');
  const correct = (line1: string) =>
    app.store.dispatch(
      registerStep1('Isla', 'Still-Wrong', '07/03/1990', '', true, { ...person.address, line1 }),
    );
  correct('PO Box 12');
  expect(slice().isUpdatingProfile).toBe(false);

  const fetches = app.count(FETCH_CONSUMER_SUCCESS);
  await app.service.hold('GET consumers');
  correct(person.address.line1);
  await until(async () => expect((await app.asked('GET consumers')).at(-1)?.status).toBeNull());
  expect([app.count(FETCH_CONSUMER_SUCCESS), slice().isUpdatingProfile]).toEqual([fetches, true]);
  await app.service.release();
  await until(() => expect(params()).toEqual({ softComplete: true, toHard: true }));
  expect(slice().isUpdatingProfile).toBe(false);
  expect(slice().errorMessage).toMatch(/^To complete your account registration/);
});

test.each([
  ['verification_not_performed', true],
  ['provoked', false],
])('a credit check that fails with %s: to the documents is %s', async (errorCode, toHard) => {
  await signedInAs('AU', 'creditPasses');
  start('PROFILE');
  await arrivalAt('auIdCheck');
  await app.service.failNext('POST consumers/identities/profile-credit-header', 422, errorCode);
  app.store.dispatch(idCheck.verifyCreditHeader());
  await app.store.seen(idCheck.CREDIT_HEADER_FAILURE);
  await until(() => expect(params()).toEqual({ softComplete: true, toHard }));
  expect(slice()).toMatchObject({ isPosting: false, errorMessage: null, rejectedBureaus: null });
});

test.each([
  [
    'GB',
    { type: idCheck.FETCH_SDK_TOKEN_REQUEST },
    'POST consumers/identities/biometric/applicants',
  ],
  ['AU', idCheck.verifyCreditHeader(), 'POST consumers/identities/profile-credit-header'],
] as const)(
  'in %s %j that finds no connection asks for another try',
  async (country, step, call) => {
    await signedInAs(country, country === 'AU' ? 'creditPasses' : 'unlisted');
    await app.service.drop(call);
    app.store.dispatch(step);
    await until(() => expect(toasts()).toEqual(['Please try again']));
    await settled();
    expect(await app.asked(call)).toHaveLength(1);
  },
);

test('a check of the profile that never arrived is sent again', async () => {
  await signedInAs('GB', 'agrees');
  await app.service.drop('POST consumers/identities/profile');
  start('PROFILE');
  await arrivalAt('idCheckModal');
  expect(getIsIdVerified(app.store.getState())).toBe(true);
});

test.each(['AU', 'GB'] as const)(
  'in %s a profile that the service can’t look at just now needs no documents',
  async (country) => {
    await signedInAs(country, 'agrees');
    await app.service.replyNext(PROFILE, unanswered);
    start('PROFILE');
    await finished();
    expect([route(), toasts()]).toEqual(['storeDirectory', ['Please try again']]);
  },
);

test('a profile that has passed needs no documents either when nobody can read that', async () => {
  await signedInAs('GB', 'agrees');
  await app.service.hold('POST consumers/identities/profile');
  start('PROFILE');
  await app.store.seen(idCheck.VERIFY_CONSUMER_PROFILE_REQUEST);
  await app.service.failNext('GET consumers/identities', 503);
  await app.service.release();
  await finished();
  expect(route()).toBe('storeDirectory');
  await pass(3);
  await until(() => expect(getIsIdVerified(app.store.getState())).toBe(true));
});

test('in Australia a check of the profile that was passed without an answer asks for nothing', async () => {
  await signedInAs('AU', 'agrees');
  const before = route();
  await app.service.hold('POST consumers/identities/profile');
  start('PROFILE');
  await until(async () =>
    expect(await app.asked('POST consumers/identities/profile')).toHaveLength(1),
  );
  await pass(17);
  await finished();
  expect([route(), getIsIdVerified(app.store.getState())]).toEqual([before, true]);
});

test('a photo whose submission got no answer in time counts as submitted', async () => {
  await signedInAs('GB', 'unlisted');
  app.store.dispatch({ type: idCheck.FETCH_SDK_TOKEN_REQUEST });
  await app.store.seen(idCheck.FETCH_SDK_TOKEN_SUCCESS);
  await app.service.hold('POST consumers/identities/biometric/checks');
  app.store.dispatch(idCheck.submitCheck(slice().applicantId ?? ''));
  await until(async () =>
    expect(await app.asked('POST consumers/identities/biometric/checks')).toHaveLength(1),
  );
  await pass(17);
  await until(() => expect(slice().biometricStatus).toBe('CHECK_SUBMITTED'));
  await settled();
  expect(toasts()).toEqual([]);
});

test('a licence whose check got no answer in time counts as the service has it', async () => {
  const { papers } = await signedInAs('AU', 'noAttempts');
  start('PROFILE');
  await arrivalAt('auIdCheck');
  const { number: licenceNumber } = papers.licence;
  await app.service.hold('POST consumers/identities/drivers-licence');
  app.store.dispatch(
    idCheck.verifyLicence(
      { ...details, surname: 'Penrose', stateCode: 'NSW', licenceNumber },
      'AU',
    ),
  );
  await until(async () =>
    expect(await app.asked('POST consumers/identities/drivers-licence')).toHaveLength(1),
  );
  await pass(17);
  await until(() => expect(slice().identityCheckStatus).toBe('VERIFIED'));
  await settled();
  expect([slice().errorMessage, slice().hasPassedIdCheckInCurrentSession, toasts()]).toEqual([
    null,
    true,
    [],
  ]);
});

const details = {
  creditPolicyAgree: false,
  givenNames: 'Isla',
  otherGivenNames: '',
  dob: '07/03/1990',
};

test('an accepted passport leads on also when the reading after it is lost', async () => {
  const { papers } = await signedInAs('NZ', 'agrees');
  app.store.dispatch(idCheck.startIdCheckFromProfile());
  await arrivalAt('idCheckModal');
  await app.service.failNext('GET consumers/identities', 503);
  const passport = idCheck.verifyPassport({
    ...details,
    surname: 'Ridley',
    passportNumber: papers.passport.number,
    expiryDate: papers.passport.expiryDate.split('-').reverse().join('/'),
    countryCode: papers.passport.countryCode,
  });
  app.store.dispatch(passport);
  await app.store.seen(idCheck.FETCH_CONSUMER_IDENTITIES_FAILURE);
  app.store.dispatch(passport);
  await pass(3);
  await until(() => expect(slice().identityCheckStatus).toBe('VERIFIED'));
  expect(await app.asked('POST consumers/identities/passport')).toHaveLength(1);
});

/** A New Zealander on the check's screen, and their press on "Verify". */
async function withLicence(name: IdentityCase) {
  const { papers, person } = await signedInAs('NZ', name);
  app.store.dispatch(idCheck.startIdCheckFromProfile());
  await arrivalAt('idCheckModal');
  const { number: licenceNumber, version: versionNumber } = papers.licence;
  const licence = { ...details, surname: 'Ridley', licenceNumber, versionNumber };
  return { person, verify: () => app.store.dispatch(idCheck.verifyLicence(licence, 'NZ')) };
}

test('New Zealand: licence, an unknown address, and the profile once more', async () => {
  const { person, verify } = await withLicence('unknownAddress');
  expect(landings().filter(({ channel }) => channel === landings()[0]?.channel)).toHaveLength(2);
  verify();
  await arrivalAt('idCheckVerifyAddress');
  app.store.dispatch(verifyConsumerAddress(person.address));
  await until(() => expect(slice().identityCheckStatus).toBe('VERIFIED'));
  expect(route()).toBe('idCheckModal');
});

test('New Zealand: the profile is checked also when only a later reading shows the licence', async () => {
  const { verify } = await withLicence('agrees');
  await app.service.hold(LICENCE);
  verify();
  await until(async () => expect(await app.asked(LICENCE)).toHaveLength(1));
  await app.service.replyNext(READING, unanswered);
  await pass(17);
  await until(() => expect(toasts()).toHaveLength(1));
  await pass(3);
  await until(() => expect(app.count(idCheck.FETCH_CONSUMER_IDENTITIES_FAILURE)).toBe(2));
  await pass(6);
  await until(() => expect(slice().identityCheckStatus).toBe('VERIFIED'));
  expect(await app.asked(PROFILE)).toHaveLength(1);
});

test.each([
  ['got a 503', unanswered],
  ['got lost', { drop: true, times: 2 }],
])('New Zealand: a check of the profile that %s is sent at the next start', async (_, reply) => {
  const { verify } = await withLicence('agrees');
  await app.service.replyNext(PROFILE, reply);
  verify();
  await until(() => expect(toasts()).toEqual(['Please try again']));
  expect(slice().identityCheckStatus).toBe('PARTIAL_VERIFIED');
  NavigationService.goBack();
  app.store.dispatch(idCheck.startIdCheckFromProfile());
  await until(() => expect(slice().identityCheckStatus).toBe('VERIFIED'));
  expect(route()).toBe('idCheckModal');
});

test('New Zealand: a profile that was refused once is not checked again at the next start', async () => {
  const { verify } = await withLicence('unlisted');
  verify();
  await until(() => expect(slice().errorMessage).toMatch(/^To complete your account/));
  await settled();
  NavigationService.goBack();
  start('PROFILE');
  await arrivalAt('idCheckModal');
  await settled();
  expect(await app.asked(PROFILE)).toHaveLength(1);
});

test('who closes the check during a login is not led back to it for an unknown address', async () => {
  const { verify } = await withLicence('unknownAddress');
  await app.service.replyNext(PROFILE, unanswered);
  verify();
  await until(() => expect(toasts()).toHaveLength(1));
  NavigationService.goBack();

  await app.service.hold(PROFILE);
  start('POST_LOGIN');
  await until(async () => expect(await app.asked(PROFILE)).toHaveLength(3));
  expect(route()).toBe('idCheckModal');
  NavigationService.goBack();
  await app.service.release();
  await settled();
  expect(route()).toBe('storeDirectory');
});

test('a look at another app neither ends a check that begins nor wipes out a refusal', async () => {
  const lookAway = () => {
    app.store.dispatch(appDidEnterBackground());
    expect(route()).toBe('splashScreen');
    app.store.dispatch(appDidEnterForeground());
  };
  const { papers } = await signedInAs('AU', 'typo');
  NavigationService.navigate('orders');
  const before = route();
  await app.service.hold('POST consumers/identities/profile');
  start('PRE_BARCODE_CREATION');
  await until(async () =>
    expect(await app.asked('POST consumers/identities/profile')).toHaveLength(1),
  );
  lookAway();
  expect([route(), slice().currentWorkflow]).toEqual([before, 'PRE_BARCODE_CREATION']);
  await app.service.release();
  await arrivalAt('auIdCheck');

  await app.service.failNext('POST consumers/identities/drivers-licence', 422);
  const { number: licenceNumber } = papers.licence;
  app.store.dispatch(idCheck.verifyLicence({ ...details, surname: 'P', licenceNumber }, 'AU'));
  await until(() => expect(slice().errorMessage).toBeTruthy());
  await settled();
  lookAway();
  expect([route(), slice().errorMessage]).toEqual(['auIdCheck', expect.any(String)]);
});

test.each(['GET consumers/identities', 'POST consumers/identities/profile'] as const)(
  'who goes back while %s is awaited sees nothing of the check',
  async (call) => {
    await signedInAs('AU', 'typo');
    NavigationService.navigate('orders');
    NavigationService.navigate('completedOrders');
    const before = (await app.asked(call)).length;
    await app.service.hold(call);
    start('PROFILE');
    await until(async () => expect(await app.asked(call)).toHaveLength(before + 1));
    NavigationService.goBack();
    expect(slice().currentWorkflow).toBeNull();
    await app.service.release();
    await settled();
    expect(route()).toBe('ordersManagement');
  },
);

test.each([
  ['AU', 'typo', 'GET consumers/identities', 'storeDirectory'],
  ['AU', 'typo', 'POST consumers/identities/profile', 'storeDirectory'],
  ['NZ', 'agrees', 'GET consumers/identities', 'storeDirectory'],
  ['GB', 'typo', 'POST consumers/identities/profile', 'storeDirectory'],
] as const)(
  'in %s (%s) who goes to another tab while %s is awaited stays there',
  async (country, name, call, tab) => {
    await signedInAs(country, name);
    NavigationService.navigate('updateProfile');
    const before = (await app.asked(call)).length;
    await app.service.hold(call);
    start('PROFILE');
    await until(async () => expect(await app.asked(call)).toHaveLength(before + 1));
    NavigationService.navigate('stores');
    await app.service.release();
    await settled();
    await finished();
    expect(route()).toBe(tab);
  },
);

test('a sign-out in the middle of a check opens nothing and asks nothing', async () => {
  await signedInAs('AU', 'typo');
  await app.service.hold('POST consumers/identities/profile');
  await app.service.hold('POST consumers/identities/drivers-licence');
  start('PROFILE');
  await until(async () =>
    expect(await app.asked('POST consumers/identities/profile')).toHaveLength(1),
  );
  app.store.dispatch(
    idCheck.verifyLicence({ ...details, surname: 'Penrose', licenceNumber: '1' }, 'AU'),
  );
  const readings = app.count(idCheck.FETCH_CONSUMER_IDENTITIES_REQUEST);
  app.store.dispatch(signOut());
  await app.store.seen(idCheck.VERIFY_CONSUMER_PROFILE_FAILURE);
  await app.store.seen(idCheck.VERIFY_LICENCE_FAILURE);
  await arrivalAt('launchRoot');
  expect(app.count(idCheck.FETCH_CONSUMER_IDENTITIES_REQUEST)).toBe(readings);
});

test('no document number and no capture token is kept or reported anywhere', async () => {
  const logged: unknown[] = [];
  for (const level of ['log', 'info', 'warn', 'error', 'debug'] as const) {
    const spy = vi.spyOn(console, level).mockImplementation((...told) => void logged.push(told));
    onTestFinished(() => spy.mockRestore());
  }
  const { papers } = await signedInAs('AU', 'noAttempts');
  const numbers = [papers.licence.number, papers.medicare?.number ?? '', papers.passport.number];
  const [licenceNumber = '', medicareNumber = '', passportNumber = ''] = numbers;
  const expiryDate = papers.passport.expiryDate.split('-').reverse().join('/');
  const documentsOf = (surname: string) => [
    idCheck.verifyLicence({ ...details, surname, stateCode: 'NSW', licenceNumber }, 'AU'),
    idCheck.verifyMedicare({
      ...details,
      name: `Isla ${surname}`,
      colour: 'Green',
      medicareNumber,
      referenceNumber: '1',
      expiryDate,
    }),
    idCheck.verifyPassport({ ...details, surname, passportNumber, countryCode: 'AU' }),
  ];
  async function send(action: ReturnType<typeof documentsOf>[number]) {
    const readings = app.count(idCheck.FETCH_CONSUMER_IDENTITIES_SUCCESS);
    app.store.dispatch(action);
    await until(() =>
      expect(app.count(idCheck.FETCH_CONSUMER_IDENTITIES_SUCCESS)).toBe(readings + 1),
    );
    await settled();
  }
  start('PROFILE');
  await arrivalAt('auIdCheck');

  await app.service.failNext('POST consumers/identities/drivers-licence', 422);
  for (const action of documentsOf('Wrong').slice(0, 1)) await send(action);
  expect(slice().errorMessage).toMatch(/^Whoops!/);
  for (const action of documentsOf('Wrong')) await send(action);
  expect(tracked()).toContain('id_check_profile_failure');
  for (const action of documentsOf('Penrose')) {
    await app.service.setIdentity('au@example.com', 'noAttempts');
    await send(action);
    expect(slice()).toMatchObject({
      identityCheckStatus: 'VERIFIED',
      hasPassedIdCheckInCurrentSession: true,
    });
  }
  expect(tracked()).toContain('id_check_profile_success');

  const everything = async () => {
    const { requests, actions, events, errors, traces } = reports;
    const cells = [
      requests,
      actions,
      events,
      errors,
      traces,
      storage.items,
      phonePart('keychain').entries,
    ];
    return JSON.stringify([
      cells.map((cell) => cell.get()),
      logged,
      await app.service.requests(),
      app.store.getState(),
      NavigationService.state(),
    ]);
  };
  const afterDocuments = await everything();
  expect(afterDocuments).toContain('identities/passport');
  for (const number of numbers) expect(afterDocuments).not.toContain(number);

  app.store.dispatch(signOut());
  await arrivalAt('launchRoot');
  await signedInAs('GB', 'unlisted');
  app.store.dispatch({ type: idCheck.FETCH_SDK_TOKEN_REQUEST });
  await app.store.seen(idCheck.FETCH_SDK_TOKEN_SUCCESS);
  const { sdkToken, applicantId } = slice();
  app.store.dispatch(idCheck.submitCheck(applicantId ?? ''));
  await app.store.seen(idCheck.SUBMIT_CHECK_SUCCESS);
  expect(sdkToken).toBeTruthy();
  expect(await everything()).not.toContain(sdkToken);
});
